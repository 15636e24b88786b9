namespace Game.Net.Clients;

/// <summary>A client that knows where its server is, and sets out by itself.</summary>
public abstract class BaseTcpClient : BaseClient
{
    /// <summary>The server's address or name. <see cref="Addresses.VNetGateAddressSetter"/> may change it between two connections.</summary>
    public string ip { get; set; } = "localhost";

    public int port { get; set; }

    /// <summary>Whether it connects as soon as everybody is ready.</summary>
    public bool autoConnect { get; set; } = true;

    public override void Init()
    {
        if (autoConnect)
            Connect();
    }

    public override void Connect()
    {
        Reachability.Server = ip;
        conn.Connect(ip, port);
    }

    public override void Disconnect() => conn.Disconnect();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        conn?.Dispose();
    }
}
