using Game.Combat.Cooldowns;
using Game.Combat.Damages;

namespace Game.Combat.Turrets;

/// <summary>A turret with a gun.</summary>
public class BaseTurret : OriginTurret, ITouchAimed
{
    /// <summary>What the gun turns on; its forward is where it fires. It hangs right below the turret.</summary>
    public SceneObject? gunRoot { get; set; }

    /// <summary>The muzzle: projectiles begin here and fly along its forward.</summary>
    public SceneObject? shellOriginRoot { get; set; }

    public Battlefield.Effects.BaseFX? baseFX { get; set; }

    public MagTimeCD fireCD { get; init; } = new();

    public DamageInfo shellDamage { get; init; } = new();

    public ExplosionObjectType shellType { get; set; }

    /// <summary>Metres.</summary>
    public float ViewFieldDistance { get; set; } = 20;

    /// <summary>Where it looks.</summary>
    public Vector3 LockDir { get; set; }

    /// <summary>Whether it decides itself what a tap means, loaded or not.</summary>
    public virtual bool ComplexTurret => false;

    public virtual bool CanFireAndFinishedCD() => false;

    /// <summary>Asks the server for a shot.</summary>
    public virtual void RequestFireAt(Vector3 targetPos) { }

    public virtual Vector3 GetPropertyFirePosition(Hit hit) => hit.Point;

    public virtual void SetFireCD(float seconds) => fireCD.SetTotalCDTime(seconds);

    public virtual void InitSecondShell(ExplosionObjectType type) { }

    public virtual bool IfTargetInViewField(BaseLifeObject? target) => false;

    /// <summary>Its tank has died.</summary>
    public virtual void OnDead() { }
}
