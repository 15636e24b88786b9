using Game.Combat.Projectiles;

namespace Game.Combat.Bombs;

/// <summary>Builds bombs that lie about with a burning fuse, until a tank touches them or their owner sets them off.</summary>
public static class BombTemplates
{
    static readonly ParticleRecipe Fuse = Effects.Blast.Sparks with
    {
        Burst = 0,
        Rate = 26,
        Life = new(0.12f, 0.3f),
        Spread = new(0, 180),
        Speed = new(1, 2.6f),
        Size = 0.025f,
        Fall = 5,
    };

    /// <summary>Writes the template of one.</summary>
    /// <param name="name">Of its <see cref="ExplosionObjectType"/>.</param>
    /// <param name="radius">In metres.</param>
    /// <param name="bomb">Makes it what it is, and gets its model.</param>
    public static SceneObject Build(string name, float radius, Paint belly, Func<SceneObject, BaseBomb> bomb)
    {
        var model = new BombModel(radius, belly).Stand();
        model.Part("spark").Add(new Particles { Recipe = Fuse });
        model.Part("spark").Add(new Glow { Color = Effects.Blast.Gold, Radius = 0.3f });
        return new(name, layer: Layer.TankShell)
        {
            new NetObject(),
            new Body { IsKinematic = true },
            new SphereCollider { Radius = radius, Center = new(0, radius, 0), IsTrigger = true },
            bomb(model),
            new ShellPropertySetter(),
            new("look") { new SmoothMotion(), model },
        };
    }
}
