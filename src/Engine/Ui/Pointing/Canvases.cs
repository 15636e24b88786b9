namespace Engine.Ui.Pointing;

/// <summary>The canvases of this application in their order: what is drawn first, and lies below, comes first.</summary>
public static class Canvases
{
    [field: ThreadStatic] static List<Canvas> Flat => field ??= [];
    [field: ThreadStatic] static List<Canvas> Standing => field ??= [];
    [field: ThreadStatic] static Vector3 Eye { get; set; }
    [field: ThreadStatic] static Vector3 Forward { get; set; }

    /// <summary>Those that lie on the screen.</summary>
    public static Group<Canvas> OnScreen
    {
        get
        {
            Flat.Clear();
            foreach (var canvas in Canvas.All)
                if (!canvas.IsInScene && canvas.IsOutermost)
                    Flat.Add(canvas);
            Flat.Sort(static (one, other) => one.Order != other.Order ? one.Order.CompareTo(other.Order) : one.Ticket.CompareTo(other.Ticket));
            return new(Flat);
        }
    }

    /// <summary>Those that stand in the scene, the farthest first.</summary>
    public static Group<Canvas> InScene(Vector3 eye, Vector3 forward)
    {
        (Eye, Forward) = (eye, forward);
        Standing.Clear();
        foreach (var canvas in Canvas.All)
            if (canvas.IsInScene && canvas.IsOutermost)
                Standing.Add(canvas);
        Standing.Sort(static (one, other) => one.Order != other.Order ? one.Order.CompareTo(other.Order) : Distance(other).CompareTo(Distance(one)));
        return new(Standing);
    }

    static float Distance(Canvas canvas) => Vector3.Dot(canvas.Object.Position - Eye, Forward);
}
