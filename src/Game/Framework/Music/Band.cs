/*
 * Defines each instrument as a recipe: a Play function that builds one note from a synth, given
 * its pitch in hertz and its length in seconds. The staves of Accompaniment and Songs name these
 * fields. Blown instruments shape their envelope by the length, while Glockenspiel and Plucked
 * ignore it and die away by themselves. Those marked IsDrum ignore the pitch too, so their staves
 * hold hits instead of steps.
 */
using Engine.Sounds.Composing;
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Framework.Music;

/// <summary>The toys that play all music of the game. Their gains are balanced: the melody leads, the drums lie well below it.</summary>
static class Band
{
    /// <summary>Those of a string that is plucked near one end; the higher, the sooner they are gone.</summary>
    static readonly Partial[] Overtones =
        [.. Enumerable.Range(1, 16).Select(n => new Partial(n, MathF.Sin(n * 0.7f) / MathF.Pow(n, 0.8f), 0.75f / (1 + n * 0.3f)))];

    /// <summary>
    /// The overtones are no whole multiples of the pitch, which makes it sound like metal: at 440
    /// Hz the second lies near 1213 Hz and is gone in a third of the time.
    /// </summary>
    public static readonly Instrument Glockenspiel = new(Gain: 0.26f, Side: 0.35f, Room: 0.3f, Ring: 1.4f, Octave: 1, Play: (synth, hertz, _) => synth
        .Click().LowPass(14000).Full().Ring(hertz, new(1, 1, 1.5f), new(2.756f, 0.22f, 0.5f), new(5.404f, 0.1f, 0.2f), new(8.93f, 0.04f, 0.07f))
        .Plus(synth.WhiteNoise().BandPass(6500).Envelope(0, 0.03f), 0.12f));

    /// <summary>A string of a violin, pulled with a finger.</summary>
    public static readonly Instrument Plucked = new(Gain: 0.42f, Side: -0.35f, Room: 0.22f, Ring: 0.7f, Play: (synth, hertz, _) => synth
        .Click().Ring(hertz, Overtones)
        .Plus(synth.WhiteNoise().BandPass(2200, 0.6f).Envelope(0, 0.03f), 0.3f));

    /// <summary>
    /// Each note slides up from 3 % too low and starts bright, then the filter closes from 14 to 5
    /// times the pitch. The envelope gets three quarters of the length, so repeated notes stay
    /// apart.
    /// </summary>
    public static readonly Instrument Tuba = new(Gain: 0.38f, Side: 0.05f, Room: 0.08f, Ring: 0.2f, Octave: -2, Play: (synth, hertz, seconds) => synth
        .Saw(Fall(hertz * 0.97f, hertz, 0.015f)).LowPass(Fall(hertz * 14, hertz * 5, 0.1f), 1).HighPass(100)
        .Envelope(0.015f, 0.16f, seconds * 0.75f));

    /// <summary>
    /// A note of 1000 Hz starts at 965 and is nearly true after a few hundredths of a second. The
    /// vibrato grows for a third of a second, then swings between 993 and 1007 almost six times a
    /// second.
    /// </summary>
    public static readonly Instrument Whistle = new(Gain: 0.2f, Side: -0.1f, Room: 0.35f, Ring: 0.2f, Octave: 1, Play: (synth, hertz, seconds) => synth
        .Sine(Of(t => hertz * (1 - 0.035f * MathF.Exp(-t / 0.02f) + 0.007f * Math.Min(1, t * 3) * MathF.Sin(36 * t))))
        .Plus(synth.Sine(hertz * 2), 0.08f)
        .Plus(synth.WhiteNoise().BandPass(hertz, 12), 0.35f)
        .Plus(synth.WhiteNoise().HighPass(5000), 0.03f)
        .Envelope(0.025f, 0.18f, seconds * 0.85f));

    /// <summary>
    /// Fall goes upwards here: the filter opens from 2 to 7 times the pitch, so the tone starts
    /// dull. The vibrato needs half a second to reach its 0.4 %, so short notes stay nearly
    /// straight.
    /// </summary>
    public static readonly Instrument Clarinet = new(Gain: 0.19f, Side: 0.3f, Room: 0.28f, Ring: 0.2f, Play: (synth, hertz, seconds) => synth
        .Square(Of(t => hertz * (1 + 0.004f * Math.Min(1, t * 2) * MathF.Sin(32 * t)))).LowPass(Fall(hertz * 2, hertz * 7, 0.04f))
        .Envelope(0.02f, 0.14f, seconds * 0.85f));

    /// <summary>Two players, a little out of tune with each other.</summary>
    public static readonly Instrument Horn = new(Gain: 0.16f, Side: -0.25f, Room: 0.3f, Ring: 0.25f, Play: (synth, hertz, seconds) => synth
        .Saw(hertz * 0.998f).Plus(synth.Saw(hertz * 1.003f)).LowPass(Fall(hertz * 2, hertz * 6, 0.04f))
        .Envelope(0.025f, 0.2f, seconds * 0.85f));

    public static readonly Instrument Snare = new(Gain: 0.72f, Side: 0.12f, Room: 0.18f, Ring: 0.2f, IsDrum: true, Play: (synth, _, _) => synth
        .Sine(Fall(360, 200, 0.01f)).Envelope(0, 0.09f)
        .Plus(synth.WhiteNoise().BandPass(3600, 0.5f).Envelope(0, 0.15f), 1.2f)
        .Plus(synth.WhiteNoise().BandPass(7000, 0.8f).Envelope(0, 0.11f), 0.6f));

    public static readonly Instrument Drum = new(Gain: 0.95f, Side: 0, Room: 0.06f, Ring: 0.35f, IsDrum: true, Play: (synth, _, _) => synth
        .Sine(Fall(210, 78, 0.025f)).Envelope(0.001f, 0.22f)
        .Plus(synth.WhiteNoise().LowPass(3500).Envelope(0, 0.025f), 0.6f));

    public static readonly Instrument HighBlock = Block(1180, gain: 0.55f, side: -0.5f), LowBlock = Block(850, gain: 0.6f, side: -0.45f);

    public static readonly Instrument Shaker = new(Gain: 0.42f, Side: 0.5f, Room: 0.08f, Ring: 0.1f, IsDrum: true, Play: (synth, _, _) => synth
        .WhiteNoise().BandPass(6500, 0.8f).Envelope(0.01f, 0.07f));

    public static readonly Instrument Cymbal = new(Gain: 0.26f, Side: 0.3f, Room: 0.25f, Ring: 1.1f, IsDrum: true, Play: (synth, _, _) => synth
        .WhiteNoise().HighPass(4500).LowPass(10000).Envelope(0.001f, 1.1f));

    /// <summary>
    /// The pitch comes from the argument, not from the stave, whose note is ignored. The overtone
    /// follows it: 1180 Hz brings one near 3033 Hz.
    /// </summary>
    static Instrument Block(float hertz, float gain, float side) => new(gain, side, Room: 0.25f, Ring: 0.15f, IsDrum: true, Play: (synth, _, _) => synth
        .Click().LowPass(12000).Full().Ring(hertz, new(1, 1, 0.12f), new(2.57f, 0.4f, 0.06f)));
}
