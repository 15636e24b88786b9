using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>Guns with a voice of their own: who has heard one once knows what comes over the hill.</summary>
public static class GunSounds
{
    /// <summary>One of a pair of small guns: short, dry and high.</summary>
    public static readonly Sound Twin = new SoundEffect("6AudioSource/FX/Guns/Twin", SoundKind.Weapon, 0.6f, variants: 4, make: synth => synth
        .Thump(1300, 420, 0.012f, 0.09f).Drive(1.6f).Gain(0.8f)
        .Plus(synth.Blast(12000, 2600, 0.04f, 0.12f), 2.4f)
        .Plus(synth.Crack(3200), 1.5f)
        .Drive(1.5f).Punch(0.9f).Room(0.12f, 0.15f));

    /// <summary>A howitzer: a pipe that coughs.</summary>
    public static readonly Sound Howitzer = new SoundEffect("6AudioSource/FX/Guns/Howitzer", SoundKind.Weapon, 1.2f, variants: 3, make: synth => synth
        .Thump(210, 62, 0.05f, 0.5f).Drive(2.2f)
        .Plus(synth.WhiteNoise().BandPass(Fall(900, 260, 0.06f), 2.5f).Envelope(0.002f, 0.3f), 1.7f)
        .Plus(synth.Strike(2600).Ring(synth.Vary(240), Bodies.Steel), 0.35f)
        .Plus(synth.Crack(1300), 0.8f)
        .Drive(1.3f).Punch(0.8f, 0.03f).Room(0.3f, 0.3f));

    /// <summary>A long barrel: the crack of a whip, and its echo from far away.</summary>
    public static readonly Sound Long = new SoundEffect("6AudioSource/FX/Guns/Long", SoundKind.Weapon, 1.1f, variants: 4, make: synth => synth
        .Thump(600, 150, 0.012f, 0.17f).Drive(1.6f).Gain(0.8f)
        .Plus(synth.Blast(13000, 1300, 0.05f, 0.24f), 2)
        .Plus(synth.WhiteNoise().BandPass(Fall(5200, 1500, 0.05f), 0.9f).Envelope(0.0005f, 0.14f).Full(), 2)
        .Plus(synth.Crack(3200), 1.6f)
        .Drive(1.5f).Punch(1.3f, 0.012f).Echo(0.17f, 0.28f).Room(0.45f, 0.2f));

    /// <summary>A blunderbuss: brass, and a little hoarse.</summary>
    public static readonly Sound Bell = new SoundEffect("6AudioSource/FX/Guns/Bell", SoundKind.Weapon, 0.7f, variants: 4, make: synth => synth
        .Thump(460, 130, 0.02f, 0.12f).Drive(1.8f).Gain(0.5f)
        .Plus(synth.Saw(Fall(synth.Vary(470, 0.08f), 310, 0.08f)).BandPass(1100, 1.2f).Envelope(0.004f, 0.45f), 4)
        .Plus(synth.Blast(7000, 900, 0.05f, 0.16f), 0.8f)
        .Plus(synth.Crack(2200))
        .Drive(1.5f).Punch(0.8f).Room(0.15f, 0.2f));

    /// <summary>A gun that is a part of the hull: a door slammed by a giant, and its latch.</summary>
    public static readonly Sound Hull = new SoundEffect("6AudioSource/FX/Guns/Hull", SoundKind.Weapon, 1, variants: 4, make: synth => synth
        .Thump(330, 88, 0.03f, 0.32f).Drive(2.2f)
        .Plus(synth.Strike(3800).Ring(synth.Vary(270, 0.05f), Bodies.Steel).Envelope(0, 0.3f), 1.3f)
        .Plus(synth.Blast(6500, 700, 0.05f, 0.3f), 1.5f)
        .Plus(synth.Crack(2000), 1.6f)
        .Drive(1.7f).Punch(1.6f, 0.02f)
        .Plus(synth.Clunk(340, 0.4f), 2, at: 0.15f)
        .Room(0.2f, 0.15f));

    /// <summary>A shot, and the drum that turns on to the next.</summary>
    public static readonly Sound Drum = new SoundEffect("6AudioSource/FX/Guns/Drum", SoundKind.Weapon, 0.8f, variants: 4, make: synth => synth
        .Thump(500, 110, 0.014f, 0.16f).Drive(1.8f).Gain(0.5f)
        .Plus(synth.Blast(9500, 1600, 0.055f, 0.18f), 2)
        .Plus(synth.Crack(2700), 1.4f)
        .Drive(1.4f).Punch(1)
        .Plus(synth.Clunk(560, 0.2f), 0.8f, at: 0.16f)
        .Plus(synth.Clunk(430, 0.3f), 1.1f, at: 0.3f)
        .Room(0.14f, 0.15f));

    /// <summary>One of three from a castle: wide and slow, and its walls throw it back.</summary>
    public static readonly Sound Keep = new SoundEffect("6AudioSource/FX/Guns/Keep", SoundKind.Weapon, 1.6f, variants: 4, make: synth => synth
        .Thump(290, 58, 0.05f, 0.35f).Drive(2.2f)
        .Plus(synth.Blast(7000, 480, 0.11f, 0.3f), 1.9f)
        .Plus(synth.Crack(1500), 1.4f)
        .Drive(1.8f).Punch(1.5f, 0.035f).Echo(0.27f, 0.5f).Room(0.55f, 0.2f));

    /// <summary>A rail gun that is charged: it climbs, and stays there.</summary>
    public static readonly Sound Charge = new SoundEffect("6AudioSource/FX/Guns/Charge", SoundKind.Thing, 1.2f, variants: 3, make: synth =>
    {
        var low = synth.Vary(140);
        var way = Of(t => low * (1 + 3 * MathF.Min(t, 1.1f) * MathF.Min(t, 1.1f)));
        return synth.Saw(way).LowPass(Line(500, 4200, 1.1f), 1.5f)
            .Plus(synth.Sine(Of(t => 4 * way[t])), 0.25f)
            .Shape(Of(t => MathF.Min(1, t * 2.5f) * MathF.Min(1, (1.2f - t) * 12)));
    });
}
