using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>Nothing: there the hippo itself draws its tongue.</summary>
sealed class TongueRootModel : BeltModel
{
    protected override void Draw(Pen pen) => pen.Mark("slats");
}
