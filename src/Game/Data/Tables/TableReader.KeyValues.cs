using System.Globalization;

namespace Game.Data.Tables;

public static partial class TableReader
{
    [field: ThreadStatic] static Dictionary<string, object> ParsedValues => field ??= [];

    /// <summary>The rows that the parsed values come from: others make them worthless.</summary>
    [ThreadStatic] static IReadOnlyDictionary<string, KeyValueConfigTableData>? parsedRows;

    /// <summary>A single number that designers may change. False, and 0, if there is none, or if it is no whole number.</summary>
    public static bool TryGetIntKV(string key, out int value) => TryGet(key, out value);

    /// <summary>A single number with a fraction that designers may change. False, and 0, if there is none.</summary>
    public static bool TryGetFloatKV(string key, out float value) => TryGet(key, out value);

    /// <summary>A single text that designers may change; empty if there is none.</summary>
    public static bool TryGetStringKV(string key, out string value)
    {
        var isThere = TryGet(key, out string? text);
        value = text ?? "";
        return isThere;
    }

    static bool TryGet<T>(string key, out T? value)
    {
        if (parsedRows != KeyValueConfigTable)
        {
            parsedRows = KeyValueConfigTable;
            ParsedValues.Clear();
        }
        if (!ParsedValues.TryGetValue(key, out var parsed) && parsedRows.TryGetValue(key, out var row) && Parse(row) is { } found)
            ParsedValues[key] = parsed = found;
        value = parsed is T fitting ? fitting : default;
        return parsed is T;
    }

    static object? Parse(KeyValueConfigTableData row) => row.type_str switch
    {
        "int" when int.TryParse(row.value_str, CultureInfo.InvariantCulture, out var number) => number,
        "float" when float.TryParse(row.value_str, CultureInfo.InvariantCulture, out var number) => number,
        "string" => row.value_str,
        _ => null,
    };
}
