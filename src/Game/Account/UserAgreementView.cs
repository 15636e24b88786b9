namespace Game.Account;

/// <summary>
/// Asks the player to accept the user agreement and the privacy policy. Until he has, nobody logs in, and no store hears of him.
/// When the agreement changes, he is asked again.
/// </summary>
public sealed class UserAgreementView : VComponent
{
    const string UserAgreement = "UserAgreement", strUserAgreementVersion = "strUserAgreementVersion";

    bool eventSend;

    [field: ThreadStatic] public static UserAgreementView? instance { get; private set; }

    [field: ThreadStatic] public static event Action? onUserAgreeAgreement;

    public static bool UserAlreadyAgreePrivacy => LocalDBCtrl.GetBool(UserAgreement);

    /// <summary>To which agreement he has agreed; 0 if nobody has said yet.</summary>
    public static int UserAgreementVersion => LocalDBCtrl.GetInt(strUserAgreementVersion);

    public required BaseView view { get; init; }

    public bool UserAgree
    {
        get => UserAlreadyAgreePrivacy;
        set
        {
            LocalDBCtrl.SetBool(UserAgreement, value);
            if (!value || eventSend)
                return;
            eventSend = true;
            onUserAgreeAgreement.Tell();
        }
    }

    /// <summary>The game server has told which agreement holds. That comes after a login, when the player may be anywhere: if he is not asked now,
    /// he is at the next start.</summary>
    public static void OnGetAgreementVersion(int versionCode)
    {
        var version = UserAgreementVersion;
        if (version == versionCode || FriendServer.Current != null) // a friend has made no agreement, and the player would be asked again at home
            return;
        LocalDBCtrl.SetInt(strUserAgreementVersion, versionCode);
        if (version == 0)
            return;
        LocalDBCtrl.SetBool(UserAgreement, false);
        Ask();
    }

    /// <summary>Only where players log in.</summary>
    public static void Ask() => instance.Alive()?.view.PresentView(true);

    public static void OnShowAgreementURLClick() => Show(BuildSettings.Current.agreement_url, "user_agreement_text");

    public static void OnShowPrivacyURLClick() => Show(BuildSettings.Current.privacy_url, "privacy_policy_text");

    public void OnAgreeButtonClick()
    {
        view.PresentView(false);
        UserAgree = true;
    }

    public void OnDontAgreeAndQuitButtonClick() => BaseAppController.Quit();

    protected override void OnCreate() => instance = this;

    protected override void OnStart()
    {
        if (!UserAlreadyAgreePrivacy)
            view.PresentView(true);
    }

    static void Show(string url, [TextKey] string key)
    {
        if (url.Length > 0)
            BaseAppController.OpenURL(url);
        else
            AlertView.ShowAlertView(Localization.Get(key), null, Anchor.Left);
    }
}
