namespace Game.Battle.Chapters.E3;

/// <summary>
/// A tin that lies along z, to be driven through. Its lid lies before the near end like a doormat, between two matches that show the way in. Two shorter ones
/// do that at the far end.
/// </summary>
sealed class LyingTinModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.65f, Length = 3.4f;

    /// <summary>How high its middle lies: it is sunk into the floor, so that one can drive in.</summary>
    const float Middle = 0.6f;

    static readonly Paint Tin = new(0xC3C9CE, 0.5f), TinDark = new(0x99A1A8, 0.45f), Inside = new(0x77706A, 0.25f), Label = new(0xD8A848, 0.12f), Band = new(0xF1E6CC, 0.1f), Tomato = new(0xC65F48, 0.15f), Leaf = new(0x6F8E58, 0.1f),
        Wood = new(0xE6C48C, 0.05f), Head = new(0xB8443A, 0.1f);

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
        tin.In(Tin).Lathe(48, (Radius - Thin, 0), (Radius + 0.05f, 0), (Radius + 0.05f, 0.16f), (Radius - 0.04f, 0.24f));
        tin.In(Tin).Lathe(48, (Radius - 0.04f, Length - 0.24f), (Radius + 0.05f, Length - 0.16f), (Radius + 0.05f, Length), (Radius - Thin, Length));
        tin.In(Label).Lathe(48, (Radius - 0.02f, 0.24f), (Radius - 0.02f, Half), (Radius - 0.02f, Length - 0.24f));
        foreach (var end in new[] { 0.4f, Length - 0.7f })
            tin.In(Band).Lathe(48, (Radius, end), (Radius, end + 0.3f));
        tin.In(Inside).Lathe(48, (Radius - Thin, Length), (Radius - Thin, Half), (Radius - Thin, 0));

        foreach (var (end, side) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
        {
            var (from, to) = Match(end, side);
            pen.In(Wood).Rod(from, to, 0.15f, segments: 4);
            pen.In(Head).Ball(to, 0.26f, segments: 14);
        }

        var top = pen.At(0, Middle + Radius - 0.02f, 0);
        top.In(Tomato).Blob(default, new(0.95f, 0.09f, 0.8f), dents: 0);
        for (var i = 0; i < 5; i++)
            top.At(new Vector3(0, 0.09f, 0.12f), turn: new(0, i * 72, 0)).In(Leaf).Blob(new(0, 0, 0.24f), new(0.09f, 0.03f, 0.3f), fineness: 1, dents: 0);

        var lid = pen.At(0, 0, -Half - 1.1f);
        lid.In(Tin).Disc(new(0, 0.01f, 0), Vector3.UnitY, Radius - 0.2f, 0.05f, segments: 48);
        foreach (var ring in new[] { 0.3f, 0.75f })
            lid.In(TinDark).Hoop(new(0, 0.05f, 0), Vector3.UnitY, Radius - 0.2f - ring, 0.04f, segments: 40);
        lid.In(TinDark).Hoop(new(0, 0.08f, -1.05f), Vector3.UnitY, 0.34f, 0.07f, segments: 20);
    }
}
