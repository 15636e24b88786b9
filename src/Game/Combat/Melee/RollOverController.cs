using Game.Combat.Damages;

namespace Game.Combat.Melee;

/// <summary>Hurts what a tank rolls over. It lies on a trigger below the tank.</summary>
public sealed class RollOverController : VComponent, ITriggerListener
{
    /// <summary>Seconds between two hits of the same victim.</summary>
    const float Pause = 0.5f;

    readonly Dictionary<BaseLifeObject, double> targetTankPool = [];

    public required Damage rollOverDamage { get; init; }

    Body? MyTankRigidbody => field ??= Object.FindAbove<Body>();

    void ITriggerListener.OnTriggerEnter(Collider other) => Crush(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Crush(other);

    protected override void OnStart()
    {
        if (!Network.IsServer)
            Object.SetActive(false);
    }

    void Crush(Collider other)
    {
        if (Object.Up.Y <= 0 || other.IsTrigger || MyTankRigidbody is not { } own || other.Body is not { } body || body == own
            || body.Object.Find<BaseLifeObject>() is not { hp: > 0 } victim)
            return;
        if (targetTankPool.TryGetValue(victim, out var last) && Time.Now - last < Pause)
            return;
        foreach (var (gone, _) in targetTankPool)
            if (gone.IsDestroyed)
                targetTankPool.Remove(gone);
        targetTankPool[victim] = Time.Now;
        victim.SerAPI_ApplyDamage(rollOverDamage, own.Object);
    }
}
