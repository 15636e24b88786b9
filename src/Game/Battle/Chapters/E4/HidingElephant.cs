using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>The guards must not find him either: he passes himself off as a lamp.</summary>
[Resource("Levels/HidingElephant")]
sealed class HidingElephant : Belonging<HidingElephantModel>
{
    protected override Vector3 Size => new(7, 4, 8);
    protected override bool IsAlive => true;
}
