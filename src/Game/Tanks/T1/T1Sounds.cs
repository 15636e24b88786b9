using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T1;

/// <summary>A car in a hurry.</summary>
public static class T1Sounds
{
    /// <summary>Both exhausts cough, and the engine howls up through a gear.</summary>
    public static readonly Sound Backfire = new SoundEffect("6AudioSource/FX/T1/Backfire", SoundKind.Thing, 1.1f, variants: 2, make: synth => synth
        .Thump(320, 90, 0.02f, 0.16f).Drive(2)
        .Plus(synth.Blast(6000, 900, 0.04f, 0.2f), 1.2f)
        .Plus(synth.Thump(280, 80, 0.02f, 0.16f).Drive(2), 0.8f, at: 0.09f)
        .Plus(synth.Saw(Line(synth.Vary(110), synth.Vary(330), 0.75f)).BandPass(Line(500, 1500, 0.75f), 0.8f).Drive(2.4f).Shape(Of(t => MathF.Min(1, t * 8) * MathF.Max(0, 1 - t))), 0.9f)
        .Room(0.15f, 0.15f));

    /// <summary>Rubber that does not want to stop.</summary>
    public static readonly Sound Squeal = new SoundEffect("6AudioSource/FX/T1/Squeal", SoundKind.Thing, 0.7f, variants: 2, make: synth => synth
        .Saw(Fall(synth.Vary(1450), 980, 0.35f)).BandPass(Fall(1700, 1150, 0.3f), 3)
        .Plus(synth.Saw(Fall(synth.Vary(1490), 1010, 0.35f)).BandPass(Fall(2300, 1500, 0.3f), 3), 0.7f)
        .Plus(synth.PinkNoise().BandPass(2600, 1.2f), 0.5f)
        .Envelope(0.03f, 0.6f, hold: 0.15f));
}
