/*
 * Checks logging in and linking through QQ, WeChat, TapTap and Apple without a real device or
 * server. Begin sets the build's channel and ids, puts Phone in place of the native side, connects
 * an in-memory client and adds the plugin. Calls to the device are written by Phone into Probe,
 * and answers come back through OnNativeCall or as the result of SignIn; what the game then tells
 * its server is found in client.Line.Sent. Reading Probe empties it, so each reading shows only
 * what came since the last one.
 */
using System.Globalization;
using Game.Account;
using Game.Account.Channels;
using Game.Account.Platforms;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Account;

public class PlatformTests
{
    readonly Phone phone = new();
    MemoryClient client = null!;

    /// <summary>
    /// Throws if nothing has been sent yet, so it suits only cases that expect a message.
    /// </summary>
    string LastSent => client.Line.Sent[^1];

    void Begin(BasePluginController plugin, bool hasAgreed = true, MarketChannelType channel = MarketChannelType.Official)
    {
        Localization.language = "English";
        (BuildSettings.Current.channel, BuildSettings.Current.qq_app_id, BuildSettings.Current.wx_app_id) = ($"{channel}", "qq-1", "wx-1");
        LocalDBCtrl.SetBool("UserAgreement", hasAgreed);
        // The phone, the ids and the agreement must be in place before the plugin is added,
        // because it may call the device as soon as it starts.
        CallJava.NativeSide = phone;
        Template.Make("System/Dialogs");
        Connect();
        Scene.Active.Add(new("plugin") { plugin });
        Frames(2);
    }

    /// <summary>With another game server, if there is one already.</summary>
    void Connect()
    {
        // Destroyed at once, so that the old manager is gone before its successor is made.
        VNetworkManager.instance?.Object.DestroyNow();
        client = new();
        var login = new NetPlayerLoginModule();
        // The manager gets the same client and login module that stand beside it as components.
        // Without automatic login, connecting does not itself log the player in.
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client, loginModule = login, autoLoginAfterConnect = false, Look = static () => Reach.LocalNetwork },
            new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), login, new MsgNeedShowWaitingViewHelper(),
        });
        client.Connect();
    }

    [GameTest]
    public void A_platform_hears_of_the_player_once_he_has_agreed()
    {
        UiPlay.Canvas().Add(UserAgreementDialog.Build());
        Begin(new QQPluginController(), hasAgreed: false);
        Assert.That(Probe.Read(), Is.Empty);
        UserAgreementView.instance!.OnAgreeButtonClick();
        UiPlay.Canvas().Add(UserAgreementDialog.Build()); // as at each start scene; the agreement has changed
        UserAgreementView.instance.OnAgreeButtonClick();
        // He has agreed twice, but the platform must be started only once.
        Assert.That(Probe.Read(), Is.EqualTo("InitQQ(qq-1,)"));
    }

    /// <summary>
    /// A usable answer goes out as message 21 for a login and 22 for linking. An empty text, an
    /// object without openid and text that is not JSON must all send nothing and show the failure
    /// instead.
    /// </summary>
    [TestCase("""{"openid":"Ann","access_token":"hidden"}""", false, "21{")]
    [TestCase("""{"openid":"Ann"}""", true, "22{")]
    [TestCase("", false, null)]
    [TestCase("{}", false, null)]
    [TestCase("no answer", true, null)]
    [GameTest]
    public void Who_comes_from_QQ_is_who_QQ_says(string answer, bool bind, string? message)
    {
        Begin(new QQPluginController());
        var plugin = BasePluginController.Of(SocialType.QQ)!;
        client.Line.Sent.Clear();
        plugin.Login(bind);
        Assert.That(Probe.Read(), Does.EndWith("LoginQQ(plugin,OnLoginQQCallBack)"));

        plugin.OnNativeCall("OnLoginQQCallBack", answer);

        // Only the openid may travel on; the access token, here "hidden", must not appear in the
        // message.
        if (message != null)
            Assert.That(LastSent, Does.StartWith(message).And.Contain("Ann").And.Not.Contain("hidden"));
        else
            Assert.That((client.Line.Sent.Count, AlertView.instance!.alertText.Text), Is.EqualTo((0, Localization.Get("qq_login_failed"))));
    }

    [TestCase(false, "26{")]
    [TestCase(true, "22{")]
    [GameTest]
    public void WeChat_s_code_goes_to_the_game_server_and_an_error_to_the_player(bool bind, string message)
    {
        Begin(new WXPluginController());
        var plugin = BasePluginController.Of(SocialType.WX)!;
        client.Line.Sent.Clear();
        plugin.Login(bind);
        // Nothing has read Probe since Begin, so the start of WeChat stands before the login.
        Assert.That(Probe.Read(), Is.EqualTo("InitWX(wx-1) LoginWX(state:login,plugin,J2U_WXLoginFinishCallBack)"));
        // The same callback brings errors and codes: "err=-4" is shown to the player and not sent,
        // while "code-7" goes to the server as the token.
        plugin.OnNativeCall("J2U_WXLoginFinishCallBack", "err=-4");
        Assert.That((client.Line.Sent.Count, AlertView.instance!.alertText.Text), Is.EqualTo((0, "Logging in with WeChat didn't work: err=-4")));
        plugin.OnNativeCall("J2U_WXLoginFinishCallBack", "code-7");
        // The token sits in JSON text within JSON, so its quotes arrive with a backslash before
        // them.
        Assert.That(LastSent, Does.StartWith(message).And.Contain("\\\"social_token\\\":\\\"code-7"));

        var refusal = new JsonValue { ["state"] = "failed", ["content"] = "invalid code" };
        // "26{" gives 26 and "22{" gives 22, so the refusal answers the very message that was
        // sent.
        client.Line.Receive(ushort.Parse(message[..2], CultureInfo.InvariantCulture), new JsonValue { ["0"] = refusal.ToJson() }.ToJson());
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo("Logging in with WeChat didn't work: invalid code"));
    }

    [GameTest]
    public void A_game_that_is_too_old_leads_to_TapTap_whichever_server_says_so()
    {
        Begin(new TapTapPluginController());
        // Replaces the server after the plugin has started; a plugin that listened only to the
        // first one would miss the refusal.
        Connect();
        client.Line.Receive(Msg.LOGIN, new JsonValue { ["0"] = new JsonValue { ["state"] = "failed", ["error_code"] = 1 }.ToJson() }.ToJson());
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("update_required_go_to_taptap")));
    }

    [GameTest]
    public void A_dot_tells_of_news_at_TapTap_also_of_what_came_before()
    {
        var plugin = new TapTapPluginController();
        Begin(plugin);
        // News needs both the code 20000 and a text other than "0": the first call fails on the
        // text and the second on the code.
        plugin.MomentCallBack(20000, "0");
        plugin.MomentCallBack(20001, "3");
        Assert.That(TapTapPluginController.momentUpdated, Is.False);
        // The device sends a single text, which has to be split at the space into the code and the
        // rest.
        plugin.OnNativeCall("MomentCallBack", "20000 3");
        Assert.That(TapTapPluginController.momentUpdated);

        UiPlay.Canvas().Add(new UiObject("key", size: new(80)) { new UiObject("dot", out var dot, size: new(20)), new TapTapMomentButton { redDot = dot }.As(out var key) });
        Frames(2);
        // The key takes over news that came before it existed: it shows its dot and resets the
        // flag, so that the same news isn't announced again.
        Assert.That((dot.IsActive, TapTapPluginController.momentUpdated), Is.EqualTo((true, false)));
        Probe.Read();
        UiPlay.Click(key);
        Assert.That((dot.IsActive, Probe.Read()), Is.EqualTo((false, "OpenMoment(landscape)")));
        // Now that the key is there, news lights the dot directly, without a frame in between.
        plugin.MomentCallBack(20000, "1");
        Assert.That(dot.IsActive);
    }

    [GameTest]
    public void TapTap_is_asked_for_news_every_two_minutes()
    {
        Begin(new TapTapPluginController());
        Probe.Read();
        // 119 seconds stay quiet and two more pass the mark of 120. After another 110, at 231, the
        // second request, due at about 240, must not have come yet.
        Frames(119 * Second);
        Assert.That(Probe.Read(), Is.Empty);
        Frames(2 * Second);
        Assert.That(Probe.Read(), Is.EqualTo("FetchMoment(plugin,MomentCallBack)"));
        Frames(110 * Second);
        Assert.That(Probe.Read(), Is.Empty);
    }

    /// <summary>Null if he cancels.</summary>
    [TestCase("Ann", "21{")]
    [TestCase(null, null)]
    [GameTest]
    public void Who_changes_his_mind_at_TapTap_is_not_logged_in(string? person, string? message)
    {
        Begin(new TapTapPluginController());
        client.Line.Sent.Clear();
        phone.Person = person;
        BasePluginController.Of(SocialType.TapTap)!.Login(bind: false);
        Frames(2);
        // Comparing the whole list also rules out a second message; for a null person it must be
        // empty.
        Assert.That(client.Line.Sent.Select(static line => line[..3]), Is.EqualTo(message == null ? Array.Empty<string>() : [message]));
        // Clicks must be possible again after a cancelled sign-in too, or the player would be
        // stuck.
        Assert.That(AvoidClickController.IsActivated, Is.False);
    }

    [TestCase(true)]
    [TestCase(false)]
    [GameTest]
    public void Apple_s_player_of_last_time_is_remembered_but_comes_in_only_when_he_presses_the_key(bool isKnown)
    {
        Begin(new ApplePluginController(), channel: MarketChannelType.Apple);
        phone.Person = "Ann of Apple";
        BasePluginController.Of(SocialType.Apple)!.Login(bind: false);
        Frames(2);
        Assert.That(LastSent, Does.StartWith("21{").And.Contain("Ann of Apple"));
        Assert.That(ApplePluginController.State, Is.EqualTo(AppleLoginState.AreSigning));
        Assert.That(Preferences.GetString(ApplePluginController.AppleUserIdKey), Is.Not.Empty.And.Not.Contain("Ann"), "who he is there opens his account");

        client.Line.Sent.Clear();
        phone.IsKnown = isKnown;
        // A second controller plays the next start and finds the id stored by the first. If Apple
        // no longer knows the person, the stored id is removed; if it does, the id stays, but in
        // neither case is anything sent.
        Scene.Active.Add(new("next start") { new ApplePluginController() });
        Frames(3);
        Assert.That((client.Line.Sent.Count, ApplePluginController.State), Is.EqualTo((0, AppleLoginState.Normal)));
        Assert.That(Preferences.Has(ApplePluginController.AppleUserIdKey), Is.EqualTo(isKnown));
    }

    /// <summary>
    /// Stands for the device: Call only notes the name and arguments, such as
    /// OpenMoment(landscape), while SignIn and Knows answer at once with what the test has set. Set
    /// Person and IsKnown before the step that asks for them.
    /// </summary>
    sealed class Phone : INativeSide
    {
        public string? Person { get; set; }
        public bool IsKnown { get; set; } = true;

        public void Call(string fnName, params object[] args) => Probe.Write($"{fnName}({string.Join(",", args)})");

        public Task<string?> SignIn(SocialType platform) => Task.FromResult(Person);

        public bool Has(SocialType platform) => true;

        public Task<bool> Knows(SocialType platform, string person) => Task.FromResult(IsKnown);
    }
}
