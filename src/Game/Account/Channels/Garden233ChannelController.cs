/*
 * Logs players in at this platform and handles its news of finished adverts, changed accounts and
 * logouts. A login arrives through OnNativeCall in the base classes, which read uid and sid from
 * it. From version 20600 on they go straight to the login module; before that, Check has the game
 * server verify them first.
 */
using Game.Account.Adverts;

namespace Game.Account.Channels;

/// <summary>A platform that lets its players change accounts while they play.</summary>
public sealed class Garden233ChannelController : TokenStoreController
{
    protected override SocialType Store => SocialType.Garden233;
    protected override (string Id, string Token) Names => ("uid", "sid");
    protected override string LoginLog => "收到233平台登入回调，请求服务端验证";
    protected override string FailureKey => "garden233_verification_login_failed";

    public void U2J_PlayAD(bool rewardAd) => CallJava.Call(nameof(U2J_PlayAD), rewardAd);

    /// <summary>
    /// Whatever is not named here must reach the base, which handles J2U_FinishInit and
    /// J2U_OnLogin.
    /// </summary>
    public override void OnNativeCall(string callback, string text)
    {
        if (callback == "J2U_OnAdPlayFinished")
            Garden233ADsController.instance?.OnAdPlayed();
        else if (callback == "J2U_OnAccountChanged")
            AlertView.ShowAlertViewByLocalizeKey("platform_account_switched_relogin", static _ => BaseAppController.Quit());
        else if (callback == "J2U_OnAccountLogout")
            AlertView.ShowAlertViewByLocalizeKey("account_logged_out_login_on_233", null);
        else
            base.OnNativeCall(callback, text);
    }

    protected override void OnStart()
    {
        // The base tells the native side which object to answer, so it has to run before U2J_Init
        // asks for an answer.
        base.OnStart();
        CallJava.Call("U2J_Init");
    }

    protected override void OnFinishInit() => DLog.L(() => "233平台完成初始化，此处可显示233登入按钮");

    protected override void Check(string result, string id, string token) => NetGarden233Module.Singleton?.RequestVerifyID(id, token);
}
