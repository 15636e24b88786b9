using System.Collections.Concurrent;
using System.Reflection;

namespace Game.Data.Records;

/// <summary>The columns of a class of records: the properties that it declares itself.</summary>
sealed class RecordColumns
{
    static readonly ConcurrentDictionary<Type, RecordColumns> Known = new();

    readonly Dictionary<string, PropertyInfo> byName;

    RecordColumns(Type record)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        All = [.. record.GetProperties(Own).OrderBy(column => column.MetadataToken)];
        byName = All.ToDictionary(column => column.Name);
    }

    /// <summary>As they are declared.</summary>
    public IReadOnlyList<PropertyInfo> All { get; }

    public static RecordColumns Of(Type record) => Known.GetOrAdd(record, static record => new(record));

    /// <summary>False if no column of this type has this name.</summary>
    public bool Set<T>(DataFlager record, string name, T value)
    {
        if (Find<T>(name) is not { } column)
            return false;
        column.SetValue(record, value);
        return true;
    }

    public T Get<T>(DataFlager record, string name, T otherwise) => Find<T>(name) is { } column ? (T)column.GetValue(record)! : otherwise;

    PropertyInfo? Find<T>(string name) => byName.GetValueOrDefault(name) is { } column && column.PropertyType == typeof(T) ? column : null;
}
