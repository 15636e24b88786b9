namespace Game.Showcase;

/// <summary>Puts the next tank on the stand, or the one before.</summary>
public sealed class SwitchTankButton : ViewButton
{
    public bool left { get; init; }

    public override void OnClick() => ShowSingleTankController.instance?.ShowNextTank(left);
}
