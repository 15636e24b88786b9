/*
 * Defines the sounds of clay, tin and wood as effects that are synthesised from code. Each recipe
 * layers struck, ringing tones with thumps, cracks or sweeps, and Vary shifts pitches so that the
 * variants differ. A step in a chain works on what has been mixed so far, so moving a Gain, Punch
 * or Room past a Plus changes which layers it touches.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Blocks;

/// <summary>What the blocks of built maps sound like.</summary>
public static class BlockSounds
{
    /// <summary>A flower pot.</summary>
    static readonly Partial[] Clay = [new(1, 1, 0.1f), new(1.74f, 0.7f, 0.08f), new(2.61f, 0.55f, 0.06f), new(4.2f, 0.3f, 0.03f)];

    /// <summary>
    /// The gain stands before the first Plus and so only quietens the crack. The second chip is
    /// higher, fainter and 0.07 late, so that two pieces are heard.
    /// </summary>
    public static readonly Sound ClayChips = new SoundEffect("Workshop/ClayChips", SoundKind.Hit, 0.45f, variants: 3, make: synth => synth
        .Crack(2600).Gain(0.6f)
        .Plus(synth.Strike(5200).Ring(synth.Vary(820, 0.12f), Clay).Full())
        .Plus(synth.Strike(4200).Ring(synth.Vary(1240, 0.15f), Clay).Full(), 0.4f, at: 0.07f)
        .Plus(synth.Thump(210, 120, 0.015f, 0.08f), 0.5f)
        .Room(0.12f, 0.12f));

    /// <summary>A stack of flower pots.</summary>
    public static readonly Sound ClayBreaks = new SoundEffect("Workshop/ClayBreaks", SoundKind.Hit, 1.3f, variants: 3, make: synth => synth
        .Crack(1700)
        .Plus(synth.Thump(190, 74, 0.03f, 0.2f), 0.9f)
        .Plus(synth.Strike(5200).Ring(synth.Vary(540, 0.1f), Clay).Full(), 1.1f)
        .Plus(Tumble(synth, 640, 0.06f, 0.16f, 0.25f, 0.31f, 0.44f), 0.8f)
        .Plus(Tumble(synth, 900, 0.52f, 0.68f, 0.87f), 0.35f) // the one that rolls on
        .Room(0.18f, 0.15f));

    /// <summary>
    /// Punch comes before the last layer and leaves it alone. That layer's sweep starts at a varied
    /// pitch but ends at 980 each time.
    /// </summary>
    public static readonly Sound TinDented = new SoundEffect("Workshop/TinDented", SoundKind.Hit, 0.6f, variants: 3, make: synth => synth
        .Strike(5200).Ring(synth.Vary(342, 0.12f), Bodies.Steel).Envelope(0, 0.25f).Full()
        .Plus(synth.Thump(230, 150, 0.02f, 0.1f), 0.5f)
        .Punch(0.8f)
        .Plus(synth.Sine(Line(synth.Vary(420), 980, 0.07f)).Drive(2).Envelope(0.002f, 0.16f), 0.4f, at: 0.13f) // the sheet pops back
        .Room(0.15f, 0.15f));

    /// <summary>It bursts open; then the lid goes round and round, ever faster.</summary>
    public static readonly Sound TinBreaks = new SoundEffect("Workshop/TinBreaks", SoundKind.Hit, 2.2f, variants: 2, make: synth =>
    {
        var all = synth.Crack(2100)
            .Plus(synth.Strike(6500).Ring(synth.Vary(196, 0.08f), Bodies.Steel).Envelope(0, 0.5f).Full(), 1.1f)
            .Plus(synth.Thump(210, 82, 0.03f, 0.2f).Drive(1.5f), 0.8f);
        // Drawn once, outside the loop, so that all strikes of a variant ring as the same lid.
        var tone = synth.Vary(470, 0.08f);
        // Strikes fall at 0.55, 0.75, 0.924 and so on, each gap 0.87 of the last but at least
        // 0.035. They end before 2, within the effect's length of 2.2.
        for (var (at, gap, gain) = (0.55f, 0.2f, 0.5f); at < 2; at += gap, gap = Math.Max(0.035f, gap * 0.87f), gain *= 0.93f)
            all.Plus(synth.Strike(3600).Ring(tone, Bodies.Coin).Full(), gain, at);
        return all.Room(0.2f, 0.15f);
    });

    /// <summary>
    /// The saw climbs from 70 at t = 0 to 190 at t = 0.5; its gain doesn't reach the knock that
    /// ends the slip.
    /// </summary>
    public static readonly Sound WoodSlips = new SoundEffect("Workshop/WoodSlips", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Saw(Of(t => 70 + 240 * t)).BandPass(Fall(700, 1300, 0.2f), 3).Ring(synth.Vary(380), Bodies.Wood).Envelope(0.03f, 0.3f).Full().Gain(0.6f)
        .Plus(synth.Strike(2800).Ring(synth.Vary(250), Bodies.Wood).Full(), 0.8f, at: 0.16f));

    public static readonly Sound WoodLands = new SoundEffect("Workshop/WoodLands", SoundKind.Thing, 0.7f, variants: 3, make: synth => synth
        .Strike(4200).Ring(synth.Vary(330, 0.1f), Bodies.Wood).Full().Gain(1.3f)
        .Plus(synth.Thump(190, 85, 0.03f, 0.16f), 0.6f)
        .Plus(synth.Strike(3600).Ring(synth.Vary(450), Bodies.Wood).Full(), 0.7f, at: 0.12f)
        .Room(0.2f, 0.2f));

    /// <summary>
    /// Adds one clay strike per given time, each with its own pitch and loudness, unlike the lid in
    /// TinBreaks. Plus mixes into the wave it is called on, so its result can be dropped; without
    /// times the wave stays silent.
    /// </summary>
    static Wave Tumble(Synth synth, float hertz, params ReadOnlySpan<float> times)
    {
        var all = synth.Silence();
        foreach (var time in times)
            all.Plus(synth.Strike(4600).Ring(synth.Vary(hertz, 0.2f), Clay).Full(), synth.Vary(0.7f, 0.3f), time);
        return all;
    }
}
