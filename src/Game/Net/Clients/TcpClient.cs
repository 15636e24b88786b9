using Game.Net.Connections;

namespace Game.Net.Clients;

/// <summary>For a game server on this machine. It gets no further: see <see cref="TCPConn"/>.</summary>
public sealed class TcpClient : BaseTcpClient
{
    public override void InitComponent()
    {
        conn = new TCPConn();
        base.InitComponent();
    }

    public override void Connect()
    {
        DLogDetail.L(() => $"TCP开始连接：{ip} {port}");
        base.Connect();
    }

    protected override void OnConnected(BaseConn conn)
    {
        base.OnConnected(conn);
        DLogDetail.L(() => $"TCP连接成功：{ip} {port}");
    }
}
