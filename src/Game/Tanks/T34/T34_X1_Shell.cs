using Game.Combat.Projectiles;
using Game.Devices;

namespace Game.Tanks.T34;

/// <summary>The vacuum cleaner's nozzle: it lands, and drags in whoever is near for some seconds. It hurts nobody.</summary>
public sealed class T34_X1_Shell : BaseTankShell
{
    /// <summary>Seconds from the landing until it pulls.</summary>
    const float Opening = 0.4f;

    /// <summary>How far above the ground it stands then, in metres.</summary>
    const float Height = 0.3f;

    float duration;
    double landedAt;

    public required ConveyorCenter converyorCenter { get; init; }

    /// <summary>What is seen and heard of the suction.</summary>
    public required SceneObject Suction { get; init; }

    public bool onGround { get; private set; }

    protected override float Age => onGround ? (float)(Time.Now - landedAt) : base.Age;
    protected override bool AvoidHitSelfDetect => false;
    protected override bool FollowsNose => !onGround;
    protected override bool IsFlying => !onGround && base.IsFlying;

    public override void Init()
    {
        base.Init();
        (onGround, converyorCenter.IsEnabled) = (false, false);
        Suction.SetActive(false);
        if (!TableReader.TankConfigTable.TryGetValue(0, out var row))
            return;
        (duration, converyorCenter.offsetSpeed, converyorCenter.radius) = (row.t34_x1_shell_dura, row.t34_x1_shell_suction, row.t34_x1_shell_radius);
    }

    public override void LoseKinetic()
    {
        if (!onGround)
            base.LoseKinetic();
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        StopRoutines();
        converyorCenter.IsEnabled = false;
        Suction.SetActive(false);
    }

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        if (now.IsAtRest)
            Run(Stand(now.place));
    }

    protected override void OnCollision(in Contact collision)
    {
        if (!onGround && !Exploded)
            Run(Stand(collision.Point));
    }

    protected override void Hurt() { }

    /// <summary>If it has met a tank, it falls off: that will drive on.</summary>
    IEnumerator<Wait> Stand(Vector3 place)
    {
        (onGround, landedAt) = (true, Time.Now);
        var ground = VTool_Tank.GetWorldHitByRay(new(place + Vector3.UnitY * Height, -Vector3.UnitY), ignoreTankLayer: true) is { Collider: not null } hit ? hit.Point : place;
        (rigidBody!.Velocity, rigidBody.IsSolid, rigidBody.HasGravity) = (default, false, false);
        Object.Find<AccelateForce>()?.IsEnabled = false;
        (Object.Position, Object.Rotation) = (ground + Vector3.UnitY * Height, Space.Turn(90, 0));
        StopTrailFX();
        converyorCenter.myTank = damage.By;
        yield return Wait.Seconds(Opening);
        converyorCenter.IsEnabled = true;
        Suction.SetActive(true);
        yield return Wait.Seconds(duration);
        SerDetonate();
    }
}
