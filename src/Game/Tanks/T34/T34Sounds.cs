using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T34;

/// <summary>What a backpacker has with him.</summary>
public static class T34Sounds
{
    /// <summary>A drum catches fire.</summary>
    public static readonly Sound Fuel = new SoundEffect("6AudioSource/FX/T34/Fuel", SoundKind.Thing, 1.2f, variants: 2, make: synth => synth
        .Thump(220, 70, 0.05f, 0.2f).Drive(2).Gain(0.8f)
        .Plus(synth.PinkNoise().BandPass(Fall(2400, 500, 0.6f), 0.8f).Envelope(0.03f, 0.9f), 2)
        .Plus(synth.Strike(5000).Ring(synth.Vary(520), Bodies.Steel), 0.5f)
        .Room(0.2f, 0.2f));

    /// <summary>A wrench at work.</summary>
    public static readonly Sound Wrench = new SoundEffect("6AudioSource/FX/T34/Wrench", SoundKind.Thing, 0.6f, variants: 3, make: synth => synth
        .Beat(5, static (tooth, hit) => hit.Strike(7000).Ring(1100 + tooth * 40, Bodies.Steel).Envelope(0, 0.05f))
        .Plus(synth.Chime(synth.Vary(1568)), 0.6f, at: 0.35f)
        .Room(0.12f, 0.15f));

    /// <summary>A vacuum cleaner runs.</summary>
    public static readonly Sound Vacuum = new SoundEffect("6AudioSource/FX/T34/Vacuum", SoundKind.Thing, 4, synth => synth
        .Saw(Line(60, 190, 0.7f)).LowPass(900).Gain(0.5f)
        .Plus(synth.PinkNoise().BandPass(Line(500, 1900, 0.7f), 1), 0.9f)
        .Shape(Of(static t => MathF.Min(1, t * 3) * MathF.Min(1, (4 - t) * 3)))
        .Room(0.15f, 0.15f));

    /// <summary>Air goes down a tube, and bubbles come up.</summary>
    public static readonly Sound Gurgle = new SoundEffect("6AudioSource/FX/T34/Gurgle", SoundKind.Thing, 2, synth => synth
        .Bubbles(40, 300).Plus(synth.PinkNoise().BandPass(420, 2).Shape(Wave(0.5f, 0.4f, 1.5f)), 0.4f));
}
