/*
 * Flies without homing: each launch arms the beams and starts Shine, which opens them a second
 * later.
 */
using Game.Combat.Lasers;

namespace Game.Combat.Missiles;

/// <summary>Flies straight on, and after a moment mows down what is beside its way.</summary>
public sealed class LaserHomingMissile : HomingMissile
{
    /// <summary>Seconds after the launch.</summary>
    const float DELAY_OPEN_LASER = 1;

    readonly List<LaserShell> lasers = [];

    /// <summary>
    /// This stops the turning and also keeps the motor on when the target is passed.
    /// </summary>
    protected override bool IfMissileTowardsTarget => false;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        lasers.Arm(this);
        Run(Shine());
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        // Otherwise a missile that bursts within its first second would still open its beams.
        StopRoutines();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.FindAllBelow(inactive: true, into: lasers);
    }

    IEnumerator<Wait> Shine()
    {
        yield return Wait.Seconds(DELAY_OPEN_LASER);
        // It may have lost its drive during the wait.
        if (!lostedKinetic)
            lasers.Open();
    }
}
