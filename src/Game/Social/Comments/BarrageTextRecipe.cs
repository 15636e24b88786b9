/*
 * Builds the object that BarragesController instantiates by ResourcePath.barrageText when no
 * used-up text is free. BarrageText sits on the root, because it moves that object and sets its
 * width to the measured words; the banner and the frame fill the root and so grow with it.
 */
namespace Game.Social.Comments;

/// <summary>What a <see cref="BarrageText"/> looks like: a wooden plane, a string, and a banner of paper.</summary>
[Resource(ResourcePath.barrageText)]
sealed class BarrageTextRecipe : Template
{
    /// <summary>
    /// Hem is the paper that shows on either side of the words: the banner is 2 * 20 = 40 wider
    /// than the root.
    /// </summary>
    const float Height = 54, Hem = 20;

    /// <summary>
    /// The pivot lies at the left edge, so a text's X is where its words begin. BarrageText relies
    /// on this when it reckons that a text has left at -canvasHalf - textWidth.
    /// </summary>
    static readonly Anchor Middle = new(new(0.5f), new(0.5f), new(0, 0.5f));
    static readonly TextStyle Ink = new() { Color = Palette.Ink };
    static readonly BoxLook String = new() { Top = Color.Hex(0xFFF1D6) };
    static readonly BoxLook Own = new() { BorderWidth = 5, Border = Palette.Gold, BorderBottom = Color.Hex(0xE08A1E) };

    static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFF9EA),
        Bottom = Color.Hex(0xF1DDB4),
        BorderWidth = 2,
        Border = Color.White,
        BorderBottom = Color.Hex(0xC9A768),
        Shadow = 8,
        ShadowDrop = 4,
    };

    protected override SceneObject Build(string name)
    {
        // Made ahead of the tree, since each is both a part of it and a reference that BarrageText
        // needs.
        var (words, own, fade) = (new Label("", Ink) { IsPlain = true, Align = Anchor.Left }, new Box(Own, 10), new VAlpha());
        // Width starts at 0 and is set for each comment. Plane and string hang at negative X,
        // ahead of the words, as the flight goes left: the string spans -44 to -14, tucked 6 units
        // under the banner's edge at -20.
        return new UiObject(name, Middle, size: new(0, Height))
        {
            new("string", Anchor.Left, at: new(-Hem - 24, 0), size: new(30, 3)) { new Box(String) },
            new("plane", Anchor.Left, at: new(-Hem - 84, 2), size: new(66)) { new Icon("plane") },
            new("banner", Anchor.Fill, size: new(2 * Hem, 0)) { new Box(Paper, 10) },
            new("own", Anchor.Fill, size: new(2 * Hem + 4, 4)) { own },
            new("words", Anchor.Fill) { words },
            fade,
            new BarrageText { currentText = words, outLine = own, fade = fade },
        };
    }
}
