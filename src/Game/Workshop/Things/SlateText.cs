/*
 * Builds a framed slate as a canvas within the scene, and hands its label and its scaled holder to
 * a ConstructBulletinBoardText beside it. The label begins empty with nothing shown, and that
 * component is told to start hidden.
 */
namespace Game.Workshop.Things;

/// <summary>See <see cref="ConstructBulletinBoardText"/>.</summary>
[Resource("Workshop/SlateText")]
sealed class SlateText : Template
{
    /// <summary>Metres of a unit.</summary>
    const float Unit = 0.0155f;

    static readonly BoxLook Frame = new() { Top = Color.Hex(0xC99558), Bottom = Color.Hex(0xA87640), BorderWidth = 2, Border = Color.Hex(0xE8BE84), Shadow = 14 };
    static readonly BoxLook Slate = new() { Top = Color.Hex(0x2F3B3A), Bottom = Color.Hex(0x26302F), Glow = 16, GlowColor = Color.Hex(0x0A1010, 0.5f) };
    static readonly TextStyle Chalk = new() { Size = 30, Color = Color.Hex(0xF4F2E6) };

    protected override SceneObject Build(string name)
    {
        // The negative sizes inset the layers from the full 430 by 170: the stone is left 404 by
        // 144, the words 368 by 118.
        var canvas = new UiObject("slate", size: new(430, 170))
        {
            new Canvas { IsInScene = true, ShowsThrough = true },
            new UiGroup(),
            new VCanvasGroup { duration = 0.18f },
            new("frame", Anchor.Fill)
            {
                new VScale { from = new(0.5f), duration = 0.3f, animationCurve = Ease.Spring },
                new("wood", Anchor.Fill) { new Box(Frame, 16) },
                new("stone", Anchor.Fill, size: new(-26, -26)) { new Box(Slate, 6) },
                new("words", Anchor.Fill, size: new(-62, -52)) { new Label("", Chalk) { Wraps = true, Shrinks = true, IsPlain = true, Align = Anchor.Centre, Shown = 0 }.As(out var words) },
            },
        };
        // The scale makes 430 by 170 units about 6.7 by 2.6 metres.
        var place = new SceneObject("place", scale: new(Unit)) { canvas };
        return new(name) { place, new ConstructBulletinBoardText { StartsHidden = true, Words = words, Slate = place } };
    }
}
