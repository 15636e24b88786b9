using LiteNetLib;

namespace Engine.Net;

/// <summary>The network library's own complaints, once a second at most: it has one for every bad datagram.</summary>
sealed class SparseLog : INetLogger
{
    public static readonly SparseLog Instance = new();
    long next;

    public void WriteNet(NetLogLevel level, string text, params object[] values)
    {
        var now = Environment.TickCount64;
        if (level != NetLogLevel.Error || now < Interlocked.Read(ref next))
            return;
        Interlocked.Exchange(ref next, now + 1000);
        Log.Warn(text);
    }
}
