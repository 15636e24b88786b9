namespace Game.Data.Tables;

/// <summary>A single number or text that a designer may change. See <see cref="TableReader.TryGetIntKV"/> and its like.</summary>
public sealed class KeyValueConfigTableData
{
    public string? id { get; init; }
    /// <summary>"int", "float" or "string".</summary>
    public string? type_str { get; init; }
    public string? value_str { get; init; }
}
