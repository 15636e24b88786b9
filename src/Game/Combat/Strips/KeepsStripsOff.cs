namespace Game.Combat.Strips;

/// <summary>No strip comes to lie under this part of the interface.</summary>
public sealed class KeepsStripsOff : UiComponent
{
    [field: ThreadStatic] static List<KeepsStripsOff> All => field ??= [];

    /// <summary>Adds the places of all that can be seen, in pixels.</summary>
    internal static void AddTo(List<Area> taken)
    {
        foreach (var part in All)
            if (part.Rect.Canvas != null)
                taken.Add(part.Place);
    }

    Area Place
    {
        get
        {
            var (low, high) = (Rect.PointToWorld(new(Rect.Area.Min, 0)), Rect.PointToWorld(new(Rect.Area.Max, 0)));
            return new(new(low.X, low.Y), new(high.X, high.Y));
        }
    }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}
