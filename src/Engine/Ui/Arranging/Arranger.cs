namespace Engine.Ui.Arranging;

/// <summary>Gives rectangles their places or sizes, each frame when the game's own late updates are done. Disable it, and they stay where they are.</summary>
public abstract class Arranger : UiComponent
{
    const int AfterTheGame = -1000;

    [field: ThreadStatic] static List<UiObject> Items => field ??= [];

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
    public void Rebuild()
    {
        Rebuild(Object);
    }

    protected sealed override void OnLateUpdate() => Arrange();

    protected abstract void Arrange();

    /// <summary>The children that are switched on, in their order. The list is good until the next call.</summary>
    protected List<UiObject> Children()
    {
        Items.Clear();
        foreach (var child in Object.Children)
            if (child is UiObject { IsSwitchedOn: true } rect)
                Items.Add(rect);
        return Items;
    }

    static void Rebuild(SceneObject top)
    {
        foreach (var child in top.Children)
            Rebuild(child);
        foreach (var component in top.Components)
            if (component is Arranger { IsEnabled: true } arranger)
                arranger.Arrange();
    }
}
