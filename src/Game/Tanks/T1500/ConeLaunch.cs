using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T1500;

/// <summary>The Ice-Cream Van plays its tune, and throws a giant cone at where its driver points. Until that is off, the van stands still.</summary>
public sealed class ConeLaunch : MissileLaunch
{
    /// <summary>Seconds for which it stands still when the cone is off, and after which the next scoop comes.</summary>
    const float Rest = 0.5f, Scooping = 1.5f;

    /// <summary>Seconds between the cones of a computer.</summary>
    const float ComputerPause = 6;

    /// <summary>How the cone rises, and gets new scoops.</summary>
    public required Folding Cone { get; init; }

    /// <summary>Where it begins.</summary>
    public required SceneObject iceCreamMissileOrigion { get; init; }

    /// <summary>Levels say how strong their enemies are.</summary>
    DamageInfo iceCreamMissileDamage => Tank.controledByPlayer ? missileDamage : Tank.turret!.shellDamage;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        if (!Tank.controledByPlayer)
            Cooldown.SetTotalCDTime(ComputerPause);
    }

    /// <summary>A computer wants to hit something.</summary>
    public void Use(Vector3 place)
    {
        var order = new Place(place);
        if (Cooldown is { Enable: true, FinishedCD: true } && Allows(ref order))
            Ask(Payload.Of(order), DueFrame);
    }

    protected override bool IsPossible => StandsUpright;

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        using (Tank.HoldStill())
        {
            yield return Wait.Seconds(Cone.Play(true) - NetFrame.TurretDelay);
            if (Tank.turret is { } turret)
                Send(ExplosionObjectType.IceCreamMissile, iceCreamMissileOrigion, turret.Object.Forward, target, iceCreamMissileDamage);
            yield return Wait.Seconds(NetFrame.TurretDelay + Rest);
        }
        yield return Wait.Seconds(Scooping);
        Cone.Play(false);
    }
}
