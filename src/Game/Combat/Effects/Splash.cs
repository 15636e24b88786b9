/*
 * Shows and sounds a fall into water: rings on the surface, mist, a column in the middle and a
 * crown of drops around it. Build hands one sound source to WaterSplash as well. The template
 * answers to two resource names, so a change here shows under both.
 */
using Game.Presentation.Audio;
using Game.Presentation.Effects;

namespace Game.Combat.Effects;

/// <summary>Something falls into water; the object lies on its surface.</summary>
[Resource("Effects/Splash"), Resource(ResourcePath.waterSplash)]
sealed class Splash : Template
{
    /// <summary>
    /// Must stay above Crown and Mist: static fields are set in the order of the text, and a recipe
    /// made earlier would get null for its colours.
    /// </summary>
    static readonly Color[] Foam = [Color.Hex(0xFFFFFF), Color.Hex(0xD8F2FA), Color.Hex(0xBCE6F4)];

    /// <summary>Drops that rise in a crown and fall back.</summary>
    static readonly ParticleRecipe Crown = new()
    {
        Burst = 36, Jets = 12, Life = 1.2f, Spread = new(18, 34), Speed = new(7, 9), Fall = 19, IsOnWater = true,
        Colors = Foam, Size = new(0.13f, 0.19f), FadeOut = 0.1f, Wear = new(0, 0.1f),
    };

    /// <summary>
    /// Taken from Crown, so it has to come after it. Jets = 0 undoes the twelve jets, and the
    /// narrow spread sends the drops up the middle.
    /// </summary>
    static readonly ParticleRecipe Column = Crown with { Burst = 18, Jets = 0, Spread = new(0, 10), Speed = new(4, 11), Size = new(0.11f, 0.20f) };

    static readonly ParticleRecipe Mist = new()
    {
        Burst = 8, Life = new(0.4f, 0.8f), Spread = new(40, 80), Speed = new(3, 5), Drag = 5, Rise = 0.4f, IsOnWater = true,
        Colors = Foam, Size = new(0.3f, 0.5f), Growth = new(0.4f, 1.3f), Opacity = 0.7f, FadeOut = 0.9f, Wear = new(0.2f, 0.9f),
    };

    static readonly ParticleRecipe Ripple = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.9f, IsOnWater = true, Colors = [Color.White], Size = 2.2f, Growth = new(0.15f, 1), Drag = 3,
        Opacity = 0.75f, FadeOut = 0.8f, Wear = new(0.72f, 0.95f),
    };

    /// <summary>
    /// The rings start at 0, 0.18 and 0.42 and shrink from 2.2 to 1.5 to 1.0, so the later ones run
    /// inside the first. The sound source comes before WaterSplash because As fills the variable
    /// that WaterSplash takes.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Particles { Recipe = Ripple },
        new Particles { Recipe = Ripple with { Delay = 0.18f, Size = 1.5f, Opacity = 0.55f } },
        new Particles { Recipe = Ripple with { Delay = 0.42f, Size = 1.0f, Opacity = 0.45f } },
        new Particles { Recipe = Mist },
        new Particles { Recipe = Column },
        new Particles { Recipe = Crown },
        new SoundSource { Sound = BattlefieldSounds.Splash }.As(out var sound),
        new WaterSplash { Sound = sound },
    };
}
