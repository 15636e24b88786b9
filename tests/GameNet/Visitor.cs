using System.Net;
using System.Net.Sockets;

namespace Tests.GameNet;

/// <summary>A program that speaks with the game by plain bytes, well or badly, on whichever end it stands.</summary>
sealed class Visitor : IDisposable
{
    readonly Socket socket;

    /// <param name="from">An address of this machine from which he comes.</param>
    public Visitor(int port, string from = "127.0.0.1")
    {
        socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        socket.Bind(new IPEndPoint(IPAddress.Parse(from), 0));
        socket.Connect(IPAddress.Loopback, port);
    }

    Visitor(Socket socket) => this.socket = socket;

    /// <summary>Seconds that a frame takes in the game while somebody waits for its answer. With 0, only the test itself turns the clock.</summary>
    [field: ThreadStatic] public static float? FrameTime { get; set; }

    public string Address => $"{socket.LocalEndPoint}";

    /// <summary>Whether the game has hung up. What it said before is lost.</summary>
    public bool IsLeft
    {
        get
        {
            try
            {
                return IsLeftInPeace;
            }
            catch (SocketException)
            {
                return true;
            }
        }
    }

    /// <summary>As <see cref="IsLeft"/>, but throws if the line was cut: on some systems that destroys what the game said last.</summary>
    public bool IsLeftInPeace
    {
        get
        {
            while (socket.Poll(0, SelectMode.SelectRead))
                if (socket.Receive(new byte[4096]) == 0)
                    return true;
            return false;
        }
    }

    /// <summary>Lets frames go by until something has come about.</summary>
    public static void Until(Func<bool> condition, string what = "it")
    {
        for (var end = Environment.TickCount64 + 10000; !condition() && Environment.TickCount64 < end; Thread.Sleep(1))
            Application.Current.Frame(FrameTime ?? Time.Step);
        Assert.That(condition(), $"{what} has not come about in 10 s");
    }

    /// <summary>Takes the game's call.</summary>
    public static Visitor Accept(Socket listener)
    {
        Until(() => listener.Poll(0, SelectMode.SelectRead), "a call");
        return new(listener.Accept());
    }

    public static Socket Listen(out int port, int backlog = 10)
    {
        var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        listener.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        listener.Listen(backlog);
        port = ((IPEndPoint)listener.LocalEndPoint!).Port;
        return listener;
    }

    public void Send(params byte[] bytes) => socket.Send(bytes);

    public void SendHex(string hex) => Send(Convert.FromHexString(hex.Replace(" ", "")));

    public string ReadHex(int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;) // piece by piece: on a busy machine a socket may not hold all of them at once
        {
            Until(() => socket.Available > 0, $"{count} bytes ({read} have come)");
            read += socket.Receive(bytes.AsSpan(read));
        }
        return Convert.ToHexString(bytes);
    }

    public void Finish() => socket.Shutdown(SocketShutdown.Send);

    public void Dispose() => socket.Dispose();
}
