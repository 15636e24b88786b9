using Game.Combat.Buffs;
using Game.Combat.Skills;

namespace Game.Tanks.T100;

/// <summary>The Battleship: too heavy to be thrown about, slowed down or taken over by anybody.</summary>
public sealed class T100Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T100;
    public override string HasSpecialHPUI => "HealthStrip3D_T100";
    public override bool CanBeControl => false;
    public override bool CanBeAddRangeExplosionForce => false;
    public override float RotateThresholdOriginV => 10;

    /// <summary>A ship that cannot leave its place turns its bow to where it is steered, and not its stern.</summary>
    public override bool AllowReverse => Skills[0] is not Battleship { IsOn: true } && base.AllowReverse;

    /// <summary>A ship also waits for its big guns, if it is their turn: it announces no salvo that does not come.</summary>
    public override bool AIFinishCD() => base.AIFinishCD() && turret is not T100Turret { IsTransState: true, IsLoaded: false };

    protected override void OnStart()
    {
        BuffSpeed.BuffAddLimit = BuffLimitType.CantAdd;
        base.OnStart();
    }
}
