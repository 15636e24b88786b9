/*
 * A click hands this button's level to ExpertModeController, whose event then makes the buttons
 * that listen redraw their marks, this one included.
 */
namespace Game.Presentation.Expert;

/// <summary>Chooses how much of the interface the player does without.</summary>
public sealed class ExpertModeSetButton : VButton
{
    public required ExpertModeLevel expertLevel { get; init; }

    /// <summary>To be seen on the one that is chosen.</summary>
    public required Graphic checkMark { get; init; }

    public override void OnClick()
    {
        if (expertLevel == ExpertModeController.CurrentLevel)
            return;
        ExpertModeController.SetExpertModeLevel(expertLevel);
        if (expertLevel == ExpertModeLevel.Expert)
            AlertView.ShowAlertViewByLocalizeKey("hide_most_ui_for_recording", null);
        else if (expertLevel == ExpertModeLevel.Simple)
            AlertView.ShowAlertViewByLocalizeKey("minimalist_ui_mode_hidden_icons", null);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The event tells only of later changes, so the first mark comes from the current level.
        Mark(ExpertModeController.CurrentLevel);
        ExpertModeController.onSetExpertModelLevel += Mark;
    }

    /// <summary>
    /// The event is static: without this it would keep the destroyed button reachable and go on
    /// calling Mark on it.
    /// </summary>
    protected override void OnDestroy() => ExpertModeController.onSetExpertModelLevel -= Mark;

    void Mark(ExpertModeLevel level) => checkMark.IsEnabled = level == expertLevel;
}
