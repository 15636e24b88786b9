namespace Game.Battle.Chapters.E3;

/// <summary>It lies along z. Its lid is still on it, bent up at the near end, where two matches show the way in.</summary>
sealed class LyingTinModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.62f, Length = 3.4f;

    /// <summary>How much room the matches take, in metres.</summary>
    public const float MatchesWide = 5.6f, MatchesLong = 2;

    /// <summary>How high its middle lies: it is sunk into the floor a little, so that one can drive in.</summary>
    const float Middle = 1.32f;

    static readonly Paint Tin = new(0xC3C9CE, 0.5f), Inside = new(0x77706A, 0.25f), Label = new(0xD8A848, 0.12f), Band = new(0xF1E6CC, 0.1f), Tomato = new(0xC65F48, 0.15f), Leaf = new(0x6F8E58, 0.1f),
        Wood = new(0xE6C48C, 0.05f), Head = new(0xB8443A, 0.1f);

    /// <summary>The end of a match at the tin, and the one with the head.</summary>
    /// <param name="side">-1 is left, 1 right.</param>
    public static Vector3 MatchFrom(int side) => new(side * 1.6f, 0.16f, -Length / 2 + 0.1f);

    /// <inheritdoc cref="MatchFrom"/>
    public static Vector3 MatchTo(int side) => new(side * MatchesWide / 2, 0.16f, -Length / 2 - MatchesLong);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        const float Half = Length / 2, Thin = 0.08f;
        var tin = pen.Along(new(0, Middle, -Half), Vector3.UnitZ);
        tin.In(Tin).Lathe(40, (Radius - Thin, 0), (Radius + 0.04f, 0), (Radius + 0.04f, 0.14f), (Radius - 0.04f, 0.2f));
        tin.In(Tin).Lathe(40, (Radius - 0.04f, Length - 0.2f), (Radius + 0.04f, Length - 0.14f), (Radius + 0.04f, Length), (Radius - Thin, Length));
        tin.In(Label).Lathe(40, (Radius - 0.02f, 0.2f), (Radius - 0.02f, Half), (Radius - 0.02f, Length - 0.2f));
        foreach (var end in new[] { 0.35f, Length - 0.65f })
            tin.In(Band).Lathe(40, (Radius, end), (Radius, end + 0.3f));
        tin.In(Inside).Lathe(40, (Radius - Thin, Length), (Radius - Thin, Half), (Radius - Thin, 0));
        pen.In(Inside).Box(0, -0.02f, 0, 1.9f, 0.06f, Length - 0.05f, 0.01f);

        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Wood).Rod(MatchFrom(side), MatchTo(side), 0.15f, segments: 4);
            pen.In(Head).Ball(MatchTo(side), 0.26f, segments: 14);
        }

        var top = pen.At(0, Middle + Radius - 0.01f, 0);
        top.In(Tomato).Blob(default, new(0.62f, 0.07f, 0.56f), dents: 0);
        for (var i = 0; i < 5; i++)
            top.At(new Vector3(0, 0.07f, 0.1f), turn: new(0, i * 72, 0)).In(Leaf).Blob(new(0, 0, 0.16f), new(0.06f, 0.025f, 0.2f), fineness: 1, dents: 0);

        var lid = pen.At(new Vector3(0, Middle + Radius, -Half), turn: new(28, 0, 0)).At(0, Radius, 0);
        lid.In(Tin).Disc(new(0, 0, 0.03f), -Vector3.UnitZ, Radius - 0.1f, 0.07f, segments: 36);
        lid.In(Tin).Hoop(new(0, 0, -0.05f), Vector3.UnitZ, Radius - 0.5f, 0.05f, segments: 30);
        lid.In(Tin).Hoop(new(0, 0.6f, -0.09f), Vector3.UnitZ, 0.3f, 0.06f, segments: 18);
    }
}
