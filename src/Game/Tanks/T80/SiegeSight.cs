using Game.Combat;

namespace Game.Tanks.T80;

/// <summary>What the driver of the Rhino alone sees in siege: a line of light from his gun to what it would hit.</summary>
public sealed class SiegeSight : Component
{
    /// <summary>Metres of a line that meets nothing.</summary>
    const float Endless = 100;

    static readonly Layers LaserHitMask =
        [Layer.Default, Layer.Water, Layer.Tank, Layer.TankBig, Layer.ShellBound, Layer.IgnoreCameraRays, Layer.TankShellInit];

    public required Siege Siege { get; init; }
    public required Line Line { get; init; }
    public required Glow Spot { get; init; }

    protected override void OnLateUpdate()
    {
        Line.IsEnabled = Spot.IsEnabled = Siege.IsOn && Siege.Gun.IsInSiege && Siege.Tank.hp > 0 && BaseCampObject.localCampObject == Siege.Tank;
        if (Line.IsEnabled)
            Aim(Siege.Gun.Horn.Muzzle.Position, Siege.Tank.Object.Forward);
    }

    protected override void OnDisable() => Line.IsEnabled = Spot.IsEnabled = false;

    void Aim(Vector3 from, Vector3 way)
    {
        var isHit = World.Ray(from, way, out var hit, LaserHitMask, triggers: false, except: Siege.Tank.RigidBody);
        Spot.Object.Position = isHit ? hit.Point : from + way * Endless;
        (Line.Points[0], Line.Points[1]) = (from, Spot.Object.Position);
    }
}
