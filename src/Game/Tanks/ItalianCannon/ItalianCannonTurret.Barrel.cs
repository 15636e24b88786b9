using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Tanks.ItalianCannon;

// How high the barrel stands. Its driver raises it with the stick, and the others hear of it.
public sealed partial class ItalianCannonTurret
{
    /// <summary>Degrees per second with the stick at its end.</summary>
    const float gunUpDonwAngleSpeed = 100;

    /// <summary>Seconds between two reports of the elevation, and the degrees that are worth one.</summary>
    const float turretSyncPause = 1 / 30f, LeastReport = 0.5f;

    /// <summary>So many degrees too high or too low, the barrel is laid.</summary>
    const float Laid = 0.5f;

    /// <summary>Metres: so far ahead lies the point at which a ball is aimed.</summary>
    const float FarAhead = 100;

    (float Elevation, float Reach) from, to;
    float swingTime, swingLength;
    Vector3 trunnion;

    /// <summary>Degrees above the deck.</summary>
    public float Elevation
    {
        get => gunRoot!.LocalDegrees.X is var pitch && pitch > 180 ? 360 - pitch : -pitch;
        set => gunRoot!.LocalRotation = Space.Turn(-value, 0);
    }

    Vector3 AlongBarrel => gunRoot!.Position + gunRoot.Forward * FarAhead;

    /// <summary>The stick raises the barrel, or lowers it.</summary>
    /// <param name="ctrlY">How fast; below 0 it sinks.</param>
    public void UpdateGunUPDown(float ctrlY) =>
        Elevation = Math.Clamp(Elevation + gunUpDonwAngleSpeed * ctrlY * Time.Delta, -depressionDeg, elevationDeg);

    /// <summary>Folded, it raises the barrel too, as high as a ball must leave to come down there.</summary>
    public override bool Lay(Vector3 place)
    {
        var isTurned = base.Lay(place);
        if (!IsFolded || !CanPullTrigger || TankBody is not { } tank)
            return isTurned;
        var way = place - gunRoot!.Position;
        var seconds = way.Length() / cannonShellSpeed;
        way.Y -= CommonValue.InThisGravity(IC_MainShell.Fall) * seconds * seconds / 2;
        var missing = ElevationOf(way, tank) - Elevation;
        UpdateGunUPDown(Math.Clamp(missing / (gunUpDonwAngleSpeed * Time.Delta), -1, 1));
        return isTurned && Math.Abs(missing) < Laid;
    }

    /// <summary>Swings the barrel, whatever its driver wants meanwhile.</summary>
    /// <param name="reach">Metres by which it comes forward, as it must to look down over the nose.</param>
    public void SwingTo(float elevation, float seconds, float reach = 0)
    {
        from = (Elevation, gunRoot!.LocalPosition.Z - trunnion.Z);
        (to, swingTime, swingLength) = ((elevation, reach), 0, seconds);
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (swingTime < swingLength)
            Swing();
        if (IsFolded && TankBody is { IsHeldObject: true } tank)
            tank.TellGaze(tank.Object.DirectionToWorld(Vector3.Transform(Vector3.UnitZ, Space.Turn(-Elevation, 0))), turretSyncPause, LeastReport);
    }

    public override void S2C_AITurnTowards(Vector3 dir)
    {
        if (IsFolded && TankBody is { } tank)
            Elevation = ElevationOf(dir, tank);
        else
            base.S2C_AITurnTowards(dir);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        trunnion = gunRoot!.LocalPosition;
    }

    /// <summary>How high it must stand to point along a way, as far as it can.</summary>
    float ElevationOf(Vector3 way, NetTankBody tank)
    {
        way = tank.Object.DirectionToLocal(way);
        return Math.Clamp(float.RadiansToDegrees(MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())), -depressionDeg, elevationDeg);
    }

    void Swing()
    {
        swingTime = Math.Min(swingLength, swingTime + Time.Delta);
        var share = Ease.Smooth(swingTime / swingLength);
        Elevation = float.Lerp(from.Elevation, to.Elevation, share);
        gunRoot!.LocalPosition = trunnion + new Vector3(0, 0, float.Lerp(from.Reach, to.Reach, share));
    }
}
