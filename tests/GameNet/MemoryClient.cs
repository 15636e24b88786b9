using Game.Net;

namespace Tests.GameNet;

/// <summary>The game's client with a <see cref="MemoryConn"/>.</summary>
sealed class MemoryClient : BaseClient
{
    /// <summary>Whether there is a server to connect with.</summary>
    public bool IsServed { get; set; } = true;

    public List<double> Tries { get; } = [];

    public MemoryConn Line => (MemoryConn)conn;

    public override void InitComponent()
    {
        conn = new MemoryConn();
        base.InitComponent();
    }

    public override void Connect()
    {
        Tries.Add(Time.RealNow);
        conn.Connect("", 0);
        if (IsServed)
            conn.OnConnect();
        else
            conn.Disconnect();
    }

    public override void Disconnect() => conn.Disconnect();
}
