using Game.Battle.Lessons;

namespace Game.Battle.Hud;

/// <summary>What a level tells the player about its trick, by the banner of its step or by the task of its rules. It goes once it is read, and comes back to who needs it.</summary>
static class Clue
{
    static SceneObject? Banner => TeachStep.currentTeachStep?.introText.Alive();
    static string Task => NetGameController.instance?.WantGamePlayMode.InGameModeInfo() ?? "";

    public static string Text => Banner?.FindBelow<Label>(inactive: true)?.Text ?? Task;

    /// <summary>Says it once more.</summary>
    public static void Repeat()
    {
        if (Banner is { } banner)
            banner.Find<GoesOnceRead>()?.Repeat();
        else
            GameInfoText.Instance?.SetInfoText(Task);
    }
}
