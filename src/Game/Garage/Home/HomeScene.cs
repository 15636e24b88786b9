/*
 * Puts together the scene between battles as one tree: the controller with its views, the stage,
 * the camera places, and a canvas with screens and pop-ups. The screens are not listed by hand but
 * found by their attribute, whose values decide which key each one gets on the home view. The
 * controller is made first, and the rest of the tree takes its two view centers and its news from
 * it.
 */
using Game.Garage.Boxes;
using Game.Garage.Days.Calendar;
using Game.Garage.Days.CubeCard;
using Game.Garage.Days.Promotions;
using Game.Garage.Days.Train;
using Game.Garage.Guides;
using Game.Garage.Rooms;
using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;
using Game.Social.Comments;
using Game.Social.Friends;
using Game.Social.Tips;

namespace Game.Garage.Home;

/// <summary>Where the player is between battles: his tank on its stand, what he has, and the ways to all screens, which are found by their mark.</summary>
[Resource("1Home")]
sealed class HomeScene : Template
{
    /// <summary>
    /// Pop-ups get their frames from the controller's News, so a view given to the controller that
    /// is a PopUpView also lands in the tree; one left null is skipped there.
    /// </summary>
    protected override SceneObject Build(string name)
    {
        // Made ahead of the tree because this one instance is needed in three places: as the
        // controller's view, for its camTransform under "places", and to build its own screen.
        var home = new HomeView { camTransform = HomeStage.Front(), controlBlur = true };
        // Serves the camera places, both rows of keys and the screens themselves. With a Place of
        // 0 a screen is still built but gets no key on the home view; with 2 and IsSmall it gets a
        // small one.
        var screens = ScreenAttribute.Find<HomeScreenAttribute>();
        // The entries are evaluated from top to bottom, so the controller has to stay above all
        // that uses the variable it is caught in.
        return new(name)
        {
            new HomeSceneController
            {
                // Current and default are the same view, which is how TryGoBack and IsFree tell
                // that the player is at home.
                canvas3D = new() { currentView = home, defaultView = home }, canvas2D = new(),
                dailyGiftView = new CalendarView(), newPlayerGiftView = new TrainView(), cubeCardView = new CubeCardView(),
                cubeCardPromotionView = PromotionView.CubeCard, noAdsPromotionView = PromotionView.SupplyCard,
                aegisTankPromotionView = PromotionView.Of(TankType.AegisTank), puppetTankPromotionView = PromotionView.Of(TankType.PuppetTank),
                armadaTankPromotionView = PromotionView.Of(TankType.ArmadaTank), spaceTankPromotionView = PromotionView.Of(TankType.SpaceTank),
                fireTankPromotionView = PromotionView.Of(TankType.FireTank), gatherTankPromotionView = PromotionView.Of(TankType.GatherTank),
                t100TankPromotionView = PromotionView.Of(TankType.T100),
            }.As(out var controller),
            new NewTanks { Home = controller },
            new Lasting("System/ClientNetwork"),
            new Photographer { TakesPlaces = true },
            HomeStage.Build(),
            new("places") { home.camTransform, screens.SelectMany(static found => found.Screen.Places) },
            new UiObject("canvas")
            {
                new Canvas(),
                new("screens", Anchor.Fill)
                {
                    controller.canvas3D,
                    new LevelNews(),
                    home.Build([.. from found in screens where found.Mark is { Place: > 0, IsSmall: false } select found.Screen],
                        [.. from found in screens where found.Mark is { Place: > 0, IsSmall: true } select found.Screen]),
                    screens.Select(static found => HomeScreens.Build(found.Screen, found.Mark.ShowsStand)),
                },
                Guider.Build(),
                Purse(),
                BackToMatchTeamView.Build(),
                TipView.Build(),
                new("pop-ups", Anchor.Fill) { controller.canvas2D, CommentDesk.Build(), controller.News.OfType<PopUpView>().Select(static news => news.Frame()) },
                Bow.Build(),
                MatchTeamConfirmInviteView.Build(),
                ConfirmAddFriendView.Build(),
            },
        };
    }

    /// <summary>What he has, and the way to his settings, on every screen.</summary>
    static UiObject Purse() => new("purse", Anchor.TopRight, at: new(-16, -14), size: new(680, 54))
    {
        new Row { Align = 1, Gap = 10 },
        CurrencyPill.All.Select(CurrencyPill.Build),
        new("settings", size: new(60, 52)) { new Button { Icon = "gear", Clicked = static () => HomeSceneController.instance?.GoToPlayerInfoView() } },
    };
}
