namespace Game.Framework.Scenes;

/// <summary>Shows how much of the next scene stands.</summary>
public sealed class SceneLoadPercentText : UiComponent
{
    /// <summary>Models that were to be made at the same time.</summary>
    int most;

    public required Label percent { get; init; }

    /// <summary>The bar, and what fills it.</summary>
    public required UiObject bg { get; init; }

    /// <inheritdoc cref="bg"/>
    public required UiObject fg { get; init; }

    public static UiObject Build(Vector2 at) => new("progress", at: at, size: new(170, 10))
    {
        new UiGroup(),
        new("bar", out var bar, Anchor.Fill) { new Box(Looks.Well, 5) },
        new("filling", out var filling, Anchor.Left, size: new(0, 10)) { new Box(new() { Top = Palette.Gold }, 5) },
        new("percent", Anchor.Right, at: new(56, 0), size: new(46, 20)) { new Label("", TextStyles.Detail) { Align = Anchor.Left }.As(out var words) },
        new SceneLoadPercentText { percent = words, bg = bar, fg = filling },
    };

    protected override void OnEnable()
    {
        most = 0;
        Show(0);
    }

    protected override void OnUpdate()
    {
        var progress = (BaseSceneController.loadState ?? Network.SceneLoad)?.Progress ?? 0;
        Show(progress < 1 ? progress : Made());
    }

    /// <summary>Once a scene stands, its models are made: that is what takes long.</summary>
    float Made()
    {
        var waiting = Bakery.Waiting;
        most = Math.Max(most, waiting);
        return most == 0 ? 1 : 1 - (float)waiting / most;
    }

    void Show(float progress)
    {
        bg.Parent!.Get<UiGroup>().Alpha = progress > 0 ? 1 : 0; // who only waits for a server sees no bar that stands still
        percent.Text = $"{(int)(progress * 100)}%";
        fg.Size = new(bg.Width * progress, bg.Height);
    }
}
