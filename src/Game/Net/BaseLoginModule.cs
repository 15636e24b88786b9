namespace Game.Net;

/// <summary>Tells the game server who is playing.</summary>
public abstract class BaseLoginModule : ClientMsgHandler
{
    /// <summary>The server has let the player in. Comes with its answer.</summary>
    public event Action<JsonValue>? onLogin;

    /// <summary>Asks to be let in with the account of this device, or for a new account if there is none.</summary>
    public abstract void RequestLogin();

    protected void TellLogin(JsonValue answer) => onLogin.Tell(answer);
}
