namespace Game.Net.Despatch;

/// <summary>Takes a message as it is written; null if it says all by its number.</summary>
public sealed class StrMH<TConn>(Action<TConn, string?> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json) => conn => action(conn, string.IsNullOrEmpty(json) ? null : json);
}
