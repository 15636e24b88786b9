namespace Game.Framework.Dialogs;

/// <summary>What all dialogs have in common: a sheet over the screen, a window that springs up on it, an ornament on its upper edge, and a way out.</summary>
static class DialogFrame
{
    public const float TextWidth = 480;

    /// <summary>Seconds in which it springs up, and those in which it fades in.</summary>
    const float Spring = 0.26f, Fade = 0.16f;

    /// <summary>Tweens of keys that come later than their dialog.</summary>
    const ushort KeyGroup = 1;

    /// <param name="view">What leads the dialog.</param>
    /// <param name="ornament">Lies on the middle of its upper edge.</param>
    /// <param name="rows">From top to bottom.</param>
    public static UiObject Frame(string name, BaseView view, Modal modal, UiObject ornament, params UiObject[] rows) => new(name, Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = Fade, animationCurve = Ease.Out },
        new Box(Looks.Sheet),
        view,
        modal,
        new("window", size: new(TextWidth + 80, 0))
        {
            new VScale { from = new(0.8f), duration = Spring, animationCurve = Ease.Spring },
            new Panel(Looks.Dialog, 26),
            new Column { Hugs = true, Margin = 32, Gap = 22 },
            new("room for the ornament", size: new(0, 6)),
            rows,
            new("edge", Anchor.Fill)
            {
                ornament,
                new("close", Anchor.TopRight, at: new(14, 14), size: new(46, 44)) { new Button(Tone.Red) { Icon = "close", Clicked = modal.Dismissed } },
            },
        },
    };

    /// <summary>A picture that says what the dialog is about.</summary>
    public static UiObject Emblem(string icon, out Icon picture) => new("emblem", Anchor.Top, at: new(0, 42), size: new(78, 76))
    {
        new VScale { from = new(0.3f), delay = 0.06f, duration = 0.2f, animationCurve = Ease.Spring },
        new Box(Tone.Blue.KeySide, 24),
        new("face", Anchor.Fill, at: new(0, 2), size: new(0, -5)) { new Box(Tone.Blue.KeyFace, 24) },
        new("icon", at: new(0, 2), size: new(54, 54)) { new Icon(icon).As(out picture) },
    };

    /// <summary>Says in words what the dialog is about.</summary>
    public static UiObject Banner(out Label title)
    {
        var banner = new UiObject("title", Anchor.Top, at: new(0, 30), size: new(340, 60))
        {
            new Box(Tone.Blue.KeySide, 18),
            new("face", Anchor.Fill, at: new(0, 2), size: new(0, -5)) { new Box(Tone.Blue.KeyFace, 18) },
            new("words", at: new(0, 2), size: new(310, 46)) { new Label("", TextStyles.Title) { Size = 26, Shrinks = true }.As(out var label) },
        };
        title = label;
        return banner;
    }

    /// <summary>A text of any length. One that would not fit on the screen scrolls.</summary>
    public static UiObject Message(out Label text, float mostHeight = 360)
    {
        var window = new UiObject("text", size: new(TextWidth, 0))
        {
            new ScrollView().As(out var view),
            new ScrollFit { MostHeight = mostHeight },
            new("lines", Anchor.AlongTop, size: new(-16, 28)) { new VAutoResizeText { Size = 21, Align = Anchor.Centre }.As(out var label) },
            new("mark", Anchor.AlongRight, size: new(5, 0)) { new ScrollMark { View = view } },
        };
        text = label;
        return window;
    }

    public static UiObject Keys(params UiObject[] keys) => new("keys", size: new(TextWidth, 62)) { new Row { Align = 0.5f, Gap = 20 }, keys };

    /// <summary>Keys that a dialog shows only when it needs them.</summary>
    public static UiObject HiddenKeys(out VController controller, params UiObject[] keys)
    {
        var row = Keys(keys);
        row.Add(new UiGroup());
        row.Add(new VCanvasGroup { group = KeyGroup, duration = Fade, animationCurve = Ease.Out });
        controller = row.Add(new VController { group = KeyGroup, StartsHidden = true });
        return row;
    }

    public static UiObject Key(Tone tone, [TextKey] string key, Action clicked) =>
        new(key, size: new(200, 58)) { new Button(tone) { Key = key, Clicked = clicked } };
}
