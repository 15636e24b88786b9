using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T1500;

/// <summary>What the Ice-Cream Van sounds like: everybody comes running, or had better not.</summary>
public static class T1500Sounds
{
    /// <summary>Two bars out of a tin horn on the roof.</summary>
    public static readonly Sound Tune = new SoundEffect("6AudioSource/FX/T1500/Tune", SoundKind.Thing, 3, synth => synth
        .Chimes(0.15f, 784, 1047, 1319, 1047, 880, 1175, 1397, 1175, 988, 784, 880, 988, 1047, 1568, 1047)
        .Plus(synth.Chimes(0.6f, 523, 587, 494, 523), 0.7f)
        .Drive(1.5f).Room(0.2f, 0.2f));

    /// <summary>Something soft, cold and heavy lands in a cone.</summary>
    public static readonly Sound Plop = new SoundEffect("6AudioSource/FX/T1500/Plop", SoundKind.Thing, 0.4f, variants: 2, make: synth => synth
        .Thump(520, 130, 0.05f, 0.16f)
        .Plus(synth.PinkNoise().LowPass(900).Envelope(0.004f, 0.12f), 0.8f));

    /// <summary>All of it comes down at once.</summary>
    public static readonly Sound Splat = new SoundEffect("6AudioSource/FX/T1500/Splat", SoundKind.Blast, 2, variants: 2, make: synth => synth
        .Thump(260, 52, 0.07f, 0.45f).Drive(2)
        .Plus(synth.Blast(3200, 380, 0.1f, 0.4f), 1.6f)
        .Plus(synth.PinkNoise().BandPass(Fall(1500, 420, 0.2f), 1.6f).Shape(Wave(0.6f, 0.4f, 21)).Envelope(0.01f, 0.25f), 0.8f, at: 0.04f)
        .Plus(synth.Chimes(0.06f, 1568, 1319, 1047), 0.3f, at: 0.12f)
        .Drive(1.6f).Punch(1.4f, 0.04f).Room(0.4f, 0.25f));
}
