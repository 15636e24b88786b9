using Game.Garage.Home;
using Game.Garage.Rooms;
using Game.Net.Waiting;
using Game.Presentation.Views;
using Game.Social.Comments;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What floats over the screens at home is in nobody's way.</summary>
public sealed class SlotTests
{
    /// <summary>The first one, and all that are found by their marks.</summary>
    static IEnumerable<string> Screens => typeof(HomeView).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ScreenAttribute), inherit: false)).Select(static type => type.Name).Prepend("HomeTank");

    /// <summary>Those that a click would reach.</summary>
    static List<Button> Keys => Scene.FindAll<Button>().FindAll(static key => key.IsUsable && UiHit.At(UiPlay.CentreOf(key)) is { } hit && hit.IsIn(key.Object));

    static Area OnScreen(UiObject rect)
    {
        var (from, to) = (rect.PointToWorld(new(rect.Area.Min, 0)), rect.PointToWorld(new(rect.Area.Max, 0)));
        return new(new(from.X, from.Y), new(to.X, to.Y));
    }

    static bool Touch(Area one, Area other) => one.Min.X < other.Max.X && other.Min.X < one.Max.X && one.Min.Y < other.Max.Y && other.Min.Y < one.Max.Y;

    [GameTest]
    public void All_of_it_at_once_covers_no_key([ValueSource(nameof(Screens))] string screen)
    {
        Scene.Load($"Gallery/Home/{screen}");
        Frames(60);
        Scene.Active.Add(Template.Draft("System/NetworkViews"));
        var keys = Keys;
        Assert.That(keys, Is.Not.Empty);
        BackToMatchTeamView.Offer(true);
        Scene.Find<ReConnectServerView>()!.PresentView(true);
        if (screen == "HomeTank")
            CommentDesk.instance!.Turn();
        Frames(150);
        UiObject[] floating = [.. Slot.All.Select(static slot => Scene.FindNamed(slot.Name)).OfType<UiObject>().Where(static place => place.IsActive)];
        Assert.That(floating.Select(static place => place.Name), Is.EqualTo(Slot.All.Take(screen == "HomeTank" ? 3 : 2).Select(static slot => slot.Name)));
        foreach (var place in floating)
        {
            Assert.That(keys.Where(key => Touch(OnScreen(place), OnScreen(key.Rect))).Select(static key => key.Object.Name), Is.Empty, place.Name);
            Assert.That(floating.Where(other => other != place && Touch(OnScreen(place), OnScreen(other))), Is.Empty, place.Name);
        }
    }

    [GameTest]
    public void Escape_closes_the_comments_and_leaves_the_game_only_after_that()
    {
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        CommentDesk.instance!.Turn();
        Frames(40);
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That((CommentDesk.instance.Object.IsActive, AlertView.IsShown), Is.EqualTo((false, false)));
        UiPlay.Strike(Key.Escape);
        Assert.That(AlertView.IsShown);
    }

    /// <summary>The player's name is at home where the key was that leads there.</summary>
    [GameTest]
    public void Who_presses_Back_twice_is_at_home()
    {
        Scene.Load("Gallery/Home/SelectGameView");
        Frames(60);
        var back = UiPlay.CentreOf(Scene.FindAll<Button>().Find(static key => key.Icon == "back")!);
        for (var i = 0; i < 3; i++)
        {
            UiPlay.Drag(back);
            Frames(12);
        }
        Frames(60);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<HomeView>());
        UiPlay.Drag(back);
        Frames(60);
        Assert.That(HomeSceneController.instance.canvas3D.currentView, Is.TypeOf<PlayerScreen>());
    }
}
