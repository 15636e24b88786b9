namespace Game.Combat.Projectiles;

/// <summary>Hurts whatever is inside its trigger, in every step, and nothing protects from it. Only the server knows of it.</summary>
public class ExplosionRegion : ExplosionObject, ITriggerListener
{
    protected override bool OnlyTriggerOnServer => true;

    public override void Detonate() => PerformLocalExplosion();

    public override void PerformLocalExplosion()
    {
        if (!Network.IsServer)
            return;
        Exploded = false;
        if (cachedCollider.Alive()?.Body?.Object.Find<BaseTankBody>() is { hp: > 0 } tank)
        {
            tank.SerSetInvincible = false;
            tank.RecoverInjuryFactor();
        }
        base.PerformLocalExplosion();
    }

    protected override void OnTrigger(Collider other)
    {
        if (!other.IsTrigger)
            Touch(other);
    }

    void ITriggerListener.OnTriggerStay(Collider other) => OnTrigger(other);
}
