namespace Game.Showcase;

/// <summary>Lets the tank on the stand show how it changes its shape, there and back. Tanks of the first series do not.</summary>
public sealed class ShowTankTransformAniButton : ViewButton
{
    static readonly Vector2 Size = new(58, 64);

    /// <param name="at">From the middle of the screen.</param>
    public static UiObject Build(Vector2 at) => new("transform", Anchor.Centre, at, Size)
    {
        new Button { Icon = "transform" },
        new ShowTankTransformAniButton(),
    };

    public override void OnClick() => ShowSingleTankController.Folding?.Demonstrate();

    protected override void OnEnable()
    {
        ShowSingleTankController.onTankChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => ShowSingleTankController.onTankChanged -= Refresh;

    void Refresh() => Object.Get<Button>().IsUsable = ShowSingleTankController.Folding != null;
}
