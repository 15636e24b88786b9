namespace Tests.Net;

/// <summary>A client that connects properly and then sends what it likes.</summary>
sealed class Vandal : ITransportListener
{
    readonly TestBattle battle;
    readonly ITransport transport;
    ILine? line;

    public Vandal(TestBattle battle)
    {
        this.battle = battle;
        transport = battle.Net.Open(this);
        transport.Connect("", Network.Port);
        Frames(2);
    }

    public bool IsOut { get; private set; }

    public ulong Protocol => Application.Current.Session.Protocol;

    public void Send(params byte[][] messages)
    {
        var packer = new ReliablePacker();
        foreach (var message in messages)
            packer.Add(message);
        SendRaw(packer.Packet.ToArray());
    }

    public void SendRaw(byte[] packet, Channel channel = Channel.Reliable) => line?.Send(packet, channel);

    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            battle.Frames();
            transport.Poll();
        }
    }

    void ITransportListener.Opened(ILine opened) => line = opened;
    void ITransportListener.Received(ILine from, ReadOnlySpan<byte> packet, Channel channel) { }
    void ITransportListener.Closed(ILine? closed, string reason, Ending end) => IsOut = true;
}
