namespace Game.Net;

/// <summary>A component below the <see cref="VNetworkManager"/> that begins anew with every login.</summary>
public interface IInitAfterLogin
{
    void InitAfterLogin();
}
