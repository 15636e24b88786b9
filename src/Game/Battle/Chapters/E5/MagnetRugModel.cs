namespace Game.Battle.Chapters.E5;

/// <summary>A round rug with a broad border, on which a raccoon plays with its magnet. One drives over it.</summary>
sealed class MagnetRugModel : Model
{
    static readonly Paint Middle = new(0x0EA2A2, 0.05f, glow: 0.15f), Border = new(0x0A7390, 0.05f, glow: 0.15f), Hem = new(0xFFF3D6, 0.05f, glow: 0.2f);

    /// <summary>Metres: how large it is, how broad its border and its hem are, and how far each lies over the next one out, so that no floor shows between them.</summary>
    const float Radius = 15.4f, Breadth = 1.8f, Edge = 0.45f, Lap = 0.05f;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        DrawRing(pen.At(0, 0.02f, 0).In(Hem), Radius, Radius - Edge - Lap, parts: 1);
        DrawRing(pen.At(0, 0.03f, 0).In(Border), Radius - Edge, Radius - Breadth - Lap, parts: 2);
        DrawRing(pen.At(0, 0.035f, 0).In(Middle), Radius - Breadth, 0, parts: 12);
    }

    /// <param name="parts">Fine enough for the shadows of those who sit on it.</param>
    static void DrawRing(Pen pen, float outside, float inside, int parts) =>
        pen.Lathe(84, [.. from part in Enumerable.Range(0, parts + 1) select (float.Lerp(outside, inside, (float)part / parts), 0f)]);
}
