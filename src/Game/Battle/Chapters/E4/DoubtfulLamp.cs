using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Only for show: no switch puts it out.</summary>
[Resource("Levels/DoubtfulLamp")]
sealed class DoubtfulLamp : Belonging<DoubtfulLampModel>
{
    protected override Vector3 Size => new(3, 4, 3);
    protected override bool IsAlive => true;
}
