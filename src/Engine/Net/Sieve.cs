using System.Buffers.Binary;
using System.Net;
using LiteNetLib;
using LiteNetLib.Layers;

namespace Engine.Net;

/// <summary>Keeps datagrams from the network library that would make it harm others, as it trusts the address on them.</summary>
sealed class Sieve(EntryNumbers numbers) : PacketLayerBase(0)
{
    const int Kind = 0x1F, ConnectRequest = 6, PeerNotFound = 15;

    public override void ProcessInboundPacket(ref IPEndPoint from, ref byte[] data, ref int length)
    {
        var isHarmful = (data[0] & Kind) switch
        {
            // Two servers would tell each other for ever that they do not know each other.
            PeerNotFound => length == 2 && from is not LiteNetPeer,
            // Somebody who is here already would begin anew, and lose his line. He has to say his number once more.
            ConnectRequest => from is LiteNetPeer { ConnectionState: ConnectionState.Connected or ConnectionState.Outgoing }
                && !(length > sizeof(ulong) && numbers.Fits(from, BinaryPrimitives.ReadUInt64LittleEndian(data.AsSpan(length - sizeof(ulong))))),
            _ => false,
        };
        if (isHarmful)
            length = 0;
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint to, ref byte[] data, ref int offset, ref int length) { }
}
