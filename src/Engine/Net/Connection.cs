namespace Engine.Net;

/// <summary>The other end: a client, seen from the server, or the server, seen from a client.</summary>
/// <remarks>Gathers the messages of one frame, so that they travel in as few packets as possible.</remarks>
public sealed class Connection
{
    /// <summary>How bad something is: so many points a client may gather in a short time before it has to go.</summary>
    internal const int Oddity = 1, Fault = 10, Enough = 100;

    const int LongestPacket = 32 * 1024, MostUnconfirmed = 5000, LongestMessage = 16 * 1024;

    readonly Session session;
    readonly ILine? line;
    readonly ReliablePacker reliable = new();
    readonly DatagramPacker unreliable = new();

    // A player sends some 60 messages and 5 kB a second. After a hitch of seconds, they come all at once.
    Allowance messages = new(perSecond: 300, most: 3000);
    Allowance traffic = new(perSecond: 40_000, most: 400_000);
    Allowance patience = new(perSecond: 1, most: Enough - 1);
    long counted;

    internal Connection(Session session, int id, ILine? line) => (this.session, Id, this.line) = (session, id, line);

    /// <summary>Its number on the server; 0 is the host's own client.</summary>
    public int Id { get; }

    /// <summary>Whether it is the client in the server's own process.</summary>
    public bool IsLocal => line == null;

    /// <summary>Whether the client stands in the scene and hears of its objects.</summary>
    public bool IsReady { get; internal set; }

    /// <summary>Whether the other end has ended it. If it is over all the same, the line has broken, or this end did not want it any more.</summary>
    public bool HasLeft { get; internal set; }

    /// <summary>The object that its player drives.</summary>
    public NetObject? Player
    {
        get => field.Alive();
        internal set
        {
            field = value;
            HasPlayed = true;
        }
    }

    /// <summary>There and back, in seconds.</summary>
    public float RoundTripTime => line?.RoundTripTime ?? 0;

    /// <summary>Seconds since anything has come from there; more than one means that the line is bad.</summary>
    public float Silence => line?.Silence ?? 0;

    /// <summary>Whether the client has loaded the scene, though the server may not have yet.</summary>
    internal bool HasScene { get; set; }

    /// <summary>Whether its player has ever driven anything here.</summary>
    internal bool HasPlayed { get; private set; }

    internal bool IsOpen { get; private set; } = true;

    /// <inheritdoc cref="ILine.Host"/>
    internal string? Host => line?.Host;

    /// <summary>All that has come from there, in bytes of datagrams.</summary>
    internal long BytesReceived => line?.BytesReceived ?? 0;

    /// <summary>Ends it; what was sent just before may not arrive. The host's own client stays.</summary>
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
        var packer = Packer(channel);
        if (packer.Packet.Length + room > (channel == Channel.Reliable ? LongestPacket : line.LongestDatagram))
            Flush(channel);
        packer.Add(message);
    }

    internal void Flush()
    {
        Flush(Channel.Reliable);
        Flush(Channel.Unreliable);
    }

    /// <summary>The messages of a packet from there.</summary>
    internal MessageList Unpack(ReadOnlySpan<byte> packet, Channel channel)
    {
        var reader = new PacketReader(packet);
        var messages = Packer(channel).Unpack(ref reader);
        if (!reader.Failed)
            return messages;
        Suspect("a packet that makes no sense", Fault);
        return MessageList.None;
    }

    /// <summary>Whether a client may send one more message. Too many or too long ones end the connection.</summary>
    internal bool TakeMessage(int length)
    {
        if (length > LongestMessage)
            Suspect($"a message of {length} bytes", Enough);
        if (!messages.Take())
            Suspect("too many messages", Enough);
        return IsOpen;
    }

    /// <summary>Counts what a client has sent, also of messages that never become complete, and what it makes the server keep.</summary>
    internal void CountTraffic()
    {
        var all = BytesReceived;
        if (!traffic.Take(all - counted))
            Suspect("too many bytes", Enough);
        counted = all;
        if (line?.Unconfirmed > MostUnconfirmed)
            Suspect("no receipts, while more and more waits for it", Enough);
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

    IPacker Packer(Channel channel) => channel == Channel.Reliable ? reliable : unreliable;

    void Flush(Channel channel)
    {
        var packer = Packer(channel);
        try
        {
            if (packer.Packet.Length > 0 && IsOpen)
                line?.Send(packer.Packet, channel);
        }
        finally
        {
            packer.Clear(); // what is too long to be sent must not come again with every frame
        }
    }
}
