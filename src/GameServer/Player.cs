namespace GameServer;

/// <summary>Somebody who is connected, and all that he has. Until he has logged in, that is nothing.</summary>
public sealed class Player : PlayerData
{
    public bool IsLoggedIn => playerData != null;

    public int Id => GetInt(S.id);

    /// <summary>Whether he knows that he is no longer logged in. Nobody then asks him to come back.</summary>
    internal bool HasLeft { get; set; }

    /// <summary>How much he has asked for lately.</summary>
    internal CallLimit Calls { get; } = new();

    /// <summary>Called when he goes, in whatever way.</summary>
    internal Action<Player>? Left { get; set; }

    /// <summary>Adds to what he owns.</summary>
    /// <param name="column">Where his record counts it, such as "coin"; the tables name their rewards so. Null is nothing.</param>
    public void Earn(string? column, int count)
    {
        if (column is { Length: > 0 })
            Set(column, (int)Math.Min((long)GetInt(column) + count, int.MaxValue));
    }

    public override void CloseData()
    {
        Left?.Invoke(this);
        base.CloseData();
    }
}
