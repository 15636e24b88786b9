using Game.Social.Notices;

namespace Game.Garage.Guides;

/// <summary>Says what a screen is for that the player sees for the first time: a note on a pin, which swings until it hangs.</summary>
sealed class GuiderPushView : NoteView
{
    /// <summary>Units by which the paper is larger than what is on it.</summary>
    static readonly Vector2 Edge = new(24, 2);

    static readonly TextStyle Ink = new() { Size = 18, Color = Palette.Ink };

    [field: ThreadStatic] public static GuiderPushView? instance { get => field.Alive(); private set; }

    public static UiObject Build()
    {
        var (name, at, size) = Slot.Guide;
        var words = new Label("", Ink) { Wraps = true, Shrinks = true, Align = Anchor.Centre };
        return new(name, Anchor.Top, at, size)
        {
            new UiGroup { IsInteractive = false },
            new VCanvasGroup { duration = 0.2f },
            new Row { Align = 1, Margin = Edge.X / 2 }, // beside the purse, as far from the title as there is room
            new("note", out var note, size: size - Edge)
            {
                new VRotation { from = new(0, 0, 12), to = new(0, 0, -1.2f), duration = 0.7f, animationCurve = Ease.Spring },
                new("paper", Anchor.Fill, size: Edge) { new Box(PushNote.Paper, 6) },
                new("pin", Anchor.Top, at: new(0, 4), size: new(14)) { new Box(Tone.Red.Chip, 7) },
                new("text", Anchor.Fill, size: new(-18, 0)) { words },
            },
            new GuiderPushView { StartsHidden = true, text = words, Note = note, Most = size - Edge },
        };
    }

    public static void PushContent(string text) => instance?.PresentView(text);

    /// <summary>Its screen closes, and others have keys or words where it hangs.</summary>
    public static void GiveWay()
    {
        if (instance is { Object.IsActive: true } note)
            note.PresentView(false);
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }
}
