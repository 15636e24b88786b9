/*
 * Builds a jig from eight sections of eight bars, three of them the same Refrain. Bars have two
 * beats of three steps each, so a bar lasts 120 / 112, or about 1.07 seconds. Verse and Refrain
 * are fields that the song reads while the class loads, so they must stand above it.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Accompaniment;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A jig, for battles.
public static partial class Songs
{
    /// <summary>
    /// Three sections play it, all over the chords 1 1 4 5 1 6 5 1.
    /// </summary>
    const string Jack = "5, - 1 3 - 1 | 5 - 3 1 - . | 6 - 4 1 - 4 | 2 - 3 2 - . | 5, - 1 3 - 1 | 1' - 6 3 - 6 | 5 - 4 7, - 2 | 1 .";

    /// <summary>
    /// The first three bars are one figure, each time a step higher, while the chords go 1 4 5.
    /// </summary>
    const string Hop = "3 4 5 5 - 3 | 4 5 6 6 - 4 | 5 6 7 7 - 5 | 1' - 5 3 - . | 6 - 6 4 - 6 | 5 - 3 1 - 3 | 2 3 4 5 6 7 | 1' - 1' 1' - .";

    /// <summary>
    /// The 4# in the seventh bar belongs to the chord 2M there; the plain 4 would make it minor.
    /// </summary>
    const string Far = "1' - - 6 - 7 | 7 - - 5 - 3 | 6 - - 4 - 5 | 5 3 | 1' - - 6 - 3' | 2' - - 7 - 5 | 6 - 4# 2' - 1' | 7 5";

    static readonly Section Verse =
        new("1 1 4 5 1 6 5 1",
        [
            .. Jig,
            new(Clarinet, Jack),
            new(Plucked, Jack),
        ]);

    /// <summary>
    /// The song holds this section three times, so a change here is heard at each return.
    /// </summary>
    static readonly Section Refrain =
        new("1 4 5 1 4 1 5 1",
        [
            .. Jig, Crash,
            new(Whistle, Hop),
            new(Glockenspiel, Hop, Gain: 0.5f),
        ]);

    /// <summary>Hops in threes.</summary>
    public static readonly Sound JackInTheBox = new Song("6AudioSource/Game3", tempo: 112, key: 70, Scale.Major,
    [
        Verse,
        Refrain,
        new("1 1 4 5 1 6 5 1",
        [
            .. Jig, Crash,
            new(Horn, Jack, Gain: 1.2f),
            new(Glockenspiel, Jack, Gain: 0.8f),
            new(Shaker, "xxxxxx"),
        ]),
        new("6 3 4 1 6 3 2M 5",
        [
            new(Tuba, "1 5,", FollowsChords: true),
            new(Plucked, "1 3 5 1' 5 3", FollowsChords: true, Gain: 0.8f),
            new(LowBlock, "x..x.x"),
            new(Whistle, Far),
        ]),
        new("6 3 4 1 6 3 2M 5",
        [
            .. Jig,
            new(Horn, Far, Gain: 1.3f),
            new(Glockenspiel, "1' 6 3 1' 6 3 | 7 5 3 7 5 3 | 1' 6 4 1' 6 4 | 1' 5 3 1' 5 3 | " +
                "1' 6 3 1' 6 3 | 7 5 3 7 5 3 | 2' 6 4# 2' 6 4# | 2' 7 5 2' - .", Gain: 0.5f),
        ]),
        Refrain,
        new("1 1 4 5 1 6 5 1",
        [
            .. Jig, Crash,
            new(Whistle, Jack),
            new(Horn, "3 5 | 3 1 | 4 6 | 5 7 | 3 5 | 6 3 | 2 5 | 3 ."),
            new(Shaker, "xxxxxx"),
        ]),
        Refrain,
    ], beats: 2);
}
