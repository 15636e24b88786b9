using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.RunningGear;

namespace Game.Devices.Traps;

/// <summary>
/// Lies in wait for whatever comes onto it: a tank, a crate that somebody pushes, a shell from afar. Then it lies there, sprung, until it has wound itself up
/// again. The server alone decides when it goes off.
/// </summary>
public sealed class NetAntiTankMain : ExplosionObject
{
    /// <summary>How fast it throws up who has set it off, in metres per second.</summary>
    const float Kick = 5;

    /// <summary>So near to its middle a beam has to burn, in metres.</summary>
    const float Touching = 1.2f;

    /// <summary>Seconds from one time that it goes off until it can the next time.</summary>
    public float RestTime { get; init; } = 20;

    /// <summary>Whether the computer's drivers do not go round it.</summary>
    public bool IsTempting { get; init; }

    /// <summary>Seconds since it has gone off; null while it is set.</summary>
    public float? Rested { get; private set; }

    protected override bool OnlyTriggerOnServer => true;
    protected override string ExplosionFXPath => ResourcePath.LandMineFXName;

    public override void MUpdate()
    {
        base.MUpdate();
        if (!Exploded)
            return;
        Rested += Time.Delta;
        if (Rested >= RestTime)
            ResetSelf();
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        Rested = 0;
    }

    public override void ResetSelf()
    {
        base.ResetSelf();
        (Rested, damageSource) = (null, null);
    }

    public override void PerformLocalExplosion()
    {
        if (Exploded)
            return;
        base.PerformLocalExplosion();
        if (cachedCollider.Alive()?.Object.FindAbove<NetTankBody>() is { hp: > 0 } victim)
            victim.AddAbsoluteVelocity(new(0, Kick, 0));
    }

    /// <summary>Whoever stands near it is shaken.</summary>
    public override void PlayExplosionFX()
    {
        base.PlayExplosionFX();
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (Vector3.Distance(life.Object.Position, Object.Position) < damage.range)
                life.Object.FindBelow<DamperBody>()?.HeadUp(true);
    }

    protected override void OnTrigger(Collider other)
    {
        if (!Exploded && !other.IsTrigger)
            damage.By = other.Object.Find<IShell>()?.ShellDamage.By ?? default; // a shot from afar has its reasons
        base.OnTrigger(other);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Strike.Felt += Feel;
    }

    protected override void OnDisable()
    {
        Strike.Felt -= Feel;
        base.OnDisable();
    }

    /// <summary>A beam does not come onto it as a shell does.</summary>
    void Feel(Strike strike)
    {
        if (Vector3.Distance(strike.Place, Object.Position) < Touching)
            SerSetOff(new(strike.Source));
    }

    /// <summary>The server's word counts, even if it seems here that the trap is not wound up yet.</summary>
    protected override void ExplodeAsTold(int life)
    {
        if (Exploded)
            ResetSelf();
        base.ExplodeAsTold(life);
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(Rested ?? 0);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out float rested);
        if (Exploded)
            Rested = rested;
    }
}
