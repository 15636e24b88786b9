namespace Game.Battle.Shows;

/// <summary>The curtain before a show: two halves that gather at the sides, and stay there as its frame.</summary>
static class StageCurtain
{
    /// <summary>Below the words, and above the stage.</summary>
    const int Order = -5;

    const int Folds = 8;

    /// <summary>The share of its breadth that is left of a half when it is open.</summary>
    const float Gathered = 0.07f;

    /// <summary>Seconds.</summary>
    const float Fall = 0.9f;

    static readonly BoxLook Light = new() { Top = Color.Hex(0xC23B45), Bottom = Color.Hex(0x8E242E), Glow = 26, GlowColor = new(1, 0.6f, 0.55f, 0.2f) },
        Dark = new() { Top = Color.Hex(0x95303A), Bottom = Color.Hex(0x661820) }, Fringe = new() { Top = Color.Hex(0xF0CB72), Bottom = Color.Hex(0xB98530) };

    /// <param name="motion">Forward lets it fall.</param>
    public static UiObject Build(out VController motion) => new("curtain")
    {
        new Canvas { Order = Order },
        new("halves", Anchor.Fill) { new VController { disableAfterFinish = false, resetOnPlay = true }.As(out motion), Half(0), Half(1) },
    };

    /// <param name="side">0 is the left one, 1 the right one.</param>
    static UiObject Half(int side) => new("half", new Anchor(new(side * 0.5f, 0), new(side * 0.5f + 0.5f, 1), new(side, 0.5f)))
    {
        new VScale { from = new(Gathered, 1, 1), duration = Fall },
        from fold in Enumerable.Range(0, Folds) select Part(fold % 2 == side ? Light : Dark, fold, top: 1),
        from fold in Enumerable.Range(0, Folds) select Part(Fringe, fold, top: 0.028f),
    };

    /// <summary>A bit broader than its place, so that no gap shines through.</summary>
    static UiObject Part(BoxLook look, int fold, float top) =>
        new("fold", new Anchor(new((float)fold / Folds, 0), new((fold + 1f) / Folds, top), new(0.5f)), size: new(2, 0)) { new Box(look, 0) };
}
