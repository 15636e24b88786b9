using Game.Social.Notices;

namespace Game.Garage.Guides;

/// <summary>Says what a screen is for that the player sees for the first time: a note on a pin, which swings until it hangs.</summary>
sealed class GuiderPushView : NoteView
{
    /// <summary>Units from the upper edge: below what all screens have there.</summary>
    const float Hang = -84;

    static readonly TextStyle Ink = new() { Size = 21, Color = Palette.Ink };

    [field: ThreadStatic] public static GuiderPushView? instance { get => field.Alive(); private set; }

    public static UiObject Build()
    {
        var words = new Label("", Ink) { Wraps = true, Align = Anchor.Centre };
        var note = new UiObject("note", Anchor.Top, at: new(0, Hang), size: new(200, 60))
        {
            new VRotation { from = new(0, 0, 24), to = new(0, 0, -1.2f), duration = 0.7f, animationCurve = Ease.Spring },
            new("paper", Anchor.Fill, size: new(24, 8)) { new Box(PushNote.Paper, 6) },
            new("pin", Anchor.Top, at: new(0, 8), size: new(20)) { new Box(Tone.Red.Chip, 10) },
            new("text", Anchor.Fill, size: new(-18, 0)) { words },
        };
        return new("what for", Anchor.Fill)
        {
            new UiGroup { IsInteractive = false }, new VCanvasGroup { duration = 0.2f }, note, new GuiderPushView { StartsHidden = true, text = words, Note = note },
        };
    }

    public static void PushContent(string text) => instance?.PresentView(text);

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }
}
