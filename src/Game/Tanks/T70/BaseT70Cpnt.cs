using Game.Combat;
using Game.Combat.Equipment;

namespace Game.Tanks.T70;

/// <summary>A magazine for the gun of the Reaper: quick shots, and then all are loaded at once.</summary>
public class BaseT70Cpnt : BaseTankCpnt
{
    protected T70Turret? myTurret { get => field.Alive(); private set; }

    /// <summary>What the next shot is.</summary>
    public virtual ExplosionObjectType GetCurrentShellType() => myTurret?.ShellType ?? default;

    public override void Init(NetTankBody? tankBody)
    {
        base.Init(tankBody);
        if (tankBody?.turret is not T70Turret turret)
            return;
        myTurret = turret;
        turret.SetCpnt(this);
        if (TableReader.TankComponentTable.TryGetValue(CpntID, out var row) && row.extra_param_i1 > 0)
            turret.fireCD.SetMagCDTimeAndCount(row.extra_param_i1, row.extra_param_f1);
    }
}
