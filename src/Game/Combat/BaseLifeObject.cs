using Game.Combat.Buffs;

namespace Game.Combat;

/// <summary>
/// Whatever can be hurt and destroyed in a battle. The server alone decides what a hit does: see <see cref="SerAPI_ApplyDamage"/>.
/// Override <see cref="PreProcess_ApplyDamage"/>, <see cref="ApplyDamageHpLimitRange"/> or <see cref="InjuryFactor"/> for what takes hits in its own way.
/// </summary>
public abstract partial class BaseLifeObject : BaseCampObject
{
    /// <summary>Seconds for which nothing can hurt it after its birth.</summary>
    const float SpawnProtection = 5;

    /// <summary>How far below its centre an explosion lifts it from, in metres.</summary>
    const float ExplosionLift = 3;

    float invincibleTime = SpawnProtection;

    /// <summary>It cannot be hurt any more, or it can again.</summary>
    public event Action<bool>? onInvincibleStateChanged;

    public int maxHp { get; set; } = 3000;

    /// <summary>The hit points that are left.</summary>
    public int hp { get; set; } = 3000;

    /// <summary>100 points halve the damage.</summary>
    public int armor { get; set; }

    /// <summary>The penetration left over by the armour that it takes before its ammunition may blow up.</summary>
    public int innerDefence { get; set; }

    /// <summary>The share of the hits that bounce off.</summary>
    public float bouncingRate { get; set; }

    /// <summary>Only fatal damage hurts it. Set <see cref="SerSetInvincible"/> instead.</summary>
    [Sync] public partial bool invincible { get; set; } = true;

    /// <summary>Server: the same, by a skill of its own, and shown to nobody.</summary>
    public bool internalInvincible { get; set; }

    public int CurrentHP => hp;

    /// <summary>Where others aim at.</summary>
    public Vector3 Center => Object.Position + new Vector3(0, 0.5f, 0);

    public Body? RigidBody => field ??= Object.Find<Body>();

    /// <summary>From 0 to 1.</summary>
    public virtual float HPPercent => Math.Min((float)hp / maxHp, 1);

    /// <summary>See <see cref="bouncingRate"/>.</summary>
    public virtual float BonucingRate => bouncingRate;

    /// <summary>Whether skills of others may take control of it.</summary>
    public virtual bool CanBeControl => true;

    /// <summary>Whether explosions throw it about.</summary>
    public virtual bool CanBeAddRangeExplosionForce => true;

    /// <summary>Whether it strikes back; only its health strip shows that.</summary>
    public virtual bool CounterState { get; set; }

    /// <summary>Whether it is on its way, and can be heard.</summary>
    public bool IsMoving { get; set; }

    /// <summary>From how many times as far away as others it is seen by the computer's tanks: for what shines in the dark.</summary>
    public virtual float Brightness => 1;

    /// <summary>The template of its health strip; empty if it has none.</summary>
    public virtual string HasSpecialHPUI => "HealthStrip3D";

    /// <summary>Server: makes it invincible or not. Tells <see cref="onInvincibleStateChanged"/> on every peer.</summary>
    public bool SerSetInvincible
    {
        get => invincible;
        set
        {
            var before = invincible;
            invincible = value;
            if (!Network.IsClient && value != before)
                onInvincibleStateChanged.Tell(value);
        }
    }

    /// <summary>Server: seconds for which nothing can hurt it yet.</summary>
    public float ProtectedFor => invincible ? invincibleTime : 0;

    /// <summary>Server, before it is spawned: gives it so many hit points.</summary>
    public virtual void SerAPI_InitHP(int v) => (maxHp, hp) = (v, v);

    /// <summary>Server: protects it for so many seconds; with 0, not any more.</summary>
    public void SerAPI_InvincibleDuration(float t)
    {
        if (Network.RequireServer())
            (invincibleTime, SerSetInvincible) = (Math.Max(0, t), t > 0);
    }

    public override void MUpdate()
    {
        if (Network.IsServer && invincible && (invincibleTime -= Time.Delta) <= 0)
            SerSetInvincible = false;
        UpdateBuffs();
        UpdateInjury();
        if (Network.IsServer)
            SerUpdate_CheckAliveInWater();
    }

    protected override void OnStart()
    {
        ShowOtherName();
        AddToPool(this);
        NetGameControllerBase.onAreaExplosionFx += OnAreaExplosionFx;
    }

    protected override void OnDestroy()
    {
        NetGameControllerBase.onAreaExplosionFx -= OnAreaExplosionFx;
        RemoveFromPool(this);
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        writer.Write(maxHp);
        writer.Write(hp);
        writer.Write(armor);
        writer.Write([.. buffInfoPool], static (to, buff) => to.Write(buff));
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out int most);
        reader.Read(out int left);
        reader.Read(out int plates);
        reader.Read(out BuffInfo[]? buffs, static (ref from, out buff) => from.Read(out buff));
        (maxHp, hp, armor) = (most, left, plates);
        buffInfoPool.AddRange(buffs ?? []);
    }

    partial void OninvincibleChanged(bool old, bool now) => onInvincibleStateChanged.Tell(now);

    /// <summary>Something blows up. Throws it away, if it is near.</summary>
    /// <param name="force">Metres per second, right beside the explosion.</param>
    protected virtual void OnAreaExplosionFx(Vector3 position, float range, float force)
    {
        if (force > 0 && CanBeAddRangeExplosionForce && RigidBody is { IsSolid: true } body && Vector3.DistanceSquared(Center, position) < range * range)
            body.AddExplosion(position, range, force, ExplosionLift);
    }
}
