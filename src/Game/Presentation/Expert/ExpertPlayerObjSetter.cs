namespace Game.Presentation.Expert;

/// <summary>Hides its object, and all below it, from players who do without that. What is there already stays as it is.</summary>
public sealed class ExpertPlayerObjSetter : UiComponent
{
    /// <summary>From this level on.</summary>
    public ExpertModeLevel objExpertModeLevel { get; init; } = ExpertModeLevel.Simple;

    protected override void OnCreate()
    {
        if (ExpertModeController.CurrentLevel >= objExpertModeLevel)
            (Object.Find<UiGroup>() ?? Object.Add(new UiGroup())).Alpha = 0;
    }
}
