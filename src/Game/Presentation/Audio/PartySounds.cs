/*
 * Builds each sound from a recipe that runs on a synth: layers are joined with Plus, shaped by
 * envelopes or by curves over the time t, and finished with Room. The recipes with three variants
 * take base values from synth.Vary, while the other two use fixed numbers.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What one hears at a birthday party.</summary>
public static class PartySounds
{
    /// <summary>
    /// A crack, a falling thump and a brief puff of filtered noise make one bang, because none of
    /// them is delayed with an "at".
    /// </summary>
    public static readonly Sound Pop = new SoundEffect("6AudioSource/Party/Pop", SoundKind.Hit, 0.5f, variants: 3, make: synth => synth
        .Crack(synth.Vary(2600)).Gain(1.6f)
        .Plus(synth.Thump(430, 140, 0.012f, 0.09f), 0.9f)
        .Plus(synth.WhiteNoise().BandPass(synth.Vary(1700), 0.8f).Envelope(0.001f, 0.06f), 1.2f)
        .Room(0.2f, 0.2f));

    /// <summary>Somebody has let go of a balloon, and it flutters through the room.</summary>
    public static readonly Sound Flutter = new SoundEffect("6AudioSource/Party/Flutter", SoundKind.Thing, 1.7f, variants: 3, make: synth =>
    {
        // Drawn once, outside the curves, so that pitch and filter below sway at the same rate.
        var (low, rate) = (synth.Vary(170, 0.1f), synth.Vary(2.6f, 0.2f));
        // Swings by 30 percent round a falling middle: with low at 170 that is 195.5 at the start
        // and about 80 at 1.7 seconds.
        var pitch = Of(t => low * (1 + 0.3f * MathF.Sin(MathF.Tau * rate * t)) * (1.15f - 0.4f * t));
        // The filter's centre moves between 500 and 1500, highest when the pitch's swing is.
        return synth.Saw(pitch).BandPass(Of(t => 1000 + 500 * MathF.Sin(MathF.Tau * rate * t)), 0.9f)
            .Plus(synth.PinkNoise().BandPass(2400, 0.8f), 0.9f)
            .Shape(Puffs(38, 1.6f)).Envelope(0.02f, 0.22f, 1.05f).Full().Room(0.15f, 0.12f);
    });

    /// <summary>A needle is torn across a record.</summary>
    public static readonly Sound Needle = new SoundEffect("6AudioSource/Party/Needle", SoundKind.Thing, 0.8f, synth => synth
        .WhiteNoise().BandPass(Of(static t => 700 + 3800 * MathF.Abs(MathF.Sin(13 * MathF.Sqrt(t)))), 2.4f).Envelope(0.004f, 0.3f, 0.06f).Full()
        .Plus(synth.Saw(Fall(900, 130, 0.07f)).LowPass(2400).Envelope(0.003f, 0.16f), 0.5f)
        .Plus(synth.Clunk(420, 0.6f), 0.7f, at: 0.3f)
        .Room(0.15f, 0.12f));

    /// <summary>Somebody has put something under the cushion.</summary>
    public static readonly Sound Cushion = new SoundEffect("6AudioSource/Party/Cushion", SoundKind.Thing, 0.8f, variants: 3, make: synth =>
    {
        var low = synth.Vary(88, 0.15f);
        // Sags while it wobbles seven times a second: with low at 88 the middle goes from 110 to
        // about 61 at 0.8 seconds.
        return synth.Saw(Of(t => low * (1.25f - 0.7f * t + 0.1f * MathF.Sin(MathF.Tau * 7 * t)))).BandPass(520, 0.7f)
            .Plus(synth.PinkNoise().BandPass(900, 1), 0.5f)
            .Shape(Puffs(26, 2.5f)).Envelope(0.01f, 0.16f, 0.28f).Full().Room(0.1f, 0.1f);
    });

    /// <summary>A paper snake rolls out of a whistle.</summary>
    public static readonly Sound Blower = new SoundEffect("6AudioSource/Party/Blower", SoundKind.Thing, 1, synth => synth
        .Square(Of(static t => 370 + 130 * Math.Min(1, t * 5) - 60 * Math.Max(0, t - 0.45f))).BandPass(1500, 0.8f).LowPass(5000)
        .Shape(Of(static t => 0.7f + 0.3f * MathF.Sin(MathF.Tau * 41 * t))).Envelope(0.02f, 0.12f, 0.5f).Full()
        .Room(0.2f, 0.15f));
}
