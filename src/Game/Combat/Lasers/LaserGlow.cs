using Game.Combat.Effects;
using Game.Presentation.Effects;

namespace Game.Combat.Lasers;

/// <summary>
/// Where a beam ends: matter glows, spits sparks and smokes, and the ground keeps a burnt line. Its recipes are white and hot, whatever the colour of the beam.
/// </summary>
[Resource("2FX/LaserGlow")]
sealed class LaserGlow : Template
{
    static readonly ParticleRecipe Heat = new()
    {
        Look = ParticleLook.Glow, Rate = 30, Life = 0.1f, IsAttached = true, Colors = [Blast.Cream, Blast.Gold], Size = new(0.5f, 0.85f), Opacity = 0.5f,
        FadeOut = 1,
    };

    static readonly ParticleRecipe Sparks = Blast.Sparks with
    {
        Burst = 0,
        Rate = 34,
        Life = new(0.2f, 0.5f),
        Speed = new(3, 8),
        Size = 0.03f,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        Rate = 9, Life = new(0.5f, 1), Spread = new(0, 40), Speed = new(0.3f, 0.8f), Drag = 2, Rise = new(0.8f, 1.4f),
        Colors = [Color.Hex(0xD8D4CC), Color.Hex(0xB9B6B0)], Size = new(0.14f, 0.24f), Growth = new(0.4f, 1.6f), Opacity = 0.6f, FadeIn = 0.1f, FadeOut = 0.6f,
        Wear = new(0.1f, 0.9f),
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new Particles { Recipe = Heat }.As(out var heat),
        new Particles { Recipe = Sparks },
        new Particles { Recipe = Smoke },
        new PointLight { Color = Blast.Cream, Strength = 1.8f, Radius = 3.5f },
        new GroundTrail { Width = 0.5f, Seconds = 6 },
        new PooledFX { particleSystemCpnt = heat },
    };
}
