namespace Game.Account.Buttons;

/// <summary>
/// Lets the player in without a name. His account lives on this device: if he could log in otherwise, and keep it when he loses the device, he is asked first.
/// </summary>
public sealed class VisitorLoginButton : BaseLoginButton
{
    protected override void OnRequestLogin()
    {
        DLogDetail.L(() => "游客登入按钮点击，准备请求登入");
        if (!LoginButtonManager.HasAlternative)
            NetPlayerLoginModule.Singleton?.RequestLogin();
        else
            AlertView.ShowQueryViewByLocalizeKey("guest_login_warning", AlertView.IfYes(static () => NetPlayerLoginModule.Singleton?.RequestLogin()));
    }
}
