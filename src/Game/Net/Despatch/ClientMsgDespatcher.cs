using Game.Net.Connections;

namespace Game.Net.Despatch;

/// <summary>Brings the server's messages to the game's modules. One of them at a time can wait for an answer.</summary>
public sealed class ClientMsgDespatcher : MsgDespatcher
{
    BaseClient? client;
    ushort currentWaitMsg;
    TaskCompletionSource<JsonValue>? currentWaitTcs;

    /// <summary>A message is here, and about to be handled.</summary>
    public event Action<ushort>? onReceiveMsg;

    public override void InitComponent()
    {
        client = Object.Find<BaseClient>();
        if (client != null)
            client.onDisconnect += GiveUpWaiting;
    }

    public override void HandlerMsg(BaseConn conn, byte[] data)
    {
        var msg = IdOf(data);
        DLogWarning.L(() => $"收到消息：{conn.Address} {msg}");
        onReceiveMsg.Tell(msg);
        if (msg != currentWaitMsg || currentWaitTcs == null)
        {
            base.HandlerMsg(conn, data);
            return;
        }
        var answer = JsonValue.Parse((string)JsonValue.Parse(TextOf(data))["0"]!.Content!);
        currentWaitMsg = 0; // whoever has waited may wait for the next one at once
        currentWaitTcs.SetResult(answer);
    }

    /// <summary>For a message with a document.</summary>
    public void RegisterHandler(ushort msgType, Action<BaseConn, JsonValue?> cb) => RegisterHandler<JsonValue?>(msgType, cb);

    /// <summary>Waits for the next message of a kind, which then goes to no handler. Whoever waited before waits in vain.</summary>
    /// <exception cref="IOException">The connection has closed, and no answer can come.</exception>
    public Task<JsonValue> WaitMsgCallBack(ushort msgType)
    {
        var answer = currentWaitTcs = new();
        currentWaitMsg = msgType;
        if (client is { conn.IsWorking: false })
            GiveUpWaiting();
        return answer.Task;
    }

    protected override void OnDestroy()
    {
        if (client != null)
            client.onDisconnect -= GiveUpWaiting;
    }

    void GiveUpWaiting()
    {
        if (currentWaitMsg == 0)
            return;
        var msg = currentWaitMsg;
        currentWaitMsg = 0;
        currentWaitTcs?.SetException(new IOException($"连接已断开，消息{msg}没有应答"));
    }
}
