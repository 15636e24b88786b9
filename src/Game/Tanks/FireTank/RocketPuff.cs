using Game.Combat.Effects;

namespace Game.Tanks.FireTank;

/// <summary>One of the rockets of the Dragon on its way up, along the object's forward. Its smoke draws the leap into the air.</summary>
[Resource(Path)]
sealed class RocketPuff : Template
{
    public const string Path = "Effects/RocketPuff";

    /// <summary>Seconds for which it burns.</summary>
    const float Burning = 0.55f;

    static readonly ParticleRecipe Flame = RocketFlame.Recipe with { Duration = Burning, Rate = 55, Size = new(0.15f, 0.24f), Length = new(1, 1.9f) };

    static readonly ParticleRecipe Light = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = Burning, IsAttached = true, Colors = [Blast.Orange], Size = 0.8f, Opacity = 0.6f, FadeOut = 0.3f,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        RatePerMetre = 4, Duration = Burning, Life = new(0.7f, 1.2f), Room = new(0.06f), Direction = Vector3.UnitZ, Spread = new(0, 30), Speed = new(1, 3), Drag = 3,
        Colors = [Color.Hex(0xE9E2D6), Color.Hex(0xCFC6B8)], Size = new(0.2f, 0.32f), Growth = new(0.5f, 1.6f), Opacity = 0.9f, Heat = new(0.05f, 0.16f), Wear = new(0.1f, 0.95f),
    };

    protected override SceneObject Build(string name) => new(name, turn: new(25, 0, 0))
    {
        new EndsItself(),
        new Particles { Recipe = Light },
        new Particles { Recipe = Flame },
        new Particles { Recipe = Smoke },
    };
}
