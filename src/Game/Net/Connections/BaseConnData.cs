namespace Game.Net.Connections;

/// <summary>What somebody keeps about the peer of a connection. It ends with the connection.</summary>
public abstract class BaseConnData : DisposableObject
{
    public BaseConn? conn { get; set; }

    protected override void DoDispose() => CloseData();

    /// <summary>The connection is closed, or will be in a moment.</summary>
    public virtual void CloseData() => conn = null;
}
