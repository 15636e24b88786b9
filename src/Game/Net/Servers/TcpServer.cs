using System.Net;
using System.Net.Sockets;
using Game.Net.Connections;

namespace Game.Net.Servers;

/// <summary>Listens to games on this machine. Those from elsewhere need a <see cref="TcpTlsServer"/>, or else everybody could read their passwords.</summary>
public sealed class TcpServer : PoolingServer<TCPConn>
{
    protected override IPAddress Reach => IPAddress.Loopback;

    protected override string WhenFull => $"Tcp池已满，最大连接数量为{Capacity}，可能受到攻击";

    protected override string WhenAcceptFails(SocketError error) => $"accept error {error}";

    protected override string WhenActionFails(string address, Exception error) =>
        $"{Object.Name}，批处理连接时发生错误，地址：{address}\r\n{error.Message}\r\n{error.StackTrace}";

    protected override void Greet(TCPConn conn) => conn.StartReceiveForHost();
}
