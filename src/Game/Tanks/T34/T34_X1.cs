using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Presentation.Effects;

namespace Game.Tanks.T34;

/// <summary>Lobs a vacuum cleaner's nozzle.</summary>
public sealed class T34_X1 : BaseT34Cpnt
{
    /// <summary>Seconds in which the turret turns, after which it throws, and after which the gun is free again.</summary>
    const float ROTATE_TURRET_TIME = 0.6f, Throw = 0.7f, Rest = 0.5f;

    /// <summary>Metres per second with which it can throw, on Earth.</summary>
    const float Strength = 14;

    readonly DamageInfo none = new();

    public required SceneObject xOrigion { get; init; }
    public required BaseFX fireFX { get; init; }

    public override IEnumerator<Wait> Use(ModuleDeed deed, int level)
    {
        var (turret, early) = (myTurret!, NetFrame.TurretDelay);
        using var silent = turret.fireCD.Hold();
        try
        {
            turret.IsLed = true;
            Folding.Play(true);
            turret.Animate_RotateTurretWorldDir(deed.way, ROTATE_TURRET_TIME);
            yield return Wait.Seconds(Throw - early);
            if (Network.IsServer)
                myTank!.S2C_SendExploObjectCommand(ExplosionObjectType.T34_X1_Shell, Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, xOrigion.Position,
                    xOrigion.Forward * xOrigion.LobTo(deed.at, Strength * World.Gravity.Y / World.EarthGravity.Y))), none);
            yield return Wait.Seconds(early);
            fireFX.StartFX();
            yield return Wait.Seconds(Rest);
            Folding.Play(false);
        }
        finally
        {
            turret.IsLed = false;
        }
    }
}
