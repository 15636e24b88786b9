namespace Game.Data.Storage;

/// <summary>The column is of another type than the field would have by itself.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBDataDefineAttribute(DBDataType columnType) : Attribute
{
    public DBDataType ColumnType => columnType;
}
