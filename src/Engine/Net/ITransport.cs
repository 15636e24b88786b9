namespace Engine.Net;

/// <summary>Carries packets between processes.</summary>
interface ITransport : IDisposable
{
    /// <summary>Lets others connect, and answers the port: the next free one if the wanted is taken.</summary>
    int Listen(int port, bool isPublic);

    void Connect(string address, int port);

    /// <summary>Tells the listener what has happened since the last call.</summary>
    void Poll();

    /// <summary>Lets go out at once what was sent.</summary>
    void Flush();

    /// <summary>Ends it without a goodbye, so that the others take it for what it is: a broken line.</summary>
    void Abandon() => Dispose();
}

/// <summary>Hears what comes over the lines.</summary>
interface ITransportListener
{
    /// <summary>The number that the other end must have too.</summary>
    ulong Protocol { get; }

    void Opened(ILine line);
    void Received(ILine line, ReadOnlySpan<byte> packet, Channel channel);

    /// <summary>A line has ended, or, if there is none, an attempt to connect.</summary>
    void Closed(ILine? line, string reason, Ending end);
}

/// <summary>How a line has ended.</summary>
enum Ending : byte
{
    /// <summary>It has broken, or this end did not want it any more, or nobody was there.</summary>
    Lost,

    /// <summary>The other end has said goodbye.</summary>
    Goodbye,

    /// <summary>It has never begun, as the server has another <see cref="ITransportListener.Protocol"/>.</summary>
    OtherVersion,
}
