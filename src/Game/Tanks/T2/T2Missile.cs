using Game.Combat;
using Game.Combat.Lasers;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;

namespace Game.Tanks.T2;

/// <summary>
/// A sting. It sticks where it comes down, and stretches a fence of light to both sides, always at right angles to the way to its tank: who drives round it
/// sweeps the fence over his enemies. On a tank it bursts at once.
/// </summary>
public sealed class T2Missile : BallisticMissile
{
    /// <summary>Seconds for which the fence stands.</summary>
    const float laserDuration = 3;

    readonly List<LaserShell> beams = [];
    bool onGround;
    double landedAt;

    /// <summary>Folds out what the beams come from.</summary>
    public required ClipPlayer Unfolding { get; init; }

    protected override float Age => onGround ? (float)(Time.Now - landedAt) : base.Age;
    protected override bool IsFlying => !onGround && base.IsFlying;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        onGround = false;
        colider!.IsEnabled = true;
        Unfolding.ResetToStart();
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (!onGround || damageSource?.Find<NetTankBody>()?.DumperBodyTrans is not { } tank)
            return;
        var way = (tank.Position - Object.Position).OnPlane(Object.Forward);
        if (way != default)
            Object.Rotation = Space.Look(Object.Forward, way);
    }

    public override void LoseKinetic()
    {
        if (onGround)
            Detonate();
        else
            base.LoseKinetic();
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        StopRoutines();
        beams.Close();
        onGround = false;
    }

    protected override void OnCreate()
    {
        Object.FindAllBelow(inactive: true, into: beams);
        base.OnCreate();
    }

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        if (now.IsAtRest)
            Land(-now.forward);
    }

    protected override void OnCollision(in Contact collision)
    {
        if (onGround || Exploded)
            return;
        if (collision.Body != null)
            base.OnCollision(collision);
        else
            Land(collision.Normal);
    }

    void Land(Vector3 normal)
    {
        (onGround, landedAt, ifLuanched) = (true, Time.Now, false);
        StopTrailFX();
        rigidBody!.HasGravity = false;
        rigidBody.Sleep();
        colider!.IsEnabled = false;
        Object.Forward = -normal;
        Run(Burn());
    }

    IEnumerator<Wait> Burn()
    {
        Unfolding.PlayForward();
        yield return Wait.Seconds(Unfolding.Length);
        beams.Arm(this, share: 1);
        beams.Open(laserDuration);
        yield return Wait.Seconds(laserDuration);
        Detonate();
    }
}
