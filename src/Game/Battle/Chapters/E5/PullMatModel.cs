namespace Game.Battle.Chapters.E5;

/// <summary>Ring after ring, as a magnet pulls: one sees from afar who is in the middle. One drives over it.</summary>
sealed class PullMatModel : Model
{
    static readonly Paint Deep = new(0x16BDB4, 0.05f, glow: 0.15f), Pale = new(0x45D6C8, 0.05f, glow: 0.15f), Hem = new(0xFFF3D6, 0.05f, glow: 0.2f);

    /// <summary>Metres: how large it is, how broad a ring is, and how far each lies over the next one out, so that no floor shows between them.</summary>
    const float Radius = 18.6f, Breadth = 6.2f, Lap = 0.05f;

    /// <summary>The parts of each ring: fine enough for the shadows of those who sit on it.</summary>
    const int Parts = 6;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Hem).Lathe(84, (Radius + 0.5f, 0), (Radius - Lap, 0));
        for (var (ring, outside) = (0, Radius); outside > Lap; ring++, outside -= Breadth)
            pen.At(0, 0.03f + 0.004f * ring, 0).In(ring % 2 == 0 ? Deep : Pale).Lathe(84, [.. from part in Enumerable.Range(0, Parts + 1) select (float.Lerp(outside, MathF.Max(0, outside - Breadth - Lap), (float)part / Parts), 0f)]);
    }
}
