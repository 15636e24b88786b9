using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>Leads to the maps that players build. A red dot says that the gift of the day lies there.</summary>
sealed class WorkshopKey : VComponent
{
    readonly UiObject news = new("news", Anchor.TopRight, at: new(6, 6), size: new(26)) { new Dot() };

    public static UiObject Build(Vector2 size)
    {
        var key = new WorkshopKey();
        return new("maps", size: size)
        {
            new Button(Tone.Blue) { Clicked = HomeScreens.Open<WorkshopView> },
            new("icon", Anchor.Left, at: new(14, 1), size: new(44)) { new Icon("bricks") },
            new("name", Anchor.TopLeft, at: new(68, -6), size: new(size.X - 82, 30)) { new Label { Key = "workshop", Style = TextStyles.Key, Align = Anchor.Left, Shrinks = true } },
            new("words", Anchor.BottomLeft, at: new(68, 9), size: new(size.X - 82, 22)) { new Label { Key = "workshop_words", Style = TextStyles.Name, Size = 16, Align = Anchor.Left, Shrinks = true } },
            key,
            key.news,
        };
    }

    protected override void OnEnable() => news.SetActive(CMapCommon.CanGetDailyGiftAfterFinishTask(PlayerData.Singleton));
}
