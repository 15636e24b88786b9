using Game.Account.Channels;

namespace Game.Account.Platforms;

/// <summary>Besides logging in, it asks now and then whether there is news of the game at TapTap: a <see cref="TapTapMomentButton"/> leads there.</summary>
public sealed class TapTapPluginController : BasePluginController
{
    /// <summary>Seconds between two questions for news.</summary>
    public const int MOMENT_INTERVAL = 120;

    /// <summary>What an answer is that counts the news.</summary>
    const int Counted = 20000;

    bool tapInited;
    float mt;

    /// <summary>News has come while nobody listened.</summary>
    [field: ThreadStatic] public static bool momentUpdated { get; internal set; }

    [field: ThreadStatic] public static event Action? onUpdateMoment;

    /// <summary>Whether it is the platform's Chinese half.</summary>
    public bool isCN { get; init; } = true;

    protected override SocialType Platform => SocialType.TapTap;

    public override async void Login(bool bind)
    {
        DLog.L(() => "获得token和用户信息");
        AvoidClickController.ActivateAvoid(true);
        try
        {
            var person = await CallJava.NativeSide.SignIn(Platform);
            DLog.L(() => person == null ? "登录取消" : "登录成功");
            if (person != null)
                Enter(person, bind);
        }
        catch (Exception error)
        {
            DLog.L(() => $"Tap获得profile出错：{error.Message}");
        }
        finally
        {
            AvoidClickController.ActivateAvoid(false);
        }
    }

    public void FetchMoment() => CallJava.Call("FetchMoment", Object.Name, nameof(MomentCallBack));

    /// <summary>The answer is its number, a blank, and what it says.</summary>
    public override void OnNativeCall(string callback, string text)
    {
        if (callback == nameof(MomentCallBack) && text.Split(' ', 2) is [var code, var message] && int.TryParse(code, out var number))
            MomentCallBack(number, message);
    }

    public void MomentCallBack(int code, string msg)
    {
        DLog.L(() => $"{code} {msg}");
        if (code != Counted || msg == "0")
            return;
        if (onUpdateMoment == null)
            momentUpdated = true;
        else
            onUpdateMoment.Tell();
    }

    protected override void InitSDKAfterAgreenment()
    {
        tapInited = true;
        CallJava.Call("InitTapTap", BuildSettings.Current.taptap_client_id, isCN);
    }

    protected override void OnStart()
    {
        if (MarketChannel.CurrentChannel == MarketChannelType.Official)
            NetPlayerLoginModule.onVersionTooLowAlert += OnVersionTooLowAlert;
        base.OnStart();
    }

    protected override void OnUpdate()
    {
        if (!tapInited || (mt += Time.RealDelta) <= MOMENT_INTERVAL)
            return;
        mt = 0;
        FetchMoment();
    }

    protected override void OnDestroy()
    {
        NetPlayerLoginModule.onVersionTooLowAlert -= OnVersionTooLowAlert;
        base.OnDestroy();
    }

    static void OnVersionTooLowAlert() =>
        AlertView.ShowAlertViewByLocalizeKey("update_required_go_to_taptap", static _ => BaseAppController.OpenURL(BuildSettings.Current.taptap_url));
}
