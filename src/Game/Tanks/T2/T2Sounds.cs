/*
 * Makes the two sounds that T2Template cues: Buzz as the rump rises, and Pop just after the new
 * sting shows.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T2;

/// <summary>A wasp that has been woken.</summary>
public static class T2Sounds
{
    /// <summary>It rises, and is angry.</summary>
    public static readonly Sound Buzz = new SoundEffect("6AudioSource/FX/T2/Buzz", SoundKind.Thing, 0.9f, variants: 2, make: synth =>
    {
        // Two voices close in pitch rub against each other. They are picked before the curves, so
        // each keeps its base pitch throughout.
        var (low, other) = (synth.Vary(165), synth.Vary(169));
        // The first voice climbs by 75 in half a second, from about 165 to 240. The fade ends at
        // 0.9, the length of the sound, so change both together.
        return synth.Saw(Of(t => low + 75 * MathF.Min(1, t / 0.5f) + 14 * MathF.Sin(44 * t))).BandPass(Line(700, 1900, 0.7f), 0.8f)
            .Plus(synth.Saw(Of(t => other + 77 * MathF.Min(1, t / 0.5f) + 12 * MathF.Sin(51 * t))).LowPass(2600), 0.6f)
            .Shape(Of(static t => MathF.Min(1, t * 9) * MathF.Min(1, (0.9f - t) * 8) * (0.8f + 0.2f * MathF.Sin(150 * t))))
            .Drive(1.5f).Room(0.08f, 0.12f);
    });

    /// <summary>A new sting pops out.</summary>
    public static readonly Sound Pop = new SoundEffect("6AudioSource/FX/T2/Pop", SoundKind.Thing, 0.4f, variants: 2, make: synth => synth
        .Sine(Line(synth.Vary(240), 720, 0.07f)).Envelope(0.004f, 0.16f)
        .Plus(synth.Strike(4000).Ring(synth.Vary(620), Bodies.Wood).Envelope(0, 0.1f), 0.6f, at: 0.05f)
        .Room(0.08f, 0.1f));
}
