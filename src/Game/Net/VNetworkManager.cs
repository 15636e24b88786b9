namespace Game.Net;

/// <summary>Owns the connection to the game server, and tells what becomes of it.</summary>
public sealed class VNetworkManager : VComponent
{
    [field: ThreadStatic] public static event Action<Reach>? onNetWorkStateChanged;
    [field: ThreadStatic] public static event Action? onConnected;
    [field: ThreadStatic] public static event Action? onDisconnected;
    [field: ThreadStatic] public static event Action? onLogin;

    protected override void OnCreate() => onNetWorkStateChanged.Tell(Reachability.Now);

    internal void OnConnected() => onConnected.Tell();

    internal void OnDisconnected() => onDisconnected.Tell();

    internal void OnLogin() => onLogin.Tell();
}
