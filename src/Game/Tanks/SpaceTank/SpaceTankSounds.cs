/*
 * Makes the saucer's sounds from formulas over time in seconds, laying further tones, noise and
 * thumps over the first with Plus. In Exchange one sine climbs from 300 to 1800 and the other
 * falls from 1800 to 400, both within a quarter of a second; they cross near 0.13, so the thump
 * comes at 0.12. Whirr beats 11 times a second at first and 0.8 times at its end. It fades out at
 * three seconds, the default explosionTime of SpaceBomb, so the two lengths belong together.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.SpaceTank;

/// <summary>What visitors sound like.</summary>
public static class SpaceTankSounds
{
    /// <summary>Two change places: one tone climbs, the other falls, and where they meet it pops.</summary>
    public static readonly Sound Exchange = new SoundEffect("6AudioSource/FX/SpaceTank/Exchange", SoundKind.Thing, 1.5f, variants: 2, make: synth => synth
        .Sine(Of(static t => 300 + 1500 * MathF.Min(1, t * 4) + 30 * MathF.Sin(55 * t))).Envelope(0.01f, 0.9f)
        .Plus(synth.Sine(Of(static t => 1800 - 1400 * MathF.Min(1, t * 4) + 20 * MathF.Sin(48 * t))).Envelope(0.01f, 0.9f), 0.8f)
        .Plus(synth.PinkNoise().BandPass(Line(5200, 500, 0.5f), 1.4f).Envelope(0.02f, 0.7f), 1.3f)
        .Plus(synth.Thump(330, 70, 0.04f, 0.35f), 1.4f, at: 0.12f)
        .Echo(0.11f, 0.3f).Room(0.4f, 0.3f));

    /// <summary>A bomb spins, slower and slower.</summary>
    public static readonly Sound Whirr = new SoundEffect("6AudioSource/FX/SpaceTank/Whirr", SoundKind.Thing, 3, synth => synth
        .Sine(Of(static t => 760 - 190 * t)).Shape(Of(static t => 0.5f + 0.5f * MathF.Sin(MathF.Tau * (11 * t - 1.7f * t * t))))
        .Plus(synth.Saw(Of(static t => 190 - 45 * t)).LowPass(900), 0.35f)
        .Shape(Of(static t => MathF.Min(1, t * 12) * MathF.Min(1, (3 - t) * 9))));

    /// <summary>Its gun: a ray from a film that is older than all who play, and wobbles.</summary>
    public static readonly Sound Ray = new SoundEffect("6AudioSource/FX/SpaceTank/Ray", SoundKind.Weapon, 0.7f, variants: 4, make: synth => synth
        .Square(Fall(synth.Vary(1500, 0.08f), 170, 0.07f), 0.35f).LowPass(Fall(7000, 900, 0.1f), 1.2f).Envelope(0.001f, 0.4f).Gain(1.5f)
        .Plus(synth.Thump(430, 105, 0.022f, 0.16f), 0.7f)
        .Plus(synth.Blast(8000, 900, 0.05f, 0.12f), 0.6f)
        .Plus(synth.Crack(2600))
        .Drive(1.5f).Punch(1)
        .Plus(synth.Sine(Wave(synth.Vary(620), 130, 13)).Envelope(0.03f, 0.6f), 0.8f, at: 0.05f)
        .Echo(0.07f, 0.2f).Room(0.15f, 0.2f));

    /// <summary>Hello.</summary>
    public static readonly Sound Chirp = new SoundEffect("6AudioSource/FX/SpaceTank/Chirp", SoundKind.Thing, 0.5f, variants: 3, make: synth =>
    {
        // Taken once for both tones, so that the second starts at one and a half times the first
        // in each variant, such as 1350 over 900. Two calls could give two pitches that do not
        // fit.
        var low = synth.Vary(900);
        return synth.Sine(Of(t => low + 500 * MathF.Sin(26 * t) + 600 * t)).Envelope(0.02f, 0.3f)
            .Plus(synth.Sine(Of(t => 1.5f * low + 700 * MathF.Sin(26 * t))).Envelope(0.02f, 0.25f), 0.4f)
            .Room(0.2f, 0.2f);
    });
}
