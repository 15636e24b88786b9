namespace Engine.Net;

/// <summary>The messages of one packet, one after the other.</summary>
sealed class MessageList
{
    public static readonly MessageList None = new();

    const int Header = 4; // the kind, the object, the component and the call

    readonly PacketWriter bytes = new();
    readonly List<int> ends = new(64);

    public int Count => ends.Count;

    public ReadOnlySpan<byte> this[int index] => bytes.Bytes[(index == 0 ? 0 : ends[index - 1])..ends[index]];

    public void Add(ReadOnlySpan<byte> message) => message.CopyTo(Add(message.Length));

    /// <summary>Room for the next message.</summary>
    public Span<byte> Add(int length)
    {
        var room = bytes.Reserve(length);
        ends.Add(bytes.Length);
        return room;
    }

    public void Clear()
    {
        bytes.Clear();
        ends.Clear();
    }

    /// <summary>The last message, if it has that length; else nothing.</summary>
    public ReadOnlySpan<byte> LastOf(int length) => Count > 0 && this[Count - 1].Length == length ? this[Count - 1] : default;

    /// <summary>Where there is a message of the same length about the same thing, or -1.</summary>
    public int FindAlike(ReadOnlySpan<byte> message)
    {
        for (var i = 0; i < Count; i++)
            if (this[i] is var other && other.Length == message.Length && message.Length >= Header && other[..Header].SequenceEqual(message[..Header]))
                return i;
        return -1;
    }
}
