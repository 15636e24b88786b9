using System.Net;
using System.Net.NetworkInformation;

namespace Engine.Web;

/// <summary>Tells whether the game server can be reached at all.</summary>
public static class Reachability
{
    /// <summary>Seconds for which an answer holds: asking the system takes about a millisecond.</summary>
    const double Fresh = 0.5;

    [ThreadStatic] static Reach reach;
    [ThreadStatic] static double freshUntil;
    [ThreadStatic] static string? server;

    /// <summary>The name or address of the game server. One on this machine can be reached without any network.</summary>
    public static string Server
    {
        get => server ?? "localhost";
        set => (server, freshUntil) = (value, 0);
    }

    /// <summary>May be asked for every frame.</summary>
    public static Reach Now
    {
        get
        {
            if (Time.RealNow >= freshUntil)
                (reach, freshUntil) = (LookUp(), Time.RealNow + Fresh);
            return reach;
        }
    }

    static Reach LookUp()
    {
        if (IsHere(Server))
            return Reach.LocalNetwork;
        var open = NetworkInterface.GetAllNetworkInterfaces()
            .Where(network => network.OperationalStatus == OperationalStatus.Up && network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
            .ToLookup(network => network.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2 or NetworkInterfaceType.Wman);
        return open[false].Any() ? Reach.LocalNetwork : open[true].Any() ? Reach.Carrier : Reach.None;
    }

    static bool IsHere(string server) => IPAddress.TryParse(server, out var address) ? IPAddress.IsLoopback(address)
        : server.Equals("localhost", StringComparison.OrdinalIgnoreCase) || server.Equals(Environment.MachineName, StringComparison.OrdinalIgnoreCase);
}
