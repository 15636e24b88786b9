using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

sealed class TongueModel : BeltModel
{
    protected override BeltPaints Paints => Tongue.Paints;
}
