/*
 * Builds a tank's stream of air bubbles and its sound, half a metre above the point where the
 * object is placed. The particles do not play at once; they and the sound are handed to a
 * WaterBubble, which has charge of both.
 */
using Game.Presentation.Audio;
using Game.Presentation.Effects;

namespace Game.Combat.Effects;

/// <summary>A tank drowns. See <see cref="WaterBubble"/> for how it starts and ends.</summary>
[Resource(ResourcePath.waterBubble)]
sealed class Bubbles : Template
{
    /// <summary>
    /// At 44 a second and lives of about two seconds, some 88 bubbles are in the water at a time.
    /// </summary>
    static readonly ParticleRecipe Air = new()
    {
        Rate = 44, Life = new(1.6f, 2.4f), Room = new(0.6f, 0.1f, 0.7f), Spread = new(0, 40), Speed = new(0.2f, 0.6f), Drag = 2, Rise = new(1.1f, 1.9f),
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xD8F2FA), Color.Hex(0xBCE6F4)], Size = new(0.07f, 0.17f), Growth = new(0.6f, 1.2f), Opacity = 0.85f,
        FadeIn = 0.05f, FadeOut = 0.1f,
    };

    protected override SceneObject Build(string name) => new(name, at: new(0, 0.5f, 0))
    {
        new Particles { Recipe = Air, PlaysAtOnce = false }.As(out var air),
        new SoundSource { Sound = BattlefieldSounds.Bubbles }.As(out var sound),
        new WaterBubble { Bubbles = air, Sound = sound },
    };
}
