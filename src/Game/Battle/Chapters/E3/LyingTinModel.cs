using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A tin that lies along z, to be driven through. An arrow on the floor shows the way in, and so do two matches before each end.</summary>
sealed class LyingTinModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.65f, Length = 3.4f;

    /// <summary>How high its middle lies: it is sunk into the floor, so that one can drive in.</summary>
    const float Middle = 0.6f;

    static readonly Paint Tin = new(0xC3C9CE, 0.5f), Inside = new(0x6A4A50, 0.1f), Label = new(0x2E9BF0, 0.2f, glow: 0.08f), Band = new(0xFFF6E0, 0.15f), Way = new(0x2E9BF0, 0, glow: 0.15f), Wood = new(0xE6C48C, 0.05f), Head = new(0xFFC21F, 0.2f);

    /// <summary>How much room the two matches before an end take, in metres: those behind the tin are short.</summary>
    /// <param name="end">-1 is the near one, 1 the far one.</param>
    public static (float Wide, float Long) RoomOfMatches(int end) => end < 0 ? (8, 1.5f) : (6.8f, 0.8f);

    /// <summary>From the tin to the head of a match.</summary>
    /// <param name="end">See <see cref="RoomOfMatches"/>.</param>
    /// <param name="side">-1 is left, 1 right.</param>
    public static (Vector3 From, Vector3 To) Match(int end, int side) =>
        (new(side * 2.6f, 0.16f, end * (Length / 2 - 0.1f)), new(side * RoomOfMatches(end).Wide / 2, 0.16f, end * (Length / 2 + RoomOfMatches(end).Long)));

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        const float Half = Length / 2, Thin = 0.1f;
        var tin = pen.Along(new(0, Middle, -Half), Vector3.UnitZ);
        tin.In(Tin).Lathe(48, (Radius - Thin, 0), (Radius + 0.1f, 0), (Radius + 0.1f, 0.34f), (Radius - 0.04f, 0.44f));
        tin.In(Tin).Lathe(48, (Radius - 0.04f, Length - 0.44f), (Radius + 0.1f, Length - 0.34f), (Radius + 0.1f, Length), (Radius - Thin, Length));
        tin.In(Label).Lathe(48, (Radius - 0.02f, 0.44f), (Radius - 0.02f, Half), (Radius - 0.02f, Length - 0.44f));
        tin.In(Band).Lathe(48, (Radius, Half - 0.45f), (Radius, Half + 0.45f));
        tin.In(Inside).Lathe(48, (Radius - Thin, Length), (Radius - Thin, Half), (Radius - Thin, 0));
        DrawMatches(pen, -1);
        DrawMatches(pen, 1);
        DrawArrow(pen.At(0, 0.03f, -Half - 1.2f));
    }

    /// <summary>It points along z.</summary>
    /// <param name="pen">In the middle of its head.</param>
    static void DrawArrow(Pen pen)
    {
        const float Back = 0.85f, Shaft = 1.7f, Third = MathF.Tau / 3;
        pen.In(Way).Patch(static way => Back / MathF.Cos((way + MathF.Tau - MathF.PI / 2) % Third - Third / 2));
        pen.At(0, 0, -Back - Shaft / 2).In(Way).Sheet(1.3f, Shaft);
    }

    static void DrawMatches(Pen pen, int end)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (from, to) = Match(end, side);
            pen.In(Wood).Rod(from, to, 0.15f, segments: 4);
            pen.In(Head).Ball(to, 0.26f, segments: 14);
        }
    }
}
