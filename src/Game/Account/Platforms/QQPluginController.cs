/*
 * Asks the device's part for a QQ login and gets the answer back by the callback's name: Login
 * starts the call, OnNativeCall passes the answer on, and PersonIn takes the player's openid out
 * of it.
 */
using System.Text.Json;
using Game.Account.Channels;

namespace Game.Account.Platforms;

public sealed class QQPluginController : BasePluginController
{
    bool isBinding;

    protected override SocialType Platform => SocialType.QQ;

    public override void Login(bool bind)
    {
        DLog.L(() => "开始QQ登入");
        // OnLoginQQCallBack gets nothing but the text, so the purpose of the login waits here for
        // it.
        isBinding = bind;
        CallJava.Call("LoginQQ", Object.Name, nameof(OnLoginQQCallBack));
    }

    public override void OnNativeCall(string callback, string text)
    {
        if (callback == nameof(OnLoginQQCallBack))
            OnLoginQQCallBack(text);
    }

    protected override void InitSDKAfterAgreenment() => CallJava.Call("InitQQ", BuildSettings.Current.qq_app_id, BuildSettings.Current.qq_file_provider);

    /// <param name="cbJson">It also holds a token: nobody else has to see it.</param>
    void OnLoginQQCallBack(string cbJson)
    {
        DLog.L(() => "QQ登入回调：");
        if (PersonIn(cbJson) is { Length: > 0 } person)
            Enter(person, isBinding);
        else
            AlertView.ShowAlertViewByLocalizeKey("qq_login_failed", null);
    }

    static string? PersonIn(string answer)
    {
        try
        {
            // Empty text and broken JSON both give null, which the caller answers with the
            // login-failed alert.
            return answer.Length > 0 ? JsonValue.Parse(answer)["openid"]?.ToString() : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
