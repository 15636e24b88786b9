namespace Game.Account.Platforms;

/// <summary>
/// The game's side of a platform that is no store, and at which players have accounts. It lasts as long as the program, and the platform hears nothing before the
/// player has accepted the agreement. What the platform has on the device is a part of <see cref="Channels.INativeSide"/>.
/// </summary>
public abstract class BasePluginController : VComponent
{
    [field: ThreadStatic] static Dictionary<SocialType, BasePluginController> All => field ??= [];

    /// <summary>Null if this build has nothing to do with that platform.</summary>
    public static BasePluginController? Of(SocialType platform) => All.GetValueOrDefault(platform).Alive();

    protected abstract SocialType Platform { get; }

    /// <summary>Lets the player say who he is there. If he does, he is logged in, or his account of now is joined with that one.</summary>
    /// <param name="bind">Whether it is joined.</param>
    public abstract void Login(bool bind);

    /// <summary>The platform's part on the device answers.</summary>
    /// <param name="callback">What it was asked to call.</param>
    public virtual void OnNativeCall(string callback, string text) { }

    /// <summary>The player has agreed: the platform may begin. That comes once.</summary>
    protected abstract void InitSDKAfterAgreenment();

    protected override void OnCreate() => All[Platform] = this;

    protected override void OnStart()
    {
        if (UserAgreementView.UserAlreadyAgreePrivacy)
            InitSDKAfterAgreenment();
        else
            UserAgreementView.onUserAgreeAgreement += OnAgreed;
    }

    protected override void OnDestroy() => UserAgreementView.onUserAgreeAgreement -= OnAgreed;

    /// <param name="id">Who he is there.</param>
    protected void Enter(string id, bool bind)
    {
        if (bind)
            NetPlayerLoginModule.Singleton?.BindSocial(Platform, id);
        else
            NetPlayerLoginModule.Singleton?.SocialLogin(Platform, id);
    }

    /// <summary>When the agreement changes, he is asked again.</summary>
    void OnAgreed()
    {
        UserAgreementView.onUserAgreeAgreement -= OnAgreed;
        InitSDKAfterAgreenment();
    }
}
