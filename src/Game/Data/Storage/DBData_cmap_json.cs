namespace Game.Data.Storage;

/// <summary>What a workshop map consists of.</summary>
public sealed class DBData_cmap_json
{
    public int map_id;
    [DBDataDefine(DBDataType.TEXT)] public string map_json = "";
}
