using Game.Presentation.Views;

namespace Game.Showcase;

/// <summary>Puts the next tank on the stand, or the one before.</summary>
public sealed class SwitchTankButton : ViewButton
{
    public bool left { get; init; }

    /// <param name="x">From the middle of the screen.</param>
    public static UiObject Build(bool left, float x)
    {
        var arrow = HomeScreens.Arrow(left ? "before" : "after", left, Anchor.Centre, new(x, -6));
        arrow.Add(new SwitchTankButton { left = left });
        return arrow;
    }

    public override void OnClick() => ShowSingleTankController.instance?.ShowNextTank(left);
}
