/*
 * Writes each message as its difference to the one added before, so they must be read in order.
 */
namespace Engine.Net;

/// <summary>Messages that travel in one packet.</summary>
sealed class Bundle
{
    readonly PacketWriter packed = new(), last = new();

    public int Length => packed.Length;
    public ReadOnlySpan<byte> Bytes => packed.Bytes;

    public void Add(ReadOnlySpan<byte> message)
    {
        Difference.Write(packed, message, last.Bytes);
        last.Clear();
        last.Append(message);
    }

    public void Clear()
    {
        packed.Clear();
        // The next packet's first message must not build on this one's last.
        last.Clear();
    }
}
