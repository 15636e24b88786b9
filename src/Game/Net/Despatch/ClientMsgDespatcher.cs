using Game.Net.Connections;

namespace Game.Net.Despatch;

/// <summary>
/// Brings the server's messages to the game's modules. An answer goes to whoever has asked; what nobody has asked for goes to the handler of its kind.
/// </summary>
public sealed class ClientMsgDespatcher : MsgDespatcher
{
    /// <summary>Who waits for which message, the first one first: the server answers in the order in which it was asked.</summary>
    readonly Dictionary<ushort, Queue<Question>> questions = [];

    BaseClient? client;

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
        if (!questions.TryGetValue(msg, out var waiting) || !waiting.TryPeek(out var question))
        {
            base.HandlerMsg(conn, data);
            return;
        }
        var answer = question.Answer.Read(TextOf(data)); // what can't be read was no answer: he goes on waiting
        waiting.Dequeue();
        answer(conn);
    }

    /// <summary>For a message with a document.</summary>
    public void RegisterHandler(ushort msgType, Action<BaseConn, JsonValue?> cb) => RegisterHandler<JsonValue?>(msgType, cb);

    /// <summary>Waits for the next message of a kind that nobody else waits for. It goes to no handler.</summary>
    /// <param name="unanswered">Called instead if there is no connection, or it closes: then no answer can come.</param>
    /// <param name="arguments">What was asked.</param>
    public void Expect(ushort msgType, BaseMH<BaseConn> answer, Action? unanswered = null, IReadOnlyList<object?>? arguments = null)
    {
        if (client is { conn.IsOpen: false })
        {
            unanswered.Tell();
            return;
        }
        if (!questions.TryGetValue(msgType, out var waiting))
            questions[msgType] = waiting = [];
        waiting.Enqueue(new(answer, unanswered, arguments ?? []));
    }

    /// <summary>Whether the answer to just that question is still to come.</summary>
    public bool IsExpected(ushort msgType, IReadOnlyList<object?> arguments) =>
        questions.TryGetValue(msgType, out var waiting) && waiting.Any(question => question.Arguments.SequenceEqual(arguments));

    /// <summary>The same for whoever would rather await a document.</summary>
    /// <exception cref="IOException">The connection has closed, and no answer can come.</exception>
    public Task<JsonValue> WaitMsgCallBack(ushort msgType)
    {
        var answer = new TaskCompletionSource<JsonValue>();
        Expect(msgType, new DocumentMH(answer.SetResult), () => answer.SetException(new IOException($"连接已断开，消息{msgType}没有应答")));
        return answer.Task;
    }

    protected override void OnDestroy()
    {
        if (client != null)
            client.onDisconnect -= GiveUpWaiting;
    }

    void GiveUpWaiting()
    {
        Question[] all = [.. questions.Values.SelectMany(static waiting => waiting)];
        questions.Clear();
        foreach (var question in all)
            question.Unanswered.Tell();
    }

    readonly record struct Question(BaseMH<BaseConn> Answer, Action? Unanswered, IReadOnlyList<object?> Arguments);

    sealed class DocumentMH(Action<JsonValue> action) : BaseMH<BaseConn>
    {
        public override Action<BaseConn> Read(string json)
        {
            var document = JsonValue.Parse(JsonValue.Parse(json)["0"]?.Content as string ?? throw new InvalidDataException("消息没有文档"));
            return _ => action(document);
        }
    }
}
