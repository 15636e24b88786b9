using System.Net;
using System.Net.Sockets;

namespace Game.Net.Connections;

/// <summary>Reaches a server by its address or its name. It keeps nobody waiting, least of all the game.</summary>
static class Dialler
{
    /// <param name="isPlain">Whether the connection is open to every reader on its way: then it must not leave this machine.</param>
    /// <param name="lookUp">Finds the addresses of a name.</param>
    public static async Task<Socket> Dial(string host, int port, bool isPlain, LookUp lookUp, CancellationToken patience)
    {
        var addresses = await Find(host, port, lookUp, patience).ConfigureAwait(false);
        if (isPlain && !Array.Exists(addresses, IPAddress.IsLoopback))
            throw new InvalidOperationException($"{host} 不在本机，必须使用TLS连接");
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
        try
        {
            await socket.ConnectAsync(isPlain ? Array.FindAll(addresses, IPAddress.IsLoopback) : addresses, port, patience).ConfigureAwait(false);
            Tune(socket);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    /// <summary>Messages leave at once, and a peer that has vanished without a word is missed after two minutes.</summary>
    public static void Tune(Socket socket)
    {
        socket.NoDelay = true;
        socket.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.KeepAlive, true);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, 60);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, 15);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, 4);
    }

    public delegate Task<IPAddress[]> LookUp(string name, CancellationToken patience);

    static async Task<IPAddress[]> Find(string host, int port, LookUp lookUp, CancellationToken patience)
    {
        if (IPAddress.TryParse(host, out var address))
            return [address];
        DLogWarning.L(() => $"ip：{host}无法转化为IPAddress对象，开始DNS解析");
        var found = await lookUp(host, patience).WaitAsync(patience).ConfigureAwait(false);
        if (found.Length == 0)
            throw new SocketException((int)SocketError.HostNotFound);
        DLogWarning.L(() => $"DNS解析出IP为{found[0]}：{port}");
        return found;
    }
}
