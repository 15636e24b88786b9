namespace Game.Framework.Scenes;

/// <summary>Shows how much of the next scene stands.</summary>
public sealed class SceneLoadPercentText : UiComponent
{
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

    protected override void OnEnable() => Show(0);

    protected override void OnUpdate() => Show((BaseSceneController.loadState ?? Network.SceneLoad)?.Progress ?? 0);

    void Show(float progress)
    {
        bg.Parent!.Get<UiGroup>().Alpha = progress > 0 ? 1 : 0; // who only waits for a server sees no bar that stands still
        percent.Text = $"{(int)(progress * 100)}%";
        fg.Size = new(bg.Width * progress, bg.Height);
    }
}
