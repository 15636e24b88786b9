using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace GameServer.Stores;

/// <summary>One SQLite file for all that the server keeps. Each feature has a <see cref="Store"/> in it.</summary>
/// <remarks>What is written waits for <see cref="Commit"/>: to have something safely on disk takes long, and one time can serve many.</remarks>
sealed partial class Database : IDisposable
{
    readonly SqliteConnection file;
    readonly List<Store> stores;

    /// <summary>Whether several things are being done as one, and whether the first of them has begun.</summary>
    bool isTogether, isBegun;

    /// <summary>Whether something waits for <see cref="Commit"/>. If the disk has refused, SQLite may have undone all of it by itself.</summary>
    public bool IsWaiting => raw.sqlite3_get_autocommit(file.Handle) == 0;

    public void Dispose()
    {
        Commit();
        file.Dispose();
    }

    public T Get<T>() where T : Store => stores.OfType<T>().Single();

    /// <summary>Does several things as one: if any of them fails, all are undone.</summary>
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
                Execute(file, "RELEASE work", []);
        }
        catch
        {
            if (isBegun && IsWaiting)
                Execute(file, "ROLLBACK TO work; RELEASE work", []);
            throw;
        }
        finally
        {
            (isTogether, isBegun) = (false, false);
        }
    }

    /// <summary>Has on disk all that was written since the last time. If the disk refuses, all of it is undone.</summary>
    public void Commit()
    {
        if (!IsWaiting)
            return;
        try
        {
            Execute(file, "COMMIT", []);
        }
        catch
        {
            if (IsWaiting)
                Execute(file, "ROLLBACK", []);
            throw;
        }
    }

    /// <param name="values">Stand for $0, $1 and so on.</param>
    /// <returns>How many rows have changed.</returns>
    public int Write(string sql, params object[] values)
    {
        if (!IsWaiting && isBegun)
            throw new IOException("The disk has refused a part of this already.");
        if (!IsWaiting)
            Execute(file, "BEGIN IMMEDIATE", []);
        if (isTogether && !isBegun)
        {
            Execute(file, "SAVEPOINT work", []);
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
}
