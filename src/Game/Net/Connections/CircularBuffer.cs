namespace Game.Net.Connections;

/// <summary>Bytes that wait in line, in chunks that are used again and again.</summary>
public sealed class CircularBuffer
{
    public const int ChunkSize = 8192;

    readonly Queue<byte[]> bufferQueue = new(), bufferCache = new();
    byte[] lastBuffer = [];

    /// <summary>Where reading goes on in the first chunk.</summary>
    public int FirstIndex { get; private set; }

    /// <summary>Where writing goes on in the last chunk; at its end, a new one is begun.</summary>
    public int LastIndex { get; private set; } = ChunkSize;

    /// <summary>How many bytes wait.</summary>
    public int Length => bufferQueue.Count == 0 ? 0 : LastIndex + ChunkSize * (bufferQueue.Count - 1) - FirstIndex;

    /// <summary>What can be read at one go. <see cref="Skip"/> it afterwards.</summary>
    public Memory<byte> First => Length == 0 ? default : bufferQueue.Peek().AsMemory(FirstIndex, Math.Min(ChunkSize - FirstIndex, Length));

    /// <summary>Where the next bytes belong, with room for at least one. <see cref="Fill"/> it afterwards.</summary>
    public Memory<byte> Last
    {
        get
        {
            if (LastIndex == ChunkSize)
                AddLast();
            return lastBuffer.AsMemory(LastIndex);
        }
    }

    /// <summary>Lets go of the first bytes.</summary>
    /// <param name="count">No more than <see cref="First"/> has.</param>
    public void Skip(int count)
    {
        FirstIndex += count;
        if (FirstIndex < ChunkSize)
            return;
        FirstIndex = 0;
        bufferCache.Enqueue(bufferQueue.Dequeue());
    }

    /// <summary>Takes in what has been written to <see cref="Last"/>.</summary>
    public void Fill(int count) => LastIndex += count;

    /// <summary>Takes up to so many bytes, and says how many there were.</summary>
    public int Read(Span<byte> into)
    {
        var copied = 0;
        while (copied < into.Length && Length > 0)
        {
            var part = First.Span[..Math.Min(First.Length, into.Length - copied)];
            part.CopyTo(into[copied..]);
            copied += part.Length;
            Skip(part.Length);
        }
        return copied;
    }

    public void Write(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0)
        {
            var part = bytes[..Math.Min(Last.Length, bytes.Length)];
            part.CopyTo(Last.Span);
            Fill(part.Length);
            bytes = bytes[part.Length..];
        }
    }

    void AddLast()
    {
        bufferQueue.Enqueue(lastBuffer = bufferCache.TryDequeue(out var chunk) ? chunk : new byte[ChunkSize]);
        LastIndex = 0;
    }
}
