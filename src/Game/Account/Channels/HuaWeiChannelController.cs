/*
 * Starts the store's native part, announces when it is ready and logs the player in with the text
 * it returns. OnStart calls Begin, the answer J2U_FinishInit leads to OnFinishInit, and setting
 * HuaWeiSDKInited there wakes HuaWeiLoginButton through the event.
 */
namespace Game.Account.Channels;

/// <summary>A store that has to be ready before anybody can log in.</summary>
public sealed class HuaWeiChannelController : PhoneStoreController
{
    [field: ThreadStatic] public static event Action<bool>? onHuaWeiSDKInited;

    [field: ThreadStatic]
    public static bool HuaWeiSDKInited
    {
        get;
        private set
        {
            // Stored before the event is raised, so that a listener who reads the property finds
            // the new value.
            field = value;
            onHuaWeiSDKInited.Tell(value);
        }
    }

    public override void Login() => CallJava.Call("U2J_LoginHuaWei");

    public override void OnNativeCall(string callback, string text)
    {
        // Both alerts lead to another Begin, whatever the player answers, so the store gets a new
        // try at becoming ready.
        if (callback == "J2U_ShowNeedAgreeAlert")
            AlertView.ShowAlertViewByLocalizeKey("agree_huawei_privacy_policy", static _ => Begin());
        else if (callback == "J2U_ShowNetworkError")
            AlertView.ShowAlertViewByLocalizeKey("huawei_initialization_failed_network_error", static _ => Begin());
        else
            base.OnNativeCall(callback, text);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Begin();
    }

    protected override void OnFinishInit()
    {
        DLog.L(() => "华为完成初始化，此处可显示华为登入按钮");
        HuaWeiSDKInited = true;
    }

    protected override void OnLogin(string result)
    {
        DLog.L(() => "收到华为登入回调，准备登入");
        NetPlayerLoginModule.Singleton?.SocialLogin(SocialType.HuaWei, result);
    }

    static void Begin() => CallJava.Call("U2J_Init");
}
