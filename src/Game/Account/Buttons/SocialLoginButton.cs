using Game.Account.Channels;

namespace Game.Account.Buttons;

/// <summary>Logs the player in with his account at another platform.</summary>
public sealed class SocialLoginButton(SocialType platform) : BaseLoginButton
{
    protected override async void OnRequestLogin()
    {
        AvoidClickController.ActivateAvoid(true);
        try
        {
            if (await CallJava.NativeSide.SignIn(platform) is not { } id)
                return; // he has changed his mind
            if (bind)
                NetPlayerLoginModule.Singleton?.BindSocial(platform, id);
            else
                NetPlayerLoginModule.Singleton?.SocialLogin(platform, id);
        }
        finally
        {
            AvoidClickController.ActivateAvoid(false);
        }
    }
}
