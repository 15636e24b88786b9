/*
 * Draws the lid as flat layers, with its radius taken from LyingTinModel so that it keeps fitting
 * that tin.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>It lies flat on the floor, and shows what was in the tin.</summary>
sealed class TinLidModel : Model
{
    const float Radius = LyingTinModel.Radius;

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // Rim, label and fish lie at 0.02, 0.035 and 0.05, each above the last, so none is hidden.
        pen.At(0, 0.02f, 0).In(LyingTinModel.Rim).Round(Radius + 0.1f, square: 4);
        pen.At(0, 0.035f, 0).In(LyingTinModel.Label).Round(Radius - 0.3f, square: 4);
        pen.At(new(0, 0.05f, -0.35f), turn: new(0, 6, 0)).Fish(1.6f);
        pen.In(LyingTinModel.Rim).Hoop(new(0.1f, 0.1f, 1.35f), Vector3.UnitY, 0.5f, 0.13f, segments: 28);
    }
}
