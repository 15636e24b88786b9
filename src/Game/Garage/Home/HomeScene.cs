using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>Where the player is between battles: his tank on its stand, what he has, and the ways to all screens, which are found by their mark.</summary>
[Resource("1Home")]
sealed class HomeScene : Template
{
    protected override SceneObject Build(string name)
    {
        var home = new HomeView { camTransform = HomeStage.Front(), controlBlur = true };
        var screens = ScreenAttribute.Find<HomeScreenAttribute>();
        return new(name)
        {
            new HomeSceneController { canvas3D = new() { currentView = home, defaultView = home }, canvas2D = new() }.As(out var controller),
            new Lasting("System/ClientNetwork"),
            new Photographer { TakesPlaces = true },
            HomeStage.Build(),
            new("places") { screens.Select(static found => found.Screen.camTransform).Prepend(home.camTransform).OfType<SceneObject>() },
            new UiObject("canvas")
            {
                new Canvas(),
                new("screens", Anchor.Fill)
                {
                    controller.canvas3D,
                    new LevelNews(),
                    home.Build([.. from found in screens where found.Mark.Place > 0 select found.Screen]),
                    screens.Select(static found => HomeScreens.Build(found.Screen, found.Mark.ShowsStand)),
                },
                Purse(),
                new("pop-ups", Anchor.Fill) { controller.canvas2D },
            },
        };
    }

    /// <summary>What he has, and the way to his settings, on every screen.</summary>
    static UiObject Purse() => new("purse", Anchor.TopRight, at: new(-16, -14), size: new(680, 54))
    {
        new Row { Align = 1, Gap = 20 },
        Enum.GetValues<CurrencyType>().Select(CurrencyPill.Build),
        new("settings", size: new(60, 52)) { new Button { Icon = "gear", Clicked = static () => HomeSceneController.instance?.GoToPlayerInfoView() } },
    };
}
