namespace Game.Net.Upkeep;

/// <summary>Shows the game server that the player is still there, and finds out when the server no longer is.</summary>
[ClientModule]
public sealed class NetHeartBeatModule : ClientMsgHandler, IInitAfterConnected
{
    const double HEART_BEAT_INTERVAL = 40, HEART_BEAT_TIMEOUT = 120;

    // Moments, and no sums of frames: a slow machine counts as fast as the server.
    double lastBeat, lastAnswer;

    public void InitAfterConnected() => lastBeat = lastAnswer = Time.RealNow;

    public void SendHeartBeat() => Ask(Msg.HEARTBEAT, [], OnReceiveHeartBeatAck);

    protected override void OnUpdate()
    {
        if (!VNetworkManager.IsConnected)
            return;
        if (Time.RealNow > lastAnswer + HEART_BEAT_TIMEOUT)
        {
            DLogWarning.L(() => "心跳超时未收到回包，断开链接");
            client.Disconnect(); // such a line may look sound for hours
        }
        else if (Time.RealNow > lastBeat + HEART_BEAT_INTERVAL)
        {
            lastBeat = Time.RealNow;
            SendHeartBeat();
        }
    }

    void OnReceiveHeartBeatAck()
    {
        lastAnswer = Time.RealNow;
        DLogDetail.L(() => "收到心跳回包，刷新超时计时");
    }
}
