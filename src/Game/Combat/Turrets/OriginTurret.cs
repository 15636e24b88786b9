namespace Game.Combat.Turrets;

/// <summary>Whatever turns on a tank and can be taken off it.</summary>
public abstract class OriginTurret : BaseBehaviour
{
    bool afterStartedCalled;

    /// <summary>Which of the tank's turrets it is; the main one is 0.</summary>
    public int TurretID { get; set; }

    /// <summary>How it talks to the other peers; null without a networked tank.</summary>
    public INetTurret? netTurret { get => field.Alive(); set; }

    /// <summary>The tank that carries it, if any.</summary>
    public NetTankBody? TankBody { get => field.Alive() ?? (field = Object.FindAbove<NetTankBody>()); set; }

    public virtual WeaponType MyWeaponType => WeaponType.TankShellType;

    /// <summary>Whether it flies off its tank when that blows up.</summary>
    public virtual bool Separable => true;

    /// <summary>Whether another turret may stand on it.</summary>
    public virtual bool Overlapable => true;

    /// <summary>Metres; the next turret stands so much above this one.</summary>
    public virtual float TurretHeight => 0.3677998f;

    public override int ExecuteWeight() => 5;

    /// <summary>All that the turret needs of its tank is there. Runs once, with the first update.</summary>
    protected virtual void AfterStart() { }

    public override void MUpdate()
    {
        if (afterStartedCalled)
            return;
        afterStartedCalled = true;
        AfterStart();
    }
}
