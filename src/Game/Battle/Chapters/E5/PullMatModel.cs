namespace Game.Battle.Chapters.E5;

/// <summary>Ring after ring, as a magnet pulls: one sees from afar who is in the middle. One drives over it.</summary>
sealed class PullMatModel : Model
{
    static readonly Paint Rings = new(0xB49AEC, 0, glow: 0.22f), Cloth = new(0xFFF0CE, 0, glow: 0.22f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        const float Lap = 0.05f; // each lies a little over the next one out, and no floor shows between them
        foreach (var (layer, (outside, inside)) in new[] { (6.2f, 5.6f), (5.6f, 4.6f), (4.6f, 3.4f), (3.4f, Lap) }.Index())
            pen.At(0, 0.02f + 0.012f * layer, 0).In(layer % 2 == 0 ? Rings : Cloth).Lathe(72, (outside, 0), (inside - Lap, 0));
    }
}
