using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Combat.Bombs;

/// <summary>A basketball: it bounces about, and goes off as soon as an enemy is near, or after a while. Hoops count it too.</summary>
public partial class BasketBallBomb : BaseTankShell
{
    /// <summary>Seconds until it explodes, and after which a client that has heard nothing of that lets it go.</summary>
    const float AUTO_EXPLODE_TIME = 5, CLIENT_FALLBACK_GRACE = 1.5f;

    /// <summary>Metres per second between which a bounce grows from nothing to its full sound.</summary>
    const float MIN_BOUNCE_SPEED = 1, MAX_BOUNCE_SPEED = 15;

    /// <summary>How fast it spins as it leaves the hand, in radians per second.</summary>
    const float Spin = 9;

    static readonly Layers Tanks = [Layer.Tank, Layer.TankBig];

    SoundSource? bounceAudioSource;
    float activeTime;

    /// <summary>A ball has been thrown.</summary>
    [field: ThreadStatic] public static event Action<BasketBallBomb>? onBasketBallInited;

    /// <summary>How near an enemy sets it off, in metres.</summary>
    public float checkRadius { get; init; } = 1;

    /// <summary>From where it was thrown.</summary>
    public Vector3 LaunchPosition { get; private set; }

    /// <summary>Whether it has touched anything since.</summary>
    public bool HasBounced { get; private set; }

    /// <summary>Where it is in this frame.</summary>
    public Vector3 CurrentPosition { get; private set; }

    /// <summary>Where it was in the frame before.</summary>
    public Vector3 LastPosition { get; private set; }

    /// <summary>What a hoop has given for it; 0 until then.</summary>
    public int Score { get; set; }

    protected override bool AvoidHitSelfDetect => false;
    protected override bool FollowsNose => false;
    protected override string LaunchSoundPath => ResourcePath.Throw;
    protected override string TrailFXPath => BallTrail.Name;
    protected override string ExplosionFXPath => ResourcePath.MissileExplosionFXName;

    public override void InitTankShell(Vector3 pos, Vector3 velo)
    {
        (LaunchPosition, CurrentPosition, LastPosition) = (pos, pos, pos);
        (activeTime, HasBounced, Score) = (Time.Late, false, 0);
        base.InitTankShell(pos, velo);
        rigidBody?.AngularVelocity = Vector3.Cross(velo, Vector3.UnitY).Normalised() * Spin;
        onBasketBallInited.Tell(this);
    }

    public override void MUpdate()
    {
        base.MUpdate();
        (LastPosition, CurrentPosition) = (CurrentPosition, Object.Position);
        if (Exploded)
            return;
        activeTime += Time.Delta;
        if (!Network.IsServer)
        {
            if (activeTime >= AUTO_EXPLODE_TIME + CLIENT_FALLBACK_GRACE)
                PerformLocalExplosion();
        }
        else if (activeTime >= AUTO_EXPLODE_TIME)
            Detonate();
        else if (FindEnemy() is { } enemy)
            Touch(enemy);
    }

    protected override void OnCollision(in Contact collision)
    {
        HasBounced = true;
        var volume = (collision.RelativeVelocity.Length() - MIN_BOUNCE_SPEED) / (MAX_BOUNCE_SPEED - MIN_BOUNCE_SPEED);
        if (volume > 0 && Config.activateFX)
            (bounceAudioSource ??= Object.Add(new SoundSource())).PlayOnce(BattlefieldSounds.Bounce, Math.Min(volume, 1));
    }

    /// <summary>Somebody alive in reach, on another side than who has thrown it.</summary>
    Collider? FindEnemy()
    {
        if (damageSource?.Find<BaseLifeObject>() is not { } thrower)
            return null;
        using var _ = VListPool<Collider>.Rent(out var near);
        World.FindInSphere(Object.Position, checkRadius, near, Tanks);
        foreach (var collider in near)
            if (collider.Object.FindAbove<BaseLifeObject>() is { hp: > 0 } life && life != thrower && life.IsRealHostile(thrower))
                return collider;
        return null;
    }
}
