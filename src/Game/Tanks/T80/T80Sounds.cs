/*
 * Synthesises the Rhino's sounds out of noise, saw waves and struck steel, and shapes them with
 * envelopes and filters. T80Clips plays them as cues of its folding, so their lengths should be
 * judged against the times there. Snort and Slam have two variants each, with pitches that pass
 * through Vary.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T80;

/// <summary>A rhino in a bad mood.</summary>
public static class T80Sounds
{
    /// <summary>Steam through a large nose, twice.</summary>
    public static readonly Sound Snort = new SoundEffect("6AudioSource/FX/T80/Snort", SoundKind.Thing, 1, variants: 2, make: synth =>
    {
        // The long breath starts at 0.2, after the 0.16 of the short one. They are joined before
        // Drive and Room, so both share one distortion and one echo.
        return Breath(0.16f).Plus(Breath(0.4f), at: 0.2f).Drive(1.6f).Room(0.12f, 0.15f);

        // Falling pink noise is the breath itself, the low saw gives it a chest, and the quiet
        // white noise adds the hiss.
        Wave Breath(float seconds) => synth.PinkNoise().BandPass(Fall(synth.Vary(900), 380, seconds), 1.4f).Envelope(0.03f, seconds).Full()
            .Plus(synth.Saw(Fall(synth.Vary(95), 62, seconds)).LowPass(500).Envelope(0.02f, seconds), 0.9f)
            .Plus(synth.WhiteNoise().HighPass(3500).Envelope(0.04f, seconds), 0.25f);
    });

    /// <summary>Two gates fall shut.</summary>
    public static readonly Sound Slam = new SoundEffect("6AudioSource/FX/T80/Slam", SoundKind.Thing, 1.1f, variants: 2, make: synth => synth
        .Thump(190, 52, 0.04f, 0.2f).Drive(2.2f).Gain(0.7f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(350), Bodies.Steel), 1)
        .Plus(synth.Strike(6000).Ring(synth.Vary(560), Bodies.Steel), 0.7f, at: 0.035f)
        .Plus(synth.Crack(1600))
        .Punch(1.2f).Room(0.25f, 0.25f));

    /// <summary>The horn begins to glow.</summary>
    public static readonly Sound Glow = new SoundEffect("6AudioSource/FX/T80/Glow", SoundKind.Thing, 0.9f, synth => synth
        .Saw(Line(70, 210, 0.6f)).LowPass(Line(300, 2600, 0.6f), 2).Shape(Of(static t => MathF.Min(1, t * 4) * MathF.Max(0, 1 - t / 0.9f)))
        .Plus(synth.Crackle(220).BandPass(3000, 1).Envelope(0.2f, 0.6f), 0.6f)
        .Room(0.15f, 0.2f));
}
