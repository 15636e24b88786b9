using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>Guns in the side of a hull.</summary>
public static class SideSounds
{
    /// <summary>A lid flips up, and a gun runs out on wooden wheels.</summary>
    public static readonly Sound Port = new SoundEffect("6AudioSource/FX/Sides/Port", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Clunk(470, 0.8f)
        .Plus(synth.PinkNoise().BandPass(Line(260, 420, 0.2f), 2).Shape(Of(static t => MathF.Min(1, t * 20) * MathF.Max(0, 1 - t / 0.24f))), 0.6f, at: 0.05f)
        .Plus(synth.Strike(3500).Ring(synth.Vary(300), Bodies.Wood).Envelope(0, 0.14f), 1, at: 0.26f)
        .Room(0.08f, 0.1f));

    /// <summary>Rails that fill with power until they let go.</summary>
    public static readonly Sound Hum = new SoundEffect("6AudioSource/FX/Sides/Hum", SoundKind.Thing, 1, synth => synth
        .Saw(Line(80, 330, 0.93f)).LowPass(Line(400, 3600, 0.93f), 1.6f)
        .Plus(synth.Sine(Line(320, 1320, 0.93f)), 0.25f)
        .Shape(Of(static t => t * t * 1.2f * MathF.Min(1, MathF.Max(0, 0.95f - t) * 30))));
}
