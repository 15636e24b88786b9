using System.Net;
using System.Net.Sockets;

namespace Game.Net.Connections;

/// <summary>Reaches a server by its address or its name. It keeps nobody waiting, least of all the game.</summary>
static class Dialler
{
    static readonly (SocketOptionLevel Level, SocketOptionName Option, int Value)[] Comforts =
    [
        (SocketOptionLevel.Tcp, SocketOptionName.NoDelay, 1),
        (SocketOptionLevel.Socket, SocketOptionName.KeepAlive, 1),
        (SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, 60),
        (SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, 15),
        (SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, 4),
    ];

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
        foreach (var (level, option, value) in Comforts)
            try
            {
                socket.SetSocketOption(level, option, value);
            }
            catch (SocketException error)
            {
                DLogDetail.L(() => $"此系统缺少连接选项{level} {(int)option}：{error.Message}"); // it talks all the same
            }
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
