namespace Game.Combat.Effects;

/// <summary>A gun fires along the object's forward.</summary>
[Resource("Effects/Muzzle")]
sealed class Muzzle : Template
{
    static readonly ParticleRecipe Tongue = new()
    {
        Look = ParticleLook.Flame, Burst = 1, Life = 0.1f, IsAttached = true, Direction = Vector3.UnitZ,
        Colors = [Color.Hex(0xFF9A2E)], Size = 0.5f, Length = 2.3f, Growth = new(0.85f, 1.1f), FadeOut = 0.7f, Shine = 1,
    };

    static readonly ParticleRecipe Petals = Tongue with { Burst = 6, Spread = new(50, 78), Size = 0.21f, Length = new(0.7f, 1), Life = new(0.07f, 0.1f) };

    static readonly ParticleRecipe Glare = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.12f, IsAttached = true, Colors = [Color.Hex(0xFF9A40)], Size = 1.4f, Opacity = 0.65f, FadeOut = 1,
    };

    static readonly ParticleRecipe Core = Glare with { Life = 0.08f, Colors = [Blast.Cream], Size = 0.4f, Opacity = 0.9f };

    static readonly ParticleRecipe Smoke = new()
    {
        Burst = 10, Life = new(0.4f, 0.95f), Direction = Vector3.UnitZ, Spread = new(0, 26), Speed = new(1.5f, 8), Drag = 6, Rise = 0.5f,
        Colors = [Color.Hex(0xF1E9DC), Color.Hex(0xDDD2C4)], Size = new(0.24f, 0.42f), Growth = new(0.35f, 1.25f), FadeOut = 0.8f, Wear = new(0.08f, 0.9f),
    };

    static readonly ParticleRecipe Sparks = Blast.Sparks with
    {
        Burst = 7,
        Life = new(0.15f, 0.3f),
        Direction = Vector3.UnitZ,
        Spread = new(5, 22),
        Speed = new(9, 16),
        Size = 0.03f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC893), Strength = 3.4f, Radius = 4.5f, Seconds = 0.14f },
        new Particles { Recipe = Glare },
        new Particles { Recipe = Tongue },
        new Particles { Recipe = Petals },
        new Particles { Recipe = Core },
        new Particles { Recipe = Smoke },
        new Particles { Recipe = Sparks },
    };
}
