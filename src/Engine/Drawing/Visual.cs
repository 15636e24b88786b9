namespace Engine.Drawing;

/// <summary>A component that says what is to be seen. While it is active it stands in <see cref="All"/>, where a window finds it.</summary>
/// <typeparam name="TSelf">The class itself: each kind has a list of its own.</typeparam>
public abstract class Visual<TSelf> : Component where TSelf : Visual<TSelf>
{
    int place;

    /// <summary>All active ones of this application, in no order.</summary>
    public static Group<TSelf> All => new(Shown);

    [field: ThreadStatic] static List<TSelf> Shown => field ??= [];

    protected sealed override void OnEnable()
    {
        place = Shown.Count;
        Shown.Add((TSelf)this);
        OnShow();
    }

    protected sealed override void OnDisable()
    {
        var last = Shown[^1];
        Shown[place] = last;
        last.place = place;
        Shown.RemoveAt(Shown.Count - 1);
    }

    /// <summary>Runs each time it becomes active.</summary>
    protected virtual void OnShow() { }
}
