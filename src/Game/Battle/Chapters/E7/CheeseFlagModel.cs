namespace Game.Battle.Chapters.E7;

/// <summary>On a toothpick: mice have landed here first. It leans back, so that one sees it from above, and hangs stiff, for there is no wind.</summary>
sealed class CheeseFlagModel : Model
{
    /// <summary>Metres: of the toothpick and of the cloth.</summary>
    const float Length = 7.5f, Wide = 4.6f, High = 3.2f;

    static readonly Paint Toothpick = new(0xE9CF9A, 0.1f), Cloth = new(0xFFF6E0, 0.05f, glow: 0.5f), Plum = new(0x5A3A8A, 0.05f, glow: 0.3f), Wedge = new(0xF2B23A, 0.05f, glow: 0.4f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(-48, -14, 0));
        pen.In(Toothpick).Along(default, Vector3.UnitZ).Lathe(10, (0.16f, -0.5f), (0.16f, Length), (0, Length + 0.7f));
        var cloth = pen.At(Wide / 2 + 0.1f, 0, Length - High / 2 - 0.2f);
        cloth.In(Cloth).Box(0, 0, 0, Wide, 0.06f, High, 0);
        cloth.In(Plum).Plate([new(-1.75f, -1.05f), new(1.6f, -1.05f), new(1.6f, 1.1f)], 0.03f, 0.05f, 0);
        cloth.In(Wedge).Plate([new(-1.15f, -0.88f), new(1.42f, -0.88f), new(1.42f, 0.77f)], 0.05f, 0.07f, 0);
        foreach (var (x, z, radius) in new[] { (0.9f, 0, 0.28f), (0.2f, -0.5f, 0.2f), (1.05f, -0.62f, 0.15f) })
            cloth.In(Plum).Disc(new(x, 0.07f, z), Vector3.UnitY, radius, 0.02f, segments: 20);
    }
}
