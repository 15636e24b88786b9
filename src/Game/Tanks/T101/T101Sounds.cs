using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T101;

/// <summary>What a mouse and its deck sound like.</summary>
public static class T101Sounds
{
    /// <summary>Springs that have waited for this.</summary>
    public static readonly Sound Boing = new SoundEffect("6AudioSource/FX/T101/Boing", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Saw(Fall(synth.Vary(150), 330, 0.5f)).BandPass(Wave(700, 420, 17), 2.5f).Drive(2).Envelope(0.004f, 0.75f)
        .Plus(synth.Sine(Wave(210, 46, 17)).Envelope(0.004f, 0.7f), 0.9f)
        .Plus(synth.Clunk(300, 0.9f), 0.8f)
        .Room(0.15f, 0.15f));

    /// <summary>A small voice, and not an anxious one.</summary>
    public static readonly Sound Squeak = new SoundEffect("6AudioSource/FX/T101/Squeak", SoundKind.Thing, 0.3f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(1500), 2700, 0.09f)).Drive(1.6f).Envelope(0.01f, 0.12f)
        .Plus(synth.Sine(Fall(synth.Vary(2700), 1900, 0.1f)).Drive(1.5f).Envelope(0.01f, 0.13f), 0.8f, at: 0.12f)
        .Room(0.08f, 0.12f));
}
