namespace Game.Combat.Turrets;

/// <summary>Whatever turns on a tank and can be taken off it.</summary>
public abstract class OriginTurret : BaseBehaviour
{
    /// <summary>The tank that carries it, if any.</summary>
    public NetTankBody? TankBody => field ??= Object.FindAbove<NetTankBody>();

    /// <summary>Metres; the next turret stands so much above this one.</summary>
    public virtual float TurretHeight => 0.3677998f;

    public override int ExcuteWeight() => 5;
}
