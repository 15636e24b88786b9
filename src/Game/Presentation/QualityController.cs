namespace Game.Presentation;

/// <summary>How much the pictures of this device may cost, from 0, plain, to 2, the best. The choice outlives the program.</summary>
public sealed class QualityController : VComponent
{
    /// <summary>Another quality has been chosen.</summary>
    [field: ThreadStatic] public static event Action<int>? onSetQuality;

    public static int CurrentLevel => (int)Screen.Quality;

    /// <summary>Shows and keeps a level.</summary>
    public static void SetBaseSystemQuality(int level)
    {
        Screen.Quality = (Quality)level;
        LocalDBCtrl.SetQualityLevel(CurrentLevel);
        onSetQuality.Tell(CurrentLevel);
    }

    protected override void OnCreate() => SetBaseSystemQuality(LocalDBCtrl.GetQualityLevel());
}
