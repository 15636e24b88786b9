using Game.Account;
using Game.Account.Buttons;
using Game.Account.Channels;
using Game.Battle.Screens;

namespace Game.Garage.Start;

/// <summary>The keys by which the player gets into the game.</summary>
static class StartKeys
{
    /// <summary>The main key of the screen, those beside it, and the one of a store that wants no other.</summary>
    static readonly Vector2 Main = new(330, 104), Side = new(250, 78), Only = new(480, 104);

    /// <summary>Goes on with the account of this device, or lets the player choose another.</summary>
    public static UiObject Already(Action other)
    {
        var row = Row("already", Play(new AlreadyHasAccountButton()));
        if (LoginButtonManager.WaysInto(MarketChannel.CurrentChannel, isChinese: true).Others.Length > 0)
            row.Add(Other(new Button { Key = "other_account", Clicked = other }));
        AddWayHome(row);
        return row;
    }

    /// <summary>All ways to log in. The store decides which of them are shown.</summary>
    public static UiObject Login()
    {
        var visitor = new VisitorLoginButton();
        var others = new Dictionary<SocialType, SceneObject>
        {
            [SocialType.TapTap] = Other(new SocialLoginButton(SocialType.TapTap)),
            [SocialType.WX] = Other(new SocialLoginButton(SocialType.WX)),
            [SocialType.QQ] = Other(new SocialLoginButton(SocialType.QQ)),
            [SocialType.Apple] = Other(new SocialLoginButton(SocialType.Apple)),
            [SocialType.HuaWei] = Store(new HuaWeiLoginButton()),
            [SocialType.Oppo] = Store(new StoreLoginButton<OppoChannelController>("direct_login_only_no_binding") { Text = "OPPO" }),
            [SocialType.Vivo] = Store(new StoreLoginButton<VivoChannelController>("vivo_direct_login_only") { Text = "vivo" }),
            [SocialType.XiaoMi] = Store(new StoreLoginButton<XiaoMiChannelController>("xiaomi_direct_login_only") { Key = "xiaomi" }),
            [SocialType.Garden233] = Store(new StoreLoginButton<Garden233ChannelController>("platform_direct_login_only") { Key = "platform_233" }),
        };
        var row = Row("login", [Play(visitor), .. others.Values.Cast<UiObject>()]);
        row.Add(new LoginButtonManager { visitorLoginButton = visitor, Others = others });
        AddWayHome(row);
        return row;
    }

    /// <summary>For a game that has no server: nothing is kept, but one can play.</summary>
    public static UiObject Alone() => Row("alone", Play(new Button { Clicked = static () => BaseSceneController.GoToScene("ProvingGround") }));

    /// <summary>Also a friend's server that answers may not let the player in.</summary>
    static void AddWayHome(UiObject row)
    {
        if (FriendServer.Current != null)
            row.Add(new UiObject("home", size: Side) { WayHome.Key(Tone.Green) });
    }

    static UiObject Row(string name, params UiObject[] keys) => new(name, Anchor.Bottom, at: new(0, 34), size: new(1200, Main.Y))
    {
        new Row { Align = 0.5f, Gap = 24 },
        keys,
    };

    static UiObject Play(Button button)
    {
        (button.Tone, button.Icon, button.Key, button.Style) = (Tone.Yellow, "target", "start_play", TextStyles.Call);
        return new("play", size: Main) { button, new Shortcut { Key = Key.Enter }, new Beckoning() };
    }

    static UiObject Store(Button button)
    {
        (button.Tone, button.Icon) = (Tone.Yellow, "person");
        return new("store", size: Only) { button };
    }

    static UiObject Other(Button button)
    {
        button.Icon = "person";
        return new("other", size: Side) { button };
    }
}
