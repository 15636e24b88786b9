using Game.Net;

namespace Game.Account.Buttons;

/// <summary>Lets a guest give his account a name, and everybody else leave his.</summary>
public sealed class LogOutOrRegisterButton : BasePlayerInfoListener, IClickable
{
    bool logOutMode = true;

    public required Label buttonText { get; init; }

    public required BaseViewControlCenter viewControlCenter { get; init; }

    /// <summary>Where one chooses a name.</summary>
    public required BaseView targetView { get; init; }

    public override string PropertyName => S.account_id;

    public override void OnPropertyChanged(JsonValue? value)
    {
        var hasName = value?.ToString() is { Length: > 0 };
        if (hasName && !logOutMode)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Succeeded, null); // he has just got it
        logOutMode = hasName;
        buttonText.Key = hasName ? "logout" : "register_account";
    }

    public void OnClick(PointerEvent pointer)
    {
        if (logOutMode)
            AskToLogOut();
        else
            viewControlCenter.ShowTargetView(targetView, closeCurrent: true);
    }

    /// <summary>The player leaves his account, if he is sure. This device goes on knowing it.</summary>
    public static void AskToLogOut() => AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_SignOut, AlertView.IfYes(LogOut));

    /// <summary>Leads him to where the next one is asked who he is.</summary>
    public static void LogOut()
    {
        NetPlayerLoginModule.Singleton?.LogOut();
        BaseAppController.Instance.Alive()?.LogOut();
        BaseSceneController.GoToScene(VNetworkManager.SceneName_Start);
        BaseSceneController.WayBack = null; // nobody is at home any more
    }
}
