namespace Engine.Net;

/// <summary>
/// For packets that may be lost or overtaken. Each is numbered, and says which is the newest that has come from there;
/// so the other end can write the next as its difference to that one. The same packet twice counts once.
/// </summary>
sealed class DatagramPacker : IPacker
{
    const int Kept = 32;

    readonly PacketWriter packed = new();
    readonly Shelf sent = new(), received = new();
    MessageList known = MessageList.None;

    /// <summary>The newest of ours that the other end has.</summary>
    int confirmed;

    public ReadOnlySpan<byte> Packet => packed.Bytes;

    public void Add(ReadOnlySpan<byte> message)
    {
        if (packed.Length == 0)
            Begin();
        var messages = sent.Find(sent.Newest)!;
        Difference.Write(packed, message, messages, known);
        messages.Add(message);
    }

    public void Clear() => packed.Clear();

    public MessageList Unpack(ref PacketReader packet)
    {
        packet.Read(out ushort low);
        packet.Read(out byte distance);
        packet.Read(out byte seen);
        if (packet.Failed)
            return MessageList.None;
        confirmed = Math.Max(confirmed, sent.Newest - (byte)(sent.Newest - seen));
        var number = received.Newest + (short)(low - received.Newest); // the nearest that ends so
        var older = distance == 0 ? MessageList.None : received.Find(number - distance);
        if (older == null || received.Put(number) is not { } messages)
        {
            packet.Skip();
            return MessageList.None;
        }
        while (packet.Remaining > 0)
            Difference.Read(ref packet, messages, older);
        return messages;
    }

    void Begin()
    {
        var number = sent.Newest + 1;
        sent.Put(number);
        var distance = confirmed > 0 && number - confirmed < Kept ? number - confirmed : 0;
        known = distance == 0 ? MessageList.None : sent.Find(confirmed)!;
        packed.Write((ushort)number);
        packed.Write((byte)distance);
        packed.Write((byte)received.Newest);
    }

    /// <summary>The last packets, by number.</summary>
    sealed class Shelf
    {
        readonly MessageList[] packets = new MessageList[Kept];
        readonly int[] numbers = new int[Kept];

        public int Newest { get; private set; }

        public MessageList? Find(int number) => number > 0 && numbers[number % Kept] == number ? packets[number % Kept] : null;

        /// <summary>Makes place for a packet; null if it has been there, or is too old.</summary>
        public MessageList? Put(int number)
        {
            var place = number % Kept;
            if (number <= 0 || number <= numbers[place])
                return null;
            Newest = Math.Max(Newest, number);
            numbers[place] = number;
            var packet = packets[place] ??= new();
            packet.Clear();
            return packet;
        }
    }
}
