namespace Game.Data.Storage;

/// <summary>Anything that is kept under a name.</summary>
public sealed class DBData_kv_db
{
    public string k = "";
    [DBDataDefine(DBDataType.TEXT)] public string v = "";
}
