/*
 * Shows rings that close in on a swelling light. The first cue of GatherTankClips.Horn starts it
 * at the "throat" of the bell, just as the horn begins to open.
 */
namespace Game.Tanks.GatherTank;

/// <summary>The horn of the Gramophone draws in all that sounds, along the object's up.</summary>
[Resource(Path)]
sealed class Draught : Template
{
    public const string Path = "Effects/Draught";

    /// <summary>Seconds until all is quiet.</summary>
    const float Seconds = 0.7f;

    /// <summary>
    /// Growth from 1 down to 0.12 shrinks each ring from 2.4 to about 0.29, which makes it look
    /// drawn in.
    /// </summary>
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 9, Duration = Seconds - 0.25f, Life = 0.34f, IsAttached = true, Colors = [Color.Hex(0xC79BFF), Color.Hex(0xFFE2A0)], Size = 2.4f,
        Growth = new(1, 0.12f), Opacity = 0.8f, FadeIn = 0.35f, FadeOut = 0.1f, Wear = new(0.9f, 0.7f), Shine = 0.6f,
    };

    static readonly ParticleRecipe Light = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = Seconds, IsAttached = true, Colors = [Color.Hex(0xA56BFF)], Size = 1.3f, Growth = new(0.3f, 1), Opacity = 0.7f, FadeOut = 0.1f,
    };

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Rings }, new Particles { Recipe = Light } };
}
