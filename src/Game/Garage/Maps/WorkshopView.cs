using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>Maps that players build: one tab for his own, and one for those of others.</summary>
[HomeScreen]
public sealed class WorkshopView() : TabbedView("workshop", "bricks")
{
    public override void PresentViewImmediatly(bool present)
    {
        if (present && CMapCenter.CurrentGameSceneMode is CMapGameSceneMode.BattleMode or CMapGameSceneMode.ReviewMode && HomeScreens.Find<CMapHome_UIRankFavoController>() is { } others)
            Show(others); // that is where he comes from
        base.PresentViewImmediatly(present);
    }
}
