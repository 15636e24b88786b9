namespace Game.Net.Upkeep;

/// <summary>Shows the game server that the player is still there, and finds out when the server no longer is.</summary>
public sealed class NetHeartBeatModule : ClientMsgHandler, IInitAfterConnected
{
    const float HEART_BEAT_INTERVAL = 40, HEART_BEAT_TIMEOUT = 120;

    float t, recvTimeoutTimer;

    public override void Init() => RegisterHandler(Msg.HEARTBEAT, OnReceiveHeartBeatAck);

    public void InitAfterConnected() => (t, recvTimeoutTimer) = (0, 0);

    public void SendHeartBeat() => Send(Msg.HEARTBEAT);

    protected override void OnUpdate()
    {
        if (client is not { conn.IsWorking: true })
            return;
        t += Time.RealDelta;
        recvTimeoutTimer += Time.RealDelta;
        if (recvTimeoutTimer > HEART_BEAT_TIMEOUT)
        {
            DLogWarning.L(() => "心跳超时未收到回包，断开链接");
            InitAfterConnected();
            client.Disconnect(); // such a line may look sound for hours
        }
        else if (t > HEART_BEAT_INTERVAL)
        {
            t = 0;
            SendHeartBeat();
        }
    }

    void OnReceiveHeartBeatAck()
    {
        recvTimeoutTimer = 0;
        DLogDetail.L(() => "收到心跳回包，刷新超时计时");
    }
}
