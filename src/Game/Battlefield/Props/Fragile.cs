using Game.Battle;
using Game.Battlefield.Trial;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>Lets the shots and explosions of a battle wear its object down. What breaks is for the eye: each peer sees to it himself.</summary>
public sealed class Fragile : Component, IContactListener
{
    /// <summary>What a shell does that hits it, and what an explosion does right beside it.</summary>
    const float Blow = 34, Blast = 60;

    Health Health => field ??= Object.Get<Health>();

    protected override void OnEnable() => NetGameController.onAreaExplosionFx += OnExplosion;
    protected override void OnDisable() => NetGameController.onAreaExplosionFx -= OnExplosion;

    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (contact.Other.Object.Find<IShell>() != null)
            Health.Hurt(Blow);
    }

    void OnExplosion(Vector3 place, float range, float force) => Health.Hurt(Blast * (1 - Vector3.Distance(place, Object.Position) / range));
}
