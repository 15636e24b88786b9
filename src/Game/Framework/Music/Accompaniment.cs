/*
 * Holds the rhythm parts that songs spread into their sections beneath a tune. Patterns of one or
 * two bars repeat under a section's eight chords. Field initializers run from top to bottom, so
 * OomPah must stay above the sets that spread it.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

/// <summary>What the band plays below the tunes. It is written in steps of the chords, so it goes with any of them.</summary>
static class Accompaniment
{
    /// <summary>
    /// All eight bars are written out, so that the one hit does not come back in each bar.
    /// </summary>
    public static readonly Stave Crash = new(Cymbal, "X|.|.|.|.|.|.|.");

    static readonly Stave[] OomPah = [new(Tuba, "1 . 5, .", FollowsChords: true), new(Plucked, ". 135 . 135", FollowsChords: true, Gain: 0.7f)];

    public static readonly Stave[] Light =
    [
        .. OomPah,
        new(Drum, "X......."),
        new(LowBlock, "..x...x."),
        new(HighBlock, "...x...x"),
        new(Shaker, "x.x.x.x."),
    ];

    public static readonly Stave[] March =
    [
        .. OomPah,
        new(Drum, "X...x...|X...x..x"),
        new(Snare, "....X.......X.xx|....X.......XxXx", Gain: 0.8f),
    ];

    /// <summary>
    /// The fourth section of Home takes the tuba and the plucked strings by position, with
    /// Chase[..2], so these two must stay first.
    /// </summary>
    public static readonly Stave[] Chase =
    [
        new(Tuba, "1 . 1 1 5, . 1 .", FollowsChords: true),
        new(Plucked, ". 135 . 135 . 135 . 135", FollowsChords: true, Gain: 0.6f),
        new(Drum, "X..xX..."),
        new(Snare, "..x.X..x..x.X.xx", Gain: 0.75f),
        new(Shaker, "xxxxxxxxxxxxxxxx"),
    ];

    public static readonly Stave[] Jig =
    [
        new(Tuba, "1 . . 5, . .", FollowsChords: true),
        new(Plucked, ". . 135 . . 135", FollowsChords: true, Gain: 0.7f),
        new(Drum, "X.....|X..x.."),
        new(Snare, "...X.x|...Xxx", Gain: 0.7f),
    ];
}
