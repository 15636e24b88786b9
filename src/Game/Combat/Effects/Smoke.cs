/*
 * Burns steadily instead of bursting: smoke, flames and embers each have a Rate and set no
 * Duration, so the recipes here name no end, and the effect has to be stopped through its
 * EndsItself.
 */
namespace Game.Combat.Effects;

/// <summary>A damaged tank burns a little. It goes on until <see cref="EndsItself.Stop"/>.</summary>
[Resource("Effects/Smoke")]
sealed class Smoke : Template
{
    /// <summary>
    /// Rate times life gives the load: 11 a second that live 1.9 seconds on average make about 21
    /// puffs at once.
    /// </summary>
    public static readonly ParticleRecipe Column = new()
    {
        Rate = 11, Life = new(1.4f, 2.4f), Room = new(0.15f, 0, 0.15f), Spread = new(0, 30), Speed = new(0.4f, 0.9f), Drag = 1.2f, Rise = new(1.3f, 2.1f),
        Colors = [Color.Hex(0x454749), Color.Hex(0x5E6163), Color.Hex(0x7E8182)],
        Size = new(0.42f, 0.62f), Growth = new(0.35f, 1.7f), Opacity = 0.8f, FadeIn = 0.1f, FadeOut = 0.6f, Wear = new(0.08f, 0.9f),
    };

    public static readonly ParticleRecipe Flames = new()
    {
        Look = ParticleLook.Flame, Rate = 12, Life = new(0.3f, 0.5f), Room = new(0.25f, 0.05f, 0.25f), Spread = new(0, 18), Rise = 0.6f,
        Colors = [Color.Hex(0xFF6A14), Color.Hex(0xFF8A1E)], Size = new(0.12f, 0.18f), Length = new(0.45f, 0.8f), Growth = new(1, 0.6f), FadeIn = 0.2f,
        FadeOut = 0.5f,
    };

    /// <summary>
    /// Burst = 0 and a Rate turn the sparks into a steady trickle; Fall = 0 with a Rise lets them
    /// drift up instead of dropping.
    /// </summary>
    static readonly ParticleRecipe Embers = Blast.Sparks with
    {
        Burst = 0,
        Rate = 4,
        Life = new(0.5f, 0.9f),
        Spread = new(0, 35),
        Speed = new(1.5f, 3),
        Drag = 1,
        Rise = 0.6f,
        Fall = 0,
        Size = 0.025f,
        Tail = 0.06f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Particles { Recipe = Column },
        new Particles { Recipe = Flames },
        new Particles { Recipe = Embers },
    };
}
