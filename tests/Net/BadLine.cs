using System.Net;
using System.Net.Sockets;

namespace Tests.Net;

/// <summary>Passes datagrams between one client and a server on this machine, late and not all of them.</summary>
sealed class BadLine(int server, int lossPercent, int delay) : IDisposable
{
    readonly UdpClient front = new(new IPEndPoint(IPAddress.Loopback, 0)), back = new(new IPEndPoint(IPAddress.Loopback, 0));
    readonly PriorityQueue<Action, long> late = new();
    readonly Random random = new(delay);
    IPEndPoint? client;

    /// <summary>How many of a hundred datagrams get lost.</summary>
    public int LossPercent { get; set; } = lossPercent;

    /// <summary>How many of a hundred come twice.</summary>
    public int RepeatPercent { get; init; }

    public int Port => ((IPEndPoint)front.Client.LocalEndPoint!).Port;

    /// <summary>Where the client listens; 0 as long as it has said nothing.</summary>
    public int ClientPort => client?.Port ?? 0;

    public void Pump()
    {
        while (front.Available > 0)
        {
            var data = front.Receive(ref client);
            Pass(() => back.Send(data, new IPEndPoint(IPAddress.Loopback, server)));
        }
        while (back.Available > 0)
        {
            IPEndPoint? from = null;
            var data = back.Receive(ref from);
            Pass(() => front.Send(data, client!));
        }
        while (late.TryPeek(out var send, out var due) && due <= Environment.TickCount64)
        {
            late.Dequeue();
            send();
        }
    }

    /// <summary>Sends each end a datagram that seems to come from the other.</summary>
    public void Forge(byte[] datagram)
    {
        datagram = Forger.Unsealed(datagram);
        back.Send(datagram, new IPEndPoint(IPAddress.Loopback, server));
        front.Send(datagram, client!);
    }

    public void Dispose()
    {
        front.Dispose();
        back.Dispose();
    }

    void Pass(Action send)
    {
        for (var copies = random.Next(100) < RepeatPercent ? 2 : 1; copies > 0; copies--)
            if (random.Next(100) >= LossPercent)
                late.Enqueue(send, Environment.TickCount64 + delay + random.Next(delay / 2 + 1));
    }
}
