using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A tin that lies along z, to be driven through. Its near end is a mouth: it has eyes, and its tongue hangs out, between two matches that show the way in.
/// Two shorter ones do that at the far end.
/// </summary>
sealed class LyingTinModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.65f, Length = 3.4f;

    /// <summary>How high its middle lies: it is sunk into the floor, so that one can drive in.</summary>
    const float Middle = 0.6f;

    static readonly Paint Tin = new(0xC3C9CE, 0.5f), Inside = new(0x6A4A50, 0.1f), Label = new(0xEDB63E, 0.2f), Band = new(0xF8EED6, 0.15f), White = new(0xFFFDF4, 0.5f), Black = new(0x2A2430, 0.6f),
        Tongue = new(0xF58A9C, 0.25f), Lips = new(0xE8546A, 0.4f), Way = new(0xFFF6E4, 0.1f), Wood = new(0xE6C48C, 0.05f), Head = new(0xB8443A, 0.1f);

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

        foreach (var (end, side) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
        {
            var (from, to) = Match(end, side);
            pen.In(Wood).Rod(from, to, 0.15f, segments: 4);
            pen.In(Head).Ball(to, 0.26f, segments: 14);
        }

        DrawFace(pen.At(0, 0, -Half));
    }

    /// <summary>It looks up at whoever wants in.</summary>
    /// <param name="pen">On the floor, in the middle of its mouth.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 0.98f, Middle + Radius + 0.2f, 1.7f);
            eye.In(White).Ball(default, 0.95f, segments: 28);
            eye.In(Black).Ball(new(-side * 0.1f, 0.38f, -0.42f), 0.52f, segments: 20);
            eye.In(White).Ball(new(0.14f - side * 0.1f, 0.84f, -0.62f), 0.14f, segments: 10);
        }
        pen.In(Lips).Hoop(new(0, Middle, 0), Vector3.UnitZ, Radius, 0.26f, segments: 48);
        foreach (var side in new[] { -1, 1 })
            pen.In(White).Box(side * 0.36f, Middle + Radius - 0.5f, -0.12f, 0.66f, 0.7f, 0.2f, 0.08f);
        const float Wide = 1.6f, Long = 1.1f;
        pen.In(Tongue).Plate([new(-Wide, 0.6f), .. from step in Enumerable.Range(0, 13) select MathF.SinCos(MathF.PI * step / 12) into way select new Vector2(-way.Cos * Wide, -Long - way.Sin * Wide), new(Wide, 0.6f)], 0, 0.07f, 0.03f);
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.4f, 0.085f, -1.2f), turn: new(0, side * 45, 0)).In(Way).Sheet(1.2f, 0.3f, 1.2f);
    }
}
