using Game.Account.Platforms;

namespace Game.Account.Buttons;

/// <summary>Logs the player in with his account at another platform.</summary>
public sealed class SocialLoginButton : BaseLoginButton
{
    readonly SocialType platform;

    public SocialLoginButton(SocialType platform)
    {
        this.platform = platform;
        if (platform == SocialType.WX)
            Key = "wechat";
        else
            Text = $"{platform}";
    }

    protected override void OnRequestLogin() => BasePluginController.Of(platform)?.Login(bind);
}
