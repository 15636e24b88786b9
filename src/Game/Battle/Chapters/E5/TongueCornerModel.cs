using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

sealed class TongueCornerModel : BeltCornerModel
{
    protected override BeltPaints Paints => Tongue.Paints;
}
