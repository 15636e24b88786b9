using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.Tanks.T34;

/// <summary>Sends two missiles to a place, one from each side.</summary>
public sealed class T34_X3 : BaseT34Cpnt
{
    /// <summary>Seconds in which the turret turns, until the missiles leave when it has, and until the gun is free again.</summary>
    const float ROTATE_TURRET_TIME = 0.5f, Breath = 0.2f, Rest = 0.3f;

    /// <summary>How far aside they leave, for each metre ahead.</summary>
    const float Apart = 0.5f;

    public required SceneObject shell1Origion { get; init; }
    public required SceneObject shell2Origion { get; init; }

    public override void Init(NetTankBody? tankBody)
    {
        base.Init(tankBody);
        InitSecondShell(myTurret?.SecondShellType ?? default);
    }

    public override bool TryGetSecondShellType(out WeaponType weaponType)
    {
        weaponType = WeaponType.GuidedMissileType;
        return true;
    }

    public override IEnumerator<Wait> Use(ModuleDeed deed, int level)
    {
        var (turret, early) = (myTurret!, NetFrame.TurretDelay);
        using var silent = turret.fireCD.Hold();
        try
        {
            turret.IsLed = true;
            turret.Animate_RotateTurretWorldDir(deed.way, ROTATE_TURRET_TIME);
            yield return Wait.Seconds(Math.Max(ROTATE_TURRET_TIME, Folding.Play(true)) + Breath - early);
            Launch(shell1Origion, -Apart, deed.at);
            Launch(shell2Origion, Apart, deed.at);
            yield return Wait.Seconds(early + Rest);
            Folding.Play(false);
        }
        finally
        {
            turret.IsLed = false;
        }
    }

    void Launch(SceneObject tube, float aside, Vector3 target)
    {
        if (Network.IsServer)
            myTank!.S2C_SendExploObjectCommand(sShellType, Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, tube.Position,
                tube.Forward + myTurret!.Object.Right * aside, target)), myTurret.shellDamage);
    }
}
