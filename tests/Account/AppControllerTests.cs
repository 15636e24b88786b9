/*
 * Checks what the app controller announces and in which order: the steps of a login, logging out,
 * pauses and loaded scenes, and also what Escape does and how scenes are told apart. Begin places
 * a TestApp, which lets a test call the login and the disconnect directly, without a network.
 * Handlers and steps write words to Probe, and AssertJournal compares those that have come since
 * the last comparison, so the order of the calls in a test matters.
 */
using Game.Account;
using Game.Data.Scenes;
using Tests.Ui;

namespace Tests.Account;

public class AppControllerTests
{
    /// <summary>
    /// Keeps the app's object when scenes change, because some tests load others afterwards. The
    /// word "in" stands for onLogin in every journal of a test that begins here.
    /// </summary>
    static TestApp Begin()
    {
        Place(new("module") { new TestApp().As(out var app) });
        Scene.Keep(app.Object);
        BaseAppController.onLogin += () => Probe.Write("in");
        return app;
    }

    /// <summary>A step of the login that goes on when the test says so.</summary>
    sealed class Gate(string name)
    {
        /// <summary>
        /// Does nothing until Pass has run. Each further Pass replaces it, so a test that wants to
        /// call the step of an earlier login has to copy it before the next one.
        /// </summary>
        public Action GoOn { get; private set; } = () => { };

        public void Pass(Action next)
        {
            Probe.Write(name);
            GoOn = next;
        }
    }

    [GameTest]
    public void The_player_is_in_when_every_step_is_done()
    {
        var app = Begin();
        app.LogIn();
        AssertJournal("in");
        var (old, gate) = (new Gate("old"), new Gate("gate"));
        // Null is no step: the login below runs only the two that remain.
        BaseAppController.AddAdditionalLoginProcessing(null);
        BaseAppController.AddAdditionalLoginProcessing(old.Pass);
        BaseAppController.AddAdditionalLoginProcessing(next =>
        {
            Probe.Write("at once");
            next();
        });
        BaseAppController.AddAdditionalLoginProcessing(gate.Pass); // the same method: it takes the place of the old one, at the end
        // The second call comes while the first login still waits at the gate. It starts no step
        // again, so the journal has each word once.
        app.LogIn();
        app.LogIn();
        AssertJournal("at once gate");
        gate.GoOn();
        AssertJournal("in");
    }

    /// <summary>Such as a view that was still open when the connection broke.</summary>
    [TestCase(true)]
    [TestCase(false)]
    [GameTest]
    public void A_step_of_an_old_login_moves_no_new_one(bool byLogOut)
    {
        var (app, gate) = (Begin(), new Gate("gate"));
        BaseAppController.AddAdditionalLoginProcessing(gate.Pass);
        app.LogIn();
        // Copied now, because the second login puts its own continuation into GoOn.
        var old = gate.GoOn;
        if (byLogOut)
            app.LogOut();
        else
            app.Disconnect();
        // Called once while no login is under way and once while the new one waits at the gate.
        // Neither may bring "in": the journal shows only that both logins have reached the gate.
        old();
        app.LogIn();
        old();
        AssertJournal("gate gate");
        gate.GoOn();
        // Going on twice from the same step still lets the player in only once.
        gate.GoOn();
        AssertJournal("in");
    }

    [GameTest]
    public void What_must_not_be_lost_is_saved_before_anybody_hears_of_a_pause()
    {
        Begin();
        BaseAppController.onApplicationPause += () => Probe.Write("pause");
        BaseAppController.onApplicationResume += () => Probe.Write("resume");
        Scene.Load("Tests/Yard");
        Frames(2);
        // Loading a scene alone neither saves nor pauses, so the "save" below comes from the
        // pause.
        AssertJournal("");
        Application.Current.IsPaused = true;
        Application.Current.IsPaused = false;
        AssertJournal("save pause resume");
    }

    [GameTest]
    public void Whoever_works_on_another_thread_may_listen_and_cease_to()
    {
        var app = Begin();
        // Held in variables, because -= takes away only an equal delegate: a lambda written anew
        // would remove nothing.
        Action load = static () => Probe.Write("load"), login = static () => Probe.Write("login"), logout = static () => Probe.Write("logout"),
            pause = static () => Probe.Write("pause"), resume = static () => Probe.Write("resume");
        // Waiting for the task puts all subscriptions before the events, so the test depends on
        // the thread that subscribes and not on who is faster.
        Task.Run(() =>
        {
            BaseAppController.onSceneLoaded += load;
            BaseAppController.onLogin += login;
            BaseAppController.onLogOut += logout;
            BaseAppController.onApplicationPause += pause;
            BaseAppController.onApplicationResume += resume;
        }).Wait();
        LetAllHappen();
        AssertJournal("load in login logout save pause resume");
        Task.Run(() =>
        {
            BaseAppController.onSceneLoaded -= load;
            BaseAppController.onLogin -= login;
            BaseAppController.onLogOut -= logout;
            BaseAppController.onApplicationPause -= pause;
            BaseAppController.onApplicationResume -= resume;
        }).Wait();
        LetAllHappen();
        // What is left comes from elsewhere: "in" from the handler that Begin added, and "save"
        // from TestApp. The five handlers are gone.
        AssertJournal("in save");

        // Runs through each event once, in the order of the journal: the scene, the login, the
        // logout, then the pause with its save, and the end of the pause.
        void LetAllHappen()
        {
            Frames();
            Scene.Load("Tests/Yard");
            Frames(2);
            app.LogIn();
            app.LogOut();
            Application.Current.IsPaused = true;
            Application.Current.IsPaused = false;
        }
    }

    [GameTest]
    public void Escape_asks_unless_the_store_does()
    {
        Scene.Load("Tests/Scenes/Home");
        Frames(3);
        Ask();
        AlertView.instance!.OnCancelButtonClick();
        // Gives the cancelled question time to go away, and shows that the game does not quit a
        // little later either.
        Frames(30);
        Assert.That(Application.Current.IsQuitting, Is.False);
        // While the store wants Escape for itself, the key reaches its OnAndroidEscape and no
        // question of the game. With Asks off, the same store leaves the key to the game again.
        Place(new("store") { new Store { Asks = true }.As(out var store) });
        UiPlay.Strike(Key.Escape);
        AssertJournal("store");
        store.Asks = false;
        Ask();
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(Application.Current.IsQuitting, Is.True);

        static void Ask()
        {
            UiPlay.Strike(Key.Escape);
            Frames(30);
            // The question has to have come in fully within the thirty frames; its buttons are
            // clicked only after that.
            Assert.That(AlertView.instance!.viewState, Is.EqualTo(ViewState.Idle));
        }
    }

    /// <summary>
    /// Most kinds show in the scene's name, such as Game_OL_3 for an online battle. ProvingGround
    /// counts as one without that prefix, and Gallery/Tanks, which fits no other kind here, gives
    /// StartScene.
    /// </summary>
    [TestCase("0Start", TankSceneType.StartScene)]
    [TestCase("1Home", TankSceneType.HomeScene)]
    [TestCase("Battles/Game_OL_3", TankSceneType.GameOnLine)]
    [TestCase("Game_SA_E1_0", TankSceneType.GameStandAlone)]
    [TestCase("Game_SA_Training", TankSceneType.Training)]
    [TestCase("Game_SHOW_T1", TankSceneType.ShowSkill)]
    [TestCase("ConstructDesignScene", TankSceneType.CMap_Design)]
    [TestCase("ConstructGameScene", TankSceneType.CMap_Game)]
    [TestCase("Battles/ProvingGround", TankSceneType.GameOnLine)]
    [TestCase("Gallery/Tanks", TankSceneType.StartScene)]
    public void Names_tell_the_kind_of_a_scene(string path, TankSceneType expected) => Assert.That(TankBaseSceneController.GetTankSceneType(path), Is.EqualTo(expected));

    [GameTest]
    public void Trouble_with_the_network_is_told_outside_of_battles()
    {
        // The first value is taken before any scene is loaded, so three scenes give four values.
        // Only the last, in Game_OL_3, is false.
        var told = new List<bool> { BaseAppController.ShouldShowNetInfoView };
        foreach (var scene in (string[])["Start", "Home", "Game_OL_3"])
        {
            Scene.Load($"Tests/Scenes/{scene}");
            Frames(2);
            told.Add(BaseAppController.ShouldShowNetInfoView);
        }
        Assert.That(told, Is.EqualTo(new[] { true, true, true, false }));
    }

    sealed class TestApp : BaseAppController
    {
        public override bool InLoginScene => false;
        public void LogIn() => OnLoginCallBack();
        public void Disconnect() => OnDisconnect();

        protected override void SaveLocalData()
        {
            // Written before the base method runs, so the journal shows when saving begins.
            Probe.Write("save");
            base.SaveLocalData();
        }
    }

    /// <summary>
    /// A store whose only changing answer is whether it handles Escape itself. The other overrides
    /// are fixed values.
    /// </summary>
    sealed class Store : ChannelController
    {
        public bool Asks { get; set; }
        public override bool AllowFastLogin => true;
        public override bool allowGetUDID => true;
        public override bool NeedAntiCheck => false;
        public override bool isHardCoreChannel => false;
        public override bool ControlAndroidEscape => Asks;
        public override void OnAndroidEscape() => Probe.Write("store");
    }
}
