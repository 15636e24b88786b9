using System.Buffers.Binary;

namespace Game.Net.Connections;

/// <summary>Cuts what arrives into packets: a length of 4 bytes, the lowest first, and then as many bytes.</summary>
public sealed class PacketParser(CircularBuffer buffer)
{
    public const int PACKET_SIZE_LENGTH = 4;

    /// <summary>The number of a message, and nothing else.</summary>
    public const int MIN_PACKET_SIZE = 2;
    public const int MAX_PACKET_SIZE = 0xFFFF0;

    ParserState state;
    int packetSize;
    byte[]? packet;

    /// <summary>Whether a packet is there that nobody has taken.</summary>
    public bool isOK => packet != null;

    /// <summary>Looks for the next packet, and says whether it is complete.</summary>
    /// <param name="longest">Bytes that it may have.</param>
    /// <exception cref="InvalidDataException">What arrives are no packets. The parser is of no more use.</exception>
    public bool Parse(int longest = MAX_PACKET_SIZE)
    {
        if (isOK)
            return true;
        if (state == ParserState.PacketSize)
        {
            if (buffer.Length < PACKET_SIZE_LENGTH)
                return false;
            Span<byte> length = stackalloc byte[PACKET_SIZE_LENGTH];
            buffer.Read(length);
            packetSize = BinaryPrimitives.ReadInt32LittleEndian(length);
            if (packetSize < MIN_PACKET_SIZE || packetSize > longest)
                throw new InvalidDataException($"recv packet size error, 可能是外网探测端口: {packetSize}");
            state = ParserState.PacketBody;
        }
        if (buffer.Length < packetSize)
            return false;
        buffer.Read(packet = new byte[packetSize]);
        state = ParserState.PacketSize;
        return true;
    }

    /// <summary>Takes the packet that <see cref="Parse"/> has found.</summary>
    public byte[] GetPacket()
    {
        var found = packet ?? throw new InvalidOperationException("There is no packet. Parse first.");
        packet = null;
        return found;
    }

    enum ParserState { PacketSize, PacketBody }
}
