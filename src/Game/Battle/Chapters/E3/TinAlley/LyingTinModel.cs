namespace Game.Battle.Chapters.E3;

/// <summary>A tin that lies along z, to be driven through. Kerbs lead into it at both ends.</summary>
sealed class LyingTinModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.65f, Length = 3.4f;

    /// <summary>How high its middle lies: it is sunk into the floor, so that one can drive in.</summary>
    const float Middle = 0.6f;

    static readonly Paint Rim = new(0xFFF8E4, 0.2f, glow: 0.2f), Label = new(0xFF5CA8, 0.25f, glow: 0.35f), Inside = new(0xFFE070, 0, glow: 0.6f), Mint = new(0xB4FFF2, 0.2f, glow: 0.25f);

    /// <summary>How much room the two kerbs before an end take, in metres: those behind the tin are short.</summary>
    /// <param name="end">-1 is the near one, 1 the far one.</param>
    static (float Wide, float Long) RoomOfKerbs(int end) => end < 0 ? (8, 1.5f) : (6.8f, 0.8f);

    /// <summary>From the tin to where a kerb begins.</summary>
    /// <param name="end">See <see cref="RoomOfKerbs"/>.</param>
    /// <param name="side">-1 is left, 1 right.</param>
    public static (Vector3 From, Vector3 To) Kerb(int end, int side) =>
        (new(side * 2.6f, 0.16f, end * (Length / 2 - 0.1f)), new(side * RoomOfKerbs(end).Wide / 2, 0.16f, end * (Length / 2 + RoomOfKerbs(end).Long)));

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        const float Half = Length / 2, Thin = 0.1f;
        var tin = pen.Along(new(0, Middle, -Half), Vector3.UnitZ);
        tin.In(Rim).Lathe(48, (Radius - Thin, 0), (Radius + 0.1f, 0), (Radius + 0.1f, 0.34f), (Radius - 0.04f, 0.44f));
        tin.In(Rim).Lathe(48, (Radius - 0.04f, Length - 0.44f), (Radius + 0.1f, Length - 0.34f), (Radius + 0.1f, Length), (Radius - Thin, Length));
        tin.In(Label).Lathe(48, (Radius - 0.02f, 0.44f), (Radius - 0.02f, Half), (Radius - 0.02f, Length - 0.44f));
        tin.In(Inside).Lathe(48, (Radius - Thin, Length), (Radius - Thin, Half), (Radius - Thin, 0));
        DrawKerbs(pen, -1);
        DrawKerbs(pen, 1);
    }

    static void DrawKerbs(Pen pen, int end)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (from, to) = Kerb(end, side);
            pen.In(Mint).Bolster(16, (from + new Vector3(0, 0.1f, 0), 0.36f), (to + new Vector3(0, 0.1f, 0), 0.36f));
        }
    }
}
