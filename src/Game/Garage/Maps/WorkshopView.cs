using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>Maps that players build: one tab for his own, and one for those of others. Behind both is the wall of a workshop.</summary>
[HomeScreen(ShowsStand = true)]
public sealed class WorkshopView : TabbedView
{
    public WorkshopView() : base("workshop", "bricks") => camTransform = MapShelf.Build();

    public override UiObject[] Build() => [.. base.Build(), AttentionButton.Build(Anchor.BottomLeft, new(16, 24))];

    public override void PresentView(bool present)
    {
        Prepare(present);
        base.PresentView(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        Prepare(present);
        if (present && CMapCenter.CurrentGameSceneMode is CMapGameSceneMode.BattleMode or CMapGameSceneMode.ReviewMode && HomeScreens.Find<CMapHome_UIRankFavoController>() is { } others)
            Show(others); // that is where he comes from
        base.PresentViewImmediatly(present);
    }

    void Prepare(bool present)
    {
        if (present)
            camTransform!.Find("inside")!.SetActive(true);
    }
}
