using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T3;

/// <summary>A surveyor at work.</summary>
public static class T3Sounds
{
    /// <summary>A mast that flies like a dart.</summary>
    public static readonly Sound Whoosh = new SoundEffect("6AudioSource/FX/T3/Whoosh", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .PinkNoise().BandPass(Of(static t => 500 + 2600 * MathF.Exp(-5 * t) * MathF.Min(1, t * 14)), 3).Envelope(0.04f, 0.6f).Gain(2)
        .Plus(synth.Clunk(460, 0.7f), 1.2f)
        .Room(0.12f, 0.15f));

    /// <summary>It sticks, and trembles.</summary>
    public static readonly Sound Plant = new SoundEffect("6AudioSource/FX/T3/Plant", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Thump(210, 70, 0.03f, 0.2f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(520), Bodies.Bar).Shape(Wave(0.7f, 0.3f, 19)).Envelope(0, 0.6f), 0.7f, at: 0.02f)
        .Room(0.15f, 0.2f));

    /// <summary>Light on silver.</summary>
    public static readonly Sound Ping = new SoundEffect("6AudioSource/FX/T3/Ping", SoundKind.Thing, 1, variants: 3, make: synth => synth
        .Chime(synth.Vary(2637, 0.03f))
        .Plus(synth.Sine(Fall(synth.Vary(5200), 2600, 0.05f)).Envelope(0.001f, 0.2f), 0.5f)
        .Echo(0.09f, 0.3f).Room(0.3f, 0.25f));
}
