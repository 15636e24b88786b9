using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine.Net;

/// <summary>Carries packets over UDP, on threads of its own; all it has to tell, it tells in <see cref="Poll"/>.</summary>
sealed class UdpTransport : ITransport, ILiteNetEventListener
{
    const int MostPorts = 100;

    /// <summary>So often a client says again the number that it is asked for. More would go on for ever.</summary>
    const int MostNumbers = 5;

    /// <summary>Milliseconds: after so long a silence a line is dead, and so often each end lets the other hear that it is not.</summary>
    const int LongestSilence = 15_000, SignOfLife = 600;

    readonly ITransportListener listener;
    readonly LiteNetManager socket;
    readonly LineNumbers numbers = new();
    int numbersHeard;
    bool isOpen, isClosed;

    public UdpTransport(ITransportListener listener)
    {
        this.listener = listener;
        NetDebug.Logger = SparseLog.Instance;
        socket = new(this, new Seal(numbers))
        {
            AutoRecycle = true,
            EnableStatistics = true,
            IPv6Enabled = false,
            DisconnectTimeout = LongestSilence,
            PingInterval = SignOfLife,
            MaxFragmentsCount = 256, // 256 KB: the default would let a client make the server hold 64 MB for a single message
        };
    }

    public int Listen(int port, bool isPublic)
    {
        var address = isPublic ? IPAddress.Any : IPAddress.Loopback; // so no firewall asks, and nobody from outside joins
        for (var next = port; next < port + MostPorts && next <= IPEndPoint.MaxPort; next++)
            if (IsFree(address, next) && socket.Start(address, IPAddress.IPv6Any, next))
            {
                isOpen = true;
                return socket.LocalPort;
            }
        throw new IOException($"No UDP port from {port} to {port + MostPorts - 1} is free.");
    }

    public void Connect(string address, int port)
    {
        if (!socket.Start())
            throw new IOException("No UDP port is free.");
        if (IPAddress.TryParse(address, out var known))
            Connect(known, port);
        else
            _ = LookUp(address, port);
    }

    public void Poll() => socket.PollEvents();

    public void Flush() => socket.TriggerUpdate(); // or it waits for up to 15 ms

    public void Dispose() => Close(saysGoodbye: true);

    public void Abandon() => Close(saysGoodbye: false);

    void Close(bool saysGoodbye)
    {
        isClosed = true;
        socket.Stop(saysGoodbye);
    }

    /// <summary>Asks beforehand, for the library leaves a socket behind for each port that is taken.</summary>
    static bool IsFree(IPAddress address, int port)
    {
        using var probe = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            probe.Bind(new IPEndPoint(address, port));
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    /// <summary>Says the number of the line, too. The server tells it to everybody who does not know it yet.</summary>
    void Connect(IPAddress address, int port)
    {
        var server = new IPEndPoint(address, port);
        Span<byte> wish = stackalloc byte[2 * sizeof(ulong)];
        BinaryPrimitives.WriteUInt64LittleEndian(wish, listener.Protocol);
        BinaryPrimitives.WriteUInt64LittleEndian(wish[sizeof(ulong)..], numbers.Of(server));
        socket.Connect(server, wish);
    }

    async Task LookUp(string name, int port)
    {
        try
        {
            var addresses = await Dns.GetHostAddressesAsync(name, AddressFamily.InterNetwork);
            if (!isClosed)
                Connect(addresses[0], port);
        }
        catch (Exception error) when (error is SocketException or ArgumentException or IndexOutOfRangeException)
        {
            if (!isClosed)
                listener.Closed(null, $"no address for {name}", Ending.Lost);
        }
    }

    /// <summary>Whoever has not shown yet that he is where he says gets one datagram, which is shorter than his own, and leaves nothing behind here.</summary>
    void ILiteNetEventListener.OnConnectionRequest(LiteConnectionRequest request)
    {
        if (isClosed || !isOpen)
            request.RejectForce();
        else if (!request.Data.TryGetULong(out var theirs) || theirs != listener.Protocol)
            request.RejectForce([(byte)Refusal.OtherVersion]);
        else if (request.Data.TryGetULong(out var number) && number == numbers.Of(request.RemoteEndPoint))
            request.Accept();
        else
            request.RejectForce([(byte)Refusal.SayNumber, .. BitConverter.GetBytes(numbers.Of(request.RemoteEndPoint))]);
    }

    void ILiteNetEventListener.OnPeerConnected(LiteNetPeer peer)
    {
        if (isClosed)
            return;
        var line = new UdpLine(peer);
        peer.Tag = line;
        listener.Opened(line);
    }

    void ILiteNetEventListener.OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo info)
    {
        if (isClosed)
            return;
        var refusal = info.Reason == DisconnectReason.ConnectionRejected && info.AdditionalData.TryGetByte(out var why) ? (Refusal)why : Refusal.None;
        if (refusal == Refusal.SayNumber && info.AdditionalData.TryGetULong(out var number) && numbersHeard++ < MostNumbers)
        {
            numbers.Learn(number);
            Connect(peer.Address, peer.Port);
        }
        else
            listener.Closed(peer.Tag as UdpLine, info.Reason.ToString(), refusal == Refusal.OtherVersion ? Ending.OtherVersion
                : info.Reason == DisconnectReason.RemoteConnectionClose ? Ending.Goodbye : Ending.Lost);
    }

    void ILiteNetEventListener.OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        if (!isClosed && peer.Tag is UdpLine line)
            listener.Received(line, reader.GetRemainingBytesSpan(), method == DeliveryMethod.ReliableOrdered ? Channel.Reliable : Channel.Unreliable);
    }

    void ILiteNetEventListener.OnNetworkError(IPEndPoint from, SocketError error) { }
    void ILiteNetEventListener.OnNetworkReceiveUnconnected(IPEndPoint from, NetPacketReader reader, UnconnectedMessageType type) { }
    void ILiteNetEventListener.OnNetworkLatencyUpdate(LiteNetPeer peer, int latency) { }

    /// <summary>What a server answers to a wish to come in, before anything else.</summary>
    enum Refusal : byte { None, SayNumber, OtherVersion }

    sealed class UdpLine(LiteNetPeer peer) : ILine
    {
        public Connection? Connection { get; set; }
        public string Host { get; } = peer.Address.ToString();
        public int LongestDatagram => peer.GetMaxSinglePacketSize(DeliveryMethod.Unreliable);
        public float RoundTripTime => peer.RoundTripTime / 1000f;
        public float Silence => peer.TimeSinceLastPacket / 1000f;
        public long BytesReceived => peer.Statistics.BytesReceived;
        public int Unconfirmed => peer.GetPacketsCountInReliableQueue(true);

        // Never one of the sequenced methods: they drop what was overtaken, also calls of other objects.
        public void Send(ReadOnlySpan<byte> packet, Channel channel) =>
            peer.Send(packet, channel == Channel.Reliable ? DeliveryMethod.ReliableOrdered : DeliveryMethod.Unreliable);

        public void Close() => peer.Disconnect();

        public override string ToString() => $"{peer.Address}:{peer.Port}";
    }
}
