using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>Where the player is between battles: his tank on its stand, what he has, and where he can go.</summary>
[Resource("1Home")]
sealed class HomeScene : Template
{
    protected override SceneObject Build(string name)
    {
        var stage = HomeStage.Build(out var stand, out var front);
        var home = new HomeView { camTransform = front, controlBlur = true };
        var (battles, levels, player) = (Blurred(), Blurred(), Blurred());
        return new(name)
        {
            new HomeSceneController
            {
                canvas3D = new() { currentView = home, defaultView = home }, canvas2D = new(),
                selectGameView = battles, selectStandAloneGameView = levels, playerInfoView = player,
            }.As(out var controller),
            new Lasting("System/ClientNetwork"),
            new Photographer { TakesPlaces = true },
            stage,
            new UiObject("canvas")
            {
                new Canvas(),
                new("screens", Anchor.Fill)
                {
                    controller.canvas3D,
                    new LevelNews(),
                    MainScreen.Build(home, stand),
                    PlayScreen.Build(battles),
                    LevelScreen.Build(levels),
                    PlayerScreen.Build(player),
                },
                Purse(),
                new("pop-ups", Anchor.Fill) { controller.canvas2D },
            },
        };
    }

    static AdvanceView Blurred() => new() { StartsHidden = true, controlBlur = true, enableBlur = true };

    /// <summary>What he has, and the way to his settings, on every screen.</summary>
    static UiObject Purse() => new("purse", Anchor.TopRight, at: new(-16, -14), size: new(680, 54))
    {
        new Row { Align = 1, Gap = 20 },
        Enum.GetValues<CurrencyType>().Select(CurrencyPill.Build),
        new("settings", size: new(60, 52)) { new Button { Icon = "gear", Clicked = static () => HomeSceneController.instance?.GoToPlayerInfoView() } },
    };
}
