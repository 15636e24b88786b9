using System.Buffers.Binary;
using System.Net;
using LiteNetLib;
using LiteNetLib.Layers;

namespace Engine.Net;

/// <summary>
/// Ends each datagram with the number of its line. The network library trusts the address on them: without that, anybody could speak in a player's name, or in the
/// server's, and so throw him out of his battle.
/// </summary>
sealed class Seal(LineNumbers numbers) : PacketLayerBase(Length)
{
    const int Length = sizeof(uint), Kind = 0x1F, ConnectRequest = 6, PeerNotFound = 15;

    /// <summary>Milliseconds. A line that is alive is never silent for so long; another may hear from a server that has begun anew that it is gone.</summary>
    const float LongestPause = 3000;

    public override void ProcessInboundPacket(ref IPEndPoint from, ref byte[] data, ref int length)
    {
        length = Math.Max(0, length - Length);
        if (length == 0)
            return;
        var (kind, isSealed) = (data[0] & Kind, BinaryPrimitives.ReadUInt32LittleEndian(data.AsSpan(length)) == (uint)numbers.Of(from));
        var isWelcome = (from as LiteNetPeer) switch
        {
            null => kind != PeerNotFound || length != 2, // two servers would tell each other for ever that they do not know each other
            { ConnectionState: ConnectionState.Connected, TimeSinceLastPacket: < LongestPause } => isSealed,
            { ConnectionState: ConnectionState.Outgoing } => kind != ConnectRequest, // a server asks for nothing
            _ => true,
        };
        if (!isWelcome)
            length = 0;
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint to, ref byte[] data, ref int offset, ref int length)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(data.AsSpan(offset + length), (uint)numbers.Of(to));
        length += Length;
    }
}
