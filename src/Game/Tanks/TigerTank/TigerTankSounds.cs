using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.TigerTank;

/// <summary>A circus: a tiger, fire, and party poppers.</summary>
public static class TigerTankSounds
{
    /// <summary>A hoop flies, and hums as it tumbles.</summary>
    public static readonly Sound Toss = new SoundEffect("6AudioSource/FX/TigerTank/Toss", SoundKind.Thing, 1, variants: 2, make: synth => synth
        .PinkNoise().BandPass(Line(450, 1900, 0.8f), 1.4f).Shape(Wave(0.6f, 0.4f, 7)).Envelope(0.08f, 0.8f).Gain(1.8f)
        .Plus(synth.Strike(4000).Ring(synth.Vary(620), Bodies.Bar).Shape(Wave(0.6f, 0.4f, 7)).Envelope(0, 0.7f), 0.5f)
        .Room(0.2f, 0.2f));

    /// <summary>A match is struck, and it catches fire.</summary>
    public static readonly Sound Ignite = new SoundEffect("6AudioSource/FX/TigerTank/Ignite", SoundKind.Thing, 1.4f, variants: 2, make: synth => synth
        .WhiteNoise().BandPass(Line(1800, 4200, 0.16f), 2).Shape(Puffs(70, 2)).Envelope(0.02f, 0.1f, 0.12f).Full().Gain(0.6f)
        .Plus(synth.PinkNoise().LowPass(Of(static t => 300 + 2400 * MathF.Exp(-4 * t)), 0.9f).Shape(Wave(0.65f, 0.35f, 11)).Envelope(0.05f, 1).Full(), 1.1f, at: 0.16f)
        .Plus(synth.Crackle(Line(160, 30, 1)).BandPass(2600, 1).Envelope(0.1f, 1), 0.8f, at: 0.16f)
        .Room(0.25f, 0.2f));

    /// <summary>From now on things can leap: a cymbal.</summary>
    public static readonly Sound Open = new SoundEffect("6AudioSource/FX/TigerTank/Open", SoundKind.Thing, 1.5f, synth => synth
        .Strike(9000).Ring(415, Bodies.Steel).Full()
        .Plus(synth.WhiteNoise().HighPass(5200).Envelope(0.004f, 0.9f), 0.5f)
        .Plus(synth.Chimes(0.06f, 784, 1047, 1319), 0.6f)
        .Room(0.4f, 0.3f));

    /// <summary>Something has leapt through.</summary>
    public static readonly Sound Leap = new SoundEffect("6AudioSource/FX/TigerTank/Leap", SoundKind.Hit, 0.8f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(420), 1900, 0.16f)).Envelope(0.01f, 0.2f)
        .Plus(synth.PinkNoise().BandPass(Line(700, 4200, 0.18f), 1.3f).Envelope(0.03f, 0.3f), 1.3f)
        .Plus(synth.Chime(synth.Vary(1568)), 0.4f, at: 0.1f)
        .Room(0.3f, 0.25f));

    /// <summary>It crouches, and growls.</summary>
    public static readonly Sound Growl = new SoundEffect("6AudioSource/FX/TigerTank/Growl", SoundKind.Thing, 1.3f, variants: 2, make: synth => synth
        .Saw(Of(static t => 78 + 46 * MathF.Sin(MathF.PI * MathF.Min(1, t / 1.2f)) + 5 * MathF.Sin(170 * t))).Drive(2)
        .BandPass(Of(static t => 420 + 560 * MathF.Sin(MathF.PI * MathF.Min(1, t / 1.2f))), 1.1f)
        .Shape(Wave(0.65f, 0.35f, 27)).Envelope(0.14f, 0.9f, 0.2f).Gain(2)
        .Plus(synth.PinkNoise().BandPass(900, 0.9f).Shape(Wave(0.5f, 0.5f, 27)).Envelope(0.2f, 0.9f), 0.7f)
        .Drive(1.4f).Room(0.25f, 0.2f));

    /// <summary>A shot full of paper, which flutters down.</summary>
    public static readonly Sound Popper = new SoundEffect("6AudioSource/FX/TigerTank/Popper", SoundKind.Weapon, 0.7f, variants: 4, make: synth => synth
        .Thump(620, 170, 0.016f, 0.16f).Drive(1.7f)
        .Plus(synth.WhiteNoise().BandPass(Fall(3800, 900, 0.05f), 1).Envelope(0.001f, 0.22f), 1.8f)
        .Plus(synth.Sine(Line(synth.Vary(880), 1500, 0.12f)).Envelope(0.004f, 0.18f), 0.8f)
        .Plus(synth.Crack(3000))
        .Drive(1.3f).Punch(1)
        .Plus(synth.PinkNoise().BandPass(Line(3600, 2200, 0.5f), 1.2f).Shape(Puffs(21, 4)).Envelope(0.06f, 0.6f).Full(), 0.9f, at: 0.06f)
        .Room(0.15f, 0.2f));
}
