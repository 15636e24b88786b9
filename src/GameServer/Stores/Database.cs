using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace GameServer.Stores;

/// <summary>One SQLite file for all that the server keeps. Each feature has a <see cref="Store"/> in it. What a method has done is on disk when it returns.</summary>
sealed partial class Database : IDisposable
{
    readonly SqliteConnection file;
    readonly List<Store> stores;

    /// <summary>Whether several things are being done as one, and whether the first of them has begun.</summary>
    bool isTogether, isBegun;

    public void Dispose() => file.Dispose();

    public T Get<T>() where T : Store => stores.OfType<T>().Single();

    /// <summary>Does several things as one: all of them are on disk when it returns, or none if anything fails.</summary>
    public void Do(Action work)
    {
        if (isTogether)
        {
            work();
            return;
        }
        isTogether = true;
        try
        {
            work();
            if (isBegun)
                Execute(file, "COMMIT", []);
        }
        catch
        {
            if (IsOpen)
                Execute(file, "ROLLBACK", []);
            throw;
        }
        finally
        {
            (isTogether, isBegun) = (false, false);
        }
    }

    /// <param name="values">Stand for $0, $1 and so on.</param>
    /// <returns>How many rows have changed.</returns>
    public int Write(string sql, params object[] values)
    {
        if (isTogether && !IsOpen)
        {
            if (isBegun)
                throw new IOException("The disk has refused something before, and all of it is undone.");
            Execute(file, "BEGIN IMMEDIATE", []);
            isBegun = true;
        }
        return Execute(file, sql, values);
    }

    /// <inheritdoc cref="Write"/>
    /// <returns>The rows, one after the other.</returns>
    public IEnumerable<object[]> Read(string sql, params object[] values) => Query(file, sql, values);

    static int Execute(SqliteConnection file, string sql, object[] values)
    {
        using var command = Command(file, sql, values);
        return command.ExecuteNonQuery();
    }

    static IEnumerable<object[]> Query(SqliteConnection file, string sql, params object[] values)
    {
        using var command = Command(file, sql, values);
        using var reader = command.ExecuteReader();
        while (reader.Read())
        {
            var row = new object[reader.FieldCount];
            reader.GetValues(row);
            yield return row;
        }
    }

    static SqliteCommand Command(SqliteConnection file, string sql, object[] values)
    {
        var command = file.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i}", values[i]);
        return command;
    }

    /// <summary>Whether something waits for its end. SQLite may have undone it already, as when the disk is full.</summary>
    bool IsOpen => raw.sqlite3_get_autocommit(file.Handle) == 0;
}
