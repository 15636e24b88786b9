/*
 * Builds a short burst from a flash and three particle recipes, all in violet and gold with some
 * white. The recipes are static and shared by all bursts, while Build makes new components for
 * each one.
 */
namespace Game.Tanks.PuppetTank;

/// <summary>A jester has landed on somebody's roof: stars in the colours of its dress.</summary>
[Resource(Path)]
sealed class Caught : Template
{
    public const string Path = "Effects/Caught";

    /// <summary>
    /// These must stay above the recipes: static initialisers run in textual order, and the recipes
    /// copy the colours as they are at that moment.
    /// </summary>
    static readonly Color Violet = Color.Hex(0xB05CFF), Gold = Color.Hex(0xFFD25A);

    static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Flame, Burst = 10, Life = new(0.14f, 0.24f), Spread = new(45, 95), Colors = [Violet, Gold, Color.White],
        Size = new(0.16f, 0.26f), Length = new(0.9f, 1.7f), Shine = 0.8f,
    };

    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Spark, Burst = 30, Life = new(0.4f, 0.8f), Spread = new(10, 85), Speed = new(4, 10), Drag = 3, Fall = 8,
        Colors = [Gold, Violet, Color.White], Size = 0.05f, Tail = 0.05f, Shine = 0.9f, FadeOut = 0.4f,
    };

    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.4f, Colors = [Violet], Size = 2.2f, Growth = new(0.2f, 1), Drag = 6, Opacity = 0.85f, FadeOut = 1,
        Wear = new(0.7f, 0.93f), Shine = 0.5f,
    };

    /// <summary>
    /// The sparks live longest, up to 0.8 seconds, against 0.4 for the ring, 0.25 for the flash and
    /// 0.24 for the stars, so they decide how long the burst is seen.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Violet, Strength = 3, Radius = 4.5f, Seconds = 0.25f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Sparks },
        new Particles { Recipe = Ring },
    };
}
