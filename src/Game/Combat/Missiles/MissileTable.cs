using Game.Combat.Projectiles;
using Game.Combat.Sounds;

namespace Game.Combat.Missiles;

/// <summary>Builds the missiles of one family of launchers. Their kinds are the rows.</summary>
abstract class MissileTable : TemplateTable<MissileKind>
{
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 3, Life = 0.8f, Colors = [Color.Hex(0xFF3B24)], Size = 1, Growth = new(1, 0.2f), FadeIn = 0.3f, FadeOut = 0.2f, Wear = new(0.86f, 0.7f),
    };

    protected override SceneObject Build(string name, MissileKind row)
    {
        var missile = row.Make();
        var model = row.Model.Stand();
        model.Part("tail").Add(new SoundSource { Sound = WeaponSounds.MissileFlight, PlaysAtOnce = true, Volume = 0.5f });
        var made = new SceneObject(name, layer: Layer.TankShellInit)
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
        foreach (var part in row.Load?.Invoke() ?? [])
            (part.Find<Body>() == null ? look : made).Add(part);
        return made;
    }
}
