using Game.Combat.Turrets;

namespace Game.Combat;

// Its type, and the turret that makes it a tank.
public abstract partial class BaseTankBody
{
    public virtual TankType tankType => TankType.E1;

    /// <summary>Its main turret, until it dies.</summary>
    public BaseTurret? turret { get => field.Alive(); protected set; }

    /// <summary>Finds its main turret. For tanks that have several.</summary>
    protected virtual void InitTurret() => turret = Object.FindBelow<BaseTurret>(inactive: true);

    /// <summary>The computer wants a shot.</summary>
    public virtual void AIRequestFireAt(Vector3 targetPos) => turret?.RequestFireAt(targetPos);

    /// <summary>Whether the computer may ask for one.</summary>
    public virtual bool AIFinishCD() => turret is { fireCD: { FinishedCD: true, Enable: true } };
}
