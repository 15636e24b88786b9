namespace Game.Workshop.Things;

/// <summary>A striped bar at the edge of an exit, and a tin counter on the other post, which the raised bar leaves in sight. The way out is to the right.</summary>
sealed class ExitBarModel : Model
{
    /// <summary>Metres from the middle of the exit to the bar, and from there to its post.</summary>
    const float Edge = 1.4f, Aside = 1.42f;

    const float PostHeight = 0.72f;

    static readonly Paint Steel = new(0x6E747E, 0.4f), Red = new(0xD8392B, 0.2f), White = new(0xFFF6E6, 0.2f), Tin = new(0xB9C4CC, 0.45f), Rim = new(0xF2B632, 0.4f), Slate = new(0x2A2F3A, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.At(Edge, CMapCommon.RECT_HEIGHT, -Aside).In(Steel).Box(0, PostHeight / 2, 0, 0.12f, PostHeight, 0.12f, 0.02f);
        var post = pen.At(Edge, CMapCommon.RECT_HEIGHT, Aside);
        post.In(Steel).Box(0, PostHeight / 2, 0, 0.2f, PostHeight, 0.2f, 0.03f);
        post.In(Rim).Box(0, 0.04f, 0, 0.32f, 0.08f, 0.32f, 0.03f);

        var bar = pen.Piece("bar", at: new(Edge, CMapCommon.RECT_HEIGHT + PostHeight - 0.1f, Aside));
        for (var i = 0; i < 7; i++)
            bar.In(i % 2 == 0 ? Red : White).Box(0, 0, -0.25f - i * 0.38f, 0.11f, 0.13f, 0.38f, 0.015f);
        bar.In(Steel).Box(0, 0, 0.28f, 0.22f, 0.24f, 0.3f, 0.04f);
        bar.In(Rim).Rod(new(-0.12f, 0, 0), new(0.12f, 0, 0), 0.09f);

        var counter = pen.Piece("counter", at: new(Edge, CMapCommon.RECT_HEIGHT + PostHeight + 0.5f, -Aside));
        counter.In(Steel).Rod(new(0, -0.55f, 0), default, 0.05f);
        var plate = counter.At(default, turn: new(48, 0, 0)); // it looks up to the player
        plate.In(Rim).Box(0, 0, 0.02f, 1.06f, 0.86f, 0.08f, 0.05f);
        plate.In(Tin).Box(0, 0, -0.02f, 0.94f, 0.74f, 0.08f, 0.04f);
        plate.In(Slate).Box(0, 0, -0.055f, 0.78f, 0.58f, 0.03f, 0.02f);
        foreach (var x in new[] { -1, 1 })
            foreach (var y in new[] { -1, 1 })
                plate.In(Rim).Ball(new(x * 0.42f, y * 0.32f, -0.06f), 0.028f, segments: 8);
    }
}
