namespace Game.Account.Buttons;

/// <summary>A key that logs the player in, once he has accepted the user agreement.</summary>
public abstract class BaseLoginButton : Button
{
    protected BaseLoginButton() => Clicked = OnPointerClick;

    /// <summary>Whether it joins the account of now with another platform, and logs nobody in.</summary>
    public bool bind { get; init; }

    protected abstract void OnRequestLogin();

    void OnPointerClick()
    {
        if (UserAgreementView.UserAlreadyAgreePrivacy)
            OnRequestLogin();
        else
            AlertView.ShowAlertViewByLocalizeKey("agree_user_agreement_before_login", static _ => UserAgreementView.Ask());
    }
}
