/*
 * Plays the native side wherever CallJava has been given no other. Call matches the name and
 * answers with the callback and the shape of text that the controllers read; a name it does not
 * know gets no answer. Answers are posted to the application instead of being given inside the
 * call, so that they come later, as from a phone.
 */
using Game.Account.Platforms;

namespace Game.Account.Channels;

/// <summary>Answers as the stores on phones do, so that the builds for them can be tried out anywhere. Its player is always the same one.</summary>
public sealed class StandInStore : INativeSide
{
    const string Player = "stand-in-player", Token = "stand-in-token";

    public void Call(string fnName, params object[] args)
    {
        switch (fnName)
        {
            case "U2J_Init":
                Answer("J2U_FinishInit");
                break;
            case "U2J_LoginHuaWei":
                Answer("J2U_OnLogin", Player);
                break;
            case "U2J_Login":
                // One object serves all token stores, as each reads only its own two Names: Oppo
                // takes ssoid and token, Vivo playerID and token, XiaoMi and Garden233 uid and
                // sid.
                Answer("J2U_OnLogin", new JsonValue { ["ssoid"] = Player, ["playerID"] = Player, ["uid"] = Player, ["token"] = Token, ["sid"] = Token }.ToJson());
                break;
            case "U2J_PlayAD":
                Answer("J2U_OnAdPlayFinished");
                break;
            case "U2J_ExitGame":
                Answer("J2U_ExitGame");
                break;
            case "LoginQQ":
                // The caller passes the name of the callback as its last argument; it must be a
                // string, or the cast in Answer throws.
                Answer(SocialType.QQ, args[^1], new JsonValue { ["openid"] = $"{Player}-QQ", ["access_token"] = Token }.ToJson());
                break;
            case "LoginWX":
                Answer(SocialType.WX, args[^1], $"{Player}-WX");
                break;
            case "FetchMoment":
                Answer(SocialType.TapTap, args[^1], "20000 1");
                break;
        }
    }

    public Task<string?> SignIn(SocialType platform) => Task.FromResult<string?>($"{Player}-{platform}");

    public bool Has(SocialType platform) => true;

    public Task<bool> Knows(SocialType platform, string person) => Task.FromResult(true);

    static void Answer(SocialType platform, object callback, string text) =>
        Application.Current.Post(() => BasePluginController.Of(platform)?.OnNativeCall((string)callback, text));

    /// <summary>
    /// The controller is looked up when the posted action runs, and without a phone store the
    /// answer is dropped.
    /// </summary>
    static void Answer(string callback, string text = "") =>
        Application.Current.Post(() => (ChannelController.instance.Alive() as PhoneStoreController)?.OnNativeCall(callback, text));
}
