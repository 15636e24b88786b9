/*
 * Builds the effect that ClusterBallisticMissile and Type3AntiAircraftShell choose through
 * ExplosionFXPath when they open in the air, instead of their usual explosion. A flash, a puff and
 * confetti each go off once, with a sound.
 */
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Presentation.Effects;

namespace Game.Combat.Clusters;

/// <summary>A carrier opens in the air: a pop, and confetti. It is near the camera, and hides nothing of the battle below.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class ClusterBurst : Template
{
    /// <summary>
    /// Carriers ask for the effect by this name, which also ends its resource path.
    /// </summary>
    public const string Name = "ClusterBurst";

    static readonly ParticleRecipe Confetti = new()
    {
        Burst = 40, Life = new(0.5f, 1.1f), Spread = new(0, 180), Speed = new(2, 7), Drag = 3.5f, Fall = 3,
        Colors = [Color.Hex(0xFFCB2E), Color.Hex(0xF59CB4), Color.Hex(0x7CC8F0), Color.Hex(0x86E84A), Color.White],
        Size = new(0.05f, 0.09f), FadeOut = 0.3f, Wear = new(0, 0.2f),
    };

    /// <summary>
    /// Gone within 0.5 seconds, while the confetti lasts up to 1.1.
    /// </summary>
    static readonly ParticleRecipe Puff = new()
    {
        Burst = 10, Life = new(0.25f, 0.5f), Spread = new(0, 180), Speed = new(1, 3), Drag = 5,
        Colors = [Color.White, Color.Hex(0xFFF1D0)], Size = new(0.2f, 0.34f), Growth = new(0.5f, 1.4f), Opacity = 0.7f, FadeOut = 0.8f, Wear = new(0.1f, 0.9f),
    };

    /// <summary>
    /// PooledFX comes last because it takes the puff and the sound made above it.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Particles { Recipe = Puff }.As(out var puff),
        new Particles { Recipe = Confetti },
        new Particles { Recipe = Blast.Light with { Size = 1.2f, Life = 0.15f, Colors = [Blast.Cream] } },
        new SoundSource { Sound = WeaponSounds.Mortar }.As(out var pop),
        new PooledFX { particleSystemCpnt = puff, audioSource = pop },
    };
}
