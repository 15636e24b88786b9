using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>Leads to the maps that players build. A red dot says that the gift of the day lies there, or that others like his.</summary>
sealed class WorkshopKey : VComponent
{
    readonly UiObject news = new("news", Anchor.TopRight, at: new(6, 6), size: new(26)) { new Dot() };

    public static UiObject Build(Vector2 size)
    {
        var key = new WorkshopKey();
        return new("maps", size: size)
        {
            new Button { Clicked = HomeScreens.Open<WorkshopView> },
            WideKey.Write(size, new("bricks"), "workshop", new() { Key = "workshop_words" }),
            key,
            key.news,
        };
    }

    protected override void OnEnable() => news.SetActive(CMapCommon.CanGetDailyGiftAfterFinishTask(PlayerData.Singleton) || SeenMap.HasNews);
}
