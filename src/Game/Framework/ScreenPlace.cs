namespace Game.Framework;

/// <summary>Finds where the player sees a thing, be it in the scene or on the interface.</summary>
static class ScreenPlace
{
    /// <summary>Pixels from the lower left corner; null for what is behind the camera. That of a rectangle is its middle.</summary>
    public static Vector2? Of(SceneObject thing)
    {
        if (thing is UiObject { Canvas.IsInScene: false } rect)
            return rect.PointToWorld(new(rect.Area.Centre, 0)).AsVector2();
        return Camera.Main?.ToScreen(thing.Position) is { Z: > 0 } seen ? seen.AsVector2() : null;
    }

    /// <summary>Whether a place in the scene lies beside the picture, or behind the camera.</summary>
    public static bool IsOutside(Vector3 place) =>
        Camera.Main?.ToScreen(place) is { } seen && (seen.Z < 0 || seen.X < 0 || seen.Y < 0 || seen.X > Screen.Size.X || seen.Y > Screen.Size.Y);

    /// <summary>What all that is drawn of a thing in the scene covers, in pixels. Null as long as nothing is, or if some of it is behind the camera.</summary>
    public static Area? Around(SceneObject thing)
    {
        if (Camera.Main is not { } camera || !Matrix4x4.Invert(thing.ToWorld, out var toThing))
            return null;
        using var _ = VListPool<ModelView>.Rent(out var views);
        var room = Bounds.None; // turned as the thing is, or else it would be too wide for a long one
        foreach (var view in thing.FindAllBelow(into: views))
            if (view.IsActive)
                room = room.With(view.OwnBounds.In(view.Object.ToWorld * toThing));
        if (room.IsNone)
            return null;
        var (low, high) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        for (var corner = 0; corner < 8; corner++)
        {
            var place = room.Min + room.Size * new Vector3(corner & 1, corner >> 1 & 1, corner >> 2);
            var seen = camera.ToScreen(thing.PointToWorld(place));
            if (seen.Z <= 0)
                return null;
            (low, high) = (Vector2.Min(low, seen.AsVector2()), Vector2.Max(high, seen.AsVector2()));
        }
        return new(low, high);
    }

    /// <summary>The place on a canvas that lies over the thing, in units from the middle of the canvas.</summary>
    public static Vector2 On(Canvas canvas, SceneObject thing)
    {
        var pixel = Of(thing) ?? default;
        var place = !canvas.IsInScene ? canvas.Rect.PointToLocal(new(pixel, 0))
            : Camera.Main is { } camera && canvas.Rect.Meet(camera.RayThrough(pixel)) is { } met ? new(met, 0)
            : default;
        return place.AsVector2() - canvas.Rect.Area.Centre;
    }
}
