namespace Engine.Net;

/// <summary>The way to one other process.</summary>
interface ILine
{
    /// <summary>Who is at the other end, as the session sees it.</summary>
    Connection? Connection { get; set; }

    /// <summary>The address of the other end, without a port: all behind one router have the same.</summary>
    string Host { get; }

    /// <summary>The longest packet that can go the unreliable way.</summary>
    int LongestDatagram { get; }

    /// <summary>There and back, in seconds.</summary>
    float RoundTripTime { get; }

    /// <summary>Seconds since anything has come from the other end. It lets itself be heard about twice a second, even if it has nothing to say.</summary>
    float Silence { get; }

    /// <summary>All that has come in, with what is still incomplete.</summary>
    long BytesReceived { get; }

    /// <summary>How many packets the other end has not confirmed yet.</summary>
    int Unconfirmed { get; }

    void Send(ReadOnlySpan<byte> packet, Channel channel);

    void Close();
}
