/*
 * A break, or a failed attempt, only sets a flag; OnUpdate then counts the time and connects.
 */
namespace Game.Net.Clients;

/// <summary>Connects the client beside it again, a second of game time after each break: for programs without a <see cref="VNetworkManager"/>.</summary>
public sealed class SimpleClientManager : ObjectInActor
{
    const float INTERVAL = 1;

    bool waitToReconnect;
    BaseClient? client;
    float t;

    public override void InitComponent()
    {
        client = Object.Get<BaseClient>();
        DLogModule.L(() => "简单客户端管理器已启动");
        client.onConnect += OnConnect;
        client.onDisconnect += OnDisconnect;
    }

    protected override void OnUpdate()
    {
        // Time adds up only while a reconnect is due, as || skips the addition otherwise: from 0,
        // steps of 0.4 connect on the third, at 1.2.
        if (!waitToReconnect || (t += Time.Delta) < INTERVAL)
            return;
        (t, waitToReconnect) = (0, false);
        // The flag is cleared before this, so a failure reported during the call sets it again.
        client!.Connect();
    }

    protected override void OnDestroy()
    {
        client?.onConnect -= OnConnect;
        client?.onDisconnect -= OnDisconnect;
    }

    void OnConnect()
    {
        DLogDetail.L(() => "简单客户端已连接");
        waitToReconnect = false;
    }

    void OnDisconnect()
    {
        DLogDetail.L(() => "简单客户端断开链接");
        waitToReconnect = true;
    }
}
