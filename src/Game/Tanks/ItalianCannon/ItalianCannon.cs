using Game.Combat.Buffs;
using Game.Combat.Skills;

namespace Game.Tanks.ItalianCannon;

/// <summary>The Bombard. Folded, it stands where it is, and the stick aims its gun: up and down, and the whole tank to the sides.</summary>
public sealed class ItalianCannon : SkillTankBody
{
    /// <summary>The most degrees that it turns in a step: on its tracks, folded, and while its small guns fire.</summary>
    const float CANNON_NORMAL_ROT = 20, CANNON_TRANS_ROT = 2, CANNON_HEGUN_ROT = 4;

    /// <summary>Seconds in which it aims by itself.</summary>
    const float LockTime = 1.2f;

    /// <summary>How little of the stick does nothing while it is folded, to the sides and up and down.</summary>
    const float zX = 0.1f, zY = 0.05f;

    public override TankType tankType => TankType.ItalianCannon;
    public override float RotateThresholdOriginV => CANNON_NORMAL_ROT;
    public override bool CanBeControl => base.CanBeControl && State == ItalianCannonState.NormalState;

    /// <summary>Bronze stays where it is.</summary>
    public override bool CanBeAddRangeExplosionForce => false;

    public ItalianCannonState State => !Emplacement.IsOn ? ItalianCannonState.NormalState
        : Repulse.IsFiring ? ItalianCannonState.HEGunState : ItalianCannonState.CannonState;

    Emplacement Emplacement => (Emplacement)Skills[0];
    Repulse Repulse => (Repulse)Skills[1];
    ItalianCannonTurret? Gun => turret as ItalianCannonTurret;

    /// <summary>The most degrees that it turns in a step now.</summary>
    float TurnLimit => State == ItalianCannonState.HEGunState ? CANNON_HEGUN_ROT : CANNON_TRANS_ROT;

    public override void JoyStickMove(Vector2 joyDir)
    {
        if (State == ItalianCannonState.NormalState)
        {
            base.JoyStickMove(joyDir);
            return;
        }
        if (IsAiming)
            return;
        Gun?.UpdateGunUPDown(ZeroActionThreshold(joyDir.Y, zY));
        var turn = Math.Clamp(ZeroActionThreshold(joyDir.X, zX), -1, 1) * TurnLimit;
        if (turn != 0)
            ApplyMoveTowards(Vector3.Transform(Object.Forward with { Y = 0 }, Space.Turn(0, turn)).XZ_To_Vector2().Normalised(), 1);
    }

    /// <summary>A little of the stick is for fine aim, and less than that for none.</summary>
    /// <param name="z">Up to here nothing happens.</param>
    public static float ZeroActionThreshold(float v, float z) => Math.Abs(v) < z ? 0 : v * Math.Abs(v) / ((1 - z) * (1 - z));

    /// <summary>Turns to a point, folded, and aims as high: for tanks that show by themselves what they can do.</summary>
    public void AutoStepLockTarget(Vector3 tPos)
    {
        RotateThreshold = TurnLimit;
        Run(ProcessLockTarget(tPos));
    }

    protected override void OnStart()
    {
        BuffRotateThreshold.BuffAddLimit = BuffLimitType.CantAdd;
        base.OnStart();
    }

    IEnumerator<Wait> ProcessLockTarget(Vector3 tPos)
    {
        for (var time = 0f; time < LockTime && Gun is { } gun; time += Time.Delta)
        {
            ApplyMoveTowards((tPos - Object.Position).XZ_To_Vector2(), 1);
            gun.UpdateGunUPDown(Math.Clamp(gun.gunRoot!.PointToLocal(tPos).Y, -1, 1));
            yield return Wait.Frame;
        }
    }
}
