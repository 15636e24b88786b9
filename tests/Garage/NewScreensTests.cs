/*
 * Checks that home and the garage find the classes of NewScreens by themselves, by clicking named
 * keys and reading which view is current. Each test loads home first through ComeHome, and waits
 * some frames after every step so that views can change.
 */
using Game.Garage;
using Game.Garage.Home;
using Game.Garage.Play;
using Game.Presentation.Views;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>A new screen is a new class, and nothing else changes: home, and the garage for its tabs, find it.</summary>
public sealed class NewScreensTests
{
    static BaseView? Open => HomeSceneController.instance!.canvas3D.currentView;

    static void ComeHome()
    {
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
    }

    /// <summary>
    /// The key must be in the active scene, or this fails on null.
    /// </summary>
    static void Click(string key)
    {
        UiPlay.Click(Scene.Active.FindNamed(key)!.Get<Button>());
        Frames(40);
    }

    [GameTest]
    public void Home_has_a_key_to_each_screen_that_wants_one_and_holds_something()
    {
        ComeHome();
        // Stall adds "ok" after the two keys of the game. Unfinished would add "no", but it holds
        // nothing.
        Assert.That(Scene.FindNamed("ways")!.Children.ToArray().Select(static key => key.Name), Is.EqualTo(new[] { "garage", "store", "ok" }));
        Click("ok");
        Assert.That(Open, Is.TypeOf<NewScreens.Stall>());
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(Open, Is.TypeOf<HomeView>());
    }

    [GameTest]
    public void The_garage_opens_with_the_tab_of_last_time_and_tells_it()
    {
        ComeHome();
        Click("garage");
        Click("yes");
        AssertJournal("brushes");
        Click("no");
        Assert.That((HomeScreens.Find<GarageView>()!.Current, Scene.FindNamed("brush"), Scene.FindNamed("horn")?.IsActive),
            Is.EqualTo((HomeScreens.Find<NewScreens.Horns>(), (SceneObject?)null, true)));
        Click("yes");
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(Open, Is.TypeOf<HomeView>());
        Click("garage");
        // The journal holds what came since the last assertion: brushes hidden for the horns,
        // shown again, hidden on leaving, and shown on return as the last tab.
        AssertJournal("no brushes brushes no brushes brushes");
    }

    /// <summary>
    /// Opening a tab opens the garage around it, and Escape leads back to the view before, not to
    /// home.
    /// </summary>
    [GameTest]
    public void One_gets_to_a_tab_from_anywhere_and_back()
    {
        ComeHome();
        HomeScreens.Open<SelectGameView>();
        Frames(40);
        HomeScreens.Open<NewScreens.Horns>();
        Frames(40);
        Assert.That((Open!.GetType(), Scene.FindNamed("horn")?.IsActive, Scene.FindNamed("brush")), Is.EqualTo((typeof(GarageView), true, (SceneObject?)null)));
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(Open, Is.TypeOf<SelectGameView>());
    }
}
