using Game.Combat.Paints;
using Game.Combat.Sounds;

namespace Game.Combat.Turrets;

/// <summary>A turret that has been knocked off its tank: it flies, lies around for a while, and can be picked up. Added to the turret.</summary>
public sealed class FlyOffedTurret : VComponent
{
    /// <summary>Seconds after which one that still flies is gone.</summary>
    const float LIMIT_DURATION = 2.22f;

    /// <summary>Seconds after which one that nobody wants is gone, and in which it shrinks away.</summary>
    const float KEEP_TIME = 12, Shrinking = 0.3f;

    /// <summary>How many times it turns over in the air.</summary>
    const int Flips = 2;

    SceneObject? lure;
    Vector3 startVelo, startPos;
    Quaternion upright;
    double startTime;
    float duration;
    bool start;

    /// <summary>All in the scene, the oldest first.</summary>
    [field: ThreadStatic] public static List<FlyOffedTurret> flyOffedTurretList => field ??= [];

    /// <summary>The network number of the tank that has lost it: by that, all peers know it.</summary>
    public uint From { get; init; }

    /// <summary>What that tank was.</summary>
    public TankType Tank { get; init; }

    public BaseTurret Turret => field ??= Object.Get<BaseTurret>();

    /// <summary>Whether it lies still.</summary>
    public bool HasLanded => duration > 0 && !start;

    /// <summary>Throws the turret of a tank to a place, here and now. All peers do so when the server says it.</summary>
    /// <param name="seconds">Until it is there.</param>
    public static void KnockOff(NetTankBody tank, Vector3 place, float seconds)
    {
        if (tank.Object.FindBelow<BaseTurret>(inactive: true) is not { } turret)
            return;
        turret.Object.Detach();
        turret.S2C_AISetLockTarget(null);
        (turret.netTurret, turret.TankBody) = (null, null);
        turret.OnRemoveFromTankBody();
        tank.Object.Find<HealthColor>()?.Release(turret.Object.FindAllBelow<ModelView>(inactive: true));
        turret.Object.Add(new FlyOffedTurret { From = tank.Net.Id, Tank = tank.tankType }).Init(place, seconds);
        TurretSounds.Pop.PlayAt(turret.Object.Position);
    }

    /// <summary>One like that which has been stolen, for who has not seen it fly.</summary>
    public static FlyOffedTurret Make(in StolenTurret stolen)
    {
        var turret = Template.Draft(ResourcePath.TankRoot + stolen.tank).FindBelow<BaseTurret>(inactive: true)!;
        turret.shellType = stolen.shell;
        if (stolen.damage > 0)
            turret.shellDamage.damage = stolen.damage;
        return turret.Object.Add(new FlyOffedTurret { From = stolen.from, Tank = stolen.tank });
    }

    /// <summary>Throws it to a place.</summary>
    /// <param name="t">Seconds until it is there.</param>
    public void Init(Vector3 targetPosition, float t)
    {
        flyOffedTurretList.Add(this);
        (start, startTime, startPos, duration) = (true, Time.Now, Object.Position, Math.Max(t, Time.Step));
        startVelo = VTool_Tank.GetParabolaStartVecPos(startPos, targetPosition, duration);
        upright = Space.Look(Object.Forward with { Y = 0 });
        After(KEEP_TIME, Object.Destroy);
    }

    /// <summary>Somebody has picked it up.</summary>
    public void Remove()
    {
        Object.LocalScale = Vector3.One;
        lure?.Destroy();
        Object.Remove(this);
    }

    protected override void OnUpdate()
    {
        var elapsed = (float)(Time.Now - startTime);
        if (start)
            Fly(elapsed);
        else if (elapsed > KEEP_TIME - Shrinking)
            Object.LocalScale = new(Math.Max(0.01f, (KEEP_TIME - elapsed) / Shrinking));
    }

    protected override void OnDestroy() => flyOffedTurretList.Remove(this);

    /// <summary>It turns over about its middle, and comes to lie upright, at the same place on every peer.</summary>
    void Fly(float elapsed)
    {
        var (share, middle) = (Math.Min(1, elapsed / duration), new Vector3(0, Turret.TurretHeight / 2, 0));
        var axis = Vector3.Cross(Vector3.UnitY, startVelo).Normalised();
        var flip = share < 1 && axis != default ? Quaternion.CreateFromAxisAngle(axis, share * Flips * MathF.Tau) : Quaternion.Identity;
        Object.Position = VTool_Tank.GetParabolaPosition(startPos, startVelo, World.Gravity.Y, share * duration) + middle - Vector3.Transform(middle, flip);
        Object.Rotation = flip * upright;
        start = elapsed < duration;
        if (elapsed > LIMIT_DURATION)
            Object.Destroy();
        else if (!start)
            Land();
    }

    void Land()
    {
        TurretSounds.Land.PlayAt(Object.Position);
        if (!Config.activateFX)
            return;
        Template.Make("Effects/Dust", at: Object.Position);
        if (BaseCampObject.localCampObject?.Object.Find<TurretThief>() is { IsEnabled: true })
            lure = Template.Make(Lure.Path, parent: Object);
    }
}
