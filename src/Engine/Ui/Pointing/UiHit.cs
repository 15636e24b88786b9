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
        var onScreen = UiRay.OnScreen(point);
        var canvases = Canvases.OnScreen;
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (Find(canvases[i].Rect, onScreen, layer) is { } hit)
                return hit;
        if (Camera.Main is not { } camera)
            return null;
        var inScene = UiRay.InScene(point, camera);
        canvases = Canvases.InScene(camera.Object.Position, camera.Object.Forward);
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (Find(canvases[i].Rect, inScene, layer) is { } hit)
                return hit;
        return null;
    }

    /// <summary>What is drawn last lies on top, so the search runs backwards.</summary>
    static UiObject? Find(UiObject rect, in UiRay ray, Layer? layer)
    {
        if (!rect.IsActive || rect.Group is { Alpha: <= 0 })
            return null;
        var isCut = rect.IsMasked && !IsInside(rect, ray);
        for (var i = rect.Children.Count - 1; i >= 0 && !isCut; i--)
            if (rect.Children[i] is UiObject child && Find(child, ray, layer) is { } hit)
                return hit;
        return IsTarget(rect) && (layer == null || rect.Layer == layer) && IsInside(rect, ray) ? rect : null;
    }

    static bool IsInside(UiObject rect, in UiRay ray) => ray.Hit(rect) is { } point && rect.Area.Contains(point);

    static bool IsTarget(UiObject rect)
    {
        foreach (var component in rect.Components)
            if (component.IsActive && component is IPointerTarget or Graphic { IsSolid: true, IsActive: true })
                return true;
        return false;
    }
}
