/*
 * Carries a shot from the muzzle to its end, which comes in one of three ways: a contact, the
 * surface of water, or the end of its lifetime. Build makes the scene object with its body,
 * collider and trail; from then on the callbacks decide. Contact and timeout deal damage through
 * Explosions.Burst, water does not, and each of them finishes with End.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Effects;
using Game.Combat.Sounds;

namespace Game.Battlefield.Trial;

/// <summary>Flies straight on and bursts at the first thing it meets.</summary>
public sealed class Shell : Component, IContactListener, ITriggerListener
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.09f;

    /// <summary>Seconds until it bursts by itself.</summary>
    const float Life = 1.4f;

    /// <summary>
    /// Set by End and checked by both listeners, so that a shell touching two things bursts only
    /// once.
    /// </summary>
    bool isOver;

    public required float Damage { get; init; }
    public required Body Shooter { get; init; }

    /// <param name="shooter">It passes through this one.</param>
    public static SceneObject Build(Vector3 from, Vector3 velocity, float damage, Body shooter)
    {
        var body = new Body { IsProjectile = true, HasGravity = false, Velocity = velocity };
        // The shell starts at the gun, so without this it could burst on its own tank.
        body.Ignore(shooter);
        return new("shell", at: from, layer: Layer.TankShell)
        {
            body,
            new SphereCollider { Radius = Radius },
            new ShellTrail { Radius = Radius },
            new Shell { Damage = damage, Shooter = shooter },
        };
    }

    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (isOver)
            return;
        var (point, normal, other) = (contact.Point, contact.Normal, contact.Other);
        if (other.Object.FindAbove<Terrain>()?.FindStuff(point, normal) is { } stuff)
            SoundOf(stuff).PlayAt(point);
        else
            Template.Make("Effects/Hit", at: point, turn: Space.Degrees(Space.Look(normal)));
        // Starts 0.1 m off the surface, on the side the shell came from. Other.Body may be null,
        // as for plain ground; then nobody takes the full damage and those nearby get their share
        // by distance.
        Explosions.Burst(point + normal * 0.1f, Damage, other.Body, Shooter);
        End();
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (isOver || other.Object.Layer != Layer.Water)
            return;
        // Lifts the splash to the top of the water's bounds, as the shell may already be below it.
        var place = Object.Position with { Y = other.Bounds.Max.Y };
        Template.Make("Effects/Splash", at: place);
        ImpactSounds.WaterExplosion.PlayAt(place);
        World.Explode(place, 2.5f, 4, lift: 1);
        Shake.At(place, 0.3f);
        End();
    }

    protected override void OnStart() => After(Life, () =>
    {
        Explosions.Burst(Object.Position, Damage, hit: null, Shooter);
        End();
    });

    void End()
    {
        isOver = true;
        Object.Destroy();
    }

    static Sound SoundOf(Stuff stuff) => stuff is Stuff.Brick or Stuff.Stone ? ImpactSounds.Brick : ImpactSounds.Earth;
}
