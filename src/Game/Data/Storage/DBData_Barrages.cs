namespace Game.Data.Storage;

/// <summary>A comment that scrolls across the players' screens.</summary>
public sealed class DBData_Barrages
{
    public int barrage_id;

    /// <summary>A <see cref="BarrageType"/>.</summary>
    public int type;
    public DateTime date;

    /// <summary>The player who wrote it.</summary>
    public int id;
    public int language_id;
    public string content = "";

    public override string ToString() => $"bid:{barrage_id} type:{type} datetime:{date} id:{id} languageID:{language_id} content:{content}";
}
