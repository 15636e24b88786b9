/*
 * Holds recipes for combat sounds, each a chain on a synth that starts with one source, mixes
 * further layers in with Plus, and then treats the sum. The order within a chain matters: an
 * effect before a Plus shapes only what is there so far, while one after the last Plus takes in
 * the whole mix. Shots last a moment and fade through their envelopes; the sounds marked as loops
 * have none, since they must go on without a gap.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What guns, launchers and beams sound like. A shot is a thump, a blast and a crack; saturation makes them one.</summary>
public static class WeaponSounds
{
    /// <summary>
    /// The first Drive saturates the thump alone; the second comes after blast and crack are mixed
    /// in, and so binds all three together. Punch and Room stay last, so that they act on the
    /// finished shot.
    /// </summary>
    public static readonly Sound LightCannon = new SoundEffect("6AudioSource/FX/Fire", SoundKind.Weapon, 0.8f, variants: 4, make: synth => synth
        .Thump(520, 115, 0.022f, 0.18f).Drive(1.8f)
        .Plus(synth.Blast(11000, 1500, 0.07f, 0.35f), 2.2f)
        .Plus(synth.Crack(), 1.4f)
        .Drive(1.4f).Punch(1).Room(0.15f, 0.2f));

    /// <summary>One heavy blow, and an anvil that rings.</summary>
    public static readonly Sound HeavyCannon = new SoundEffect("6AudioSource/FX/HeavyFire", SoundKind.Weapon, 1.5f, variants: 4, make: synth => synth
        .Thump(380, 74, 0.04f, 0.34f).Drive(2).Gain(1.3f)
        .Plus(synth.Blast(9000, 900, 0.06f, 0.3f), 1.8f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(620), Bodies.Steel).Full(), 2.4f)
        .Plus(synth.Crack(1800), 1.5f)
        .Drive(1.7f).Punch(1.5f, 0.03f).Room(0.3f, 0.15f));

    /// <summary>Electric: a tone that drops by five octaves, and whistles after.</summary>
    public static readonly Sound Railgun = new SoundEffect("6AudioSource/FX/QuantumShell", SoundKind.Weapon, 1.3f, variants: 3, make: synth => synth
        .Saw(Fall(synth.Vary(2600), 95, 0.05f)).LowPass(Fall(12000, 900, 0.16f), 2).Envelope(0.001f, 0.5f)
        .Plus(synth.Sine(Fall(5200, synth.Vary(1400), 0.09f)).Envelope(0.001f, 0.8f), 0.7f)
        .Plus(synth.Thump(210, 60, 0.03f, 0.2f), 0.5f)
        .Plus(synth.Crack(3500), 1.2f)
        .Drive(1.6f).Punch(0.8f).Echo(0.083f, 0.3f).Room(0.35f, 0.25f));

    /// <summary>A cork out of a steel bottle.</summary>
    public static readonly Sound Mortar = new SoundEffect("6AudioSource/FX/AegisMortar", SoundKind.Weapon, 1, variants: 3, make: synth => synth
        .Thump(150, 68, 0.05f, 0.4f).Drive(2)
        .Plus(synth.WhiteNoise().BandPass(Fall(700, 240, 0.05f), 3).Envelope(0.002f, 0.25f), 1.6f)
        .Plus(synth.Strike(3000).Ring(synth.Vary(310), Bodies.Steel), 0.25f)
        .Plus(synth.Crack(1500), 0.9f)
        .Punch(0.7f).Room(0.2f, 0.25f));

    /// <summary>The whistle of a bomb that comes down; it ends where the blast begins.</summary>
    public static readonly Sound MortarFall = new SoundEffect("6AudioSource/FX/MortarFall", SoundKind.Thing, 1.4f, variants: 3, make: synth =>
    {
        // Drawn once, outside the curve, so that the whole fall keeps one starting pitch; inside
        // the curve it would be drawn anew at each evaluation.
        var high = synth.Vary(1900);
        // The pitch sinks ever faster: from about 1900 it has lost 1470 after 1.4 seconds and ends
        // near 430, wavering by 12 on its way. The last factor stays at 1 until 1.35 seconds and
        // reaches 0 at 1.4, the length given above, so change both together.
        return synth.Sine(Of(t => high - 750 * t * t + 12 * MathF.Sin(40 * t))).Shape(Line(0.1f, 1, 1.2f))
            .Plus(synth.PinkNoise().BandPass(1500, 2), 0.3f)
            .Shape(Of(t => Math.Min(1, (1.4f - t) * 20)));
    });

    /// <summary>
    /// The band of the noise opens and closes: 500 at the start, about 2370 after a twelfth of a
    /// second, when the rise is complete, and near 620 after one second.
    /// </summary>
    public static readonly Sound MissileLaunch = new SoundEffect("6AudioSource/FX/MissileLuanch", SoundKind.Weapon, 1.5f, variants: 3, make: synth => synth
        .PinkNoise().BandPass(Of(t => 500 + 2400 * MathF.Exp(-3 * t) * Math.Min(1, t * 12)), 0.8f).Envelope(0.025f, 1.3f, 0.1f).Gain(2.4f)
        .Plus(synth.Thump(170, 60, 0.05f, 0.4f), 1.1f)
        .Plus(synth.Crack(1800))
        .Drive(1.8f).Punch(1, 0.04f).Room(0.3f, 0.2f));

    /// <summary>Air whistles round it.</summary>
    public static readonly Sound MissileFlight = new SoundEffect("6AudioSource/FX/MissileFlight", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .PinkNoise().BandPass(Wave(1700, 300, 5), 1.2f)
        .Plus(synth.Saw(Wave(220, 6, 5)).BandPass(900, 1), 0.25f)
        .Shape(Wave(0.85f, 0.15f, 23)));

    /// <summary>
    /// Start and end of the square's fall vary separately, so the interval between them varies too.
    /// The sine below it is fixed at half their middle values, 1150 to 120.
    /// </summary>
    public static readonly Sound Laser = new SoundEffect("6AudioSource/FX/LaserSound", SoundKind.Weapon, 0.6f, variants: 3, make: synth => synth
        .Square(Fall(synth.Vary(2300, 0.12f), synth.Vary(240, 0.1f), 0.09f), 0.3f).LowPass(Fall(9000, 900, 0.12f), 1.5f).Envelope(0.001f, 0.35f)
        .Plus(synth.Sine(Fall(1150, 120, 0.08f)).Envelope(0.001f, 0.35f), 0.9f)
        .Plus(synth.Crack(4000), 0.4f)
        .Echo(0.061f, 0.25f).Room(0.2f, 0.2f));

    /// <summary>Three tones that rub against one another.</summary>
    public static readonly Sound Beam = new SoundEffect("6AudioSource/FX/Beam", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Saw(220).Plus(synth.Saw(223)).Plus(synth.Saw(441), 0.5f).LowPass(Wave(1800, 500, 7), 2)
        .Plus(synth.WhiteNoise().HighPass(5000), 0.08f));
}
