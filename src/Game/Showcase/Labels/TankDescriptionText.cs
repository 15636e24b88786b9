namespace Game.Showcase.Labels;

/// <summary>Says in a sentence what is special about the tank on the stand.</summary>
public sealed class TankDescriptionText : StandListener
{
    public required UILocalize localize { get; init; }

    protected override void Show() => localize.Key = $"{ShowSingleTankController.CurrentTankType}Desc";
}
