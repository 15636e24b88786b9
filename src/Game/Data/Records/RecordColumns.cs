using System.Collections.Concurrent;
using System.Reflection;

namespace Game.Data.Records;

/// <summary>The columns of a class of records: the properties that it declares itself.</summary>
sealed class RecordColumns
{
    static readonly ConcurrentDictionary<Type, RecordColumns> Known = new();

    readonly Dictionary<string, RecordColumn> byName;

    RecordColumns(Type record)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        All = [.. record.GetProperties(Own).OrderBy(property => property.MetadataToken).Select(RecordColumn.Of)];
        byName = All.ToDictionary(column => column.Name);
    }

    /// <summary>As they are declared.</summary>
    public IReadOnlyList<RecordColumn> All { get; }

    public static RecordColumns Of(Type record) => Known.GetOrAdd(record, static record => new(record));

    /// <summary>Null if no column of this type has this name.</summary>
    public RecordColumn<T>? Find<T>(string name) => byName.GetValueOrDefault(name) as RecordColumn<T>;
}
