namespace Game.Battle.Chapters.E6;

/// <summary>Wind as one draws it: three lines that lead ahead, and curl up at their ends.</summary>
sealed class BreezeModel : Model
{
    static readonly Paint Air = new(0xFFFFFF, 0, glow: 0.6f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        DrawLine(pen.At(0.15f, 0, 0), length: 4.2f, curl: 1.15f);
        DrawLine(pen.At(-0.85f, 0, 0.3f).Mirrored(), length: 2.6f, curl: 1.05f);
        DrawLine(pen.At(1.1f, 0, 0.3f), length: 1.7f, curl: 0.9f);
    }

    /// <param name="length">Metres until it bends to the right.</param>
    /// <param name="curl">The radius with which it does, in metres.</param>
    static void DrawLine(Pen pen, float length, float curl) => pen.In(Air).Taper(0.24f, 0.11f, 8,
    [
        default, new(0, 0, length / 2),
        .. from i in Enumerable.Range(0, 17) let way = MathF.SinCos(i * 0.32f) let away = curl * (1 - 0.035f * i) select new Vector3(curl - away * way.Cos, 0, length + away * way.Sin),
    ]);
}
