namespace Engine.Ui.Pointing;

/// <summary>Finds what of the interface lies at a point of the screen.</summary>
public static class UiHit
{
    /// <summary>The topmost object there that takes pointers or stops them, or null. Its <see cref="SceneObject.Layer"/> tells
    /// whether it lies on the screen or in the scene.</summary>
    /// <param name="point">Pixels from the lower left corner.</param>
    /// <param name="layer">Leaves all others out.</param>
    public static UiObject? At(Vector2 point, Layer? layer = null)
    {
        if (Find(Canvases.OnScreen, point, layer) is { } hit)
            return hit;
        return Camera.Main is { Object: var eye } ? Find(Canvases.InScene(eye.Position, eye.Forward), point, layer) : null;
    }

    static UiObject? Find(Group<Canvas> canvases, Vector2 point, Layer? layer)
    {
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].RayThrough(point) is { } ray && Find(canvases[i].Rect, ray, layer) is { } hit)
                return hit;
        return null;
    }

    /// <summary>What is drawn last lies on top, so the search runs backwards.</summary>
    static UiObject? Find(UiObject rect, in Ray ray, Layer? layer)
    {
        if (!rect.IsActive || rect.Group is { Presence: <= UiGroup.Unseen })
            return null;
        var isCut = rect.IsMasked && !IsInside(rect, ray);
        for (var i = rect.Children.Count - 1; i >= 0 && !isCut; i--)
            if (rect.Children[i] is UiObject child && Find(child, ray, layer) is { } hit)
                return hit;
        return (layer == null || rect.Layer == layer) && IsHit(rect, ray) ? rect : null;
    }

    static bool IsInside(UiObject rect, in Ray ray) => rect.Meet(ray) is { } point && rect.Area.Contains(point);

    /// <summary>Who only listens for keys, for all that is below it, is in no pointer's way.</summary>
    static bool IsHit(UiObject rect, in Ray ray)
    {
        foreach (var component in rect.Components)
        {
            Area reach;
            if (!component.IsActive)
                continue;
            else if (component is IPointerTarget target and not IFocusable { TakesFocus: false, IsStop: false })
                reach = target.Reach(rect);
            else if (component is Graphic { IsSolid: true })
                reach = rect.Area;
            else
                continue;
            if (rect.Meet(ray) is { } point && reach.Contains(point))
                return true;
        }
        return false;
    }
}
