/*
 * Builds the sounds of hits and explosions out of synthesised layers instead of recordings. Each
 * field hands its SoundEffect a recipe that is a chain: a step such as Drive, LowPass or Room
 * works on what has been mixed up to there, and Plus lays another layer over it. The order of the
 * steps is therefore part of the sound, and a layer moved across a filter comes out differently.
 * SmallExplosion alone calls Scrap for its falling pieces.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What a shell does to what it meets.</summary>
public static class ImpactSounds
{
    public static readonly Sound Steel = new SoundEffect("6AudioSource/FX/HitSteel", SoundKind.Hit, 0.9f, variants: 4, make: synth => synth
        .Strike(14000).Ring(synth.Vary(500, 0.1f), Bodies.Steel).Full()
        .Plus(synth.Thump(260, 100, 0.02f, 0.16f), 0.7f)
        .Plus(synth.Crack(3000), 0.9f)
        .Drive(1.4f).Room(0.15f, 0.15f));

    /// <summary>
    /// The clods join after Drive, so they stay undistorted, but LowPass comes last and dulls them
    /// with the rest.
    /// </summary>
    public static readonly Sound Earth = new SoundEffect("6AudioSource/FX/HitEarth", SoundKind.Hit, 0.8f, variants: 4, make: synth => synth
        .Thump(190, 60, 0.015f, 0.16f)
        .Plus(synth.Blast(1800, 600, 0.05f, 0.16f), 1.1f)
        .Plus(synth.Crackle(Fall(1500, 60, 0.12f)).BandPass(1100, 0.8f).Envelope(0, 0.5f).Full(), 0.9f)
        .Drive(1.3f)
        .Plus(synth.Crackle(Fall(260, 30, 0.2f)).BandPass(synth.Vary(620), 1.6f).Envelope(0.03f, 0.6f).Full(), 0.8f, at: 0.1f) // clods
        .LowPass(4500));

    public static readonly Sound Ricochet = new SoundEffect("6AudioSource/FX/Ricochet", SoundKind.Hit, 0.8f, variants: 4, make: synth => synth
        .Sine(Fall(synth.Vary(3300, 0.15f), synth.Vary(1300, 0.2f), 0.3f)).Shape(Wave(0.75f, 0.25f, synth.Vary(31, 0.3f))).Envelope(0.002f, 0.6f)
        .Plus(synth.Strike(12000).Ring(synth.Vary(1400, 0.15f), Bodies.Steel).Full(), 0.7f)
        .Plus(synth.Crack(3000), 0.6f)
        .Room(0.25f, 0.2f));

    /// <summary>
    /// Scrap is added behind Drive and Punch, which would otherwise work on the falling pieces too;
    /// only Room is shared with the blast.
    /// </summary>
    public static readonly Sound SmallExplosion = new SoundEffect("6AudioSource/FX/SmallExplosion", SoundKind.Blast, 1.3f, variants: 4, make: synth => synth
        .Thump(240, 58, 0.03f, 0.45f).Drive(2)
        .Plus(synth.Blast(8000, 900, 0.14f, 0.8f), 2)
        .Plus(synth.Crack(1500), 1.5f)
        .Drive(1.8f).Punch(1.4f, 0.03f)
        .Plus(Scrap(synth), 0.5f, at: 0.12f)
        .Room(0.35f, 0.25f));

    /// <summary>
    /// Its path says MissileExplosion, so a search for the field's name does not find that string.
    /// </summary>
    public static readonly Sound LargeExplosion = new SoundEffect("6AudioSource/FX/MissileExplosion", SoundKind.Blast, 2.6f, variants: 3, make: synth => synth
        .Thump(240, 48, 0.08f, 1).Drive(2.5f)
        .Plus(synth.Blast(8000, 380, 0.25f, 1.6f), 2.3f)
        .Plus(synth.Blast(5000, 700, 0.1f, 0.6f), at: 0.07f)
        .Plus(synth.Crack(1200), 1.8f)
        .Drive(2).Punch(1.6f, 0.05f)
        .Plus(synth.Debris(350, 520, 1.8f), 0.35f)
        .Room(0.7f, 0.3f));

    /// <summary>The player has destroyed somebody: a gong, and a flourish of brass.</summary>
    public static readonly Sound Kill = new SoundEffect("6AudioSource/FX/Kill", SoundKind.Interface, 1.4f, synth => synth
        .Strike(9000).Ring(392, Bodies.Steel)
        .Plus(synth.Saw(523).Plus(synth.Saw(784)).LowPass(Fall(6000, 1200, 0.1f)).Envelope(0.006f, 0.16f).Gain(0.35f), at: 0.06f)
        .Plus(synth.Saw(659).Plus(synth.Saw(1047)).LowPass(Fall(7000, 1400, 0.18f)).Envelope(0.006f, 0.5f).Gain(0.4f), at: 0.18f)
        .Plus(synth.Chimes(0.05f, 1568, 2093), 0.5f, at: 0.2f)
        .Plus(synth.Thump(230, 80, 0.03f, 0.25f))
        .Room(0.35f, 0.3f));

    /// <summary>
    /// LowPass(800) muffles only thump and blast. The spray comes after it and keeps its highs, as
    /// its band climbs from 700 at t = 0 to 2000 at t = 0.5.
    /// </summary>
    public static readonly Sound WaterExplosion = new SoundEffect("6AudioSource/FX/WaterExplosion", SoundKind.Blast, 1.8f, variants: 2, make: synth => synth
        .Thump(210, 62, 0.06f, 0.6f).Drive(2)
        .Plus(synth.Blast(2400, 420, 0.12f, 0.4f), 2).LowPass(800).Punch(1.2f, 0.025f)
        .Plus(synth.WhiteNoise().BandPass(Of(t => 700 + 2600 * t), 0.8f).Envelope(0.06f, 1.1f), 1.4f)
        .Plus(synth.Bubbles(30, 420), 0.5f)
        .Room(0.4f, 0.2f));

    /// <summary>What is left of a toy comes down: tin, and its wheels.</summary>
    static Wave Scrap(Synth synth)
    {
        var all = synth.Debris(300, 700, 0.9f);
        // What Plus returns is dropped, so the loop relies on Plus adding to the wave in place.
        // The first strike falls at 0.08; the gap is drawn anew on each pass and multiplied by i,
        // so the strikes come unevenly, the last near 0.08 + 5 * 0.09 = 0.53.
        for (var i = 0; i < 6; i++)
            all.Plus(synth.Strike(6000).Ring(synth.Vary(1100, 0.4f), Bodies.Coin).Full(), synth.Vary(0.6f, 0.4f), 0.08f + i * synth.Vary(0.09f, 0.3f));
        return all;
    }
}
