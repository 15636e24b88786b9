/*
 * Passes registrations on to the one despatcher that InitComponent finds, so a subclass can
 * register only after that has run.
 */
using Game.Net.Connections;
using Game.Net.Despatch;

namespace Game.Net;

/// <summary>A component that answers messages. It is told who sent them.</summary>
public abstract class BaseMsgHandler : ObjectInActor
{
    /// <summary>
    /// Null until InitComponent has run. A subclass that overrides that without calling it here has
    /// to set this itself, as ClientMsgHandler does.
    /// </summary>
    protected MsgDespatcher msgDespatcher { get; set; } = null!;

    public override void InitComponent() => msgDespatcher = Above<MsgDespatcher>();

    /// <summary>For a message with a document.</summary>
    protected void RegisterHandler(ushort id, Action<BaseConn, JsonValue?> callback) => msgDespatcher.RegisterHandler(id, callback);

    /// <summary>For a message that says all by its number.</summary>
    protected void RegisterHandler(ushort id, Action<BaseConn> callback) => msgDespatcher.RegisterHandler(id, callback);

    protected void RegisterHandler<T0>(ushort id, Action<BaseConn, T0> callback) => msgDespatcher.RegisterHandler(id, callback);

    protected void RegisterHandler<T0, T1>(ushort id, Action<BaseConn, T0, T1> callback) => msgDespatcher.RegisterHandler(id, callback);

    protected void RegisterHandler<T0, T1, T2>(ushort id, Action<BaseConn, T0, T1, T2> callback) => msgDespatcher.RegisterHandler(id, callback);

    protected void RegisterHandler<T0, T1, T2, T3>(ushort id, Action<BaseConn, T0, T1, T2, T3> callback) => msgDespatcher.RegisterHandler(id, callback);

    /// <summary>
    /// Throws with the names of this component and the missing type, so a misplaced component fails
    /// in InitComponent and not with a null despatcher at its first registration.
    /// </summary>
    protected T Above<T>() where T : class => Object.FindAbove<T>() ?? throw new InvalidOperationException($"{this} needs a {typeof(T).Name} here or above.");
}
