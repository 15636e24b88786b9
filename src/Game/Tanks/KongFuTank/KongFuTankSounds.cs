using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.KongFuTank;

/// <summary>What the Wooden Fighter sounds like: wood, on whatever is there.</summary>
public static class KongFuTankSounds
{
    /// <summary>A wooden fist on a tin tank.</summary>
    public static readonly Sound Knock = new SoundEffect("6AudioSource/FX/KongFuTank/Knock", SoundKind.Hit, 0.5f, variants: 4, make: synth => synth
        .Strike(7000).Ring(synth.Vary(430, 0.12f), Bodies.Wood).Full()
        .Plus(synth.Strike(6000).Ring(synth.Vary(760, 0.1f), Bodies.Steel).Envelope(0, 0.25f).Full(), 1.1f)
        .Plus(synth.Thump(240, 90, 0.025f, 0.14f), 0.8f)
        .Plus(synth.Crack(2600), 0.4f)
        .Drive(1.5f).Room(0.1f, 0.12f));

    /// <summary>The last blow of a move, with all his weight.</summary>
    public static readonly Sound Smash = new SoundEffect("6AudioSource/FX/KongFuTank/Smash", SoundKind.Hit, 1, variants: 2, make: synth => synth
        .Strike(10000).Ring(synth.Vary(610, 0.08f), Bodies.Wood).Full()
        .Plus(synth.Strike(9000).Ring(synth.Vary(910, 0.08f), Bodies.Wood).Full(), 0.8f)
        .Plus(synth.Strike(9000).Ring(synth.Vary(1240, 0.08f), Bodies.Steel).Envelope(0, 0.4f).Full(), 0.55f)
        .Plus(synth.Thump(330, 120, 0.03f, 0.22f), 0.6f)
        .Plus(synth.Crack(2400), 1.2f)
        .Plus(synth.Debris(300, 1100, 0.5f), 0.25f, at: 0.05f)
        .Drive(1.3f).Room(0.15f, 0.15f));

    /// <summary>A fist goes through the air, and the sleeve snaps.</summary>
    public static readonly Sound Gust = new SoundEffect("6AudioSource/FX/KongFuTank/Gust", SoundKind.Thing, 0.35f, variants: 3, make: synth => synth
        .WhiteNoise().BandPass(Line(synth.Vary(900, 0.15f), 3800, 0.1f), 3).Shape(Of(static t => t < 0.1f ? 100 * t * t : 0)).Full()
        .Plus(synth.Thump(420, 210, 0.015f, 0.1f), 0.8f, at: 0.1f)
        .Plus(synth.Crack(1500), 0.9f, at: 0.1f));

    /// <summary>It stretches its neck before it begins.</summary>
    public static readonly Sound Neck = new SoundEffect("6AudioSource/FX/KongFuTank/Neck", SoundKind.Thing, 0.4f, variants: 2, make: synth => synth
        .Strike(5000).Ring(synth.Vary(900), Bodies.Wood)
        .Plus(synth.Strike(5000).Ring(synth.Vary(1150), Bodies.Wood), 0.9f, at: 0.07f)
        .Plus(synth.Strike(4000).Ring(synth.Vary(620), Bodies.Wood), 1, at: 0.16f));

    /// <summary>A card is put on the table.</summary>
    public static readonly Sound Card = new SoundEffect("6AudioSource/FX/KongFuTank/Card", SoundKind.Thing, 0.15f, variants: 3, make: synth => synth
        .Strike(6000).Ring(synth.Vary(1400), Bodies.Wood).Plus(synth.Crack(3500), 0.4f));

    /// <summary>Its energy is full, and the golden card lies there.</summary>
    public static readonly Sound Gong = new SoundEffect("6AudioSource/FX/KongFuTank/Gong", SoundKind.Thing, 1.6f, synth => synth
        .Strike(2600).Ring(147, Bodies.Steel).Full()
        .Plus(synth.PinkNoise().Envelope(0.3f, 0.8f).Ring(351, Bodies.Steel).Full(), 0.6f) // a gong blooms after the blow
        .Room(0.4f, 0.3f));
}
