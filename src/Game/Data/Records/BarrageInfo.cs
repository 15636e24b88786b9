namespace Game.Data.Records;

/// <summary>A comment that scrolls across the screens of all players.</summary>
public sealed class BarrageInfo
{
    public BarrageType barrageType;
    public string content = "";

    /// <summary>The player who has written it.</summary>
    public int id;
}
