using Game.Account.Channels;

namespace Game.Account.Platforms;

/// <summary>WeChat gives the game a code. Only the game server can learn from it who the player is: it alone has the secret for that.</summary>
public sealed class WXPluginController : BasePluginController
{
    const string INIT_WX = "InitWX", LOGIN_WX = "LoginWX";

    /// <summary>What an answer begins with that is no code.</summary>
    const string Failure = "err=";

    bool isBinding;

    protected override SocialType Platform => SocialType.WX;

    public override void Login(bool bind)
    {
        isBinding = bind;
        DLog.L(() => "开始微信登入");
        CallJava.Call(LOGIN_WX, "state:login", Object.Name, nameof(J2U_WXLoginFinishCallBack));
    }

    public override void OnNativeCall(string callback, string text)
    {
        if (callback == nameof(J2U_WXLoginFinishCallBack))
            J2U_WXLoginFinishCallBack(text);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        NetPlayerLoginModule.onSocialLoginWithTokenFailed += OnCodeRefused;
    }

    protected override void OnDestroy()
    {
        NetPlayerLoginModule.onSocialLoginWithTokenFailed -= OnCodeRefused;
        base.OnDestroy();
    }

    protected override void InitSDKAfterAgreenment() => CallJava.Call(INIT_WX, BuildSettings.Current.wx_app_id);

    void J2U_WXLoginFinishCallBack(string cb)
    {
        DLog.L(() => "微信登入回调1：");
        if (cb.Length == 0 || cb.StartsWith(Failure, StringComparison.Ordinal))
            TellFailure(cb);
        else if (isBinding)
            NetPlayerLoginModule.Singleton?.BindSocial(Platform, "", cb);
        else
            NetPlayerLoginModule.Singleton?.SocialLoginWithToken(Platform, "", cb);
    }

    /// <summary>The game server has not learned from the code who he is.</summary>
    static void OnCodeRefused(JsonValue answer) => TellFailure($"{answer[Net.S.content]}");

    static void TellFailure(string error) => AlertView.ShowAlertView(Localization.Get("wechat_login_failed", error), null);
}
