namespace GameServer.Stores;

/// <summary>
/// What one feature keeps: some tables of the <see cref="Stores.Database"/>, and the questions to them. Derive it in a file of its own, and the tables are
/// there; nobody has to name it. When the file is damaged, whatever can still be read of them is saved.
/// </summary>
abstract class Store(Database database)
{
    /// <summary>Under which the file remembers how far its tables are. Never change it.</summary>
    public abstract string Name { get; }

    /// <summary>What each version of its tables has added to the one before, in SQL. Never change a line: add one.</summary>
    public abstract IReadOnlyList<string> Versions { get; }

    /// <inheritdoc cref="Database.Write"/>
    protected int Write(string sql, params object[] values) => database.Write(sql, values);

    /// <inheritdoc cref="Database.Read"/>
    protected IEnumerable<object[]> Read(string sql, params object[] values) => database.Read(sql, values);

    /// <summary>Reads a single column of whole numbers.</summary>
    protected IEnumerable<int> Numbers(string sql, params object[] values) => Read(sql, values).Select(static row => (int)(long)row[0]);
}
