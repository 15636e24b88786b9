/*
 * Builds the burst of light, sparks and flying clovers that T200Template sets off with the cue at
 * which the last leaf lands. The particle recipes are shared by the instances that Build makes,
 * and EndsItself goes in beside them.
 */
namespace Game.Tanks.T200;

/// <summary>All four leaves of the Clover are golden: a ring of light, and clovers for everybody.</summary>
[Resource(Path)]
sealed class Jackpot : Template
{
    public const string Path = "Effects/Jackpot";

    /// <summary>
    /// Must stay above the recipes: static fields are set in the order of the text, and Ring and
    /// Glare index this array while they are being made.
    /// </summary>
    static readonly Color[] Golden = [Color.Hex(0xFFE27A), Color.Hex(0xFFC83C), Color.White];

    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.4f, IsAttached = true, Colors = [Golden[0]], Size = 2.1f, Growth = new(0.2f, 1), Drag = 5,
        Opacity = 0.9f, FadeOut = 1, Wear = new(0.7f, 0.93f), Shine = 0.7f,
    };

    static readonly ParticleRecipe Coins = new()
    {
        Look = ParticleLook.Spark, Burst = 26, Life = new(0.3f, 0.7f), Spread = new(15, 80), Speed = new(3, 8), Drag = 2, Fall = 12,
        Colors = Golden, Size = 0.04f, Tail = 0.04f, Shine = 1, FadeOut = 0.5f,
    };

    static readonly ParticleRecipe Glare = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.3f, IsAttached = true, Colors = [Golden[1]], Size = 1.5f, Opacity = 0.7f, FadeOut = 1,
    };

    /// <summary>
    /// Clovers.Shapes makes its two meshes at the first use on a thread, so this debris shares them
    /// with CloverTrail there.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Golden[0], Strength = 2.5f, Radius = 4, Seconds = 0.25f },
        new Particles { Recipe = Ring },
        new Particles { Recipe = Glare },
        new Particles { Recipe = Coins },
        new Debris { Shapes = Clovers.Shapes, Count = 10, Speed = new(3, 5.5f), Spread = new(20, 60), Size = new(1, 1.5f), Life = new(0.7f, 1.1f) },
    };
}
