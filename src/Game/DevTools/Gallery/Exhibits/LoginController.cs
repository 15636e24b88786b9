using Game.Account;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Talks with the game server without the start screen: for trying out a server.</summary>
public sealed class LoginController : VComponent
{
    public required TextField nickNameInputField { get; init; }

    static NetPlayerLoginModule Login => NetPlayerLoginModule.Singleton!;

    public void OnGuestLoginButtonClick()
    {
        DLog.L(() => "点击游客登入按钮");
        Login.RequestLogin();
    }

    public async void OnChangeNickNameButtonClick()
    {
        DLog.L(() => "点击修改昵称按钮");
        await Login.ChangeNickName(nickNameInputField.Text);
    }

    public void OnTestButtonClick()
    {
        DLog.L(() => "点击测试按钮");
        Login.Test();
    }
}
