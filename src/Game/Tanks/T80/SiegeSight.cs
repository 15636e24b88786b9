using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Tanks.T80;

/// <summary>What its driver sees in siege: farther ahead, and a line of light from his gun to what it would hit.</summary>
public sealed class SiegeSight : Component
{
    /// <summary>Metres of a line that meets nothing.</summary>
    const float Endless = 100;

    /// <summary>Seconds in which the camera goes there, and comes back.</summary>
    const float Way = 1.5f;

    /// <summary>Where it looks from the tank, in metres.</summary>
    static readonly Vector3 Ahead = new(0, 2, 6);

    static readonly Layers LaserHitMask =
        [Layer.Default, Layer.Water, Layer.Tank, Layer.TankBig, Layer.ShellBound, Layer.IgnoreCameraRays, Layer.TankShellInit];

    bool isAhead;

    public required Siege Siege { get; init; }
    public required CameraFollowProxy Camera { get; init; }
    public required Line Line { get; init; }
    public required Glow Spot { get; init; }

    protected override void OnLateUpdate()
    {
        Look(Siege.IsOn && Siege.Tank.hp > 0 && BaseCampObject.localCampObject == Siege.Tank);
        Line.IsEnabled = Spot.IsEnabled = isAhead && Siege.Gun.IsInSiege;
        if (Line.IsEnabled)
            Aim(Siege.Gun.Horn.Muzzle.Position, Siege.Tank.Object.Forward);
    }

    protected override void OnDisable()
    {
        Look(false);
        Line.IsEnabled = Spot.IsEnabled = false;
    }

    void Look(bool ahead)
    {
        if (ahead == isAhead)
            return;
        isAhead = ahead;
        if (ahead)
            Camera.MoveToRelativePos(Ahead, Way);
        else
            Camera.Back(Way, ignoreDir: true);
    }

    void Aim(Vector3 from, Vector3 way)
    {
        var isHit = World.Ray(from, way, out var hit, LaserHitMask, triggers: false, except: Siege.Tank.RigidBody);
        Spot.Object.Position = isHit ? hit.Point : from + way * Endless;
        (Line.Points[0], Line.Points[1]) = (from, Spot.Object.Position);
    }
}
