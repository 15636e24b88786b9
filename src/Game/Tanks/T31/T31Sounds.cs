using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T31;

/// <summary>What the Snow Globe sounds like: a glass that nobody breaks.</summary>
public static class T31Sounds
{
    /// <summary>The globe swells, and chimes.</summary>
    public static readonly Sound Swell = new SoundEffect("6AudioSource/FX/T31/Swell", SoundKind.Thing, 1.2f, synth => synth
        .Sine(Line(330, 990, 0.4f)).Envelope(0.2f, 0.5f).Gain(0.5f)
        .Plus(synth.WhiteNoise().BandPass(Line(900, 5200, 0.4f), 2).Envelope(0.25f, 0.35f), 0.35f)
        .Plus(synth.Chimes(0.07f, 1568, 1976, 2349), 0.7f, at: 0.3f)
        .Room(0.4f, 0.35f));

    /// <summary>Something strikes thick glass.</summary>
    public static readonly Sound Ping = new SoundEffect("6AudioSource/FX/T31/Ping", SoundKind.Hit, 0.9f, variants: 3, make: synth => synth
        .Strike(14000).Ring(synth.Vary(1870), Bodies.Bar).Full()
        .Plus(synth.Chime(synth.Vary(2800)), 0.4f)
        .Plus(synth.Thump(260, 120, 0.02f, 0.12f), 0.5f)
        .Room(0.35f, 0.3f));
}
