using Game.Combat.Lasers;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Tanks.TigerTank;

/// <summary>
/// Lies on the hoop where things go in. Whatever flies over it goes on over the other hoop, at the same place and as fast, and so do beams. All peers move
/// their own copies; the server's word counts.
/// </summary>
public sealed class QuantumTransportSystem : Component, IShellGuard, ILaserTransporter
{
    /// <summary>How high above its foot it ends, in metres. Whatever is below goes too.</summary>
    const float sysHeight = 2;

    /// <summary>How far it reaches, squared.</summary>
    const float sysRadius = 2;

    static readonly Layers Tanks = [Layer.Tank, Layer.TankBig];

    /// <summary>They have gone through, and are still over one of the hoops: both may lie across each other.</summary>
    readonly List<IShell> gone = [];

    /// <summary>The hoop where things come out.</summary>
    public required SceneObject outSystemTrans { get; init; }

    /// <summary>What beams meet.</summary>
    public required Collider sphereCollider { get; init; }

    public bool open { get; private set; }

    /// <summary>The way from one hoop to the other.</summary>
    public Vector3 relateVector { get; private set; }

    public void Open()
    {
        relateVector = outSystemTrans.Position - Object.Position;
        open = sphereCollider.IsEnabled = true;
        TigerTankSounds.Open.PlayAt(Object.Position);
        if (!Config.activateFX)
            return;
        Template.Make(Leap.Path, at: Object.Position + TigerTankTemplate.Hover);
        Template.Make(Leap.Path, at: outSystemTrans.Position + TigerTankTemplate.Hover);
    }

    public void Close()
    {
        open = sphereCollider.IsEnabled = false;
        gone.Clear();
    }

    /// <summary>Whether something there goes through.</summary>
    public bool Takes(Vector3 place)
    {
        var seen = Object.PointToLocal(place);
        return open && seen.Y <= sysHeight && seen.X * seen.X + seen.Z * seen.Z <= sysRadius;
    }

    public void Meet(IShell shell)
    {
        if (!open || shell is not { MyCollider: not null, MyRigidBody: { } body })
            return;
        var place = body.Object.Position;
        if (gone.Contains(shell))
        {
            if (!Takes(place) && !Takes(place - relateVector))
                gone.Remove(shell);
            return;
        }
        if (!Takes(place))
            return;
        gone.Add(shell);
        var exit = WayOut(shell, body.Velocity.Normalised(), place + relateVector);
        shell.Transport(exit);
        if (shell is not BaseMissile) // these steer on by themselves
            shell.SerTellTurned();
        TigerTankSounds.Leap.PlayAt(exit);
        if (!Config.activateFX)
            return;
        Template.Make(Leap.Path, at: place, turn: body.Object.Degrees);
        Template.Make(Leap.Path, at: exit, turn: body.Object.Degrees);
    }

    public Vector3 LaserTransporter(LaserShell laser, Vector3 hitPos) => hitPos + relateVector;

    protected override void OnEnable()
    {
        Close();
        ShellWalk.Guards.Add(this);
    }

    protected override void OnDisable() => ShellWalk.Guards.Remove(this);

    protected override void OnFixedUpdate() => gone.RemoveAll(static shell => shell.Exploded);

    /// <summary>Nobody who stands in the hoop is jumped over: what comes out behind him has met him on its way from the rim.</summary>
    Vector3 WayOut(IShell shell, Vector3 direction, Vector3 exit)
    {
        var (way, aside) = ((direction with { Y = 0 }).Normalised(), (exit - outSystemTrans.Position) with { Y = 0 });
        var along = Vector3.Dot(aside, way);
        var fromRim = along + MathF.Sqrt(Math.Max(0, along * along + sysRadius - aside.LengthSquared()));
        var (radius, shooter) = ((shell.MyCollider as SphereCollider)?.Radius ?? 0, shell.MyDamageSource.Alive()?.Find<Body>());
        return fromRim > 0 && World.SweepSphere(exit - way * fromRim, radius, way * fromRim, out var hit, Tanks, triggers: false, shooter)
            ? exit - way * (fromRim - hit.Distance) : exit;
    }
}
