using Game.Combat.Sounds;

namespace Game.Battlefield.Trial;

/// <summary>What bursts pushes, hurts and shakes all around it.</summary>
public static class Explosions
{
    [field: ThreadStatic] static List<Collider> Near => field ??= [];
    [field: ThreadStatic] static List<Health> Hurt => field ??= [];

    /// <summary>A shell bursts.</summary>
    /// <param name="hit">What it has hit gets all of the damage; others near it a part.</param>
    /// <param name="shooter">Nobody hurts himself.</param>
    public static void Burst(Vector3 place, float damage, Body? hit, Body? shooter)
    {
        Template.Make("Effects/Explosion", at: place);
        ImpactSounds.SmallExplosion.PlayAt(place);
        Spread(place, radius: 2.6f, damage, speed: 8, hit, shooter);
        Shake.At(place, 0.55f);
    }

    /// <summary>Something large goes off.</summary>
    public static void Blow(Vector3 place, float damage)
    {
        Template.Make("Effects/Explosion", at: place).LocalScale = new(1.5f);
        ImpactSounds.LargeExplosion.PlayAt(place);
        Spread(place, radius: 4.6f, damage, speed: 14, hit: null, shooter: null);
        Shake.At(place, 1);
    }

    static void Spread(Vector3 place, float radius, float damage, float speed, Body? hit, Body? shooter)
    {
        World.Explode(place, radius, speed, lift: 0.9f, Layer.Default);
        World.Explode(place, radius, speed * 0.4f, lift: 0.2f, Layer.Tank); // tanks are heavy
        World.FindInSphere(place, radius, Near, triggers: false);
        if (hit?.Object.Find<Health>() is { } struck)
            Hurt.Add(struck);
        foreach (var collider in Near)
            if (collider.Body is { } body && body != shooter && body.Object.Find<Health>() is { } health && !Hurt.Contains(health))
                Hurt.Add(health);
        Near.Clear();
        var hurt = Hurt.ToArray(); // who breaks may burst too
        Hurt.Clear();
        foreach (var health in hurt)
        {
            var share = 0.7f * Math.Clamp(1.3f - Vector3.Distance(place, health.Object.Position) / radius, 0, 1);
            health.Alive()?.Hurt(damage * (health.Object == hit?.Object ? 1 : share));
        }
    }
}
