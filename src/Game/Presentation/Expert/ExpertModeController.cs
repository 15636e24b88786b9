/*
 * Keeps the chosen level in a static that other code reads, stores it on the device, and passes it
 * to subscribers of the event.
 */
namespace Game.Presentation.Expert;

/// <summary>Remembers how much of the interface the player does without.</summary>
public sealed class ExpertModeController : VComponent
{
    [field: ThreadStatic] public static event Action<ExpertModeLevel>? onSetExpertModelLevel;

    [field: ThreadStatic] public static ExpertModeController? instance { get => field.Alive(); private set; }

    [field: ThreadStatic] public static ExpertModeLevel CurrentLevel { get; private set; }

    public static void SetExpertModeLevel(ExpertModeLevel level)
    {
        CurrentLevel = level;
        LocalDBCtrl.SetExpertModeLevel((int)level);
        onSetExpertModelLevel.Tell(level);
    }

    protected override void OnCreate()
    {
        if (instance != null)
            return;
        instance = this;
        // Loading goes through the setter, so a button created earlier, still marked by the
        // default None, hears the stored level.
        SetExpertModeLevel((ExpertModeLevel)LocalDBCtrl.GetExpertModeLevel());
    }
}
