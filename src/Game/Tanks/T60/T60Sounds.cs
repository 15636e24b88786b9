using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T60;

/// <summary>Paper, and chewing gum.</summary>
public static class T60Sounds
{
    /// <summary>Someone turns the crank of a gumball machine, and balls rattle down.</summary>
    public static readonly Sound Crank = new SoundEffect("6AudioSource/FX/T60/Crank", SoundKind.Thing, 0.8f, variants: 2, make: synth => synth
        .Beat(7, (tooth, hit) => hit.Strike(6000).Ring(700 + tooth * 70, Bodies.Steel).Envelope(0, 0.06f))
        .Plus(synth.Beat(14, (_, hit) => hit.Strike(5000).Ring(hit.Vary(1500, 0.3f), Bodies.Wood).Envelope(0, 0.05f)), 0.5f, at: 0.1f)
        .Room(0.08f, 0.1f));

    /// <summary>A cheek lets go: a missile is off.</summary>
    public static readonly Sound Spit = new SoundEffect("6AudioSource/FX/T60/Spit", SoundKind.Weapon, 0.5f, variants: 2, make: synth => synth
        .Sine(Line(synth.Vary(260), 900, 0.06f)).Envelope(0.003f, 0.14f)
        .Plus(synth.Thump(420, 130, 0.03f, 0.16f), 0.9f)
        .Plus(synth.PinkNoise().LowPass(2600).Envelope(0.002f, 0.1f), 0.8f)
        .Drive(1.3f).Room(0.12f, 0.12f));

    /// <summary>A bubble as large as a tank: it creaks, and pops, and everything sticks.</summary>
    public static readonly Sound Pop = new SoundEffect("6AudioSource/FX/T60/Pop", SoundKind.Thing, 1.2f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(190), 520, 0.17f)).Envelope(0.03f, 0.17f).Gain(0.5f)
        .Plus(synth.Thump(540, 90, 0.03f, 0.3f).Drive(2), 1.2f, at: 0.17f)
        .Plus(synth.Blast(6000, 700, 0.05f, 0.25f), 1.5f, at: 0.17f)
        .Plus(synth.PinkNoise().BandPass(Fall(1400, 420, 0.2f), 1.8f).Shape(Wave(0.6f, 0.4f, 17)).Envelope(0.01f, 0.4f), 1, at: 0.22f)
        .Drive(1.4f).Punch(1.2f, 0.03f).Room(0.25f, 0.2f));
}
