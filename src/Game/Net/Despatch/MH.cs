/*
 * Turns the JSON text of a message into a delegate that needs just the connection. Where there are
 * arguments, Read takes them from one reader in the order of the type parameters, calls GoOn after
 * the last, and returns a lambda that holds them. The wrapped action has therefore not run when
 * Read returns, and text that cannot be read fails before it. MsgDespatcher.RegisterHandler picks
 * the variant by the number of arguments.
 */
namespace Game.Net.Despatch;

/// <summary>Takes a message by its number, whatever else it says.</summary>
public sealed class MH<TConn>(Action<TConn> action) : BaseMH<TConn>
{
    /// <summary>
    /// Hands back the same delegate each time and never looks at the text, so even malformed text
    /// cannot fail here.
    /// </summary>
    public override Action<TConn> Read(string json) => action;
}

/// <summary>Takes a message with an argument.</summary>
public sealed class MH<TConn, T0>(Action<TConn, T0> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json)
    {
        var reader = Open(json);
        var a0 = GetFromJsonReader<T0>(reader);
        GoOn(reader);
        return conn => action(conn, a0);
    }
}

/// <summary>Takes a message with two arguments.</summary>
public sealed class MH<TConn, T0, T1>(Action<TConn, T0, T1> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json)
    {
        var reader = Open(json);
        // C# evaluates the parts of a tuple from left to right, so T0 gets the first value and T1
        // the second. Changing the order here would change which value goes to which argument.
        var (a0, a1) = (GetFromJsonReader<T0>(reader), GetFromJsonReader<T1>(reader));
        GoOn(reader);
        return conn => action(conn, a0, a1);
    }
}

/// <summary>Takes a message with three arguments.</summary>
public sealed class MH<TConn, T0, T1, T2>(Action<TConn, T0, T1, T2> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json)
    {
        var reader = Open(json);
        var (a0, a1, a2) = (GetFromJsonReader<T0>(reader), GetFromJsonReader<T1>(reader), GetFromJsonReader<T2>(reader));
        GoOn(reader);
        return conn => action(conn, a0, a1, a2);
    }
}

/// <summary>Takes a message with four arguments.</summary>
public sealed class MH<TConn, T0, T1, T2, T3>(Action<TConn, T0, T1, T2, T3> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json)
    {
        var reader = Open(json);
        var (a0, a1, a2, a3) = (GetFromJsonReader<T0>(reader), GetFromJsonReader<T1>(reader), GetFromJsonReader<T2>(reader), GetFromJsonReader<T3>(reader));
        GoOn(reader);
        return conn => action(conn, a0, a1, a2, a3);
    }
}

/// <summary>Takes a message with five arguments.</summary>
public sealed class MH<TConn, T0, T1, T2, T3, T4>(Action<TConn, T0, T1, T2, T3, T4> action) : BaseMH<TConn>
{
    public override Action<TConn> Read(string json)
    {
        var reader = Open(json);
        var (a0, a1, a2, a3, a4) = (
            GetFromJsonReader<T0>(reader), GetFromJsonReader<T1>(reader), GetFromJsonReader<T2>(reader),
            GetFromJsonReader<T3>(reader), GetFromJsonReader<T4>(reader));
        GoOn(reader);
        return conn => action(conn, a0, a1, a2, a3, a4);
    }
}
