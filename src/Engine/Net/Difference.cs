namespace Engine.Net;

/// <summary>
/// Packs messages by what sets them apart: the movements of six tanks are alike in half of their bytes. Each message is
/// written as its difference to the one before it in the same packet, if that is as long; of eight bytes, a ninth tells which are not zero.
/// </summary>
static class Difference
{
    const int Group = 8;

    /// <summary>The most that a message can take.</summary>
    public static int Longest(int length) => length + (length + Group - 1) / Group + 3;

    public static void Write(PacketWriter to, ReadOnlySpan<byte> message, ReadOnlySpan<byte> before)
    {
        to.Compact((uint)message.Length);
        var isAlike = before.Length == message.Length;
        for (var start = 0; start < message.Length; start += Group)
        {
            var end = Math.Min(start + Group, message.Length);
            var room = to.Reserve(Group + 1);
            var used = 1;
            room[0] = 0;
            for (var i = start; i < end; i++)
            {
                var part = isAlike ? (byte)(message[i] ^ before[i]) : message[i];
                if (part == 0)
                    continue;
                room[0] |= (byte)(1 << i - start);
                room[used++] = part;
            }
            to.Shorten(room.Length - used);
        }
    }

    /// <summary>Puts the next message of a packet behind what has been read of it. A bad one makes the reader fail.</summary>
    public static void Read(ref PacketReader from, PacketWriter into, int beforeLength)
    {
        from.Compact(out var length);
        from.Require(length > 0 && (length + Group - 1) / Group <= (ulong)from.Remaining);
        if (from.Failed)
            return;
        var message = into.Reserve((int)length);
        var before = beforeLength == message.Length ? into.Bytes[^(2 * message.Length)..^message.Length] : default;
        for (var start = 0; start < message.Length; start += Group)
        {
            from.Read(out byte isPresent);
            var parts = from.Take(BitOperations.PopCount(isPresent));
            var end = Math.Min(start + Group, message.Length);
            for (int i = start, next = 0; i < end; i++)
            {
                var part = (isPresent & 1 << i - start) != 0 && next < parts.Length ? parts[next++] : (byte)0;
                message[i] = before.IsEmpty ? part : (byte)(part ^ before[i]);
            }
        }
    }
}
