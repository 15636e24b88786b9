/*
 * Takes the stores' controllers through logging in, their keys, adverts and the user agreement,
 * with a client in memory in place of the connection. Begin sets the channel and the agreement,
 * adds a controller and calls Connect, which builds the network objects around a new client. Tests
 * then click keys or call the controller, read what was sent from client.Line, and put the
 * server's answers in with Receive. Where the calls to the phone matter, a Phone writes them to
 * the journal; it has to be in place before the controller is made.
 */
using Game.Account;
using Game.Account.Adverts;
using Game.Account.Buttons;
using Game.Account.Channels;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Account;

public class ChannelTests
{
    MemoryClient client = null!;

    /// <summary>
    /// A message is its number followed by its JSON, so "21{" at the start tells which one it is.
    /// Something must have been sent before this is read.
    /// </summary>
    string LastSent => client.Line.Sent[^1];

    /// <summary>
    /// The channel and the agreement are set before the controller comes, so that it finds them
    /// when it starts. A given controller takes the place of the creator; tests use that to set its
    /// version. The dialogs have to be there as well, because the tests read and click AlertView.
    /// </summary>
    void Begin(MarketChannelType channel, ChannelController? controller = null)
    {
        Localization.language = "English";
        BuildSettings.Current.channel = $"{channel}";
        LocalDBCtrl.SetBool("UserAgreement", true);
        Template.Make("System/Dialogs");
        if (controller == null)
            Scene.Active.Add(new("start") { new ChannelControllerCreator() });
        else
            Scene.Active.Add(new("ChannelController") { controller });
        Connect();
    }

    /// <summary>With another game server, if there is one already.</summary>
    void Connect()
    {
        // Removed at once and not at the end of the frame, so that the old network objects are
        // gone before the new ones are added.
        VNetworkManager.instance?.Object.DestroyNow();
        client = new();
        var login = new NetPlayerLoginModule();
        // Connecting sends no login by itself, so a login found in Sent is one the test has
        // caused. Look gives a fixed answer, which keeps the result independent of the network of
        // the machine that runs the test.
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client, loginModule = login, autoLoginAfterConnect = false, Look = static () => Reach.LocalNetwork },
            new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), login, new MsgNeedShowWaitingViewHelper(),
            new NetOppoModule(), new NetVivoModule(), new NetXiaoMiModule(), new NetGarden233Module(),
        });
        // By this name the scene counts as the start scene, whatever the test has loaded.
        Scene.Active.Name = "0Start";
        client.Connect();
        Frames(3);
    }

    /// <summary>The whole way of each store: its key on the start screen, its own login on the phone, and the game server.</summary>
    [TestCase(MarketChannelType.Official, SocialType.TapTap, 21)]
    [TestCase(MarketChannelType.Apple, SocialType.Apple, 21)]
    [TestCase(MarketChannelType.Domestic, SocialType.QQ, 21)]
    [TestCase(MarketChannelType.Domestic, SocialType.WX, 26)]
    [TestCase(MarketChannelType.HuaWei, SocialType.HuaWei, 21)]
    [TestCase(MarketChannelType.Oppo, SocialType.Oppo, 26)]
    [TestCase(MarketChannelType.Vivo, SocialType.Vivo, 26)]
    [TestCase(MarketChannelType.XiaoMi, SocialType.XiaoMi, 26)]
    [TestCase(MarketChannelType.Garden233, SocialType.Garden233, 26)]
    [GameTest]
    public void Each_store_logs_its_players_in(MarketChannelType channel, SocialType platform, int message)
    {
        Begin(channel);
        UiPlay.Canvas().Add(Game.Garage.Start.StartKeys.Login());
        Frames(3);
        // Others holds the keys by platform. Domestic has two of them, and the message depends on
        // which is clicked: 21 for QQ and 26 for WX.
        var button = Scene.Find<LoginButtonManager>()!.Others[platform];
        UiPlay.Click(button.Get<Button>());
        Frames(3);
        // The login data is JSON text inside JSON, hence the escaped quotes. The channel is sent
        // by name, but the platform as its number, which the format D gives.
        Assert.That(LastSent, Does.StartWith($"{message}{{").And.Contain($"\\\"market_channel\\\":\\\"{channel}\\\"")
            .And.Contain($"\\\"social_type\\\":{platform:D},\\\"social_pw\\\":").And.Contain("stand-in-player"));
    }

    [TestCase(MarketChannelType.HuaWei, "English", "HuaWei")]
    [TestCase(MarketChannelType.Apple, "中文", "visitor Apple TapTap")]
    [TestCase(MarketChannelType.Apple, "English", "visitor Apple")]
    [TestCase(MarketChannelType.Google, "English", "visitor")]
    [TestCase(MarketChannelType.Domestic, "English", "visitor WX QQ")]
    [TestCase(MarketChannelType.Momoyu, "English", "visitor")]
    [GameTest]
    public void Each_store_has_its_own_keys(MarketChannelType channel, string language, string expected)
    {
        Localization.language = language;
        BuildSettings.Current.channel = $"{channel}";
        UiPlay.Canvas().Add(Game.Garage.Start.StartKeys.Login());
        Frames();
        var manager = Scene.Find<LoginButtonManager>()!;
        // Only active keys count, as Others also holds those that a channel hides. For Apple,
        // TapTap shows in Chinese but not in English.
        var shown = manager.Others.Where(other => other.Value.IsActive).Select(other => $"{other.Key}");
        // The guest's key is not in Others and is added by hand. The order of the keys does not
        // matter to the comparison.
        Assert.That(manager.visitorLoginButton.Object.IsActive ? shown.Prepend("visitor") : shown, Is.EquivalentTo(expected.Split(' ')));
    }

    [GameTest]
    public void A_guest_who_could_log_in_otherwise_is_warned()
    {
        Begin(MarketChannelType.Official);
        UiPlay.Canvas().Add(Game.Garage.Start.StartKeys.Login());
        Frames(3);
        // Remembered because connecting may have sent something already. Cancelling must leave the
        // count as it is, and only confirming sends message 3.
        var sent = client.Line.Sent.Count;
        Ask();
        AlertView.instance!.OnCancelButtonClick();
        Frames(30);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(sent));
        Ask();
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(LastSent, Does.StartWith("3{"));

        static void Ask()
        {
            UiPlay.Click(Scene.Find<VisitorLoginButton>()!);
            Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("guest_login_warning")));
        }
    }

    /// <summary>Older versions had each login checked first.</summary>
    [GameTest]
    public void An_older_game_has_the_store_s_word_checked_before()
    {
        // With this version the store's word goes to the server as 8050 first, and the login
        // follows only after a good answer. It is then sent as 21, while the XiaoMi case of the
        // store test above sends 26.
        Begin(MarketChannelType.XiaoMi, new XiaoMiChannelController { Version = 20599 });
        ((PhoneStoreController)ChannelController.instance!).Login();
        Frames(2);
        Assert.That(LastSent, Is.EqualTo("""8050{"0":"stand-in-player","1":"stand-in-token"}"""));
        // A code other than 200 ends the attempt, and the text beside it is shown to the player.
        // The login has to be started again before 200 can let it through.
        client.Line.Receive(8050, """{"0":500,"1":"gone"}""");
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo("Xiaomi login failed: gone"));
        ((PhoneStoreController)ChannelController.instance!).Login();
        Frames(2);
        client.Line.Receive(8050, """{"0":200,"1":""}""");
        Assert.That(LastSent, Does.StartWith("21{"));
        // OPPO has its own message and its own code for success: 0 and not 200. The text that
        // comes with it goes on into the login, which is why "checked" is found in what is sent.
        NetOppoModule.Singleton!.RequestVerifySSOID("{}");
        client.Line.Receive(8031, """{"0":10,"1":""}""");
        Assert.That(AlertView.instance.alertText.Text, Does.StartWith("Your OPPO account was not confirmed"));
        NetOppoModule.Singleton.RequestVerifySSOID("{}");
        client.Line.Receive(8031, """{"0":0,"1":"checked"}""");
        Assert.That(LastSent, Does.Contain("checked"));
    }

    [TestCase(MarketChannelType.Oppo, "OPPO")]
    [TestCase(MarketChannelType.Vivo, "vivo")]
    [TestCase(MarketChannelType.XiaoMi, "Xiaomi")]
    [TestCase(MarketChannelType.Garden233, "233")]
    [GameTest]
    public void What_a_store_says_badly_is_told_to_the_player_and_not_to_the_log(MarketChannelType channel, string name)
    {
        Begin(channel);
        // Four ways to be wrong: no JSON at all, an object without any field, one with nothing but
        // a uid, and a list instead of an object.
        foreach (var bad in new[] { "hidden", "{}", """{"uid":"hidden"}""", "[5]" })
        {
            // Emptied each time, so that a warning left by the previous answer cannot pass for
            // this one's.
            AlertView.instance!.alertText.Text = "";
            ((PhoneStoreController)ChannelController.instance!).OnNativeCall("J2U_OnLogin", bad);
            Assert.That(AlertView.instance.alertText.Text, Does.StartWith($"Logging in with {name} didn't work"));
        }
        // The word "hidden" stands for what a store has said about a player. It must not turn up
        // in any logged error, even when the answer cannot be read.
        Assert.That(GameTestAttribute.Errors.Where(line => line.Contains("hidden")), Is.Empty);
        // The list is static, so the errors that these bad answers caused are taken out before the
        // test ends.
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void A_store_that_is_not_ready_keeps_its_key_grey_and_can_be_asked_again()
    {
        var phone = new Phone();
        // Set before Begin, because the controller calls the phone as soon as it starts: both
        // calls are in the journal right afterwards.
        CallJava.NativeSide = phone;
        Begin(MarketChannelType.HuaWei);
        AssertJournal("U2J_SetCbObjName(ChannelController) U2J_Init()");
        UiPlay.Canvas().Add(Game.Garage.Start.StartKeys.Login());
        Frames(3);
        var button = Scene.Find<HuaWeiLoginButton>()!;
        Assert.That((button.IsUsable, button.Text), Is.EqualTo((false, "HUAWEI is getting ready...")));
        var store = (HuaWeiChannelController)ChannelController.instance!;
        // Either trouble brings up a question, and confirming it asks the store to start once
        // more. The key stays grey until J2U_FinishInit arrives.
        foreach (var trouble in new[] { "J2U_ShowNeedAgreeAlert", "J2U_ShowNetworkError" })
        {
            store.OnNativeCall(trouble, "");
            AlertView.instance!.OnConfirmButtonClick();
            AssertJournal("U2J_Init()");
        }
        store.OnNativeCall("J2U_FinishInit", "");
        Assert.That((button.IsUsable, button.Text), Is.EqualTo((true, "Log in with HUAWEI")));
    }

    [TestCase(20600, false)]
    [TestCase(20599, true)]
    [GameTest]
    public void A_version_that_players_do_not_have_yet_is_with_the_reviewers(int current, bool isReviewed)
    {
        Begin(MarketChannelType.Apple);
        Connect();
        var answer = AccountDesk.Welcome(5, "word");
        // The server names the version that players have. With 20600 this game is not ahead of
        // them; with 20599 it is, and so counts as being under review.
        answer["apple_current_version"] = current;
        // The whole answer is wrapped once more, as text under "0".
        client.Line.Receive(Msg.LOGIN, new JsonValue { ["0"] = answer.ToJson() }.ToJson());
        Assert.That(AppleChannelController.CurrentAreReviewing, Is.EqualTo(isReviewed));
    }

    [GameTest]
    [TestCase(MarketChannelType.Garden233, "second True"), TestCase(MarketChannelType.HuaWei, ""), TestCase(MarketChannelType.Test, "")]
    public void Only_the_store_that_brings_adverts_has_any(MarketChannelType channel, string heard)
    {
        Begin(channel);
        var hasAny = heard != "";
        foreach (var call in new[] { "first", "second" })
        {
            var isReady = ADController.IfAdReady(ADType.RewardedVedio);
            // Both calls say that an advert has begun, but the result comes only in a later frame.
            // By then the second callback has replaced the first, so the journal has "second True"
            // and no "first". Without adverts neither callback is called.
            var hasBegun = ADController.ShowAD(ADType.RewardedVedio, (_, showed) => Probe.Write($"{call} {showed}"));
            Assert.That((isReady, hasBegun), Is.EqualTo((hasAny, hasAny)));
        }
        Frames(3);
        AssertJournal(heard);
        // Set before the call, so that the log takes lines of this level as well.
        DLoger.SetCurrentLevel(LogLevel.Test);
        var lines = new List<string>();
        Log.Written += line => lines.Add(line.Text);
        ADController.TestIfRewardAdLoaded();
        Assert.That(lines, Has.Some.Contains($"IfAdLoaded:{hasAny}"), "so developers see it, too");
    }

    [GameTest]
    public void The_store_hears_of_the_player_once_he_has_agreed()
    {
        BuildSettings.Current.channel = "Vivo";
        var phone = new Phone();
        CallJava.NativeSide = phone;
        UiPlay.Canvas().Add(UserAgreementDialog.Build());
        // Two creators still make one controller: the journal has the name of the callback object
        // only once.
        Scene.Active.Add(new("start") { new ChannelControllerCreator(), new ChannelControllerCreator() });
        Frames(2);
        AssertJournal("U2J_SetCbObjName(ChannelController)");
        UserAgreementView.instance!.OnAgreeButtonClick();
        // The second click is there to show that the store is told of the agreement just once.
        UserAgreementView.instance.OnAgreeButtonClick();
        AssertJournal("U2J_AgreePrivacy()");
        ChannelController.instance!.OnAndroidEscape();
        AssertJournal("U2J_ExitGame()");
    }

    [TestCase(0, 3, 3, true)]
    [TestCase(3, 3, 3, true)]
    [TestCase(3, 4, 4, false)]
    [TestCase(3, 4, 3, true, "friend.example.org", Description = "a friend has made none")]
    [GameTest]
    public void A_new_agreement_is_asked_for_anew(int known, int current, int held, bool isStillAgreed, string? friend = null)
    {
        FriendServer.Current = friend == null ? null : new(friend, 1034, "K7QF-2M9D-0123-4567-89AB");
        LocalDBCtrl.SetBool("UserAgreement", true);
        LocalDBCtrl.SetInt("strUserAgreementVersion", known);
        // With no version known, as in 0 and 3, the current one is noted and the agreement stands.
        // From 3 to 4 the agreement is withdrawn and 4 is held. On a friend's server the 4 is
        // passed over, so 3 stays and so does the agreement.
        UserAgreementView.OnGetAgreementVersion(current);
        Assert.That((UserAgreementView.UserAlreadyAgreePrivacy, UserAgreementView.UserAgreementVersion), Is.EqualTo((isStillAgreed, held)));
    }

    /// <summary>
    /// Notes each call as its name and arguments, such as U2J_SetCbObjName(ChannelController), and
    /// does nothing else. It knows no platform and signs nobody in, so whatever a store reports has
    /// to come from the test through OnNativeCall.
    /// </summary>
    sealed class Phone : INativeSide
    {
        public void Call(string fnName, params object[] args) => Probe.Write($"{fnName}({string.Join(",", args)})");

        public Task<string?> SignIn(SocialType platform) => Task.FromResult<string?>(null);

        public bool Has(SocialType platform) => false;

        public Task<bool> Knows(SocialType platform, string person) => Task.FromResult(false);
    }
}
