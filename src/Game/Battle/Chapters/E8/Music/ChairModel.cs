namespace Game.Battle.Chapters.E8.Music;

/// <summary>A low chair of a doll's house, for tanks: they drive onto its cushion from the front and from the sides.</summary>
/// <param name="cushion">Its colour.</param>
sealed class ChairModel(uint cushion) : Model
{
    /// <summary>How many times as large it is as it was drawn.</summary>
    const float Size = 1.22f;

    /// <summary>Metres.</summary>
    public const float Width = 2.7f * Size, Back = 1.5f * Size;

    static readonly Paint Wood = new(0xA8642E, 0.2f);

    protected override void Draw(Pen pen)
    {
        const float Seat = 1.25f, Height = 1.5f;
        pen = pen.At(default, scale: Size);
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            pen.In(Wood).Rod(new(x * 0.7f, 0.04f, z * 0.7f), new(x * 1.25f, 0.04f, z * 1.25f), 0.13f, 0.09f, segments: 6);
        pen.In(Wood).Disc(default, Vector3.UnitY, Seat, 0.07f, segments: 24);
        pen.In(cushion, gloss: 0.05f).Lathe(24, (Seat - 0.14f, 0.07f), (Seat - 0.3f, 0.16f), (0, 0.18f));
        pen.In(Wood).Disc(new(0, 0.18f, 0), Vector3.UnitY, 0.14f, 0.02f, segments: 10);
        var back = pen.At(new(0, 0.05f, Seat - 0.1f), turn: new(16, 0, 0));
        var bow = Enumerable.Range(0, 13).Select(static i => i * MathF.PI / 12).Select(static angle => new Vector3(-1.15f * MathF.Cos(angle), (Height + 0.5f) * MathF.Pow(MathF.Max(0, MathF.Sin(angle)), 0.6f), 0));
        back.In(Wood).Taper(0.12f, 0.12f, 5, [.. bow]);
        foreach (var x in new[] { -0.55f, 0, 0.55f })
            back.In(Wood).Rod(default(Vector3) with { X = x * 0.8f }, new(x, Height + 0.36f - 0.3f * MathF.Abs(x), 0), 0.07f, segments: 4);
        back.In(cushion, gloss: 0.05f).Disc(new(0, 1.15f, -0.12f), -Vector3.UnitZ, 0.46f, 0.08f, segments: 16);
    }
}
