using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Tests.Net;

/// <summary>
/// Writes single datagrams to a port, as a client of a battle would, and never answers: so it looks there when somebody puts a false address on them.
/// </summary>
sealed class Forger(int port, string address = "127.0.0.1") : IDisposable
{
    const byte Channeled = 1, ConnectRequest = 6, LibraryProtocol = 13, AddressLength = 16, ReliableOrdered = 2;

    readonly UdpClient socket = new(new IPEndPoint(IPAddress.Parse(address), 0));

    public int BytesSent { get; private set; }
    public int BytesReceived { get; private set; }

    /// <summary>All that has come back.</summary>
    public List<byte[]> Received { get; } = [];

    /// <summary>The first word of a client: it would like to come in.</summary>
    public static byte[] Wish()
    {
        var datagram = new byte[18 + AddressLength + sizeof(ulong)];
        (datagram[0], datagram[1], datagram[17]) = (ConnectRequest, LibraryProtocol, AddressLength);
        BinaryPrimitives.WriteInt64LittleEndian(datagram.AsSpan(5), DateTime.UtcNow.Ticks);
        BinaryPrimitives.WriteUInt64LittleEndian(datagram.AsSpan(18 + AddressLength), Application.Current.Session.Protocol);
        return datagram;
    }

    /// <summary>The first message of a client that has come in: it has loaded the scene, and wants to see its objects.</summary>
    public void ClaimToBeReady(ushort scene)
    {
        var packer = new ReliablePacker();
        packer.Add([(byte)MessageKind.Ready, (byte)scene, (byte)(scene >> 8)]);
        Send([Channeled, 0, 0, ReliableOrdered, .. packer.Packet]);
    }

    /// <summary>With room for the number of a line, which he does not know.</summary>
    public static byte[] Unsealed(byte[] datagram) => [.. datagram, 0, 0, 0, 0];

    public void Send(byte[] datagram)
    {
        datagram = Unsealed(datagram);
        BytesSent += datagram.Length;
        socket.Send(datagram, new IPEndPoint(IPAddress.Loopback, port));
    }

    public void Listen()
    {
        while (socket.Available > 0)
        {
            IPEndPoint? from = null;
            var datagram = socket.Receive(ref from);
            Received.Add(datagram[..^4]);
            BytesReceived += datagram.Length;
        }
    }

    public void Dispose() => socket.Dispose();
}
