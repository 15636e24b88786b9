using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Skills;

namespace Game.Tanks.T34;

/// <summary>A module on the back of the T34. It is its first skill.</summary>
public abstract class BaseT34Cpnt : BaseTankCpnt
{
    protected T34Tank? myTank { get => field.Alive(); private set; }
    protected T34Turret? myTurret { get => field.Alive(); private set; }

    /// <summary>Opens it, and shuts it again. In the garage it shows that, too.</summary>
    public required Folding Folding { get; init; }

    public override void Init(NetTankBody? tankBody)
    {
        base.Init(tankBody);
        (myTank, myTurret) = (tankBody as T34Tank, tankBody?.turret as T34Turret);
    }

    /// <summary>Does it, step by step, on every peer. What it takes with <c>using</c> is given back if its tank dies, or loses its turret.</summary>
    public abstract IEnumerator<Wait> Use(ModuleDeed deed, int level);

    /// <summary>Stands open, or shut, at once: for who joins later.</summary>
    public virtual void Stand(bool isOpen) { }

    /// <summary>Shuts it at once.</summary>
    public virtual void ResetAnimationFX() => Folding.Set(false);
}
