using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.FireTank;

/// <summary>What the Dragon sounds like: leather, rockets, and a fire in its throat.</summary>
public static class FireTankSounds
{
    /// <summary>Two beats of great wings.</summary>
    public static readonly Sound Wings = new SoundEffect("6AudioSource/FX/FireTank/Wings", SoundKind.Thing, 0.6f, variants: 2, make: synth => synth
        .PinkNoise().BandPass(Fall(900, 220, 0.07f), 0.9f).Envelope(0.05f, 0.12f).Plus(synth.Thump(150, 60, 0.05f, 0.12f), 0.7f, at: 0.05f)
        .Plus(synth.PinkNoise().BandPass(Fall(1200, 260, 0.06f), 0.9f).Envelope(0.04f, 0.14f), 1.2f, at: 0.17f)
        .Plus(synth.Thump(170, 55, 0.05f, 0.16f), 0.9f, at: 0.2f)
        .Room(0.15f, 0.15f));

    /// <summary>Two rockets that have been waiting for this: they whistle like fireworks, one above the other.</summary>
    public static readonly Sound Rockets = new SoundEffect("6AudioSource/FX/FireTank/Rockets", SoundKind.Weapon, 1.4f, variants: 2, make: synth => synth
        .Thump(240, 58, 0.05f, 0.25f).Drive(2)
        .Plus(synth.PinkNoise().BandPass(Line(500, 2400, 0.3f), 0.7f).Envelope(0.01f, 0.35f, 0.1f), 1.2f)
        .Drive(1.6f).Punch(1, 0.03f)
        .Plus(synth.Thump(300, 80, 0.03f, 0.15f).Drive(2), 0.9f, at: 0.13f)
        .Plus(synth.Sine(Line(synth.Vary(620), 1500, 0.5f)).Drive(2).Envelope(0.04f, 0.7f, 0.1f), 0.5f)
        .Plus(synth.Sine(Line(synth.Vary(1150), 2900, 0.5f)).Drive(2).Envelope(0.04f, 0.7f, 0.1f), 0.5f, at: 0.13f)
        .Room(0.3f, 0.2f));

    /// <summary>It draws breath.</summary>
    public static readonly Sound Breath = new SoundEffect("6AudioSource/FX/FireTank/Breath", SoundKind.Thing, 0.6f, variants: 2, make: synth => synth
        .PinkNoise().BandPass(Line(500, 2600, 0.42f), 2.2f).Shape(Of(static t => MathF.Min(1, t / 0.38f) * MathF.Max(0, MathF.Min(1, (0.46f - t) * 20))))
        .Plus(synth.Saw(Line(60, 96, 0.42f)).LowPass(420).Shape(Of(static t => t < 0.44f ? t : 0)), 0.9f));

    /// <summary>A furnace with its door open.</summary>
    public static readonly Sound Flames = new SoundEffect("6AudioSource/FX/FireTank/Flames", SoundKind.Thing, 1, isLoop: true, make: synth => synth
        .PinkNoise().LowPass(Wave(900, 240, 7), 0.8f).Gain(1.6f)
        .Plus(synth.PinkNoise().BandPass(2400, 0.6f).Shape(Wave(0.7f, 0.3f, 13)), 0.8f)
        .Plus(synth.Saw(48).LowPass(160), 0.5f)
        .Drive(1.8f));

    /// <summary>Something too hot to swallow.</summary>
    public static readonly Sound Hiccup = new SoundEffect("6AudioSource/FX/FireTank/Hiccup", SoundKind.Thing, 0.4f, variants: 3, make: synth => synth
        .Saw(Line(synth.Vary(170), 420, 0.07f)).BandPass(900, 1.2f).Envelope(0.006f, 0.06f)
        .Plus(synth.PinkNoise().HighPass(1800).Envelope(0.01f, 0.12f), 0.4f, at: 0.07f)
        .Room(0.1f, 0.15f));
}
