using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T1501;

/// <summary>A bird that cannot fly, and makes up for it.</summary>
public static class T1501Sounds
{
    /// <summary>The head catches up.</summary>
    public static readonly Sound Peck = new SoundEffect("6AudioSource/FX/T1501/Peck", SoundKind.Thing, 0.2f, variants: 4, make: synth => synth
        .Thump(synth.Vary(820), 430, 0.012f, 0.06f)
        .Plus(synth.WhiteNoise().BandPass(2400, 2).Envelope(0.001f, 0.02f), 0.4f));

    /// <summary>What a bird thinks of that.</summary>
    public static readonly Sound Spit = new SoundEffect("6AudioSource/FX/T1501/Spit", SoundKind.Weapon, 0.7f, variants: 4, make: synth => synth
        .Thump(synth.Vary(310), 62, 0.035f, 0.2f).Drive(2).Gain(0.6f)
        .Plus(synth.Blast(3600, 420, 0.05f, 0.16f), 0.7f)
        .Plus(synth.Saw(Fall(synth.Vary(1150), 620, 0.08f)).BandPass(1300, 2).Envelope(0.004f, 0.3f), 4)
        .Punch(1.3f).Room(0.2f, 0.2f));

    /// <summary>A beak of steel meets armour.</summary>
    public static readonly Sound Hit = new SoundEffect("6AudioSource/FX/T1501/Hit", SoundKind.Hit, 0.6f, variants: 3, make: synth => synth
        .Thump(420, 130, 0.02f, 0.12f)
        .Plus(synth.Strike(6000).Ring(synth.Vary(740), Bodies.Steel), 1.1f)
        .Plus(synth.Crack(2600), 0.7f)
        .Punch(1.2f).Room(0.12f, 0.18f));

    /// <summary>Rubber that is asked for more than it likes to give: higher and higher, for as long as the neck can be stretched.</summary>
    public static readonly Sound Stretch = new SoundEffect("6AudioSource/FX/T1501/Stretch", SoundKind.Thing, 5, synth => synth
        .Saw(Line(95, 330, 4)).BandPass(Line(420, 1900, 4), 3.2f).Shape(Of(static t => (0.25f + 0.15f * t) * (0.55f + 0.45f * MathF.Sin(MathF.Tau * (7 + 3 * t) * t))))
        .Plus(synth.Crackle(Line(30, 260, 4)).BandPass(Line(900, 2600, 4), 2), 0.7f)
        .Plus(synth.Thump(300, 700, 0.1f, 0.2f), 0.8f)
        .Room(0.1f, 0.12f));

    /// <summary>It snaps back, and the arm whips after it.</summary>
    public static readonly Sound Whip = new SoundEffect("6AudioSource/FX/T1501/Whip", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Saw(Fall(synth.Vary(900), 120, 0.05f)).LowPass(2600, 1.5f).Envelope(0.002f, 0.16f)
        .Plus(synth.WhiteNoise().BandPass(Line(500, 3200, 0.3f), 1.2f).Shape(Of(static t => t < 0.3f ? t * t * 11 : MathF.Exp((0.3f - t) / 0.04f))), 0.8f, at: 0.05f)
        .Plus(synth.Thump(260, 80, 0.03f, 0.25f).Drive(1.8f), 1, at: 0.36f)
        .Room(0.12f, 0.15f));

    /// <summary>Somebody pumps up a new ball.</summary>
    public static readonly Sound Pump = new SoundEffect("6AudioSource/FX/T1501/Pump", SoundKind.Thing, 0.7f, synth => synth
        .WhiteNoise().BandPass(Line(700, 2100, 0.3f), 2).Envelope(0.05f, 0.16f)
        .Plus(synth.WhiteNoise().BandPass(Line(900, 2700, 0.2f), 2).Envelope(0.04f, 0.14f), 0.9f, at: 0.2f)
        .Plus(synth.Thump(340, 150, 0.03f, 0.2f), 1.1f, at: 0.42f));
}
