using System.Runtime.CompilerServices;

namespace Engine.Net;

/// <summary>
/// The battle network of the application on this thread: who plays which part, in which scene, and with what objects.
/// A single-player battle is a server without a client: nothing is sent, and only the hooks of the server run.
/// </summary>
public static partial class Network
{
    static Session Session => Application.Current.Session;

    public static Role Role => Session.Role;

    /// <summary>Whether the rules of the battle are decided here: in single player, on a host and on a battle server.</summary>
    public static bool IsServer => Session.IsServer;

    /// <summary>Whether somebody here watches a battle that a server decides, be it in this process.</summary>
    public static bool IsClient => Session.IsClient;

    /// <summary>For what only a server may do: <c>if (!Network.RequireServer()) return;</c> Elsewhere it warns, and names the caller.</summary>
    public static bool RequireServer([CallerMemberName] string operation = "") =>
        Session.IsServer || Session.Refuse($"{operation} is for the server to call; this is {Role}.", false);

    /// <summary>The server to connect to: an address, or a name to look up.</summary>
    public static string Address { get => Session.Address; set => Session.Address = value; }

    /// <summary>The UDP port. A server takes the next free one, and says here which; 0 is any.</summary>
    public static int Port { get => Session.Port; set => Session.Port = value; }

    /// <summary>There and back to the server, in seconds.</summary>
    public static float RoundTripTime => Session.Server?.RoundTripTime ?? 0;

    /// <summary>Client: seconds since anything has come from the server; more than one means that the line is bad.</summary>
    public static float Silence => Session.Server?.Silence ?? 0;

    /// <summary>Client: whether the last server did not let us in, as it runs another version of the game.</summary>
    public static bool IsOtherVersion => Session.IsOtherVersion;

    /// <summary>All clients of this server; a host's own is the first and has the id 0.</summary>
    public static IReadOnlyList<Connection> Clients => Session.Clients;

    /// <summary>Starts a server, and goes to the <see cref="OnlineScene"/>.</summary>
    /// <param name="isPublic">Whether other machines can join. If not, no firewall asks.</param>
    public static void StartServer(bool isPublic = false) => Session.StartServer(withClient: false, isPublic);

    /// <summary>Starts a server that has a player of its own.</summary>
    public static void StartHost(bool isPublic = false) => Session.StartServer(withClient: true, isPublic);

    /// <summary>Goes to the server at <see cref="Address"/>. <see cref="Connected"/> or <see cref="Disconnected"/> tells what came of it.</summary>
    public static void StartClient() => Session.StartClient();

    /// <summary>Ends whatever role this process has, and goes to the <see cref="OfflineScene"/>.</summary>
    /// <param name="keepObjects">Whether what was spawned stays in the scene, as a picture of the end.</param>
    public static void Stop(bool keepObjects = false) => Session.Stop(keepObjects);
}
