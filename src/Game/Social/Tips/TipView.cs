namespace Game.Social.Tips;

/// <summary>A note beside a thing on the screen: what it is for. The next click sends it away.</summary>
sealed class TipView : BaseView
{
    const float Width = 300;

    [field: ThreadStatic] public static TipView? instance { get => field.Alive(); private set; }

    /// <summary>The note's frame.</summary>
    public required UiObject descRoot { get; init; }

    public required Label contentText { get; init; }

    /// <summary>Lies over all that has tips.</summary>
    public static UiObject Build()
    {
        var text = new VAutoResizeText { Style = TextStyles.Name, Align = Anchor.Centre };
        var note = new UiObject("note", Anchor.Centre, size: new(Width, 0))
        {
            new Box(Looks.Toast, 18),
            new Column { Hugs = true, Margin = 16 },
            new("words", size: new(Width - 32, 24)) { text },
            new VScale { from = new(0.6f), duration = 0.2f, animationCurve = Ease.Spring },
        };
        var view = new TipView { StartsHidden = true, descRoot = note, contentText = text };
        return new("tip", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.12f },
            view,
            new Modal { Dismissed = () => view.PresentView(false), Submitted = () => view.PresentView(false) },
            new Button(null) { Clicked = () => view.PresentView(false) },
            note,
        };
    }

    /// <summary>Puts the note below a thing. Whoever calls this also opens the view.</summary>
    public void PresentViewWithContent(UiObject anchor, string content)
    {
        contentText.Text = content;
        descRoot.Position = anchor.PointToWorld(new(anchor.Area.At(new(0.5f, -1.1f)), 0));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
