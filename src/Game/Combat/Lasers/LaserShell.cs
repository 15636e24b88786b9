using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Presentation.Effects;

namespace Game.Combat.Lasers;

/// <summary>
/// A beam from its object along its forward, for as long as it is open. It burns what it meets, bounces off mirrors and breaks in water.
/// Each peer casts its own; only the server's does damage.
/// </summary>
public sealed partial class LaserShell : BaseBehaviour, IWeaponObject, IFXTrans
{
    float tempLaserDuration = -1, aiming;

    /// <summary>The beam has opened (true) or ended.</summary>
    public event Action<bool>? onLaserStartOrFinished;

    /// <summary>What shows it.</summary>
    public required LaserLook Look { get; init; }

    /// <summary>What the garage shows of it; in a battle it is out of sight.</summary>
    public required SceneObject Crystal { get; init; }

    /// <summary>What each touch does.</summary>
    public Damage damage { get; init; } = new();

    /// <summary>How many times the usual damage the first touch of each target does.</summary>
    public float firstHitDamageMulti { get; init; } = 1;

    /// <summary>How long it usually stays open, in seconds.</summary>
    public float duration { get; init; } = 3;

    /// <summary>How far it reaches from its root, with all its turns, in metres.</summary>
    public float Reach { get; set; } = 200;

    /// <summary>What is seen and heard at its root when it opens.</summary>
    public BaseFX? baseFX { get; init; }

    /// <summary>The tank or turret whose beam it is.</summary>
    public SceneObject? damageSource { get => field.Alive(); private set; }

    public bool IsOpen => tempLaserDuration > 0;

    public ExplosionObjectType MyExplosionObjectType => field != default ? field : field = Enum.Parse<ExplosionObjectType>(Object.Name);
    public Damage MyDamage => damage;
    public SceneObject? MyDamageSource => damageSource;

    /// <summary>After the turrets, which aim it.</summary>
    public override int ExecuteWeight() => 3;

    /// <param name="damGo">Whose it is from now on.</param>
    public void InitDamageSource(int damageValue, SceneObject? damGo)
    {
        (damage.damage, damageSource) = (damageValue, damGo);
        Object.Find<ShellPropertySetter>()?.Init();
    }

    /// <param name="inputDuration">In seconds; below 0 as long as usual.</param>
    /// <param name="igIndex">So many parts of the beam, counted from its root, do not hurt whose it is.</param>
    public void OpenLaser(float inputDuration = -1, int igIndex = 1)
    {
        Object.SetActive(true);
        (tempLaserDuration, ignoreHitSelfLaserIndex, aiming) = (Math.Max(0, (inputDuration < 0 ? duration : inputDuration) - Time.Late), igIndex, 0);
        targetTankPool.Clear();
        struckAt = double.MinValue;
        Appear(power: 1);
        baseFX?.StartFX();
        onLaserStartOrFinished.Tell(true);
    }

    /// <summary>Shows for so many seconds, by a thread of light that hurts nobody, where it is going to burn.</summary>
    /// <param name="power">How strong that looks, from 0 to 1.</param>
    public void Aim(float seconds, float power)
    {
        if (IsOpen)
            return;
        Object.SetActive(true);
        aiming = seconds;
        Appear(power);
    }

    /// <summary>It ends with this frame.</summary>
    public void CloseLaser() => tempLaserDuration = 0;

    public override void MLateUpdate()
    {
        if (aiming > 0)
        {
            Cast(burns: false);
            if ((aiming -= Time.Delta) <= 0)
                Look.Object.SetActive(false);
        }
        if (tempLaserDuration < 0)
            return;
        tempLaserDuration -= Time.Delta;
        if (tempLaserDuration > 0)
            Cast(burns: true);
        else
            End();
    }

    protected override void OnCreate() => Crystal.SetActive(false);

    /// <summary>No beam outlives what it hangs on.</summary>
    protected override void OnDisable()
    {
        if (tempLaserDuration >= 0)
            End();
    }

    void Appear(float power)
    {
        carrier = Object.FindAbove<Body>();
        Look.Object.SetActive(true);
        Look.Power = power;
    }

    void End()
    {
        tempLaserDuration = -1;
        Look.Object.SetActive(false);
        GlowAt(null);
        onLaserStartOrFinished.Tell(false);
    }
}
