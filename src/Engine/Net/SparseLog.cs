using LiteNetLib;

namespace Engine.Net;

/// <summary>The network library's own complaints, once a second at most: it has one for every bad datagram.</summary>
sealed class SparseLog : INetLogger
{
    public static readonly SparseLog Instance = new();

    /// <summary>Somebody else was quicker to take a port: <see cref="UdpTransport"/> tries the next, and speaks itself if none is left.</summary>
    const string PortIsTaken = "[B]Bind exception";

    long next;

    public void WriteNet(NetLogLevel level, string text, params object[] values)
    {
        var now = Environment.TickCount64;
        if (level != NetLogLevel.Error || text.StartsWith(PortIsTaken, StringComparison.Ordinal) || now < Interlocked.Read(ref next))
            return;
        Interlocked.Exchange(ref next, now + 1000);
        Log.Warn(text);
    }
}
