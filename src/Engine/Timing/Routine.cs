namespace Engine.Timing;

/// <summary>Work of a component that goes on over many frames. Start it with <see cref="Component.Run"/>.</summary>
public sealed class Routine
{
    readonly Component owner;
    readonly IEnumerator<Wait> steps;
    bool isInside;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (this.owner, this.steps) = (owner, steps);

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ends it where it waits; its <c>finally</c> blocks run.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        owner.Forget(this);
        if (!isInside)
            Close();
    }

    /// <summary>Runs to the next wait, or to the end. If it begins in the past, it runs up to the present.</summary>
    internal void Resume()
    {
        var start = Time.Now;
        isInside = true;
        var goesOn = false;
        try
        {
            do
                goesOn = steps.MoveNext();
            while (goesOn && IsRunning && steps.Current.Skip());
        }
        catch (Exception error)
        {
            Fail(error);
        }
        (isInside, Time.Now) = (false, start);
        if (!IsRunning)
            Close();
        else if (goesOn)
            Application.Current.Routines.Add(this, steps.Current.Moment);
        else
            Stop();
    }

    internal bool IsWaiting()
    {
        try
        {
            return IsRunning && !steps.Current.IsOver;
        }
        catch (Exception error)
        {
            Fail(error);
            Stop();
            return false;
        }
    }

    void Close()
    {
        try
        {
            steps.Dispose();
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    void Fail(Exception error) => Log.Error($"{owner}: a routine failed.", error);
}
