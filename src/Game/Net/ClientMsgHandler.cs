using Game.Net.Connections;
using Game.Net.Despatch;

namespace Game.Net;

/// <summary>
/// The base of all that talks with the game server, one module for each feature. It <see cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)">asks</see>
/// at any time. What the server says by itself is heard by handlers that it registers in <c>Init</c>. All that is said may be words, numbers, enumerations,
/// lists and records.
/// </summary>
public abstract class ClientMsgHandler : BaseMsgHandler
{
    protected BaseClient client { get; private set; } = null!;

    protected ClientMsgDespatcher clinetMsgDespatcher { get; private set; } = null!;

    public override void InitComponent()
    {
        client = Above<BaseClient>();
        msgDespatcher = clinetMsgDespatcher = Above<ClientMsgDespatcher>();
    }

    /// <summary>
    /// Asks the game server something, and hears the answer to just this question, however many others are on their way. Its arguments can be words, numbers,
    /// enumerations, lists and records; what he answers is read as <paramref name="answer"/> wants to have it.
    /// </summary>
    /// <param name="answer">Not called if the connection breaks before that.</param>
    /// <param name="unanswered">Called in its place: for what the player would otherwise wait for in vain.</param>
    protected void Ask(ushort id, IReadOnlyList<object?> arguments, Action? answer = null, Action? unanswered = null) =>
        Ask(id, arguments, new MH<BaseConn>(_ => answer?.Invoke()), unanswered);

    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)"/>
    protected void Ask<T0>(ushort id, IReadOnlyList<object?> arguments, Action<T0> answer, Action? unanswered = null) =>
        Ask(id, arguments, new MH<BaseConn, T0>((_, a0) => answer(a0)), unanswered);

    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)"/>
    protected void Ask<T0, T1>(ushort id, IReadOnlyList<object?> arguments, Action<T0, T1> answer, Action? unanswered = null) =>
        Ask(id, arguments, new MH<BaseConn, T0, T1>((_, a0, a1) => answer(a0, a1)), unanswered);

    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)"/>
    protected void Ask<T0, T1, T2>(ushort id, IReadOnlyList<object?> arguments, Action<T0, T1, T2> answer, Action? unanswered = null) =>
        Ask(id, arguments, new MH<BaseConn, T0, T1, T2>((_, a0, a1, a2) => answer(a0, a1, a2)), unanswered);

    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)"/>
    protected void Ask<T0, T1, T2, T3>(ushort id, IReadOnlyList<object?> arguments, Action<T0, T1, T2, T3> answer, Action? unanswered = null) =>
        Ask(id, arguments, new MH<BaseConn, T0, T1, T2, T3>((_, a0, a1, a2, a3) => answer(a0, a1, a2, a3)), unanswered);

    /// <summary>The same for an answer that is read as it is written; null if it says all by its number.</summary>
    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)" path="/param"/>
    protected void AskForRawStr(ushort id, IReadOnlyList<object?> arguments, Action<string?> answer, Action? unanswered = null) =>
        Ask(id, arguments, new StrMH<BaseConn>((_, text) => answer(text)), unanswered);

    /// <summary>The same for a gift: who clicks twice has asked once, and does not read that it is gone.</summary>
    /// <inheritdoc cref="Ask(ushort, IReadOnlyList{object?}, Action?, Action?)" path="/param"/>
    protected void Claim<T0>(ushort id, IReadOnlyList<object?> arguments, Action<T0> answer)
    {
        if (!clinetMsgDespatcher.IsExpected(id, arguments))
            Ask(id, arguments, answer);
    }

    /// <inheritdoc cref="Claim{T0}"/>
    protected void Claim<T0, T1>(ushort id, IReadOnlyList<object?> arguments, Action<T0, T1> answer)
    {
        if (!clinetMsgDespatcher.IsExpected(id, arguments))
            Ask(id, arguments, answer);
    }

    void Ask(ushort id, IReadOnlyList<object?> arguments, BaseMH<BaseConn> answer, Action? unanswered = null)
    {
        clinetMsgDespatcher.Expect(id, answer, unanswered, arguments);
        client.SendAll(id, arguments);
    }

    /// <summary>For a message with a document. It is null if there is none.</summary>
    protected void RegisterHandler(ushort id, Action<JsonValue?> callback) => clinetMsgDespatcher.RegisterHandler(id, (_, document) => callback(document));

    /// <summary>For a message that says all by its number.</summary>
    protected void RegisterHandler(ushort id, Action callback) => clinetMsgDespatcher.RegisterHandler(id, _ => callback());

    protected void RegisterHandler<T0>(ushort id, Action<T0> callback) => clinetMsgDespatcher.RegisterHandler<T0>(id, (_, a0) => callback(a0));

    protected void RegisterHandler<T0, T1>(ushort id, Action<T0, T1> callback) =>
        clinetMsgDespatcher.RegisterHandler<T0, T1>(id, (_, a0, a1) => callback(a0, a1));

    protected void RegisterHandler<T0, T1, T2>(ushort id, Action<T0, T1, T2> callback) =>
        clinetMsgDespatcher.RegisterHandler<T0, T1, T2>(id, (_, a0, a1, a2) => callback(a0, a1, a2));

    protected void RegisterHandler<T0, T1, T2, T3>(ushort id, Action<T0, T1, T2, T3> callback) =>
        clinetMsgDespatcher.RegisterHandler<T0, T1, T2, T3>(id, (_, a0, a1, a2, a3) => callback(a0, a1, a2, a3));

    protected void RegisterHandler<T0, T1, T2, T3, T4>(ushort id, Action<T0, T1, T2, T3, T4> callback) =>
        clinetMsgDespatcher.RegisterHandler<T0, T1, T2, T3, T4>(id, (_, a0, a1, a2, a3, a4) => callback(a0, a1, a2, a3, a4));

    /// <summary>For a message that is read as it is written; null if it says all by its number.</summary>
    protected void RegisterRawStrHandler(ushort id, Action<string?> callback) =>
        clinetMsgDespatcher.RegisterHandlerRawString(id, (_, text) => callback(text));

    /// <inheritdoc cref="BaseConn.Send(ushort)"/>
    protected void Send(ushort id) => client.Send(id);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    protected void Send<T0>(ushort id, T0 a0) => client.Send(id, a0);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    protected void Send<T0, T1>(ushort id, T0 a0, T1 a1) => client.Send(id, a0, a1);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    protected void Send<T0, T1, T2>(ushort id, T0 a0, T1 a1, T2 a2) => client.Send(id, a0, a1, a2);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    protected void Send<T0, T1, T2, T3>(ushort id, T0 a0, T1 a1, T2 a2, T3 a3) => client.Send(id, a0, a1, a2, a3);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    protected void Send<T0, T1, T2, T3, T4>(ushort id, T0 a0, T1 a1, T2 a2, T3 a3, T4 a4) => client.Send(id, a0, a1, a2, a3, a4);

    /// <inheritdoc cref="ClientMsgDespatcher.WaitMsgCallBack"/>
    protected Task<JsonValue> WaitMsgCallBack(ushort id) => clinetMsgDespatcher.WaitMsgCallBack(id);

    /// <summary>Sends a document and waits for the answer, which goes to no handler.</summary>
    /// <exception cref="IOException">The connection has closed, and no answer can come.</exception>
    protected Task<JsonValue> SendAndWaitMsgCallBack(ushort id, JsonValue rq)
    {
        var answer = WaitMsgCallBack(id);
        Send(id, rq);
        return answer;
    }
}
