namespace Game.Framework.Tools;

/// <content>What the player points at. Points of the screen are pixels from the lower left corner.</content>
public static partial class VTool_Tank
{
    public static readonly Layers DefaultLayer = Layers.Named("Default", "Water");
    public static readonly Layers DefaultLayer_WithTank = Layers.Named("Default", "Water", "Tank", "TankBig");

    public static Layers IgnoreRaycastAndBoundLayerMask { get; } = Layers.Named("Ignore Raycast", "Bound", "ShellBound");

    public static Ray GetMainCameraRay(Vector2 screenPoint) =>
        (Camera.Main ?? throw new InvalidOperationException("The scene has no main camera to look through.")).RayThrough(screenPoint);

    /// <returns>Without a collider, if there is nothing.</returns>
    public static Hit GetWorldHitByScreenPoint(Vector2 p, bool ignoreTankLayer) => GetWorldHitByRay(GetMainCameraRay(p), ignoreTankLayer);

    /// <inheritdoc cref="GetWorldHitByScreenPoint"/>
    public static Hit GetWorldHitByRay(Ray ray, bool ignoreTankLayer)
    {
        World.Ray(ray.From, ray.Direction, out var hit, ignoreTankLayer ? DefaultLayer : DefaultLayer_WithTank);
        return hit;
    }

    /// <summary>What is seen there, or else the point at the height of a thing.</summary>
    public static Vector3 GetWorldPointByScreenPoint(Vector2 p, SceneObject trans, bool includeTankLayer) =>
        GetWorldHitByScreenPoint(p, !includeTankLayer) is { Collider: not null } hit ? hit.Point : GetTransYPlaneHitPoint(p, trans);

    /// <summary>The point that is seen there at the height of a thing. In the sky there is none: it is then far away in that direction.</summary>
    public static Vector3 GetTransYPlaneHitPoint(Vector2 p, SceneObject trans)
    {
        var (ray, height) = (GetMainCameraRay(p), trans.Position.Y);
        return ray.AtHeight(height) ?? ray.At(Camera.Main!.Far) with { Y = height };
    }

    /// <summary>Where a turret aims when the player touches the screen. Tanks are looked through.</summary>
    public static Vector3 GetFireEndPosByTouchAndTurret(Vector2 touchPos, ITouchAimed turret) =>
        GetWorldHitByScreenPoint(touchPos, ignoreTankLayer: true) is { Collider: not null } hit ? turret.GetPropertyFirePosition(hit)
            : GetTransYPlaneHitPoint(touchPos, turret.gunRoot ?? turret.Object);

    /// <param name="onlyUI2D">Leaves out what stands in the scene.</param>
    public static bool IfHitUI(Vector2 screenPosition, bool onlyUI2D = false) => UiHit.At(screenPosition, onlyUI2D ? Layer.Ui : null) != null;

    public static bool CheckIfInLayer(Layer layer, Layers layerMask) => layerMask.Has(layer);

    public static float GetTurretMaxY(ITouchAimed turret) => turret.TurretHeight;
}
