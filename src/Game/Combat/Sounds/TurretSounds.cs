using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What becomes of a turret that its tank has lost.</summary>
public static class TurretSounds
{
    /// <summary>A cork leaves its bottle, and spins off.</summary>
    public static readonly Sound Pop = new SoundEffect("6AudioSource/FX/Turrets/Pop", SoundKind.Thing, 0.8f, variants: 2, make: synth => synth
        .Thump(760, 170, 0.02f, 0.12f).Drive(1.8f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(620), Bodies.Steel).Envelope(0, 0.35f), 0.8f)
        .Plus(synth.WhiteNoise().BandPass(Of(static t => 900 + 700 * MathF.Sin(t * 44)), 2.2f).Envelope(0.05f, 0.6f), 0.5f)
        .Room(0.15f, 0.15f));

    /// <summary>It comes down on the ground: a pan that somebody has dropped.</summary>
    public static readonly Sound Land = new SoundEffect("6AudioSource/FX/Turrets/Land", SoundKind.Thing, 0.7f, variants: 2, make: synth => synth
        .Thump(230, 80, 0.03f, 0.2f).Drive(1.6f)
        .Plus(synth.Strike(4500).Ring(synth.Vary(340), Bodies.Steel).Envelope(0, 0.4f), 0.9f)
        .Plus(synth.Strike(3500).Ring(synth.Vary(410), Bodies.Steel).Envelope(0, 0.2f), 0.4f, at: 0.14f)
        .Room(0.15f, 0.12f));

    /// <summary>Something draws it up.</summary>
    public static readonly Sound Pull = new SoundEffect("6AudioSource/FX/Turrets/Pull", SoundKind.Thing, 0.5f, make: synth => synth
        .Sine(Line(180, 760, 0.42f)).Plus(synth.Saw(Line(90, 380, 0.42f)).LowPass(1200), 0.35f)
        .Shape(Of(static t => MathF.Min(1, t * 6) * MathF.Max(0, 1 - t / 0.46f))));

    /// <summary>Iron on iron: it sits.</summary>
    public static readonly Sound Clank = new SoundEffect("6AudioSource/FX/Turrets/Clank", SoundKind.Thing, 1, variants: 2, make: synth => synth
        .Thump(300, 95, 0.02f, 0.2f).Drive(2)
        .Plus(synth.Strike(9000).Ring(synth.Vary(430), Bodies.Steel), 1.1f)
        .Plus(synth.Strike(6000).Ring(synth.Vary(655), Bodies.Steel).Envelope(0, 0.4f), 0.6f, at: 0.03f)
        .Plus(synth.Clunk(520, 0.7f), 0.6f, at: 0.11f)
        .Punch(1.2f).Room(0.2f, 0.2f));
}
