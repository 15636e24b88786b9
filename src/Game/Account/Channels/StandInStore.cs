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
                Answer("J2U_OnLogin", new JsonValue { ["ssoid"] = Player, ["playerID"] = Player, ["uid"] = Player, ["token"] = Token, ["sid"] = Token }.ToJson());
                break;
            case "U2J_ExitGame":
                Answer("J2U_ExitGame");
                break;
        }
    }

    public Task<string?> SignIn(SocialType platform) => Task.FromResult<string?>($"{Player}-{platform}");

    static void Answer(string callback, string text = "") =>
        Application.Current.Post(() => (ChannelController.instance.Alive() as PhoneStoreController)?.OnNativeCall(callback, text));
}
