using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>A straight piece of tongue, and nothing else.</summary>
sealed class TongueRootModel : BeltModel
{
    protected override void Draw(Pen pen)
    {
        pen.Lick(1, static share => (new((share - 0.5f) * Size, 0, 0), Vector3.UnitZ));
        pen.Mark("slats");
    }
}
