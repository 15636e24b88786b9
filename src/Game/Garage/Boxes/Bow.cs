namespace Game.Garage.Boxes;

/// <summary>What was in a box has its bow: it stands there in full view, with its name below it, until the player clicks. Nothing else is on the screen.</summary>
sealed class Bow : BaseView
{
    Action? ended;

    [field: ThreadStatic] public static Bow? instance { get => field.Alive(); private set; }

    public static bool IsShown => instance is { Object.IsActive: true };

    public required Label Name { get; init; }

    public static UiObject Build()
    {
        var view = new Bow { StartsHidden = true, Name = new("", TextStyles.Call) { Size = 54, Shrinks = true } };
        return new("bow", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.2f },
            view,
            new Modal { WantsAnswer = true, Dismissed = view.End, Submitted = view.End },
            new("anywhere", Anchor.Fill) { new Button(null) { Clicked = view.End } },
            new("name", Anchor.Bottom, at: new(0, 60), size: new(1180, 84)) { new VScale { from = new(0.4f), duration = 0.35f, animationCurve = Ease.Spring }, view.Name },
            new("go on", Anchor.Bottom, at: new(0, 26), size: new(700, 32)) { new Label { Key = "click_to_go_on", Style = TextStyles.Caption, Size = 20, Shrinks = true } },
        };
    }

    /// <param name="ended">Called when the player has seen enough.</param>
    public void Take(string name, Action ended)
    {
        (Name.Text, this.ended) = (name, ended);
        PresentView(true);
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }

    void End()
    {
        PresentView(false);
        var callBack = ended;
        ended = null;
        callBack?.Invoke();
    }
}
