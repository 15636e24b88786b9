/*
 * Makes the sounds of a great ball from noise, tones and struck steel. WreckingCrewView plays
 * Chain when a ball wakes up, Swing at the start of each way, and Crash, a little lower, when it
 * is home again; WreckingCrew also has Crash as its Blow.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Online.Wreckers;

/// <summary>What a great ball sounds like.</summary>
static class WreckingSounds
{
    /// <summary>A heavy chain takes up its load, link by link, ever faster.</summary>
    public static readonly Sound Chain = new SoundEffect("Workshop/Wreckers/Chain", SoundKind.Thing, 2.6f, variants: 2, make: synth =>
    {
        var all = synth.Saw(Of(t => 40 + 15 * t)).BandPass(Fall(520, 1150, 1.5f), 5).Ring(synth.Vary(290), Bodies.Steel).Envelope(0.3f, 2).Full().Gain(0.5f);
        // The links strike at 0.05, 0.37 and about 0.65 seconds, each gap 0.88 of the last but at
        // least 0.11. None starts after 2.2, so the last can fade within the 2.6 seconds.
        for (var (at, gap) = (0.05f, 0.32f); at < 2.2f; at += gap, gap = Math.Max(0.11f, gap * 0.88f))
            all.Plus(synth.Strike(4400).Ring(synth.Vary(310, 0.2f), Bodies.Steel).Envelope(0, 0.16f).Full(), 0.8f, at);
        return all.Room(0.3f, 0.25f);
    });

    /// <summary>Tons of iron go by, loudest in the middle.</summary>
    public static readonly Sound Swing = new SoundEffect("Workshop/Wreckers/Swing", SoundKind.Thing, 1.7f, variants: 2, make: synth => synth
        .PinkNoise().BandPass(Of(static t => 220 + 560 * Near(t)), 1.6f).Shape(Of(Near)).Gain(1.4f)
        .Plus(synth.Sine(Of(static t => 110 + 60 * Near(t))).Drive(2).Shape(Of(Near)), 0.4f)
        .Plus(synth.Strike(3200).Ring(synth.Vary(290), Bodies.Steel).Envelope(0, 0.3f).Full(), 0.25f, at: 0.8f) // its chain
        .Room(0.3f, 0.2f));

    /// <summary>It meets something, and rings.</summary>
    public static readonly Sound Crash = new SoundEffect("Workshop/Wreckers/Crash", SoundKind.Blast, 1.8f, variants: 2, make: synth => synth
        .Crack(1200).Gain(1.6f)
        .Plus(synth.Thump(260, 80, 0.04f, 0.3f).Drive(2), 0.7f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(165, 0.08f), Bodies.Steel).Envelope(0, 0.9f).Full(), 1.5f)
        .Drive(1.4f).Punch(2, 0.012f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(410, 0.08f), Bodies.Steel).Full(), 3)
        .Room(0.35f, 0.25f));

    /// <summary>
    /// A smooth swell from 0 to 1 at 0.825 seconds and back to 0 at 1.65, held there by the Min. It
    /// shapes loudness and pitch together: the noise band climbs from 220 to 780 and sinks again.
    /// </summary>
    static float Near(float time) => MathF.Pow(MathF.Sin(MathF.PI * Math.Min(1, time / 1.65f)), 2);
}
