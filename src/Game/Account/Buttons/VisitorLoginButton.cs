namespace Game.Account.Buttons;

/// <summary>Lets the player in without a name. His account lives on this device.</summary>
public sealed class VisitorLoginButton : BaseLoginButton
{
    /// <summary>Whether he could log in otherwise, and keep his account if he loses the device: then he is asked first.</summary>
    public bool HasAlternative { get; set; }

    protected override void OnRequestLogin()
    {
        DLogDetail.L(() => "游客登入按钮点击，准备请求登入");
        if (!HasAlternative)
            NetPlayerLoginModule.Singleton?.RequestLogin();
        else
            AlertView.ShowQueryViewByLocalizeKey("guest_login_warning", static isSure =>
            {
                if (isSure)
                    NetPlayerLoginModule.Singleton?.RequestLogin();
            });
    }
}
