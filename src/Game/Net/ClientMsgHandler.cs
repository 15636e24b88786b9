using Game.Net.Connections;
using Game.Net.Despatch;

namespace Game.Net;

/// <summary>
/// The base of all that talks with the game server, one module for each feature. It registers its handlers in <c>Init</c>, and sends at any time.
/// What is sent or handled may be words, numbers, enumerations, lists and records.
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

    /// <summary>Sends a document and waits for the answer, which goes to no handler. Only one module at a time can wait.</summary>
    /// <exception cref="IOException">The connection has closed, and no answer can come.</exception>
    protected Task<JsonValue> SendAndWaitMsgCallBack(ushort id, JsonValue rq)
    {
        var answer = WaitMsgCallBack(id);
        Send(id, rq);
        return answer;
    }
}
