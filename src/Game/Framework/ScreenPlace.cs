namespace Game.Framework;

/// <summary>Finds where the player sees a thing, be it in the scene or on the interface.</summary>
static class ScreenPlace
{
    /// <summary>Pixels from the lower left corner; null for what is behind the camera. That of a rectangle is its middle.</summary>
    public static Vector2? Of(SceneObject thing)
    {
        if (thing is UiObject { Canvas.IsInScene: false } rect)
            return rect.PointToWorld(new(rect.Area.Centre, 0)) is var middle ? new(middle.X, middle.Y) : null;
        return Camera.Main?.ToScreen(thing.Position) is { Z: > 0 } seen ? new(seen.X, seen.Y) : null;
    }

    /// <summary>The place on a canvas that lies over the thing, in units from the middle of the canvas.</summary>
    public static Vector2 On(Canvas canvas, SceneObject thing)
    {
        var pixel = Of(thing) ?? default;
        var place = !canvas.IsInScene ? canvas.Rect.PointToLocal(new(pixel, 0))
            : Camera.Main is { } camera && canvas.Rect.Meet(camera.RayThrough(pixel)) is { } met ? new(met, 0)
            : default;
        return new Vector2(place.X, place.Y) - canvas.Rect.Area.Centre;
    }
}
