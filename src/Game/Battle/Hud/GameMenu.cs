/*
 * Registers itself on creation as the instance, and Toggle shows or leaves it through the battle's
 * shared view control, doing nothing without one.
 */
using Game.Presentation.Views;

namespace Game.Battle.Hud;

/// <summary>What the pause key opens in a battle that goes on meanwhile.</summary>
public sealed class GameMenu : AdvanceView
{
    /// <summary>
    /// Each thread has its own slot, so other threads than the creating one read null.
    /// </summary>
    [field: ThreadStatic] public static GameMenu? instance { get => field.Alive(); private set; }

    public void Toggle()
    {
        if (NetGameController.instance?.ViewControlCenter is not { } views)
            return;
        if (views.currentView == this)
            views.Back(closeImmediatly: false);
        else
            views.ShowTargetView(this, closeCurrent: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
