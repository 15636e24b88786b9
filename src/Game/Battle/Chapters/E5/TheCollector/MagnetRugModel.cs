namespace Game.Battle.Chapters.E5;

/// <summary>A round rug. Ring after ring goes out from where a raccoon holds its magnet. One drives over it.</summary>
sealed class MagnetRugModel : Model
{
    static readonly Paint Bright = new(0x12B0AC, 0.05f, glow: 0.15f), Deep = new(0x0A8FA0, 0.05f, glow: 0.15f), Hem = new(0xFFF3D6, 0.05f, glow: 0.2f);

    /// <summary>Metres: how broad each ring and the hem are, and how far each lies over the next one out, so that no floor shows between them.</summary>
    const float Breadth = 2.85f, Edge = 0.5f, Lap = 0.05f;

    const int Rings = 7;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        DrawRing(pen.At(0, 0.02f, 0).In(Hem), Rings * Breadth + Edge, Edge + Lap);
        for (var ring = 0; ring < Rings; ring++)
            DrawRing(pen.At(0, 0.035f - 0.002f * ring, 0).In(ring % 2 == 0 ? Bright : Deep), (ring + 1) * Breadth, MathF.Min(Breadth + Lap, (ring + 1) * Breadth));
    }

    static void DrawRing(Pen pen, float radius, float breadth)
    {
        const int Parts = 3; // fine enough for the shadows of those who sit on it
        pen.Lathe(84, [.. from part in Enumerable.Range(0, Parts + 1) select (radius - breadth * part / Parts, 0f)]);
    }
}
