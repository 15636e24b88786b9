namespace Game.Net;

/// <summary>A component below the <see cref="VNetworkManager"/> that begins anew with every connection.</summary>
public interface IInitAfterConnected
{
    void InitAfterConnected();
}
