using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>It has seen what Jack holds, and has been looking forward to this all its life.</summary>
[Resource("Props/FireElephant")]
sealed class FireElephant : Belonging<FireElephantModel>
{
    protected override Vector3 Size => new(4.8f, 3.4f, 5.2f);
    protected override Vector2? Foot => new(6, 5);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-1.5f, -4.2f), size: new(8.6f, 5.4f))];
    protected override bool IsAlive => true;
}
