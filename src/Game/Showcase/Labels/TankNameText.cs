namespace Game.Showcase.Labels;

/// <summary>Names the tank on the stand.</summary>
public sealed class TankNameText : StandListener
{
    public required UILocalize localize { get; init; }

    protected override void Show() => localize.Key = $"{ShowSingleTankController.CurrentTankType}";
}
