using Game.Combat.Damages;
using Game.Combat.Surroundings;
using Game.Presentation.Effects;

namespace Game.Combat.Projectiles;

/// <summary>
/// Whatever explodes: by what it touches, or because it is told to. All peers see the explosion once; the server alone does the damage.
/// Afterwards it is switched off, not destroyed, until <see cref="Init"/> or <see cref="ResetSelf"/> makes it whole again.
/// </summary>
public partial class ExplosionObject : BeManageredNetBehaviour, IResetSelf, IContactListener, ITriggerListener
{
    readonly List<BaseLifeObject> cachedBlos = [];

    /// <summary>This object has exploded.</summary>
    public event Action? onExploded;

    /// <summary>Server: whom it has reached, if anybody. The list is only good within the call.</summary>
    public event Action<List<BaseLifeObject>>? afterDamageProcess;

    /// <summary>Server: one explodes now, and still lies where it was.</summary>
    [field: ThreadStatic] public static event Action<ExplosionObject>? onSerExplode;

    public Damage damage { get; init; } = new();

    /// <summary>What flies or lies there; null if nothing moves it.</summary>
    public Body? rigidBody { get; set; }

    /// <summary>What is touched, and switched off with it.</summary>
    public Collider? colider { get; set; }

    /// <summary>What is seen of it, with all below.</summary>
    public SceneObject? render { get; set; }

    /// <summary>Who is to blame; itself, unless set. Ask <see cref="Damage.By"/> whose enemy it is: he may have left.</summary>
    public SceneObject? damageSource { get => damage.By.Object; set => damage.By = new(value); }

    /// <summary>What has set it off, if it was a touch.</summary>
    public Collider? cachedCollider { get; private set; }

    public bool Exploded { get; protected set; }

    /// <summary>Whether it may be used anew.</summary>
    public virtual bool IsIdle => Exploded;

    /// <summary>Whether clients wait for the server's word, and do not believe their own eyes.</summary>
    protected virtual bool OnlyTriggerOnServer => false;

    /// <summary>Whether the full gravity of the scene pulls it.</summary>
    protected virtual bool UseGravity => false;

    /// <summary>Steps by which clients wait when the server says that it has exploded.</summary>
    protected virtual int RpcExplodeDelay => 0;

    /// <summary>An effect of <see cref="FXPoolController"/>.</summary>
    protected virtual string ExplosionFXPath => ResourcePath.TankShellExplosionFXName;

    /// <summary>Which of its lives this is, by a number that all peers know.</summary>
    protected virtual int Life => 0;

    AccelateForce? ACCForce => field ??= Object.Find<AccelateForce>();

    public override int ExecuteWeight() => 0;

    /// <summary>Makes it ready to explode, and to fly.</summary>
    public virtual void Init()
    {
        cachedCollider = null;
        ResetSelf();
        if (rigidBody != null)
            (rigidBody.HasGravity, rigidBody.Drag, rigidBody.AngularDrag) = (UseGravity, 0, 0);
    }

    public virtual void ResetSelf()
    {
        Exploded = false;
        Show(true);
        ACCForce?.IsEnabled = true;
    }

    /// <summary>Lets it explode now. On the server, all others see it too.</summary>
    public virtual void Detonate()
    {
        if (IsIdle)
            return;
        var life = Life;
        PerformLocalExplosion();
        if (Network.IsServer)
            RpcExplode(life);
    }

    /// <summary>Server: the same; elsewhere nothing happens.</summary>
    public virtual void SerDetonate()
    {
        if (Network.IsServer)
            Detonate();
    }

    /// <summary>Server: somebody sets it off. He is to blame for what it does if it is nobody's, as a barrel is.</summary>
    public void SerSetOff(Shooter culprit)
    {
        if (!Network.IsServer || Exploded)
            return;
        if (damageSource == null)
            damage.By = culprit;
        SerDetonate();
    }

    /// <summary>Explodes on this peer, once in a life.</summary>
    public virtual void PerformLocalExplosion()
    {
        if (Exploded)
            return;
        Exploded = true;
        if (Network.IsServer)
            DoDamage();
        if (Config.activateFX)
            PlayExplosionFX();
        DisableAfterExplosion();
        onExploded?.Invoke();
    }

    /// <summary>Takes it out of sight and out of the way.</summary>
    public virtual void DisableAfterExplosion()
    {
        Show(false);
        if (rigidBody != null)
        {
            rigidBody.HasGravity = false;
            rigidBody.Sleep();
        }
        ACCForce?.IsEnabled = false;
        using var _ = VListPool<IReuse>.Rent(out var parts);
        Object.FindAllBelow(inactive: true, into: parts);
        foreach (var part in parts)
            part.SetReuse();
    }

    public virtual void PlayExplosionFX()
    {
        if (FXPoolController.instance.Alive()?.FetchFX(ExplosionFXPath) is not { } effect)
            return;
        PlaceExplosionFX(effect);
        effect.PlayPooledFX(ifAutoRecycle: true);
    }

    protected virtual void PlaceExplosionFX(PooledFX effect) => effect.Object.Position = Object.Position;

    /// <summary>Server to all others: it has exploded in this <see cref="Life"/>.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcExplode(int life);
    void OnRpcExplode(int life)
    {
        if (RpcExplodeDelay > 0)
            Run(ExplodeLater(life));
        else
            ExplodeAsTold(life);
    }

    protected virtual void ExplodeAsTold(int life) => PerformLocalExplosion();

    /// <summary>It has touched something solid.</summary>
    protected virtual void OnCollision(in Contact collision) => Touch(collision.Other);

    /// <summary>Something has come into it.</summary>
    protected virtual void OnTrigger(Collider other)
    {
        if (colider is { IsTrigger: true } && !other.IsTrigger)
            Touch(other);
    }

    /// <summary>Brings it into sight and into the way of others, or takes it out.</summary>
    protected virtual void Show(bool isThere)
    {
        render?.SetActive(isThere);
        colider?.IsEnabled = isThere;
        rigidBody?.IsSolid = isThere;
    }

    // Who joins later finds it as it is.
    protected override void WriteInitial(PacketWriter writer) => writer.Write(Exploded);

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out bool hasExploded);
        if (!hasExploded || Exploded)
            return;
        Exploded = true;
        DisableAfterExplosion();
    }

    void IContactListener.OnContactBegin(in Contact contact) => OnCollision(contact);
    void ITriggerListener.OnTriggerEnter(Collider other) => OnTrigger(other);

    protected void Touch(Collider other)
    {
        if (OnlyTriggerOnServer && !Network.IsServer)
            return;
        cachedCollider = other;
        Detonate();
    }

    void DoDamage()
    {
        onSerExplode.Tell(this);
        damage.holderTrans = Object;
        Hurt();
        damage.ConsumeOneTimeExtra(); // some hurt in their own way, and are launched again
    }

    /// <summary>Server: does to all whom it reaches what its damage says.</summary>
    protected virtual void Hurt()
    {
        var isAsked = afterDamageProcess != null;
        damage.Apply(cachedCollider.Alive()?.Object.FindAbove<BaseLifeObject>(), damageSource ?? Object, isAsked ? cachedBlos : null);
        if (isAsked && cachedBlos.Count > 0)
            afterDamageProcess!(cachedBlos);
    }

    /// <summary>Those of whom it has reached on whom more can come: tanks of its enemies that live, and that nothing protects.</summary>
    protected IEnumerable<NetTankBody> VictimsAmong(List<BaseLifeObject> reached) =>
        reached.OfType<NetTankBody>().Where(tank => tank is { hp: > 0, invincible: false } && damage.By.IsHostile(tank));

    IEnumerator<Wait> ExplodeLater(int life)
    {
        yield return Wait.Steps(RpcExplodeDelay);
        ExplodeAsTold(life);
    }
}
