using Game.Combat.Buffs;
using Game.Combat.Skills;

namespace Game.Tanks.T200;

/// <summary>The Clover. Nothing bad ever sticks to it, not even what weakens others. In luck, hits do less to it too, and more of them bounce off.</summary>
public sealed class T200Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T200;
    public override BuffLimitType TankBuffLimitType => BuffLimitType.OnlyPositive;
    public override float BonucingRate => base.BonucingRate + (IsLucky ? 0.1f : 0);
    public override float InjuryFactor => Math.Min(1, base.InjuryFactor) * (IsLucky ? 0.75f : 1);
    public override bool AllowReverse => IsLucky ? AllowReverseSub : base.AllowReverse;

    bool IsLucky => Form != TankForm.Usual;

    protected override void OnStart()
    {
        base.OnStart();
        BuffSpeed.BuffAddLimit = BuffRotateThreshold.BuffAddLimit = BuffTargetPos.BuffAddLimit = BuffLimitType.OnlyPositive;
    }
}
