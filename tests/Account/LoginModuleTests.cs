/*
 * Tests logging in and what depends on it: the stored account, refusals, repeated logins, changes
 * of the player's data and the daily refresh. Begin builds a connected network with a client in
 * memory. The tests then call the login module or feed it server messages, and look at the sent
 * messages and at the alert on the screen. Sent messages start with their number, followed by a
 * body if there is one. Where a waiting time matters, a test sets the clock itself or lets frames
 * pass.
 */
using Game.Account;
using Game.Garage.Home;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Upkeep;
using Game.Net.Waiting;
using Tests.GameNet;

namespace Tests.Account;

public class LoginModuleTests
{
    MemoryClient client = null!;
    NetPlayerLoginModule login = null!;

    /// <summary>The last message, and what it says.</summary>
    (string Id, JsonValue Document) Last
    {
        // Splits a message such as 1{"0":"{...}"} at its first brace. The document is JSON text
        // inside the JSON, so it is parsed twice. It works only for messages with a body: for a
        // bare "40" no brace is found and the slice throws, so tests compare those directly.
        get
        {
            var sent = client.Line.Sent[^1];
            var start = sent.IndexOf('{');
            return (sent[..start], JsonValue.Parse(JsonValue.Parse(sent[start..])["0"]!.ToString()));
        }
    }

    /// <summary>
    /// The dialogs are made before the network, as the login reports through them. One login object
    /// serves both as a component and as the manager's login module. What connecting sends is
    /// cleared, so that counts in the tests start from zero.
    /// </summary>
    void Begin()
    {
        client = new();
        login = new();
        Template.Make("System/Dialogs");
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client, loginModule = login, Look = static () => Reach.LocalNetwork },
            new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), login, new MsgNeedShowWaitingViewHelper(),
            Template.Draft("System/NetworkViews"),
        });
        client.Connect();
        client.Line.Sent.Clear();
    }

    /// <summary>
    /// The counterpart of Last: the document goes as text under "0". Messages of another form are
    /// given to the client's line directly.
    /// </summary>
    void Receive(ushort id, JsonValue document) => client.Line.Receive(id, new JsonValue { ["0"] = document.ToJson() }.ToJson());

    [GameTest]
    public void Only_one_s_own_server_learns_what_the_computer_is_called()
    {
        // Asks again at each call, so the second check sees the change of server. A long name is
        // cut to 20 characters.
        string Name() => NetPlayerLoginModule.GetRegistLoginBasicInfo()["device_name"]!.ToString();
        Assert.That(Name(), Is.EqualTo(Machine.Name[..Math.Min(Machine.Name.Length, 20)]));
        FriendServer.Current = new("friend.example.org", 1034, "K7QF-2M9D-0123-4567-89AB");
        Assert.That(Name(), Is.EqualTo("None"));
    }

    [GameTest]
    public void The_password_is_sealed_at_rest_and_old_plain_ones_still_open_the_account()
    {
        Begin();
        // An account as it was stored before passwords were sealed. It must still be sent
        // unchanged.
        LocalDBCtrl.SetInt("id", 7);
        LocalDBCtrl.SetString("ppw", "old plain");
        login.RequestLogin();
        Assert.That((Last.Id, Last.Document["id"]!.To<int>(), Last.Document["ppw"]!.To<string>()), Is.EqualTo(("1", 7, "old plain")));

        // The answer replaces the account with id 8, and the next login must read it back. The
        // umlaut shows that sealing keeps letters outside ASCII.
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "päss"));
        login.RequestLogin();
        Assert.That((Last.Document["id"]!.To<int>(), Last.Document["ppw"]!.To<string>()), Is.EqualTo((8, "päss")));
        var files = Directory.GetFiles(Application.Current.Folder);
        // Nothing is saved by hand here, so the answer itself must have written the account. No
        // file in the folder may hold the password in plain text.
        Assert.That(files.Any(file => File.ReadAllText(file).Contains("sealed:")), "the account is on disk at once");
        Assert.That(files.Where(file => File.ReadAllText(file).Contains("päss")), Is.Empty);
        // Only the owner may read or write the key. Windows has no such file mode, and asking for
        // it there throws.
        if (!OperatingSystem.IsWindows())
            Assert.That(File.GetUnixFileMode(Path.Combine(Application.Current.Folder, "account.key")), Is.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite));

    }

    [GameTest]
    public void A_lost_account_is_replaced_only_if_the_player_wants_it()
    {
        Localization.language = "English";
        Begin();
        LocalDBCtrl.SetInt("id", 7); // and no password
        login.RequestLogin();
        // An id without a password can't log in, and a silent registration would give up the old
        // account. So nothing is sent before the player has answered.
        Assert.That((client.Line.Sent.Count, AlertView.instance!.alertText.Text), Is.EqualTo((0, Localization.Get("account_lost"))));
        Assert.That(Focus.Current, Is.EqualTo(AlertView.instance.queryButtons.No.Object), "Enter alone takes nothing from him");
        // A refusal sends nothing and leaves things as they were, so the next attempt asks the
        // same question again.
        AlertView.instance.OnCancelButtonClick();
        Assert.That(client.Line.Sent, Is.Empty);
        login.RequestLogin();
        AlertView.instance.OnConfirmButtonClick();
        // Message 3 registers a new account, 1 logs in to an existing one.
        Assert.That(Last.Id, Is.EqualTo("3"));

        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        login.RequestLogin();
        Assert.That((Last.Id, Last.Document["first_time_login"]!.Content), Is.EqualTo(("1", false)), "or the server would begin a new one");
        client.Line.Sent.Clear();
        // This refusal too leads to a question, and only his consent sends the registration.
        Receive(Msg.LOGIN, new() { ["state"] = "failed", ["error_code"] = 8 });
        Assert.That(client.Line.Sent, Is.Empty);
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(Last.Id, Is.EqualTo("3"));
    }

    [GameTest]
    public void Nobody_is_registered_while_his_settings_cannot_be_read()
    {
        // A directory with the file's name can't be read as a file, whatever rights the test runs
        // with.
        Directory.CreateDirectory(Path.Combine(Application.Current.Folder, "preferences.json")); // can't be opened, whoever tries
        Localization.language = "English";
        Begin();
        login.RequestLogin();
        // Unreadable settings must not look like missing ones, or the player would get a new
        // account in place of his own. He can only confirm and quit.
        Assert.That((client.Line.Sent.Count, AlertView.instance!.alertText.Text), Is.EqualTo((0, Localization.Get("settings_unreadable"))));
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(Application.Current.IsQuitting);
        AssertError("cannot be read");
    }

    [GameTest]
    public void What_the_server_has_to_say_is_said_in_the_player_s_language()
    {
        Localization.language = "日本語";
        Begin();
        // A text that is a known key is translated; another, like the one below, is shown as it
        // came.
        client.Line.Receive(Msg.COMMON_ALERT_INFO, """{"0":"Alt_NotSaved"}""");
        Assert.That(AlertView.instance!.alertText.Text, Does.StartWith("保存できませんでした"));
        client.Line.Receive(Msg.COMMON_ALERT_INFO, """{"0":"Today: ice cream"}""");
        Assert.That(AlertView.instance.alertText.Text, Is.EqualTo("Today: ice cream"));
    }

    [GameTest]
    public void Each_login_tells_the_server_of_the_device()
    {
        Begin();
        login.SocialLogin(SocialType.TapTap, "tap-123");
        var device = Last.Document;
        // The keys are compared in order too, so adding, removing or moving a field of the login
        // document fails here.
        Assert.That(device.Members.Keys, Is.EqualTo(new[]
        {
            "version", "market_channel", "time_zone", "language_id", "platform", "install_mode", "build_guid", "udid", "device_model", "device_name",
            "operating_system", "system_memory_size", "local_random", "region_code", "social_type", "social_pw",
        }));
        Assert.That((Last.Id, device["social_type"]!.To<int>(), device["social_pw"]!.To<string>()), Is.EqualTo(("21", 10, "tap-123")));
        Assert.That(device["udid"]!.ToString(), Has.Length.EqualTo(20));
        // Drawn once and then kept: the next login must send the same eight characters.
        var random = device["local_random"]!.ToString();
        Assert.That(random, Does.Match("^[0-9a-zA-Z]{8}$"));
        login.SocialLoginWithToken(SocialType.Oppo, "oppo-1", "token");
        Assert.That((Last.Id, Last.Document["social_token"]!.ToString(), Last.Document["local_random"]!.ToString()), Is.EqualTo(("26", "token", random)));
        // Binding an account sends just the two social fields and not the description of the
        // device.
        login.BindSocial(SocialType.QQ, "qq");
        Assert.That(client.Line.Sent[^1], Is.EqualTo("""22{"0":"{\"social_type\":2,\"social_pw\":\"qq\"}"}"""));
        login.RequestDailyRefresh();
        Assert.That(client.Line.Sent[^1], Is.EqualTo("40"));
    }

    [GameTest]
    public void Secrets_never_reach_the_log()
    {
        var log = new List<string>();
        // Attached before Begin, so that the connection and all logins are recorded.
        DLoger.onLog += (_, line) => log.Add(line);
        Begin();
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "hidden-word"));
        login.RequestLogin();
        login.SocialLogin(SocialType.TapTap, "hidden-id");
        login.SocialLoginWithToken(SocialType.Oppo, "hidden-id", "hidden-token");
        // Without this the next check would also pass if nothing had been logged at all.
        Assert.That(log, Is.Not.Empty);
        Assert.That(log.Where(line => line.Contains("hidden")), Is.Empty);
    }

    [TestCase(9, false)]
    [TestCase(10, true)]
    [GameTest]
    public void The_server_can_ask_for_a_new_login_but_not_too_often(int seconds, bool isHeard)
    {
        Time.Date = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);
        Begin();
        // Ten seconds must have passed since the last login that was sent. With 9, the first
        // request is ignored and the one at 14 is heard, so an ignored request doesn't restart the
        // wait. With 10, the first is heard and the one at 15 comes too early. Either way two
        // logins are sent.
        login.RequestLogin();
        Time.Date = Time.Date.AddSeconds(seconds);
        client.Line.Receive(Msg.REQUEST_RELOGIN, "");
        Time.Date = Time.Date.AddSeconds(5);
        client.Line.Receive(Msg.REQUEST_RELOGIN, "");
        Assert.That(client.Line.Sent, Has.Count.EqualTo(isHeard ? 2 : 1 + (seconds + 5 >= 10 ? 1 : 0)));
    }

    [GameTest]
    public void Who_has_left_his_account_is_not_taken_back_by_the_server()
    {
        Time.Date = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);
        Begin();
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        // Message 2 is the logout. A request from the server right after it must send nothing, or
        // he would be logged in against his will.
        login.LogOut();
        client.Line.Receive(Msg.REQUEST_RELOGIN, "");
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "2{\"0\":\"{}\"}" }));
        // Once he logs in himself, the server's requests count again. The ten seconds below are
        // the shortest time after which one is heard.
        login.RequestLogin();
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        Time.Date = Time.Date.AddSeconds(10);
        client.Line.Receive(Msg.REQUEST_RELOGIN, "");
        Assert.That(client.Line.Sent.Count(static message => message.StartsWith("1{")), Is.EqualTo(2));
    }

    /// <summary>
    /// The last value says whether confirming the alert quits the game, as it does for codes 1 and
    /// 20. After 2 and 7 he stays in it, and 30 shows no alert at all.
    /// </summary>
    [TestCase(1, "2.6.0", true)]
    [TestCase(2, "That didn't work.", false)]
    [TestCase(7, "This device is new to us.", false)]
    [TestCase(20, "Your account (5 Tim) is locked", true)]
    [TestCase(30, null, false)]
    [GameTest]
    public void A_refusal_is_explained(int code, string? words, bool isTheEnd)
    {
        Localization.language = "English";
        Place(new("app") { new AppController() });
        Begin();
        // Each code gets the same fields, though only some of the texts use them, such as the id
        // and the name for code 20.
        Receive(Msg.LOGIN, new() { ["state"] = "failed", ["error_code"] = code, ["content"] = "2.7.0", ["id"] = 5, ["nickname"] = "Tim" });
        var alert = AlertView.instance!;
        Assert.That(alert.Object.IsActive, Is.EqualTo(words != null));
        if (words == null)
            return;
        Assert.That(alert.alertText.Text, Does.Contain(words));
        alert.OnConfirmButtonClick();
        // A refused login must not leave any player data behind, whether the game ends or not.
        Assert.That((Application.Current.IsQuitting, PlayerData.Singleton.playerData == null), Is.EqualTo((isTheEnd, true)));
    }

    /// <summary>The answer comes under another number than the one that the player waits for.</summary>
    [GameTest]
    public void A_store_login_that_fails_lets_the_player_go_on_at_once()
    {
        Begin();
        login.SocialLoginWithToken(SocialType.Vivo, "id", "token");
        // The request is already being waited for, but the waiting view isn't shown yet. The
        // refusal has to end this state as well, or the player would stay blocked.
        Assert.That(NetRequestWaitingView.state, Is.EqualTo(NetRequestWaitingView.State.requestButViewNotPresented));
        Receive(Msg.SOCIAL_LOGIN_WITH_TOKEN, new() { ["state"] = "failed", ["content"] = "No such player" });
        Assert.That((NetRequestWaitingView.state, AlertView.instance!.alertText.Text), Is.EqualTo((NetRequestWaitingView.State.idle, "No such player")));
    }

    [GameTest]
    public void Two_devices_do_not_take_the_account_from_each_other_for_ever()
    {
        Begin();
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        // After this message a new connection must not log in by itself, or the two devices would
        // push each other out in turn.
        Receive(Msg.LOGOUT_NEW_DEVICE, new());
        client.Line.Sent.Clear();
        client.Disconnect();
        client.Connect();
        Assert.That(client.Line.Sent, Is.Empty);
        Assert.That(AlertView.instance!.confirmButton.Key, Is.EqualTo("quit_game"), "the key says what it does");
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(Application.Current.IsQuitting);
    }

    [GameTest]
    public void What_the_server_sends_of_the_player_is_taken_in()
    {
        Begin();
        NetPlayerLoginModule.onDailyRefreshed += () => Probe.Write("new day");
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        Receive(Msg.CHANGE_PROPERTY, new() { ["coin"] = 120 });
        // A part arrives as JSON text, but is stored as an object under its key.
        Receive(Msg.CHANGE_PROPERTY_ADD_SUB_DATA, new() { ["tank"] = new() { ["1"] = """{"tank_id":1}""" } });
        Assert.That((PlayerData.Singleton.playerData!.coin, PlayerData.GetValueByKey("tank")!.ToJson()), Is.EqualTo((120, """{"1":{"tank_id":1}}""")));
        // The coin is a plain number without parts, so a change meant for parts must leave it at
        // 120.
        Receive(Msg.CHANGE_PROPERTY_CHANGE_SUB_DATA, new() { ["coin"] = 1 });
        // The numbers in the list name the keys to remove: 1 takes away "1" and leaves an empty
        // object.
        Receive(Msg.CHANGE_PROPERTY_REMOVE_SUB_DATA, new() { ["tank"] = JsonValue.Array(1) });
        Assert.That((PlayerData.Singleton.playerData!.coin, PlayerData.GetValueByKey("tank")!.ToJson()), Is.EqualTo((120, "{}")));
        client.Line.Receive(Msg.DAILY_REFRESH, "");
        AssertJournal("new day");
    }

    [GameTest]
    [TestCase(99999, true), TestCase(100, false)]
    public void Who_has_an_old_version_hears_of_it_whenever_he_comes_home(int newest, bool isTold)
    {
        Begin();
        var answer = AccountDesk.Welcome(8, "word");
        // The newest version comes with the login but is compared at home: 99999 is above the
        // game's own, 100 is not.
        answer["target_new_version"] = newest;
        Receive(Msg.LOGIN, answer);
        // Two visits show that the notice isn't given just once for each login.
        for (var visit = 0; visit < 2; visit++)
        {
            var home = Place(new UiObject("home")
            {
                new HomeSceneController { canvas3D = new(), canvas2D = new() },
            });
            Frames(30);
            Assert.That(AlertView.instance.Alive() is { Object.IsActive: true } alert && alert.alertText.Text.Contains($"{newest}"), Is.EqualTo(isTold));
            // Removed at once, so that the next visit starts with a new controller.
            home.DestroyNow();
            Frames(2);
        }
    }

    [GameTest]
    public void A_new_day_is_asked_for_once_a_minute_until_it_has_come()
    {
        Time.Date = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);
        Begin();
        Place(new("day") { new DailyRefreshController() });
        Receive(Msg.LOGIN, AccountDesk.Welcome(8, "word"));
        // An hour before midnight, while the clock stands at noon of the next day, so a refresh is
        // due. It is set after the login, which brings player data of its own.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["daily_refresh_date"] = "2030-04-30 23:00:00" });
        client.Line.Sent.Clear();
        Frames();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "40" }));
        // After 2900 frames the question isn't repeated, after 3100 it is; at 50 frames a second
        // that is 58 and 62 seconds.
        Frames(2900);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(1));
        Frames(200);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2));
        // The new date is of the current day, so no more questions follow, even over two further
        // minutes.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["daily_refresh_date"] = "2030-05-01 12:00:00" });
        Frames(6100);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2));
    }
}
