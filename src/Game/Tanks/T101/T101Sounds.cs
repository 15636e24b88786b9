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

    /// <summary>A clock that is in a hurry.</summary>
    public static readonly Sound Tick = new SoundEffect("6AudioSource/FX/T101/Tick", SoundKind.Thing, 0.12f, variants: 2, make: synth => synth
        .Strike(7000).Ring(synth.Vary(1900, 0.02f), Bodies.Wood).Envelope(0, 0.07f)
        .Plus(synth.Strike(5000).Ring(3100, Bodies.Steel).Envelope(0, 0.05f), 0.4f));

    /// <summary>Iron finds its magnet.</summary>
    public static readonly Sound Magnet = new SoundEffect("6AudioSource/FX/T101/Magnet", SoundKind.Thing, 0.6f, make: synth => synth
        .Saw(Line(70, 190, 0.3f)).LowPass(Line(300, 1500, 0.3f), 2).Drive(2).Envelope(0.05f, 0.45f)
        .Plus(synth.Clunk(620, 0.6f), 1.2f, at: 0.3f));

    /// <summary>A small voice, and not an anxious one.</summary>
    public static readonly Sound Squeak = new SoundEffect("6AudioSource/FX/T101/Squeak", SoundKind.Thing, 0.3f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(1500), 2700, 0.09f)).Drive(1.6f).Envelope(0.01f, 0.12f)
        .Plus(synth.Sine(Fall(synth.Vary(2700), 1900, 0.1f)).Drive(1.5f).Envelope(0.01f, 0.13f), 0.8f, at: 0.12f)
        .Room(0.08f, 0.12f));
}
