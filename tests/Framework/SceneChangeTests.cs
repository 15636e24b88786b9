/*
 * Checks how scenes change behind a black curtain: GoToScene darkens the screen, the next scene
 * takes over in full darkness, and the light returns once that scene is whole and nothing asks for
 * the dark to stay. Begin waits until the start scene is in the light, then notes in the journal
 * when a scene stands and when it is shown, each with the darkness at that moment. The tests hold
 * up one step, through Screen.IsWhole or a task that never ends, and look at what happens
 * meanwhile. Few frames catch a fade halfway; 40 or more let it end.
 */
using Game.Battle.Peers;
using Game.Data.Scenes;
using Tests.Ui;

namespace Tests.Framework;

public class SceneChangeTests
{
    const string Start = "Tests/Scenes/Start", Home = "Tests/Scenes/Home", Workshop = "Tests/Scenes/ConstructGameScene";

    /// <summary>How dark the screen is, from 0 to 1.</summary>
    static float Darkness => Scene.FindNamed("curtain")?.Get<UiGroup>().Alpha ?? 0;

    /// <summary>Begins with a scene that can be seen, and writes down what comes.</summary>
    static void Begin()
    {
        Scene.Load(Start);
        Frames(40);
        // The handlers are added after the start scene has come, so its own arrival is not in the
        // journal.
        Scene.Loaded += load => Probe.Write($"{load.Scene!.Name} stands at {Darkness}");
        BaseSceneController.onLoadScene += name => Probe.Write($"see {name} at {Darkness}");
    }

    [GameTest]
    public void The_first_scene_comes_out_of_the_dark()
    {
        var seen = new List<float>();
        Scene.Load(Start);
        for (var i = 0; i < 40; i++)
        {
            Frames();
            seen.Add(Darkness);
        }
        Assert.That(seen[..2], Is.All.EqualTo(1));
        // Equal neighbours count as descending, so the darkness may rest on a value but must not
        // rise again.
        Assert.That(seen, Is.Ordered.Descending);
        Assert.That(seen[^1], Is.Zero);
    }

    [GameTest]
    public void Scenes_change_in_the_dark_and_also_while_the_game_stands_still()
    {
        Begin();
        TimeSpeedController.Pause(true);
        BaseSceneController.GoToScene(Home);
        Assert.That(TimeSpeedController.pause, Is.False);
        // Game time stands still from here on, so the fade has to run by another clock.
        TimeSpeedController.DefaultSpeed = 0;
        Frames(5);
        Assert.That(Scene.Active.Name, Is.EqualTo("Start"));
        // The fade is under way and the old scene is still active: the change has to wait for full
        // darkness.
        Assert.That(Darkness, Is.InRange(0.01f, 0.99f));
        Frames(60);
        AssertJournal("Home stands at 1 see Home at 1");
        Assert.That((BaseSceneController.GetCurrentSceneName(), Darkness, BaseSceneController.loadState!.IsDone), Is.EqualTo(("Home", 0f, true)));
    }

    sealed class SlowModel : Model
    {
        /// <summary>
        /// Holds up Draw until the test sets it. The baking must run on another thread, or the test
        /// would block itself.
        /// </summary>
        public readonly ManualResetEventSlim Wanted = new();

        protected override void Draw(Pen pen) => Wanted.Wait();
    }

    [GameTest]
    public void The_bar_is_not_full_before_the_models_of_the_scene_are_there()
    {
        var model = new SlowModel();
        Begin();
        // Keeps the curtain down after the scene is loaded, so that the bar can still be read.
        Screen.IsWhole = false;
        var baked = model.Baked(1);
        BaseSceneController.GoToScene(Home);
        Frames(60);
        Assert.That((BaseSceneController.loadState!.IsDone, Darkness), Is.EqualTo((true, 1f)));
        // The scene is loaded, but one model is still being drawn, and the bar must count that
        // too.
        Assert.That(Scene.Find<SceneLoadPercentText>()!.percent.Text, Is.Not.EqualTo("100%"));
        // Lets the drawing end and waits for it, so that no blocked thread outlives the test.
        model.Wanted.Set();
        baked.Wait();
    }

    [GameTest]
    public void Who_asks_while_another_scene_loads_is_heard_at_once()
    {
        Begin();
        // Home waits for a task that nobody completes, so it can never stand. Other scenes load
        // without delay.
        Scene.Loading += static load => load.WaitFor(load.Path == Home ? new TaskCompletionSource().Task : Task.CompletedTask);
        BaseSceneController.GoToScene(Home);
        Frames(40);
        BaseSceneController.GoToScene(Workshop);
        // Of two wishes in the same frame the later one counts: Workshop leaves no trace in the
        // journal.
        BaseSceneController.GoToScene("Tests/Scenes/Game_OL_3");
        Frames(60);
        AssertJournal("Game_OL_3 stands at 1 see Game_OL_3 at 1");
    }

    /// <summary>Also if a dialog has the keyboard, as where one joins a friend.</summary>
    [GameTest]
    public void Escape_leads_back_at_once_from_whatever_keeps_the_next_scene_waiting([Values(5, 60)] int frames)
    {
        Begin();
        Scene.Loading += static load => load.WaitFor(new TaskCompletionSource().Task);
        TimeSpeedController.Pause(true);
        GameKeys.AreSilent = true;
        BaseSceneController.GoToScene(Home);
        // 5 frames catch the screen while it darkens, 60 when it has long been dark and waits for
        // the scene.
        Frames(frames);
        UiPlay.Strike(Key.Escape);
        Frames(20);
        // GoToScene had lifted the pause, and going back must restore it. The key is used up by
        // going back, so it opens no dialog as well.
        Assert.That((Scene.Active.Name, Darkness, TimeSpeedController.pause, AlertView.instance!.Object.IsActive), Is.EqualTo(("Start", 0f, true, false)));
        Frames(60);
        Assert.That(Darkness, Is.Zero);
    }

    /// <summary>As from the results of a battle: the second press comes when the screen darkens already.</summary>
    [GameTest]
    public void Who_leaves_by_a_hasty_double_press_of_Escape_does_leave([Values(2, 8, 16)] int frames)
    {
        Begin();
        Scene.Loading += static load => load.WaitFor(new TaskCompletionSource().Task);
        AlertView.ShowAlertView("Leave?", static _ => BaseSceneController.GoToScene(Home));
        Frames(40);
        UiPlay.Strike(Key.Escape);
        Frames(frames);
        // The first press answers the dialog and so begins the change. This one must not call it
        // off, although in the test above a press after 5 frames does, where no key had begun the
        // change. Only the third, 40 frames later, leads back.
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(BlackImageController.IsDark);
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(BlackImageController.IsDark, Is.False, "he no longer wants to wait");
    }

    /// <summary>He would not know what he does there.</summary>
    [GameTest]
    public void Escape_does_nothing_in_the_dark_once_the_next_scene_stands()
    {
        Begin();
        Screen.IsWhole = false;
        BaseSceneController.GoToScene(Home);
        Frames(60);
        UiPlay.Strike(Key.Escape);
        Frames(60);
        // There is no "see Home", so the scene stands but is still hidden when the key is struck.
        AssertJournal("Home stands at 1");
        Assert.That((Darkness, AlertView.instance!.Object.IsActive), Is.EqualTo((1f, false)));
    }

    [GameTest]
    public void A_scene_with_more_to_build_shows_itself_when_it_is_ready()
    {
        Begin();
        BaseSceneController.GoToScene(Workshop);
        Frames(60);
        Scene.Load("Tests/Yard", additive: true);
        Frames(10);
        // Neither 60 frames nor the added scene brings the light: this scene stays dark until it
        // is told that its further content is finished.
        AssertJournal("ConstructGameScene stands at 1 Yard stands at 1");
        BaseSceneController.TriggerSceneAdditionContentFinished();
        Frames(40);
        AssertJournal("see ConstructGameScene at 1");
        Assert.That(Darkness, Is.Zero);
    }

    [GameTest]
    public void Nobody_sees_a_scene_with_gaps()
    {
        Begin();
        // While this is false the curtain stays down, though the scene already stands.
        Screen.IsWhole = false;
        BaseSceneController.GoToScene(Home);
        Frames(60);
        AssertJournal("Home stands at 1");
        Screen.IsWhole = true;
        Frames(40);
        AssertJournal("see Home at 1");
    }

    /// <summary>As when a match is looked for as soon as the home screen is there.</summary>
    [GameTest]
    public void Who_wants_the_dark_to_stay_gets_it_although_the_scene_is_ready()
    {
        Begin();
        Screen.IsWhole = false;
        BaseSceneController.GoToScene(Home);
        Frames(60);
        // The screen is dark already, and the callback must run all the same. From now on the dark
        // is wanted for its own sake, so IsWhole alone no longer ends it; ShowBlackImage(false)
        // must come first.
        BlackImageController.instance!.ShowBlackImage(true, () => Probe.Write("dark"));
        Screen.IsWhole = true;
        Frames(60);
        AssertJournal("Home stands at 1 dark");
        Assert.That(Darkness, Is.EqualTo(1));
        BlackImageController.instance.ShowBlackImage(false, null);
        Frames(60);
        AssertJournal("see Home at 1");
    }

    [GameTest]
    public void Light_calls_off_what_the_dark_was_for()
    {
        Begin();
        BaseSceneController.GoToScene(Home);
        Frames(5);
        BlackImageController.instance!.ShowBlackImage(false, () => Probe.Write("light"));
        Frames(60);
        // How dark it was when Start is seen again depends on how far the fade had come, so just
        // the beginning and the end of the journal are compared.
        Assert.That(Probe.Read(), Does.StartWith("see Start at ").And.EndsWith(" light"));
    }

    [GameTest]
    public void A_scene_that_cannot_be_loaded_leaves_the_player_where_he_is_and_he_is_told()
    {
        Begin();
        BaseSceneController.GoToScene("Tests/Nowhere");
        Frames(60);
        // No scene "stands", as none was loaded; the old one is announced again before the light
        // returns.
        AssertJournal("see Start at 1");
        Assert.That((Scene.Active.Name, Darkness), Is.EqualTo(("Start", 0f)));
        Assert.That((AlertView.instance!.Object.IsActive, AlertView.instance.alertText.Text), Is.EqualTo((true, Localization.Get("scene_not_loaded"))));
        AssertError("Tests/Nowhere");
    }

    /// <summary>As when no port is free for a battle.</summary>
    [GameTest]
    public void A_way_that_is_barred_in_the_dark_leads_back()
    {
        Begin();
        TimeSpeedController.Pause(true);
        TankBaseSceneController.GoToStandAloneScene("Tests/Nowhere");
        Frames(60);
        // The pause and the role, too, must be as they were before the attempt.
        Assert.That((Scene.Active.Name, Darkness, TimeSpeedController.pause, Network.Role), Is.EqualTo(("Start", 0f, true, Role.Offline)), "as it was");
        Assert.That((AlertView.instance!.Object.IsActive, AlertView.instance.alertText.Text), Is.EqualTo((true, Localization.Get("scene_not_loaded"))));
        AssertError("Tests/Nowhere");
    }

    [GameTest]
    public void There_is_one_module_root_whatever_scenes_bring()
    {
        var root = ModuleRoot.Singleton;
        Scene.Active.Add(new SceneObject("second") { new ModuleRoot() });
        Scene.Load(Start);
        Frames(2);
        // The second root gives way to the first, which also outlives the loading of a scene.
        Assert.That((ModuleRoot.Singleton, root.Object.Path, Scene.FindAll<ModuleRoot>().Count), Is.EqualTo((root, "Module", 1)));
    }
}
