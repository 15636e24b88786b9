using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.T70;

/// <summary>The gun of the Reaper stands far aside, and it allows for that. While the scythe is raised, nobody else tells it where to look.</summary>
public sealed class T70Turret : BaseTurret
{
    /// <summary>Metres: what is hardly farther away than a barrel stands aside, that cannot hit.</summary>
    const float LeastReach = 0.2f;

    /// <summary>Metres per second.</summary>
    const float MISSILE_ORIGON_SPEED = 5;

    /// <summary>Metres above the ground at which the missile arrives, and the least way on which it comes down to that.</summary>
    const float Height = 0.4f, LeastWay = 2;

    Routine? reaping;

    BaseT70Cpnt? t70Cpnt { get => field.Alive(); set; }

    /// <summary>Lifts the missile, and lets it go.</summary>
    public required Folding Scythe { get; init; }

    /// <summary>Where the missile begins.</summary>
    public required SceneObject missileOrigionRoot { get; init; }

    public override float TurretHeight => 0.52f;

    protected override bool IsAimedBySkill => IsReaping;

    bool IsReaping => reaping is { IsRunning: true };

    /// <summary>Where the turret must look for its right side to look in a direction.</summary>
    public static Vector3 SideOn(Vector3 way) => Vector3.Transform(way with { Y = 0 }, Space.Turn(0, -90));

    public void SetCpnt(BaseT70Cpnt cpnt) => t70Cpnt = cpnt;

    /// <summary>Uses the scythe, step by step. Who knocks the turret off ends that, too.</summary>
    public void Reap(IEnumerator<Wait> steps) => reaping = Run(steps);

    /// <summary>Server: launches the missile to a place that is seen from here.</summary>
    public void LaunchReaper(Vector3 way, DamageInfo damage) => ActionInTankMovePredict(() =>
    {
        RotateTurretTowards(SideOn(way));
        var (start, ahead) = (ExchangeToTankOriginSpace(missileOrigionRoot.Position), (way with { Y = 0 }).Normalised());
        var reach = Math.Max(LeastWay, Vector3.Dot(Object.Position + way - start, ahead));
        var target = (start + ahead * reach) with { Y = Object.Position.Y + way.Y };
        var velocity = (target + new Vector3(0, Height, 0) - start).Normalised() * MISSILE_ORIGON_SPEED;
        SetExplosionObjectCommand(ExplosionObjectType.T70_Missile, Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, start, velocity, target)), damage);
    });

    /// <summary>Where the turret must look for a barrel that stands aside to hit a place.</summary>
    /// <param name="origionPos">Somewhere on the barrel.</param>
    public Vector3 GetOffsetedTargetPos(Vector3 targetPos, Vector3 origionPos)
    {
        var (aside, target) = (Object.PointToLocal(origionPos).X, Object.PointToLocal(targetPos));
        var distance = (target with { Y = 0 }).Length();
        return distance <= Math.Abs(aside) + LeastReach ? targetPos
            : Object.PointToWorld(Vector3.Transform(target, Space.Turn(0, -float.RadiansToDegrees(MathF.Asin(aside / distance)))));
    }

    public override void RequestFireAt(Vector3 targetPos) => base.RequestFireAt(GetOffsetedTargetPos(targetPos, shellOriginRoot!.Position));

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, t70Cpnt?.GetCurrentShellType() ?? ShellType);
    }

    /// <summary>A raised scythe is lost.</summary>
    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        if (IsReaping)
            Object.Part("scythe").SetActive(false);
        reaping?.Stop();
        Scythe.Set(false);
    }
}
