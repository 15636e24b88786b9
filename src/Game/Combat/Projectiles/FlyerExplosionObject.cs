using Game.Combat.Damages;
using Game.Combat.Surroundings;
using Game.Presentation.Effects;

namespace Game.Combat.Projectiles;

/// <summary>A shell or missile: it is heard when it is fired, draws a trail behind it, and can be turned away.</summary>
public abstract partial class FlyerExplosionObject : CommandAbleExplosionObject, IShell, IFXTrans
{
    /// <summary>Seconds after which it explodes wherever it is. Nothing flies for ever, not even out of a map that has a hole.</summary>
    const float LongestFlight = 10;

    SoundSource? luanchSound;
    TrailFX? trailFX;

    /// <summary>Something has been fired, here and now.</summary>
    [field: ThreadStatic] public static event Action<FlyerExplosionObject>? onFlyerObjectInit;

    /// <summary>All in this scene, idle ones too.</summary>
    [field: ThreadStatic] public static List<IShell> IShellPool => field ??= [];

    /// <summary>When it was fired last, by <see cref="Time.Now"/>, and where.</summary>
    public double initTime { get; private set; }

    /// <inheritdoc cref="initTime"/>
    public Vector3 initPos { get; private set; }

    public Body? MyRigidBody => rigidBody;
    public Collider? MyCollider => colider;
    public SceneObject MyTransform => Object;
    public Damage ShellDamage => damage;

    public virtual SceneObject FXTrans => render ?? Object;

    /// <summary>What is heard over the shot, so that one knows by ear what is coming.</summary>
    public Sound? LaunchAccent { get; set; }

    /// <summary>The light that it draws behind it, and half its breadth in metres; as the trail was made, unless given.</summary>
    public (Color Color, float Radius)? TrailLight { get; set; }

    /// <summary>The light behind it in this flight. In some it depends on who has fired it.</summary>
    protected virtual (Color Color, float Radius)? LightNow => TrailLight;

    /// <summary>Whether it is in the air. What sticks somewhere ends by itself.</summary>
    protected virtual bool IsFlying => !Exploded;

    protected override float Age => (float)(Time.Now - initTime);

    protected abstract string LaunchSoundPath { get; }

    /// <summary>What is heard when it is fired.</summary>
    protected virtual Sound? LaunchSound => Sound.Find(LaunchSoundPath);

    /// <summary>An effect of <see cref="FXPoolController"/>, with a <see cref="TrailFX"/>.</summary>
    protected abstract string TrailFXPath { get; }

    public override void Init()
    {
        base.Init();
        water = null;
        (initTime, initPos) = (Time.Now, Object.Position);
        SetDamageTrans();
        PlayLaunchSound();
        StartTrailFX();
        onFlyerObjectInit.Tell(this);
        new Bang(initPos, MyDamageSource).Tell();
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        FollowWord();
        if (IsFlying && Time.Now - initTime > LongestFlight)
            Detonate();
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        StopTrailFX();
    }

    public override void LoseKinetic()
    {
        base.LoseKinetic();
        StopTrailFX();
    }

    /// <summary>Flies on from there as all others see it.</summary>
    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        Transport(now.place);
        (rigidBody!.Velocity, rigidBody.HasGravity) = (now.velocity, now.falls);
        if (!now.IsAtRest)
            Object.Find<AccelateForce>()?.Pull(); // for the others this step has one, too
    }

    public void SetDamageTrans() => damage.holderTrans = Object;

    public void TriggerOnHitByShell(in Contact collision)
    {
        if (!Network.IsServer)
            return;
        using var _ = VListPool<IConstruct_QuadObject>.Rent(out var blocks);
        collision.Other.Object.FindAllAbove(blocks);
        foreach (var block in blocks)
            block.OnHitByShell(this, collision);
    }

    protected override void OnCollision(in Contact collision)
    {
        base.OnCollision(collision);
        TriggerOnHitByShell(collision);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        IShellPool.Add(this);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        IShellPool.Remove(this);
    }

    void PlayLaunchSound()
    {
        if (!Config.activateFX)
            return;
        luanchSound ??= Object.Add(new SoundSource());
        luanchSound.Sound = LaunchSound;
        luanchSound.Play();
        if (LaunchAccent != null)
            luanchSound.PlayOnce(LaunchAccent);
    }

    void StartTrailFX()
    {
        if (!Config.activateFX)
            return;
        StopTrailFX();
        trailFX = FXPoolController.instance.Alive()?.FetchFX(TrailFXPath) as TrailFX;
        if (trailFX != null && LightNow is { } light)
            (trailFX.trail.Color, trailFX.trail.Radius) = light;
        trailFX?.PlayPooledFX(ifAutoRecycle: false, this);
    }

    protected void StopTrailFX()
    {
        trailFX?.StopFX();
        trailFX = null;
    }
}
