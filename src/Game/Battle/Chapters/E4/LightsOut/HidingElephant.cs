using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The guards must not find him either: he passes himself off as a lamp.</summary>
[Resource("Levels/HidingElephant")]
sealed class HidingElephant : Belonging<HidingElephantModel>
{
    protected override Vector3 Size => new(7, 4, 8);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-4, 5.3f), size: new(7, 8.5f))];
    protected override bool IsAlive => true;
}
