/*
 * Builds a battle march from five sections of eight bars. Marching leads the first and the third,
 * with horn and clarinet, then with whistle and glockenspiel. The fourth drops March for a sparse
 * band on darker chords, and the fifth brings the full band back over Chase. It ends on chord 5,
 * which leads back to the 1 at the beginning. Tunes spell out the raised note of a major chord
 * themselves: 4# over 2M, 5# over 3M.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Accompaniment;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A march for tin soldiers, for battles.
public static partial class Songs
{
    /// <summary>
    /// Its bars fit the chords 1 5 4 1 1 4 5 1, which both sections that play it use. A bar is
    /// shared out evenly among its signs: eight make eighths of about 0.24 seconds, while the four
    /// in 5 3 1 . make quarters of about 0.48.
    /// </summary>
    const string Marching =
        "1 - . 5, 1 2 3 - | 2 - . 5, 2 3 4 - | 6 - 5 4 1' - 6 4 | 5 3 1 . | 1 - . 5, 1 2 3 - | 4 - . 1 4 5 6 - | 7 - 5 6 7 - 2' - | 1' 5 1 .";

    /// <summary>Bright and brave.</summary>
    public static readonly Sound TinSoldiers = new Song("6AudioSource/Game1", tempo: 126, key: 67, Scale.Major,
    [
        new("1 5 4 1 1 4 5 1",
        [
            .. March, Crash,
            new(Horn, Marching, Gain: 1.2f),
            new(Clarinet, Marching, Gain: 0.6f),
        ]),
        new("6 2 5 1 4 2M 5 5",
        [
            .. March,
            new(Plucked, "1' . 1' 7 6 . 3 . | 4 . 4 5 6 . 2 . | 7 . 7 6 5 . 2 . | 3 . 3 4 5 . 1 . | " +
                "6 . 6 5 4 . 1 . | 6 . 4# 5 6 . 2' . | 7 5 | 2' - - 7 6 - 5 -"),
            new(Whistle, "1' . 1' 7 6 . 3 . | 4 . 4 5 6 . 2 . | 7 . 7 6 5 . 2 . | 3 . 3 4 5 . 1 . | " +
                "6 . 6 5 4 . 1 . | 6 . 4# 5 6 . 2' . | 7 5 | 2' - - 7 6 - 5 -", Gain: 0.8f),
        ]),
        new("1 5 4 1 1 4 5 1",
        [
            .. March, Crash,
            new(Whistle, Marching),
            new(Glockenspiel, Marching, Gain: 0.7f),
            new(Horn, "3 5 | 4 2 | 4 6 | 3 5 | 3 5 | 6 4 | 2 5 | 3 3 3 ."),
        ]),
        new("6 6 2 2 6 6 3M 3M",
        [
            new(Tuba, "1 . . . 1 . 5, .", FollowsChords: true),
            new(LowBlock, "x..x..x."),
            new(HighBlock, ".x..x..x"),
            new(Shaker, "x.x.x.x."),
            new(Drum, "X......."),
            new(Plucked, "6, . 1 . 3 . 1 . | 6, . 1 3 . 3 4 3 | 2 . 4 . 6 . 4 . | 2 . 4 6 . 6 7 6 | " +
                "1' . 6 . 3 . 1 . | 6, 7, 1 2 3 . 6 . | 5# . 3 . 7 . 5# . | 3 - 3 . 3 . . .", Gain: 1.3f),
            new(Glockenspiel, ". | . . . . . . 3' 6' | . | . . . . . . 4' 6' | . | . | . . . . . 7 5# 3 | .", Gain: 0.7f),
        ]),
        new("4 5 3 6 4 5 1 5",
        [
            .. Chase, Crash,
            new(Horn, "4 6 1' 6 | 5 7 2' 7 | 5 3 7 5 | 6 3 | 4 - 5 6 1' - 6 - | 7 - 6 5 2' - 7 - | 1' - 5 3 | 2 4 5 7", Gain: 1.3f),
            new(Glockenspiel, "1' 6 4 6 1' 6 4 6 | 2' 7 5 7 2' 7 5 7 | 7 5 3 5 7 5 3 5 | 1' 6 3 6 1' 6 3 6 | " +
                "1' 6 4 6 1' 6 4 6 | 2' 7 5 7 2' 7 5 7 | 1' 5 3 5 1' 5 3 5 | 7 5 2 5 7 - . .", Gain: 0.5f),
        ]),
    ]);
}
