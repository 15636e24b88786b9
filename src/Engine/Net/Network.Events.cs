namespace Engine.Net;

public static partial class Network
{
    /// <summary>This process has taken a role. Say now what to do with messages.</summary>
    [field: ThreadStatic] public static event Action<Role>? Started;

    /// <summary>This process had a role.</summary>
    [field: ThreadStatic] public static event Action<Role>? Stopped;

    /// <summary>Server: somebody has connected; on a host, first its own client.</summary>
    [field: ThreadStatic] public static event Action<Connection>? ClientConnected;

    /// <summary>Server: somebody has gone. What he owned is destroyed at the end of this frame.</summary>
    [field: ThreadStatic] public static event Action<Connection>? ClientDisconnected;

    /// <summary>Client: the server has let us in.</summary>
    [field: ThreadStatic] public static event Action? Connected;

    /// <summary>Client: the server is gone, or could not be reached. Unless a listener calls <see cref="Stop"/> in its own way,
    /// all that was spawned is destroyed, and the <see cref="OfflineScene"/> comes.</summary>
    [field: ThreadStatic] public static event Action? Disconnected;

    /// <summary>Server: the new scene stands, and its networked objects have started.</summary>
    [field: ThreadStatic] public static event Action? ServerSceneChanged;

    /// <summary>Client: the new scene stands. Its networked objects come to life when the server has told their state.</summary>
    [field: ThreadStatic] public static event Action? ClientSceneChanged;

    internal static void ReportStarted(Role role) => Started.Tell(role);
    internal static void ReportStopped(Role role) => Stopped.Tell(role);
    internal static void ReportClientConnected(Connection client) => ClientConnected.Tell(client);
    internal static void ReportClientDisconnected(Connection client) => ClientDisconnected.Tell(client);
    internal static void ReportConnected() => Connected.Tell();
    internal static void ReportDisconnected() => Disconnected.Tell();
    internal static void ReportServerSceneChanged() => ServerSceneChanged.Tell();
    internal static void ReportClientSceneChanged() => ClientSceneChanged.Tell();
}
