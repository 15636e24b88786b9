namespace Game.Data.Checks;

/// <summary>The base of all checks that read the designers' tables.</summary>
public abstract class TableCheck : ContentCheck
{
    public sealed override IEnumerable<string> Faults()
    {
        TableReader.UseAuthoredTables();
        return Find();
    }

    /// <summary>Looks at the tables as they are now.</summary>
    public abstract IEnumerable<string> Find();

    protected static string Fault(string table, object row, string column, string what) => $"Tables/{table}.json, row {row}, {column}: {what}";

    /// <summary>Each member that an enumeration has and a table lacks.</summary>
    protected static IEnumerable<string> Missing<T, TRow>(string table, IReadOnlyDictionary<int, TRow> rows, T? except = null) where T : struct, Enum =>
        from member in Enum.GetValues<T>()
        where !member.Equals(except) && !rows.ContainsKey(Convert.ToInt32(member))
        select $"Tables/{table}.json: there is no row for {member} ({member:D}).";

    /// <summary>Whether a text is the name of a member, and not its number.</summary>
    protected static bool IsName<T>(string? text) where T : struct, Enum => text != null && Enum.IsDefined(typeof(T), text);

    protected static bool Rises(params ReadOnlySpan<int> values)
    {
        for (var i = 1; i < values.Length; i++)
            if (values[i] <= values[i - 1])
                return false;
        return true;
    }
}
