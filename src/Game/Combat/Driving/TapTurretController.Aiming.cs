using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;

namespace Game.Combat.Driving;

// What somebody means who points at a place on the screen.
public sealed partial class TapTurretController
{
    /// <summary>Metres above the surface of water at which one aims.</summary>
    const float AboveWater = 0.1f;

    /// <summary>Metres above the foot of the tank from which on a block is hit in its middle, and how far that is below.</summary>
    const float HighBlock = 0.2f, HalfBlock = 1;

    /// <summary>Metres above the foot of a mine or a mousetrap at which it is hit.</summary>
    const float AboveMine = 0.35f;

    /// <summary>Metres behind a wall or below a roof in which somebody is meant who is hidden there, and how far beside him one may point.</summary>
    const float Behind = 6, Beside = 0.5f;

    /// <summary>Metres. If ground so far below the gun lies behind an edge, shots fly over that: else they would burst before the barrel.</summary>
    const float Deep = 1;

    /// <summary>Where a turret aims when the player points at something. If a brick is in the way, he wants to get through.</summary>
    public static Vector3 GetTurretFirePos(BaseTurret Turret, Vector2 touchPos) => Turret.ThroughBricks(PlaceAt(Turret, touchPos));

    /// <summary>The enemy at whom the player points. What hides him from the camera does not matter, if it does not stop the shot.</summary>
    public static BaseLifeObject? EnemyAt(BaseTurret turret, Vector2 place)
    {
        var ray = VTool_Tank.GetMainCameraRay(place);
        var hit = VTool_Tank.GetWorldHitByRay(ray, ignoreTankLayer: false);
        return hit.Collider == null ? null : EnemyOf(turret, hit) ?? HiddenBy(turret, hit, ray);
    }

    static BaseLifeObject? EnemyOf(BaseTurret turret, Hit hit) =>
        VTool_Tank.GetLifeObject(hit.Object) is { hp: > 0 } life && life != turret.TankBody && turret.TankBody?.IsHostile(life) == true ? life : null;

    static BaseLifeObject? HiddenBy(BaseTurret turret, Hit cover, Ray ray) => cover is { Body: null, Collider.IsTrigger: false }
        && World.SweepSphere(cover.Point + ray.Direction * (2 * Beside), Beside, ray.Direction * Behind, out var hit, [Layer.Tank, Layer.TankBig], triggers: false)
        && EnemyOf(turret, hit) is { } life && turret.CanSee(life) ? life : null;

    static Vector3 PlaceAt(BaseTurret Turret, Vector2 touchPos)
    {
        var ray = VTool_Tank.GetMainCameraRay(touchPos);
        var hit = VTool_Tank.GetWorldHitByRay(ray, ignoreTankLayer: false);
        var height = (Turret.gunRoot ?? Turret.Object).Position.Y;
        if (Bullseye.SeenAlong(ray, hit.Collider != null ? hit.Distance : Camera.Main!.Far) is { } seen)
            return seen.MiddleFor(Turret.Object.Position);
        if (hit.Collider == null)
            return GetNotHitPoint(ray, height);
        if (hit.Collider.IsTrigger && hit.Object.Layer == Layer.Water)
            return hit.Point + new Vector3(0, AboveWater, 0);
        if (hit.Collider.IsTrigger && hit.Object.Find<ExplosionObject>() != null)
            return hit.Object.Position + new Vector3(0, AboveMine, 0); // a level shot would fly over it
        if (HiddenBy(Turret, hit, ray) is { } hidden)
            return hidden.Center;
        if (hit.Object.Find<IBlock>() is { breakable: true } && Turret.TankBody?.Object.PointToLocal(hit.Point).Y > HighBlock)
            return hit.Point - new Vector3(0, HalfBlock, 0);
        if (hit.Body == null && Bullseye.At(hit) is { } device)
            return device.MiddleFor(Turret.Object.Position);
        var place = Turret.GetPropertyFirePosition(hit);
        return hit.Body == null && place.Y < height - Deep && Turret.IsCovered(place) ? GetNotHitPoint(ray, height) : place;
    }

    /// <summary>Where a way reaches a height. If it never does, that is far away.</summary>
    public static Vector3 GetNotHitPoint(Ray ray, float h) => ray.AtHeight(h) ?? ray.At(Camera.Main!.Far) with { Y = h };
}
