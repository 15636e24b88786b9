using Game.Net.Connections;

namespace Game.Net;

/// <summary>The game's own connection to the game server. Whatever a module sends goes through here.</summary>
public abstract class BaseClient : ObjectInActor
{
    /// <summary>A message is about to be sent, whether it will get through or not.</summary>
    public event Action<ushort>? onSendMsg;

    /// <summary>Made by the kind of client before <see cref="InitComponent"/> begins here.</summary>
    public BaseConn conn { get; protected set; } = null!;

    /// <summary>Who reads what arrives.</summary>
    public Action<BaseConn, byte[]>? msgHandler { get; set; }

    public Action? onConnect { get; set; }

    /// <summary>The connection has closed, or could not be made.</summary>
    public Action? onDisconnect { get; set; }

    public override void InitComponent()
    {
        conn.Init(actor, msgHandler);
        conn.onConnect += OnConnected;
        conn.onDisconnect += OnDisconnected;
    }

    public abstract void Connect();

    public abstract void Disconnect();

    /// <inheritdoc cref="BaseConn.Send(ushort)"/>
    public void Send(ushort msgType) => Announced(msgType).Send(msgType);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    public void Send<T0>(ushort msgType, T0 a0) => Announced(msgType).Send(msgType, a0);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    public void Send<T0, T1>(ushort msgType, T0 a0, T1 a1) => Announced(msgType).Send(msgType, a0, a1);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    public void Send<T0, T1, T2>(ushort msgType, T0 a0, T1 a1, T2 a2) => Announced(msgType).Send(msgType, a0, a1, a2);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    public void Send<T0, T1, T2, T3>(ushort msgType, T0 a0, T1 a1, T2 a2, T3 a3) => Announced(msgType).Send(msgType, a0, a1, a2, a3);

    /// <inheritdoc cref="BaseConn.Send{T0}"/>
    public void Send<T0, T1, T2, T3, T4>(ushort msgType, T0 a0, T1 a1, T2 a2, T3 a3, T4 a4) => Announced(msgType).Send(msgType, a0, a1, a2, a3, a4);

    /// <inheritdoc cref="BaseConn.SendAll(ushort, IReadOnlyList{object?})"/>
    public void SendAll(ushort msgType, IReadOnlyList<object?> arguments) => Announced(msgType).SendAll(msgType, arguments);

    protected virtual void OnConnected(BaseConn conn) => onConnect.Tell();

    protected virtual void OnDisconnected(BaseConn conn)
    {
        DLogWarning.L(() => $"[诊断] BaseClient.OnDisconnected 触发：onDisconnect订阅者数量={onDisconnect?.GetInvocationList().Length ?? 0}（将冒泡到VNetworkManager.OnDisconnected）");
        onDisconnect.Tell();
    }

    protected override void OnDestroy()
    {
        if (conn == null)
            return;
        conn.onConnect -= OnConnected;
        conn.onDisconnect -= OnDisconnected;
    }

    BaseConn Announced(ushort msgType)
    {
        onSendMsg.Tell(msgType);
        return conn;
    }
}
