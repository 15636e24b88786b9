namespace Engine.Timing;

/// <summary>
/// Some seconds ago, until it is disposed of: <c>using (Time.GoBack(3))</c>. What begins there is now as far as if it had begun then: routines, unless they wait for a step or
/// for something to happen; clips; and all that asks <see cref="Time.Now"/> when it begins.
/// </summary>
public readonly ref struct Past
{
    readonly double now = Time.Now;
    readonly double? present = Time.Present;

    internal Past(float seconds) => (Time.Present, Time.Now) = (present ?? now, now - seconds);

    public void Dispose() => (Time.Present, Time.Now) = (present, now);
}
