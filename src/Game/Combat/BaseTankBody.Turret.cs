using Game.Combat.Turrets;

namespace Game.Combat;

// Its type, and the turret that makes it a tank.
public abstract partial class BaseTankBody
{
    public virtual TankType tankType => TankType.E1;

    /// <summary>Its main turret, until it dies.</summary>
    public BaseTurret? turret { get => field.Alive(); protected set; }

    /// <summary>Whether it may be steered. Skills and lessons switch it.</summary>
    public bool canMove { get; set; } = true;

    /// <summary>Metres per second, with all that makes it faster or slower; below 0 it goes backwards.</summary>
    public float EndSpeed => speed;

    /// <summary>Whoever drives it feels the shot.</summary>
    public void AddRecoilForce(Vector3 fireForward) { }
}
