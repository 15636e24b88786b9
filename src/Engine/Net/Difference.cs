namespace Engine.Net;

/// <summary>
/// Packs messages by what sets them apart: where a tank is has much in common with where it was. Each is written as its
/// difference to one that the other end has already; of eight bytes, a ninth tells which are not zero.
/// </summary>
static class Difference
{
    const int Group = 8;

    /// <summary>The most that a message can take, with the beginning of its packet.</summary>
    public static int Longest(int length) => length + (length + Group - 1) / Group + 7;

    /// <param name="before">The messages that stand before it in the same packet.</param>
    /// <param name="known">The messages of an older packet, of which one may be alike.</param>
    public static void Write(PacketWriter to, ReadOnlySpan<byte> message, MessageList before, MessageList known)
    {
        var alike = known.FindAlike(message);
        to.Compact((uint)(alike >= 0 ? alike : known.Count + message.Length));
        Write(to, message, alike >= 0 ? known[alike] : before.LastOf(message.Length));
    }

    /// <summary>Adds the next message of a packet to those before it. A bad one makes the reader fail.</summary>
    public static void Read(ref PacketReader from, MessageList before, MessageList known)
    {
        from.Compact(out var number);
        var isAlike = number < (uint)known.Count;
        var length = isAlike ? (uint)known[(int)number].Length : number - (uint)known.Count;
        from.Require(length > 0 && length <= (ulong)from.Remaining * Group);
        if (from.Failed)
            return;
        var isLikeLast = !isAlike && !before.LastOf((int)length).IsEmpty;
        var message = before.Add((int)length);
        Read(ref from, message, isAlike ? known[(int)number] : isLikeLast ? before[before.Count - 2] : default);
    }

    static void Write(PacketWriter to, ReadOnlySpan<byte> message, ReadOnlySpan<byte> other)
    {
        for (var start = 0; start < message.Length; start += Group)
        {
            var end = Math.Min(start + Group, message.Length);
            var room = to.Reserve(Group + 1);
            var used = 1;
            room[0] = 0;
            for (var i = start; i < end; i++)
            {
                var part = other.IsEmpty ? message[i] : (byte)(message[i] ^ other[i]);
                if (part == 0)
                    continue;
                room[0] |= (byte)(1 << i - start);
                room[used++] = part;
            }
            to.Shorten(room.Length - used);
        }
    }

    static void Read(ref PacketReader from, Span<byte> message, ReadOnlySpan<byte> other)
    {
        for (var start = 0; start < message.Length; start += Group)
        {
            from.Read(out byte isPresent);
            var parts = from.Take(BitOperations.PopCount(isPresent));
            var end = Math.Min(start + Group, message.Length);
            for (int i = start, next = 0; i < end; i++)
            {
                var part = (isPresent & 1 << i - start) != 0 && next < parts.Length ? parts[next++] : (byte)0;
                message[i] = other.IsEmpty ? part : (byte)(part ^ other[i]);
            }
        }
    }
}
