namespace Game.Account.Buttons;

/// <summary>Goes on with the account of this device.</summary>
public sealed class AlreadyHasAccountButton : BaseLoginButton
{
    protected override void OnRequestLogin()
    {
        DLogDetail.L(() => "已有登入按钮，准备请求登入");
        NetPlayerLoginModule.Singleton?.RequestLogin();
    }
}
