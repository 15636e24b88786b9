using Game.Combat.Projectiles;
using Game.Combat.Sounds;

namespace Game.Combat.Missiles;

/// <summary>What makes one kind of missile. Its damage stands in the table of shell properties.</summary>
/// <param name="Model">What it looks like; its part "tail" is where the motor is.</param>
/// <param name="Make">Makes the component that flies it.</param>
/// <param name="Load">Makes what it carries, such as beams and small bombs.</param>
public sealed record MissileKind(Model Model, Func<BaseMissile> Make, Func<SceneObject[]>? Load = null)
{
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 3, Life = 0.8f, Colors = [Color.Hex(0xFF3B24)], Size = 1, Growth = new(1, 0.2f), FadeIn = 0.3f, FadeOut = 0.2f,
        Wear = new(0.86f, 0.7f),
    };

    /// <summary>Writes its template.</summary>
    /// <param name="name">Of its <see cref="ExplosionObjectType"/>.</param>
    public SceneObject Build(string name)
    {
        var (missile, model) = (Make(), Model.Stand());
        model.Part("tail").Add(new SoundSource { Sound = WeaponSounds.MissileFlight, PlaysAtOnce = true, Volume = 0.5f });
        var made = new SceneObject(name, layer: Layer.TankShellInit, tag: "Explosive") // beams of the enemy set it off
        {
            new NetObject(),
            new Body { IsProjectile = true, HasGravity = false },
            new SphereCollider { Radius = 0.14f },
            missile,
            new ShellPropertySetter(),
            new("look", out var look)
            {
                new SmoothMotion(),
                model,
                new("mark") { new TargetMark { Missile = missile }, new Particles { Recipe = Rings } },
            },
        };
        foreach (var part in Load?.Invoke() ?? [])
            (part.Find<Body>() == null ? look : made).Add(part); // what flies by itself leaves, the rest is seen with it
        return made;
    }
}
