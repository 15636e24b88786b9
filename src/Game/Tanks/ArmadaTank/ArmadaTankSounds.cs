using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.ArmadaTank;

/// <summary>What the Galleon sounds like: a ship with bad intentions.</summary>
public static class ArmadaTankSounds
{
    /// <summary>A blade is let go: it rings, and is gone.</summary>
    public static readonly Sound Release = new SoundEffect("6AudioSource/FX/ArmadaTank/Release", SoundKind.Thing, 1.1f, variants: 2, make: synth => synth
        .Strike(9000).Ring(synth.Vary(1150), Bodies.Steel).Gain(0.9f)
        .Plus(synth.WhiteNoise().BandPass(Line(1800, 7500, 0.35f), 3).Shape(Of(static t => MathF.Min(1, t * 9) * MathF.Max(0, 1 - t / 0.5f))), 1.1f)
        .Plus(synth.Clunk(330, 0.8f), 0.8f)
        .Room(0.25f, 0.25f));

    /// <summary>Two strokes of the ship's bell: all hands to the guns.</summary>
    public static readonly Sound Bell = new SoundEffect("6AudioSource/FX/ArmadaTank/Bell", SoundKind.Thing, 1.4f, synth => synth
        .Chime(980).Plus(synth.Strike(8000).Ring(980, Bodies.Steel), 0.5f)
        .Plus(synth.Chime(980).Plus(synth.Strike(8000).Ring(980, Bodies.Steel), 0.5f), 0.9f, at: 0.24f)
        .Room(0.35f, 0.3f));
}
