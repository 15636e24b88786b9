using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T70;

/// <summary>Steel, and a bell from far away.</summary>
public static class T70Sounds
{
    /// <summary>A whetstone along a blade, there and back.</summary>
    public static readonly Sound Whet = new SoundEffect("6AudioSource/FX/T70/Whet", SoundKind.Thing, 1, variants: 2, make: synth => synth
        .WhiteNoise().BandPass(Line(synth.Vary(2400), 6200, 0.3f), 3).Envelope(0.04f, 0.3f)
        .Plus(synth.WhiteNoise().BandPass(Line(2800, 7200, 0.25f), 3).Envelope(0.03f, 0.3f), 1.1f, at: 0.36f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(1900), Bodies.Steel).Envelope(0, 0.5f), 0.35f, at: 0.62f)
        .Room(0.25f, 0.25f));

    /// <summary>The scythe cuts the air, and what it lets go whistles.</summary>
    public static readonly Sound Swing = new SoundEffect("6AudioSource/FX/T70/Swing", SoundKind.Thing, 1.3f, variants: 2, make: synth => synth
        .WhiteNoise().BandPass(Of(static t => 500 + 2600 * MathF.Exp(-60 * (t - 0.1f) * (t - 0.1f))), 1.2f).Envelope(0.05f, 0.22f)
        .Plus(synth.Sine(Of(static t => 2300 - 900 * t + 26 * MathF.Sin(44 * t))).Envelope(0.08f, 1.1f), 0.3f, at: 0.1f)
        .Plus(synth.Thump(300, 80, 0.03f, 0.25f), 0.8f, at: 0.08f)
        .Room(0.3f, 0.25f));

    /// <summary>One stroke of a large bell, and nothing more to say.</summary>
    public static readonly Sound Toll = new SoundEffect("6AudioSource/FX/T70/Toll", SoundKind.Blast, 2.6f, variants: 2, make: synth => synth
        .Thump(240, 44, 0.07f, 0.8f).Drive(2)
        .Plus(synth.Blast(5200, 400, 0.1f, 0.6f), 1.6f)
        .Plus(synth.Strike(3200).Ring(synth.Vary(196, 0.02f), Bodies.Steel).Envelope(0, 2.2f), 1.1f, at: 0.02f)
        .Plus(synth.Strike(3600).Ring(synth.Vary(294, 0.02f), Bodies.Steel).Envelope(0, 1.6f), 0.5f, at: 0.02f)
        .Drive(1.4f).Punch(1.4f, 0.04f).Room(0.6f, 0.35f));
}
