namespace Game.Battle.Screens;

/// <summary>The battle waits for the player.</summary>
public sealed class PauseView : AdvanceView
{
    public static PauseView? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static PauseView? Current { get; set; }

    public static void OnResumeButtonClick() => NetGameController.instance?.ResumeStandAlone();
    public static void OnRestartButtonClick() => NetGameController.instance?.RestartStandAloneLevel();
    public static void OnQuitButtonClick() => NetGameController.instance?.QuitStandAlone();

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
