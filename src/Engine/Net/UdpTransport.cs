using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine.Net;

/// <summary>Carries packets over UDP, on threads of its own; all it has to tell, it tells in <see cref="Poll"/>.</summary>
sealed class UdpTransport : ITransport, ILiteNetEventListener
{
    const int MostPorts = 100;

    /// <summary>Nobody takes all the places; but six friends behind one router are let in again while the server still waits for their broken lines.</summary>
    const int MostFromOneAddress = 12;

    /// <summary>Milliseconds: after so long a silence a line is dead, and so often each end lets the other hear that it is not.</summary>
    const int LongestSilence = 15_000, SignOfLife = 600;

    readonly ITransportListener listener;
    readonly LiteNetManager socket;
    bool isClosed;

    public UdpTransport(ITransportListener listener)
    {
        this.listener = listener;
        NetDebug.Logger = SparseLog.Instance;
        socket = new(this)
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
                return socket.LocalPort;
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

    void Connect(IPAddress address, int port)
    {
        Span<byte> key = stackalloc byte[sizeof(ulong)];
        BinaryPrimitives.WriteUInt64LittleEndian(key, listener.Protocol);
        socket.Connect(new IPEndPoint(address, port), key);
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
                listener.Closed(null, $"no address for {name}", isWanted: false);
        }
    }

    void ILiteNetEventListener.OnConnectionRequest(LiteConnectionRequest request)
    {
        var others = 0;
        foreach (var peer in socket)
            others += peer.ConnectionState == ConnectionState.Connected && peer.Address.Equals(request.RemoteEndPoint.Address) ? 1 : 0; // closed ones linger
        if (!isClosed && listener.HasRoom && others < MostFromOneAddress && request.Data.TryGetULong(out var theirs) && theirs == listener.Protocol)
            request.Accept();
        else
            request.RejectForce();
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
        if (!isClosed)
            listener.Closed(peer.Tag as UdpLine, info.Reason.ToString(), info.Reason == DisconnectReason.RemoteConnectionClose);
    }

    void ILiteNetEventListener.OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        if (!isClosed && peer.Tag is UdpLine line)
            listener.Received(line, reader.GetRemainingBytesSpan(), method == DeliveryMethod.ReliableOrdered ? Channel.Reliable : Channel.Unreliable);
    }

    void ILiteNetEventListener.OnNetworkError(IPEndPoint from, SocketError error) { }
    void ILiteNetEventListener.OnNetworkReceiveUnconnected(IPEndPoint from, NetPacketReader reader, UnconnectedMessageType type) { }
    void ILiteNetEventListener.OnNetworkLatencyUpdate(LiteNetPeer peer, int latency) { }

    sealed class UdpLine(LiteNetPeer peer) : ILine
    {
        public Connection? Connection { get; set; }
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
