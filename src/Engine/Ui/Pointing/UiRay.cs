namespace Engine.Ui.Pointing;

/// <summary>The line of all points that the player sees at one place of the screen.</summary>
readonly record struct UiRay(Vector3 Origin, Vector3 Direction)
{
    /// <summary>On the screen's canvases, places in the world are pixels.</summary>
    public static UiRay OnScreen(Vector2 point) => new(new(point, -10000), Vector3.UnitZ);

    public static UiRay InScene(Vector2 point, Camera camera)
    {
        var (eye, size) = (camera.Object, Screen.Size);
        var reach = MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        var way = (point / size * 2 - Vector2.One) * new Vector2(reach * size.X / size.Y, reach);
        return new(eye.Position, eye.Forward + eye.Right * way.X + eye.Up * way.Y);
    }

    /// <summary>The line that matters to a rectangle.</summary>
    public static UiRay Through(Vector2 point, UiObject rect) =>
        rect.Canvas is { IsInScene: true } && Camera.Main is { } camera ? InScene(point, camera) : OnScreen(point);

    /// <summary>Where it goes through the plane of a rectangle, in its own units; null if it does not.</summary>
    public Vector2? Hit(UiObject rect)
    {
        if (!Matrix4x4.Invert(rect.ToWorld, out var toRect))
            return null;
        var (origin, direction) = (Vector3.Transform(Origin, toRect), Vector3.TransformNormal(Direction, toRect));
        var way = -origin.Z / direction.Z;
        if (!(way > 0) || !float.IsFinite(way))
            return null;
        var hit = origin + direction * way;
        return new(hit.X, hit.Y);
    }
}
