using System.Reflection;

namespace Game.Data.Records;

/// <summary>A column of a class of records.</summary>
abstract class RecordColumn(PropertyInfo property)
{
    public string Name => property.Name;

    /// <summary>Whether a database keeps it.</summary>
    public bool IsStored { get; } = !property.IsDefined(typeof(DBIgnoreAttribute));

    /// <summary>Whether the property bears this attribute.</summary>
    public bool Is<T>() where T : Attribute => property.IsDefined(typeof(T));

    public static RecordColumn Of(PropertyInfo property) =>
        (RecordColumn)Activator.CreateInstance(typeof(RecordColumn<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!;

    public abstract JsonValue ToJson(DataFlager record);
}

/// <summary>A column that holds values of one type.</summary>
abstract class RecordColumn<T>(PropertyInfo property) : RecordColumn(property)
{
    /// <summary>What a record has in this column.</summary>
    public abstract T this[DataFlager record] { get; set; }

    public override JsonValue ToJson(DataFlager record) => JsonValue.From(this[record]);
}

/// <summary>Knows the record's class too. So it can call the property itself, which is many times faster than to have it called by reflection.</summary>
sealed class RecordColumn<TRecord, T>(PropertyInfo property) : RecordColumn<T>(property) where TRecord : DataFlager
{
    readonly Func<TRecord, T> get = property.GetMethod!.CreateDelegate<Func<TRecord, T>>();
    readonly Action<TRecord, T> set = property.SetMethod!.CreateDelegate<Action<TRecord, T>>();

    public override T this[DataFlager record]
    {
        get => get((TRecord)record);
        set => set((TRecord)record, value);
    }
}
