using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T4;

/// <summary>A dragonfly the size of a dog.</summary>
public static class T4Sounds
{
    /// <summary>Four rotors that are never quite in tune.</summary>
    public static readonly Sound Rotors = new SoundEffect("6AudioSource/FX/T4/Rotors", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Saw(146).Plus(synth.Saw(149), 0.8f).Plus(synth.Saw(293), 0.4f).LowPass(Wave(1300, 350, 12), 1.5f)
        .Plus(synth.PinkNoise().BandPass(1900, 0.9f), 0.5f)
        .Shape(Wave(0.82f, 0.18f, 24)));

    /// <summary>It wakes up: wings out, and a blink.</summary>
    public static readonly Sound Wake = new SoundEffect("6AudioSource/FX/T4/Wake", SoundKind.Thing, 0.6f, variants: 2, make: synth => synth
        .Saw(Line(synth.Vary(60), synth.Vary(150), 0.4f)).LowPass(Line(400, 1800, 0.4f), 1.5f).Shape(Of(static t => MathF.Min(1, t * 6) * MathF.Max(0, 1 - t / 0.6f)))
        .Plus(synth.Chimes(0.08f, 1760, 2349), 0.5f, at: 0.08f)
        .Room(0.1f, 0.15f));
}
