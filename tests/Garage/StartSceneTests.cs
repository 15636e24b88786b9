/*
 * Plays a player's way from the start scene into the game and checks where he arrives and which
 * account messages the server heard. Serve places a TcpServer with an AccountDesk and writes its
 * address into BuildSettings; Open then loads the start scene and waits for the connection, so a
 * server has to be there first. Click presses a key found by its type, and Arrive runs until the
 * named scene is active. Many tests set UserAgreement on the device beforehand, so that the
 * agreement doesn't lie over the keys.
 */
using Game.Account;
using Game.Account.Buttons;
using Game.Garage.Start;
using Game.Net;
using Game.Net.Connections;
using Game.Net.Despatch;
using Game.Net.Servers;
using GameServer;
using Tests.Account;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The player's way into the game, with the real screen, the real network and a small server.</summary>
public class StartSceneTests
{
    /// <summary>
    /// Serve sets desk and server anew, so after a second Serve desk.Heard holds only what the
    /// second server was told.
    /// </summary>
    AccountDesk desk = null!;
    TcpServer server = null!;

    /// <summary>The player, as the server hears him: that may be a moment after he has reached it.</summary>
    BaseConn Caller
    {
        get
        {
            // The client's connection may reach the server a moment later, so this waits for it;
            // Single then throws if more than one is open.
            Visitor.Until(() => server.GetAllConn().Count > 0, "his call");
            return server.GetAllConn().Values.Single();
        }
    }

    static UserAgreementView Agreement => UserAgreementView.instance!;

    /// <summary>
    /// Port 0 lets the system choose a free port. A test that brings the server back passes the old
    /// number, so that the client finds it at the address it already has.
    /// </summary>
    void Serve(int port = 0)
    {
        desk = new();
        // Keep holds the server through the scene changes that follow. Its port is read only after
        // Place, when the chosen number is known.
        Scene.Keep(Place(new("server") { new Actor(), new TcpServer { port = port }.As(out server), new MsgDespatcher(), new MsgDespatcherBinder(), desk }));
        BuildSettings.Current.server = $"localhost:{server.port}";
    }

    static void Open()
    {
        Scene.Load("0Start");
        Visitor.Until(() => Scene.Active.Name == "0Start" && VNetworkManager.IsConnected, "the connection");
        Frames(30);
    }

    static void Click<T>() where T : Button => UiPlay.Click(Scene.Find<T>()!);

    /// <summary>New players go to their first lesson, all others home.</summary>
    static void Arrive(string scene = "1Home") => Visitor.Until(() => Scene.Active.Name == scene, scene);

    const string Lesson = "Game_SA_E1_0";

    [GameTest]
    public void A_new_player_agrees_and_presses_one_key_and_next_time_only_the_key()
    {
        Serve();
        Open();
        Click<VisitorLoginButton>();
        Assert.That(desk.Heard, Is.Empty, "the agreement lies over the keys");
        var isAsked = false;
        Scene.Find<ClientMsgDespatcher>()!.onReceiveMsg += _ => isAsked = true;
        Caller.Send(Msg.REQUEST_RELOGIN);
        Visitor.Until(() => isAsked, "the question");
        // A login that wrongly went out gets 30 frames to reach the desk; without them the empty
        // list would prove nothing.
        Frames(30);
        Assert.That(desk.Heard, Is.Empty, "nobody logs in before he has agreed, even if the server asks");
        AlertView.instance!.OnCancelButtonClick(); // whether he wants to leave the game
        Agreement.OnAgreeButtonClick();
        Frames(30);
        Click<VisitorLoginButton>();
        Arrive(Lesson);
        Assert.That((LocalDBCtrl.GetInt("id"), LocalDBCtrl.GetString("ppw").Contains("secret"), VNetworkManager.Logined), Is.EqualTo((10001, false, true)));

        // Back at the start the device has an account and the agreement, so the visitor key is
        // gone and Enter alone logs in. The desk thus hears REGISTER from the first visit and
        // LOGIN from the second.
        Open();
        Assert.That(Scene.Find<VisitorLoginButton>(), Is.Null);
        Assert.That(Agreement.view.Object.IsActive, Is.False);
        UiPlay.Strike(Key.Enter);
        Arrive();
        Assert.That(desk.Heard, Is.EqualTo(new[] { Msg.REGISTER, Msg.LOGIN }));
        Assert.That(Scene.FindAll<VNetworkManager>(), Has.Count.EqualTo(1), "one network, however often the player comes back here");
    }

    /// <summary>As by the developers' panel.</summary>
    [GameTest]
    public void Once_the_device_has_forgotten_all_the_player_begins_as_at_first()
    {
        Serve();
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        // Forgetting comes after Open, so the scene was built with the agreement given. The next
        // click has to notice the loss: it brings a question, and confirming that brings the
        // agreement back.
        LocalDBCtrl.DeleteAll();
        Click<VisitorLoginButton>();
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        Assert.That(Agreement.view.Object.IsActive);
        Agreement.OnAgreeButtonClick();
        Frames(30);
        Click<VisitorLoginButton>();
        Arrive(Lesson);
    }

    [GameTest]
    public void Nobody_turns_back_who_is_in()
    {
        Serve();
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        Click<VisitorLoginButton>();
        // The login has gone through and the old scene is being left; a TurnBack that falls into
        // this time must not stop the way to the lesson.
        Visitor.Until(static () => BlackImageController.IsLeaving, "the dark");
        BaseSceneController.TurnBack();
        Arrive(Lesson);
    }

    [GameTest]
    public void A_player_in_the_game_is_logged_in_again_when_the_server_is_back()
    {
        Serve();
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        Click<VisitorLoginButton>();
        Arrive(Lesson);
        // Both are taken out now, because the next Serve replaces server and desk, and the new
        // desk knows nobody until the accounts are copied into it.
        var (port, accounts) = (server.port, desk.Accounts);
        server.Object.DestroyNow();
        Visitor.Until(() => !VNetworkManager.Logined, "the break");
        Serve(port);
        foreach (var (id, password) in accounts)
            desk.Accounts[id] = password;
        Visitor.Until(() => VNetworkManager.Logined, "the login");
        Assert.That((desk.Heard.Single(), Scene.Active.Name), Is.EqualTo((Msg.LOGIN, Lesson)));
    }

    [TestCase(true)]
    [TestCase(false)]
    [GameTest]
    public void Who_presses_while_the_server_is_away_gets_in_when_it_is_back(bool isAwayAlready)
    {
        Serve();
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        var port = server.port;
        // With false the request leaves just before the server goes, so no answer can come; with
        // true the key is pressed when the break is already known. Either way the wish must
        // outlast the break and lead to one REGISTER at the new desk.
        if (!isAwayAlready)
            NetPlayerLoginModule.Singleton!.RequestLogin(); // as his key does: there is no time for an answer
        server.Object.DestroyNow();
        Visitor.Until(() => !VNetworkManager.IsConnected, "the break");
        if (isAwayAlready)
            Click<VisitorLoginButton>();
        Serve(port);
        Arrive(Lesson);
        Assert.That(desk.Heard, Is.EqualTo(new[] { Msg.REGISTER }));
    }

    /// <summary>The game server hears of that, knows nobody who says it, and asks who he is.</summary>
    [GameTest]
    public void Who_puts_the_game_aside_before_he_has_chosen_an_account_gets_none()
    {
        using var real = Server.Start(new() { Folder = Path.Combine(Application.Current.Folder, "server") });
        BuildSettings.Current.server = real.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        var isAsked = false;
        // The |= keeps the flag once the question has come, whatever message follows.
        Scene.Find<ClientMsgDespatcher>()!.onReceiveMsg += message => isAsked |= message == Msg.REQUEST_RELOGIN;
        Application.Current.IsPaused = true;
        Visitor.Until(() => isAsked, "the question");
        Application.Current.IsPaused = false;
        Frames(60);
        Assert.That((NetPlayerLoginModule.HasStoredAccount, Scene.Active.Name), Is.EqualTo((false, "0Start")));
        Scene.Find<VNetworkManager>()!.Object.DestroyNow(); // the game ends before its server
    }

    /// <summary>A battle, say, may end before he has read it.</summary>
    [GameTest]
    public void Who_plays_elsewhere_now_is_told_so_wherever_he_goes_here()
    {
        Serve();
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        Click<VisitorLoginButton>();
        Arrive(Lesson);
        Caller.Send(Msg.LOGOUT_NEW_DEVICE, new JsonValue());
        Visitor.Until(static () => AlertView.IsShown, "the word");
        BaseSceneController.GoToScene("1Home");
        Arrive();
        Frames(60);
        Assert.That((AlertView.IsShown, AlertView.instance!.alertText.Text), Is.EqualTo((true, Localization.Get("您的账号已在其他设备登入！"))));
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(Application.Current.IsQuitting);
    }

    /// <summary>With the game server that players have.</summary>
    [GameTest]
    public void The_account_outlives_the_server()
    {
        // Both servers get the same folder, which is how the second knows the account that the
        // first one made.
        var settings = new ServerSettings { Folder = Path.Combine(Application.Current.Folder, "server") };
        var first = Server.Start(settings);
        BuildSettings.Current.server = first.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        Open();
        Click<VisitorLoginButton>();
        Arrive(Lesson);
        var id = PlayerData.Singleton.playerData!.id;
        first.Dispose();
        Visitor.Until(() => !VNetworkManager.Logined, "the break");
        using var second = Server.Start(settings with { Port = first.Port });
        Visitor.Until(() => VNetworkManager.Logined, "the login");
        // The same id with login_times 2 shows that the return was a second login to the old
        // account and not a new registration.
        Assert.That((PlayerData.Singleton.playerData.id, PlayerData.Singleton.playerData.login_times), Is.EqualTo((id, 2)));
        Scene.Find<VNetworkManager>()!.Object.DestroyNow(); // the game ends before its server
    }

    [GameTest]
    public void Without_a_server_one_can_still_play()
    {
        // Open can't be used here, since it waits for a connection that never comes.
        LocalDBCtrl.SetBool("UserAgreement", true);
        Scene.Load("0Start");
        Frames(30);
        UiPlay.Click(Scene.FindNamed("alone")!.FindBelow<Button>()!);
        Visitor.Until(() => Scene.Active.Name == "ProvingGround", "the proving ground");
    }

    [GameTest]
    public void A_key_leads_back_to_the_first_lesson()
    {
        Scene.Load("Tests/Scenes/Home");
        Frames(30);
        Scene.Active.Add(new UiObject("canvas") { new Canvas(), new("key", size: new(200, 80)) { new StartTeachSceneButton().As(out var key) } });
        Frames(2);
        UiPlay.Click(key);
        Arrive(Lesson);
    }

    /// <summary>
    /// Lets a test call OnLoginCallBack directly, as if a login had just been answered.
    /// </summary>
    sealed class App : BaseAppController
    {
        public override bool InLoginScene => true;
        public void LogIn() => OnLoginCallBack();
    }

    /// <summary>
    /// With the levels still "10000" the lesson comes at the first login, or on a device that has
    /// never started the game: 2 logins lead home on a known device but to the lesson on an unknown
    /// one. "31000" leads home even there.
    /// </summary>
    [GameTest]
    [TestCase(1, "10000", true, Lesson), TestCase(2, "10000", true, "1Home"), TestCase(2, "10000", false, Lesson, TestName = "The answer to his first login was lost")]
    [TestCase(9, "31000", false, "1Home", TestName = "He has learned to play at another machine")]
    public void Whoever_is_new_learns_to_play(int logins, string levels, bool hasStartedBefore, string scene)
    {
        new Net.MemoryNet().Join();
        // Called for its effect alone: having been asked once, the device no longer counts as new.
        if (hasStartedBefore)
            _ = LocalDBCtrl.GetIsFirstTimeOpenGame();
        Place(new("module") { new App().As(out var app) });
        Scene.Keep(app.Object);
        Place(new("start") { new Game.Garage.Start.StartSceneController { loginButtonsRoot = new("login"), alreadyButtonsRoot = new("already"), infoLocalize = new() } });
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word", logins)["content"]!);
        PlayerData.Singleton.playerData!.e1_levels = levels;
        app.LogIn();
        Frames(60);
        Assert.That(Scene.Active.Name, Is.EqualTo(scene));
    }
}
