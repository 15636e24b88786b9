/*
 * Packs each message as its difference from earlier ones in the same packet; Unpack rebuilds them
 * in order.
 */
namespace Engine.Net;

/// <summary>For packets that all arrive, in order.</summary>
sealed class ReliablePacker : IPacker
{
    readonly PacketWriter packed = new();
    readonly MessageList sent = new(), received = new();

    public ReadOnlySpan<byte> Packet => packed.Bytes;

    public void Add(ReadOnlySpan<byte> message)
    {
        Difference.Write(packed, message, sent, MessageList.None);
        // Only after writing: the reader, too, knows just the earlier messages then.
        sent.Add(message);
    }

    public void Clear()
    {
        packed.Clear();
        sent.Clear();
    }

    public MessageList Unpack(ref PacketReader packet)
    {
        received.Clear();
        while (packet.Remaining > 0)
            Difference.Read(ref packet, received, MessageList.None);
        // Good until the next call, which clears this same list.
        return received;
    }
}
