namespace Engine.Net;

/// <summary>The other end: a client, seen from the server, or the server, seen from a client.</summary>
/// <remarks>Gathers the messages of one frame, so that they travel in as few packets as possible.</remarks>
public sealed class Connection
{
    /// <summary>How bad something is: so many points a client may gather in a short time before it has to go.</summary>
    internal const int Oddity = 1, Fault = 10, Enough = 100;

    const int LongestPacket = 32 * 1024;

    readonly Session session;
    readonly ILine? line;
    readonly Bundle reliable = new(), unreliable = new();

    // A player sends some 60 messages and 5 kB a second. After a hitch of seconds, they come all at once.
    Allowance messages = new(perSecond: 300, most: 3000);
    Allowance traffic = new(perSecond: 40_000, most: 400_000);
    Allowance patience = new(perSecond: 1, most: Enough);
    long counted;

    internal Connection(Session session, int id, ILine? line) => (this.session, Id, this.line) = (session, id, line);

    /// <summary>Its number on the server; 0 is the host's own client.</summary>
    public int Id { get; }

    /// <summary>Whether it is the client in the server's own process.</summary>
    public bool IsLocal => line == null;

    /// <summary>Whether the client stands in the scene and hears of its objects.</summary>
    public bool IsReady { get; internal set; }

    /// <summary>The object that its player drives.</summary>
    public NetObject? Player { get => field.Alive(); internal set; }

    /// <summary>There and back, in seconds.</summary>
    public float RoundTripTime => line?.RoundTripTime ?? 0;

    /// <summary>Whether the client has loaded the scene, though the server may not have yet.</summary>
    internal bool HasScene { get; set; }

    internal bool IsOpen { get; private set; } = true;

    /// <summary>All that has come from there, in bytes of datagrams.</summary>
    internal long BytesReceived => line?.BytesReceived ?? 0;

    /// <summary>Ends it. The host's own client stays.</summary>
    public void Disconnect()
    {
        if (line == null || !IsOpen)
            return;
        Flush();
        IsOpen = false;
        line.Close();
    }

    internal void Send(ReadOnlySpan<byte> message, Channel channel)
    {
        if (line == null || !IsOpen)
            return;
        var room = Difference.Longest(message.Length);
        if (channel == Channel.Unreliable && room > line.LongestDatagram)
        {
            session.Warn($"A message of {message.Length} bytes is too long for one datagram and goes the reliable way.");
            channel = Channel.Reliable;
        }
        var bundle = channel == Channel.Reliable ? reliable : unreliable;
        if (bundle.Length + room > (channel == Channel.Reliable ? LongestPacket : line.LongestDatagram))
            Flush(bundle, channel);
        bundle.Add(message);
    }

    internal void Flush()
    {
        Flush(reliable, Channel.Reliable);
        Flush(unreliable, Channel.Unreliable);
    }

    /// <summary>Whether a client may send one more message. Too many end the connection.</summary>
    internal bool TakeMessage()
    {
        if (!messages.Take())
            Suspect("too many messages", Enough);
        return IsOpen;
    }

    /// <summary>Counts what a client has sent, also of messages that never become complete.</summary>
    internal void CountTraffic()
    {
        var all = BytesReceived;
        if (!traffic.Take(all - counted))
            Suspect("too many bytes", Enough);
        counted = all;
    }

    /// <summary>Notes that something is wrong with the other end, and ends the connection if it goes on.</summary>
    internal void Suspect(string what, int points)
    {
        if (!IsOpen)
            return;
        if (patience.Take(points))
        {
            if (points > Oddity)
                session.Warn($"{this} sent {what}.");
            return;
        }
        session.Warn($"{this} has to go: it sent {what}.");
        IsOpen = false;
        line?.Close();
    }

    public override string ToString() => line == null ? "The host's own client" : $"{(session.IsServer ? $"Client {Id}" : "The server")} at {line}";

    void Flush(Bundle bundle, Channel channel)
    {
        if (bundle.Length > 0 && IsOpen)
            line?.Send(bundle.Bytes, channel);
        bundle.Clear();
    }
}
