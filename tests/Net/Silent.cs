namespace Tests.Net;

/// <summary>Connects, and does nothing.</summary>
sealed class Silent(ulong protocol) : ITransportListener
{
    public ulong Protocol => protocol;

    public bool IsIn { get; private set; }

    /// <summary>How it has ended; null as long as it has not.</summary>
    public Ending? End { get; private set; }

    public void Opened(ILine line) => IsIn = true;
    public void Received(ILine line, ReadOnlySpan<byte> packet, Channel channel) { }
    public void Closed(ILine? line, string reason, Ending end) => End = end;
}
