using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>It can't resist a lamp either, and has brought one.</summary>
[Resource("Levels/GreatMoth")]
sealed class GreatMoth : Belonging<GreatMothModel>
{
    protected override Vector3 Size => new(6, 3, 4);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-2.2f, 2.1f), size: new(8, 9.5f))];
    protected override bool IsAlive => true;
}
