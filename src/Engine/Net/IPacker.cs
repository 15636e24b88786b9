namespace Engine.Net;

/// <summary>Puts messages into packets and takes them out, for one channel of one connection.</summary>
interface IPacker
{
    /// <summary>The packet so far.</summary>
    ReadOnlySpan<byte> Packet { get; }

    void Add(ReadOnlySpan<byte> message);

    /// <summary>The packet has been sent: the next begins.</summary>
    void Clear();

    /// <summary>The messages of a packet that has come in; none if it is of no use any more. If it makes no sense, the reader fails.</summary>
    MessageList Unpack(ref PacketReader packet);
}
