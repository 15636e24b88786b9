using Game.Combat.Lasers;

namespace Game.Combat.Missiles;

/// <summary>Flies straight on, and after a moment mows down what is beside its way.</summary>
public sealed class LaserHomingMissile : HomingMissile
{
    /// <summary>Seconds after the launch.</summary>
    const float DELAY_OPEN_LASER = 1;

    readonly List<LaserShell> lasers = [];
    float t;

    protected override bool IfMissileTowardsTarget => false;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        t = 0;
        lasers.Arm(this);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.FindAllBelow(inactive: true, into: lasers);
    }

    protected override void InFixedUpdateControl()
    {
        base.InFixedUpdateControl();
        var before = t;
        t += Time.Step;
        if (before < DELAY_OPEN_LASER && t >= DELAY_OPEN_LASER)
            lasers.Open();
    }
}
