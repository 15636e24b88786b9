using Game.Combat;
using Game.Combat.Turrets;

namespace Game.Tanks.KongFuTank;

/// <summary>Carries a fighter in place of a gun. A press is three punches or, in a chain, the move whose card glows.</summary>
public sealed class KongFuTankTurret : BaseTurret
{
    /// <summary>Seconds until the first fist lands.</summary>
    const float FirstPunch = 0.2f;

    /// <summary>How far its fists reach, in metres from the middle of its tank.</summary>
    const float ArmsLength = 2.6f;

    BaseKongFu kongfu => field ??= Object.FindBelow<BaseKongFu>(inactive: true)!;

    public override WeaponType MyWeaponType => WeaponType.KongFuType;
    public override float TurretHeight => 0.56f;

    /// <summary>Nobody stands on his head.</summary>
    public override bool Overlapable => false;

    public override bool lockGunDirFlag => false;
    public override float Range => ArmsLength;
    public override float SecondsTo(Vector3 place) => FirstPunch;

    /// <summary>Each move needs a press of its own.</summary>
    public override bool ComplexTurret => true;

    public override bool CanPullTrigger => !PlaysCards && base.CanPullTrigger;

    bool PlaysCards => kongfu.IsBusy || TankBody is KongFuTank { EnergyMode: true };

    public override void PullTrigger(Vector3 targetPos)
    {
        if (PlaysCards)
            TankBody?.Object.Find<ComboTyping>()?.ConfirmCombo(targetPos);
        else
            RequestFireAt(targetPos);
    }

    /// <summary>While it boxes, it keeps its eyes on its enemy.</summary>
    public override void LookAt(Vector3 place)
    {
        if (!kongfu.IsBusy)
            base.LookAt(place);
    }

    public override void FireAt(Vector3 targetPos)
    {
        if (kongfu.State == KongFuState.Idle)
            SetTurretFXCommand(targetPos);
    }

    public override void TurretFX(Vector3 targetPos)
    {
        LockDir = targetPos - Object.Position;
        RotateTurretTowards(LockDir);
        kongfu.Punch();
    }

    public override void OnPutOnOtherTankBody(NetTankBody newBody)
    {
        base.OnPutOnOtherTankBody(newBody);
        kongfu.IsEnabled = true;
    }
}
