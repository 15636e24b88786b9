namespace Engine.Ui.Arranging;

/// <summary>Gives rectangles their places or sizes, each frame when the game's own late updates are done. Disable it, and they stay where they are.</summary>
public abstract class Arranger : UiComponent
{
    const int AfterTheGame = -1000;

    [field: ThreadStatic] static List<UiObject> Items => field ??= [];

    /// <summary>Those that have not had a late update since they became active.</summary>
    [field: ThreadStatic] static List<Arranger> Newcomers => field ??= [];

    /// <summary>Inner ones go first: the outer depend on their sizes.</summary>
    protected sealed override int Weight
    {
        get
        {
            var depth = 0;
            for (SceneObject? place = Object; place != null; place = place.Parent)
                depth++;
            return AfterTheGame + depth;
        }
    }

    /// <summary>Does it at once, with all below it, for those who need the places or sizes now.</summary>
    public void Rebuild() => Rebuild(Object);

    /// <summary>Lets the first picture of a new screen show it as it will be: its late updates are still to come.</summary>
    internal static void CatchUp()
    {
        if (Newcomers.Count == 0)
            return;
        Newcomers.Sort(static (one, other) => other.Weight.CompareTo(one.Weight));
        foreach (var newcomer in Newcomers)
            newcomer.Arrange();
        Newcomers.Clear();
    }

    protected sealed override void OnEnable() => Newcomers.Add(this);

    protected sealed override void OnDisable() => Newcomers.Remove(this);

    protected sealed override void OnLateUpdate()
    {
        if (Newcomers.Count > 0)
            Newcomers.Remove(this);
        Arrange();
    }

    protected abstract void Arrange();

    /// <summary>The children that are switched on, in their order. Those that fill the rectangle lie over or under the others, and are not among them.
    /// The list is good until the next call.</summary>
    protected List<UiObject> Children()
    {
        Items.Clear();
        foreach (var child in Object.Children)
            if (child is UiObject { IsSwitchedOn: true } rect && rect.Anchor != Anchor.Fill)
                Items.Add(rect);
        return Items;
    }

    /// <summary>Does it for all below an object, closed views included.</summary>
    internal static void Rebuild(SceneObject top)
    {
        foreach (var child in top.Children)
            Rebuild(child);
        foreach (var component in top.Components)
            if (component is Arranger { IsEnabled: true } arranger)
                arranger.Arrange();
    }
}
