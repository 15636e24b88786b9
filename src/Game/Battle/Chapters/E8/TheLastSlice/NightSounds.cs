using Engine.Sounds.Making;

namespace Game.Battle.Chapters.E8;

/// <summary>What one hears of the house when all toys are still.</summary>
static class NightSounds
{
    /// <summary>Somebody large comes along the corridor.</summary>
    public static readonly Sound Step = new SoundEffect("6AudioSource/Levels/Step", SoundKind.Thing, 0.9f, variants: 2, make: static synth => synth
        .Thump(synth.Vary(200, 0.06f), 70, 0.04f, 0.2f).Drive(1.6f).Gain(0.8f)
        .Plus(synth.Strike(1800).Ring(synth.Vary(270, 0.08f), Bodies.Wood).Full(), 1, at: 0.01f)
        .Plus(synth.PinkNoise().BandPass(600, 0.8f).Envelope(0.005f, 0.14f), 0.6f)
        .Room(0.45f, 0.4f));

    /// <summary>A latch, and hinges that want oil.</summary>
    public static readonly Sound Door = new SoundEffect("6AudioSource/Levels/Door", SoundKind.Thing, 0.8f, variants: 1, make: static synth => synth
        .Strike(3200).Ring(540, Bodies.Steel).Envelope(0, 0.08f).Full().Gain(0.6f)
        .Plus(synth.Saw(Curve.Line(92, 138, 0.7f)).BandPass(Curve.Line(700, 1100, 0.7f), 5).Envelope(0.2f, 0.5f), 0.5f, at: 0.12f)
        .Room(0.4f, 0.35f));

    /// <summary>The switch of a lamp: its lever gives a little, and clacks over; the bulb sings.</summary>
    public static readonly Sound Switch = new SoundEffect("6AudioSource/Levels/Switch", SoundKind.Thing, 0.7f, variants: 2, make: static synth => synth
        .Strike(5000).Ring(synth.Vary(1300, 0.05f), Bodies.Wood).Full().Gain(0.4f)
        .Plus(synth.Clunk(480, 0.6f), at: 0.06f)
        .Plus(synth.Chime(synth.Vary(2640)), 0.25f, at: 0.07f)
        .Room(0.25f, 0.2f));
}
