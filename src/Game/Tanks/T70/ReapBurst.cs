/*
 * Builds the effect that T70_Missile names as its explosion: flash, shock, star, smoke, sparks,
 * ghosts, a mark on the ground and a bell, all begun together. The parts keep their own times,
 * from the flash with 0.4 seconds to the mark with 8.
 */
using Game.Combat.Effects;
using Game.Presentation.Effects;

namespace Game.Tanks.T70;

/// <summary>A violet blade sweeps round where the missile has hit, and little ghosts rise out of the smoke.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class ReapBurst : Template
{
    public const string Name = "ReapBurst";

    static readonly Color Violet = Color.Hex(0xA86BFF), Pale = Color.Hex(0xE2CCFF), Night = Color.Hex(0x473F58);

    static readonly ParticleRecipe Smoke = new()
    {
        Burst = 18, Life = new(0.5f, 1), Spread = new(50, 90), Speed = new(4, 10), Drag = 5, Rise = 0.4f,
        Colors = [Night, Color.Hex(0x5E5476), Color.Hex(0x7A6E94)], Size = new(0.4f, 0.7f), Growth = new(0.5f, 1.5f), FadeOut = 0.7f, Wear = new(0.05f, 0.9f),
    };

    /// <summary>
    /// Copies the common sparks and changes only their number, colours, speed and spread, so a
    /// change to Blast.Sparks shows here too.
    /// </summary>
    static readonly ParticleRecipe Sparks = Blast.Sparks with { Burst = 40, Colors = [Violet, Pale, Color.White], Speed = new(8, 17), Spread = new(10, 88) };

    /// <summary>
    /// The smoke and the bell are caught in variables as they are added, so PooledFX, which takes
    /// both, must stay below them. The ghosts have an object to themselves because they add their
    /// models to it; the last of them is gone after 0.25 + 2 * 0.18 + 1.7 = 2.31 seconds.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Flash { Color = Violet, Strength = 5, Radius = 9, Seconds = 0.4f },
        new Particles { Recipe = Blast.Shock with { Size = 5, Colors = [Violet] } },
        new("heart", at: new(0, 0.4f, 0))
        {
            new Particles { Recipe = Blast.Star with { Colors = [Pale], Length = new(2.4f, 4) } },
            new Particles { Recipe = Smoke }.As(out var smoke),
            new Particles { Recipe = Sparks },
        },
        new("ghosts") { new Ghosts() },
        new Decal { Color = Color.Hex(0x2C2638, 0.75f), Size = new(3.6f, 3.6f), Softness = 0.5f, Seconds = 8, Reach = 1.2f, FadeIn = 0.05f },
        new SoundSource { Sound = T70Sounds.Toll }.As(out var toll),
        new PooledFX { particleSystemCpnt = smoke, audioSource = toll },
    };
}
