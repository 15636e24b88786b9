/*
 * Builds an effect in which a glow gives warning, then a jet and sparks burst out together, and
 * thin smoke follows. Nothing here runs the sequence: Build only assembles parts, and each
 * recipe's Delay, counted from Warning, sets its turn. The static recipes are shared by all
 * eruptions built.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>Light comes up in a hole, then fire and crumbs of cheese, and it smokes for a while.</summary>
[Resource("Effects/Eruption")]
sealed class Eruption : Template
{
    /// <summary>Seconds for which one sees it come.</summary>
    public const float Warning = 0.3f;

    /// <summary>
    /// Has no Delay, and outlives Warning by 0.25 s, so the glow still fades while the jet breaks
    /// out.
    /// </summary>
    static readonly ParticleRecipe Dawn = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = Warning + 0.25f, Colors = [Color.Hex(0xFFC050)], Size = 2.6f, Growth = new(0.2f, 1), FadeIn = 0.5f, FadeOut = 0.3f, Shine = 1,
    };

    /// <summary>
    /// A burst of 12, then 110 a second for 0.3 s: about 45 in all, the last gone by 1.9 s.
    /// </summary>
    static readonly ParticleRecipe Jet = new()
    {
        Delay = Warning, Burst = 12, Rate = 110, Duration = 0.3f, Life = new(0.6f, 1.3f), Room = new(0.8f, 0, 0.8f), Spread = new(0, 9), Speed = new(6, 15), Drag = 2.6f, Rise = new(0.6f, 1.4f),
        Colors = [Color.Hex(0xFFF1CC), Color.Hex(0xE9CE98), Color.Hex(0xC9A87C)], Size = new(0.3f, 0.65f), Growth = new(0.5f, 1.7f), Heat = new(0.15f, 0.4f), Wear = new(0.05f, 0.9f),
    };

    static readonly ParticleRecipe Sparks = new()
    {
        Delay = Warning, Look = ParticleLook.Spark, Burst = 26, Life = new(0.5f, 1.1f), Spread = new(0, 22), Speed = new(8, 17), Drag = 1.6f, Fall = 9,
        Colors = [Color.Hex(0xFFE08A), Color.Hex(0xFF9A3C)], Size = 0.05f, Shine = 1, FadeOut = 0.6f,
    };

    /// <summary>
    /// Starts at 0.7 s, when Jet's last crumbs still fly, and emits until 4.7 s; the last puff ends
    /// by 6.3 s.
    /// </summary>
    static readonly ParticleRecipe Smoulder = new()
    {
        Delay = Warning + 0.4f, Rate = 7, Duration = 4, Life = new(0.9f, 1.6f), Room = new(0.7f, 0, 0.7f), Rise = new(0.9f, 1.6f),
        Colors = [Color.Hex(0xE8DCC8), Color.Hex(0xBFB2A6)], Size = new(0.2f, 0.4f), Growth = new(0.5f, 1.8f), Opacity = 0.7f, FadeIn = 0.15f, Wear = new(0.1f, 0.9f),
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC070), Strength = 2.2f, Radius = 6, Seconds = 0.7f },
        new("mouth", at: new(0, 0.1f, 0))
        {
            new Particles { Recipe = Dawn },
            new Particles { Recipe = Jet },
            new Particles { Recipe = Sparks },
            new Particles { Recipe = Smoulder },
        },
    };
}
