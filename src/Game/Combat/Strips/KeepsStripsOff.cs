namespace Game.Combat.Strips;

/// <summary>No strip comes to lie under what can be seen here or below: panels, keys and icons. So a new one on a screen needs nothing of its own.</summary>
public sealed class KeepsStripsOff : UiComponent
{
    /// <summary>So much air is between a panel and a strip, in parts of the screen's height.</summary>
    const float Air = 0.006f;

    /// <summary>The room between a panel and the edge of the screen belongs to the panel if it is smaller than this: a strip would look squeezed in there.</summary>
    const float Margin = 0.1f;

    [field: ThreadStatic] static List<KeepsStripsOff> All => field ??= [];

    /// <summary>Adds the places of all of them, in pixels.</summary>
    internal static void AddTo(List<Area> taken)
    {
        foreach (var part in All)
            if (part.Rect.Canvas != null)
                Add(part.Rect, taken);
    }

    /// <summary>What lies upon a panel belongs to it.</summary>
    static void Add(UiObject place, List<Area> taken)
    {
        if (!place.IsSwitchedOn || place.Find<UiGroup>() is { Alpha: 0 })
            return;
        if (IsSeen(place))
        {
            var (low, high) = (place.PointToWorld(new(place.Area.Min, 0)), place.PointToWorld(new(place.Area.Max, 0)));
            taken.Add(WithMargin(new(new(low.X, low.Y), new(high.X, high.Y))));
            return;
        }
        foreach (var child in place.Children)
            if (child is UiObject below)
                Add(below, taken);
    }

    static Area WithMargin(Area panel)
    {
        var (place, margin) = (panel.Grow(Air * Screen.Size.Y), new Vector2(Margin * Screen.Size.Y));
        return new(Vector2.ConditionalSelect(Vector2.LessThan(place.Min, margin), Vector2.Zero, place.Min),
            Vector2.ConditionalSelect(Vector2.LessThan(Screen.Size - place.Max, margin), Screen.Size, place.Max));
    }

    static bool IsSeen(UiObject place)
    {
        foreach (var component in place.Components)
            if (component is Graphic { IsEnabled: true } and not Label)
                return true;
        return false;
    }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}
