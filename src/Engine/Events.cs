/*
 * Extension methods call the targets of a delegate one by one, in the order in which they were
 * added, each inside its own try. An exception goes to the log with the listener's name, and the
 * loop moves on to the next target. The overloads differ only in how many arguments they pass on.
 */
namespace Engine;

/// <summary>Raises events so that one listener that fails is logged, and the others still hear.</summary>
public static class Events
{
    public static void Tell(this Action? listeners)
    {
        // An event without listeners is null; the enumeration is then empty, so callers need no
        // check.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Report(listener, error);
            }
    }

    public static void Tell<T>(this Action<T>? listeners, T news)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(news);
            }
            catch (Exception error)
            {
                Report(listener, error);
            }
    }

    public static void Tell<T1, T2>(this Action<T1, T2>? listeners, T1 news, T2 more)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(news, more);
            }
            catch (Exception error)
            {
                Report(listener, error);
            }
    }

    public static void Tell<T1, T2, T3>(this Action<T1, T2, T3>? listeners, T1 news, T2 more, T3 most)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(news, more, most);
            }
            catch (Exception error)
            {
                Report(listener, error);
            }
    }

    /// <summary>
    /// A static listener has no target, so the type that declares it is named instead.
    /// </summary>
    static void Report(Delegate listener, Exception error) =>
        Log.Error($"{listener.Target ?? listener.Method.DeclaringType}: {listener.Method.Name} failed.", error);
}
