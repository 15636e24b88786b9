using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>Ring after ring, as a magnet pulls: one sees from afar who is in the middle. One drives over it.</summary>
/// <param name="rings">Their colour, as <c>0xRRGGBB</c>.</param>
/// <param name="cloth">That between them.</param>
sealed class PullMatModel(uint rings, uint cloth) : Model
{
    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, radius) in new[] { 6.2f, 5.6f, 4.6f, 3.4f }.Index())
            pen.At(0, 0.02f + 0.012f * layer, 0).In(new Paint(layer % 2 == 0 ? rings : cloth, 0, glow: 0.22f)).Patch(_ => radius, square: 9, around: 72);
    }
}
