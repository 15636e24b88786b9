/*
 * Builds a short burst of rings that fly ahead along Z, widen and fade. The dish sends it from its
 * feed, and RemoteControl makes one at each missile that answers.
 */
namespace Game.Tanks.T40;

/// <summary>Rings that leave a dish, as one draws radio waves.</summary>
[Resource(Path)]
sealed class Signal : Template
{
    public const string Path = "Effects/Signal";

    /// <summary>
    /// About four rings: 8 a second for 0.5 seconds.
    /// </summary>
    static readonly ParticleRecipe Waves = new()
    {
        Look = ParticleLook.Ring, Rate = 8, Duration = 0.5f, Life = 0.7f, Direction = Vector3.UnitZ, Speed = 4, Colors = [Color.Hex(0xFFCB2E), Color.Hex(0xFFF3B0)],
        Size = 0.25f, Growth = new(1, 4), FadeIn = 0.1f, FadeOut = 0.6f, Wear = new(0.8f, 0.9f), Shine = 0.5f,
    };

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Waves } };
}
