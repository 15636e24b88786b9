using Engine.Sounds.Making;
using Game.Presentation.Audio;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Guards;

/// <summary>What one hears of the tanks that guard built maps.</summary>
static class GuardSounds
{
    /// <summary>A tin band in an arena, and all who sit there: o-lé!</summary>
    public static readonly Sound Ole = new SoundEffect("6AudioSource/Workshop/Ole", SoundKind.Thing, 2, static synth => synth
        .Horn(659).Plus(synth.Horn(698), at: 0.12f).Plus(synth.Horn(659), at: 0.24f).Plus(synth.Horn(880), 1.1f, at: 0.38f).Plus(synth.Horn(1109), 0.7f, at: 0.38f)
        .Plus(Crowd(synth, 430, 800, 0.22f), 0.9f, at: 0.3f)
        .Plus(Crowd(synth, 480, 1900, 0.7f), 1.1f, at: 0.56f)
        .Room(0.5f, 0.35f));

    /// <summary>A biscuit tin bursts: more of a clang than of a boom.</summary>
    public static readonly Sound Burst = new SoundEffect("6AudioSource/Workshop/BullBurst", SoundKind.Blast, 1.1f, variants: 2, make: static synth => synth
        .Crack(2400).Gain(0.8f)
        .Plus(synth.Thump(480, 170, 0.012f, 0.14f).Drive(1.8f), 0.7f)
        .Plus(synth.Strike(6000).Ring(synth.Vary(590), Bodies.Steel).Envelope(0, 0.8f).Full(), 2.2f)
        .Plus(synth.Strike(6000).Ring(synth.Vary(830), Bodies.Steel).Envelope(0, 0.6f).Full(), 1.4f, at: 0.09f) // its lid
        .Plus(synth.PinkNoise().BandPass(Fall(3000, 800, 0.2f), 0.8f).Envelope(0.001f, 0.2f), 0.8f)
        .Drive(2).Room(0.25f, 0.2f));

    /// <summary>Something fat runs into a hole, and does not come out on the other side.</summary>
    public static readonly Sound Stuck = new SoundEffect("6AudioSource/Workshop/Stuck", SoundKind.Hit, 1.5f, variants: 2, make: static synth => synth
        .Thump(190, 50, 0.05f, 0.3f).Drive(1.8f)
        .Plus(synth.Strike(4200).Ring(synth.Vary(230), Bodies.Steel).Envelope(0, 0.35f).Full(), 0.9f)
        // it quivers like a ruler at the edge of a desk
        .Plus(synth.Sine(Of(static t => 150 + 90 * MathF.Exp(-3 * t) * MathF.Sin(MathF.Tau * 11 * t))).Drive(2.4f).Envelope(0.01f, 0.55f), 0.8f, at: 0.12f)
        .Room(0.2f, 0.2f));

    /// <summary>It tries to get out again.</summary>
    public static readonly Sound Heave = new SoundEffect("6AudioSource/Workshop/Heave", SoundKind.Thing, 0.8f, variants: 4, make: static synth =>
    {
        var low = synth.Vary(240, 0.2f);
        return synth.Saw(Of(t => low * (1 + 0.8f * MathF.Sin(5 * t)))).BandPass(Of(t => 900 + 900 * t), 2.5f).Shape(Puffs(30, 1.6f)).Envelope(0.06f, 0.2f, 0.25f).Full().Gain(0.7f)
            .Plus(synth.Thump(150, 80, 0.02f, 0.12f), 0.7f, at: 0.5f)
            .Room(0.15f, 0.12f);
    });

    /// <summary>Many throats at once.</summary>
    static Wave Crowd(Synth synth, float mouth, float tongue, float seconds)
    {
        var all = synth.PinkNoise().BandPass(mouth, 1.2f);
        foreach (var tone in new[] { 147f, 196, 220, 262, 294 })
            all.Plus(synth.Saw(synth.Vary(tone, 0.03f)).BandPass(mouth, 2).Plus(synth.Saw(synth.Vary(tone, 0.03f)).BandPass(tongue, 3), 0.6f), 0.5f);
        return all.Envelope(0.05f, 0.2f, seconds).Full();
    }
}
