using Game.Net.Connections;

namespace Game.Net.Clients;

/// <summary>For a game server anywhere in the world.</summary>
public sealed class TcpTlsClient : BaseTcpClient
{
    /// <summary>The name that the server has to prove, wherever an address list leads; the one it is called by, unless given.</summary>
    public string targetHost { get; set; } = "";

    /// <inheritdoc cref="TCPTlsConn.Seal"/>
    public string seal { get; set; } = "";

    public override void InitComponent()
    {
        conn = new TCPTlsConn { TargetHost = targetHost, Seal = seal };
        base.InitComponent();
    }

    public override void Connect()
    {
        DLogDetail.L(() => $"TCP (TLS加密) 开始连接：{ip} {port}，验证域名：{targetHost}");
        base.Connect();
    }
}
