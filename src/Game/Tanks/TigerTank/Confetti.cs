/*
 * Builds a single burst of paper scraps and quick streamers, which QuantumHEShell makes by its
 * path where it explodes.
 */
namespace Game.Tanks.TigerTank;

/// <summary>Paper of all colours that is blown up, and floats down.</summary>
[Resource(Path)]
sealed class Confetti : Template
{
    public const string Path = "Effects/Confetti";

    /// <summary>
    /// Must stay above the recipes: static fields are set in the order of the text, and they would
    /// take null from it.
    /// </summary>
    static readonly Color[] Colors = [Color.Hex(0xFF5FA8), Color.Hex(0xFFD230), Color.Hex(0x4CC9F0), Color.Hex(0x7BE052), Color.Hex(0xB05CFF), Color.White];

    static readonly ParticleRecipe Scraps = new()
    {
        Burst = 42, Life = new(0.9f, 1.9f), Room = new(0.3f), Spread = new(0, 80), Speed = new(3, 9), Drag = 4, Fall = 1.6f, Colors = Colors,
        Size = new(0.04f, 0.075f), FadeOut = 0.25f,
    };

    /// <summary>
    /// These live 0.6 at most, against 1.9 for the scraps, so they are gone while the paper still
    /// floats.
    /// </summary>
    static readonly ParticleRecipe Streamers = new()
    {
        Look = ParticleLook.Spark, Burst = 14, Life = new(0.3f, 0.6f), Spread = new(10, 85), Speed = new(7, 14), Drag = 3, Fall = 9, Colors = Colors,
        Size = 0.05f, Tail = 0.09f, Shine = 0.3f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Particles { Recipe = Scraps },
        new Particles { Recipe = Streamers },
    };
}
