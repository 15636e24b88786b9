/*
 * Builds a song from four sections of eight bars, with a tune from the first bar on and no
 * introduction. Circling opens it, Racing follows over March, and the last section plays both
 * together. A section lasts 32 beats at tempo 138, or about 14 seconds. The third ends on 2M and
 * 5, which lead back to 1.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Accompaniment;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A record for a birthday. It never gets to its end, so all that is good comes soon.
public static partial class Songs
{
    /// <summary>
    /// It is heard over two rows of chords, first alone and then under Racing. They differ in the
    /// second and the fourth bar, so a change there meets two chords.
    /// </summary>
    const string Circling = "1 3 5 3 6 - 5 . | 3 5 1' 5 7 - 6 . | 4 6 1' 6 2' - 1' . | 7 5 4 2 5 - . . | 1 3 5 3 6 - 5 . | 3 5 1' 5 3' - 1' . | 2' 1' 7 6 5 4 3 2 | 1 . 5 . 1' - . .";

    /// <summary>
    /// Most bars are built on the notes of their chord, such as 7 5 2' over chord 5 in the second.
    /// </summary>
    const string Racing = "5 - 3 5 1' - . 1' | 7 - 5 7 2' - . . | 6 - 4 6 1' - . 1' | 5 3 1 3 2 - . . | 5 - 3 5 1' - . 1' | 3' - 2' 1' 6 - . . | 4' 3' 2' 1' 7 6 5 7 | 1' . 1' . 1' - . .";

    /// <summary>Skips round and round.</summary>
    public static readonly Sound MusicalChairs = new Song("6AudioSource/MusicalChairs", tempo: 138, key: 67, Scale.Major,
    [
        new("1 1 4 5 1 6 5 1",
        [
            .. Light,
            new(Clarinet, Circling, Gain: 1.1f),
            new(Glockenspiel, Circling, Gain: 0.6f),
        ]),
        new("1 5 4 1 1 6 5 1",
        [
            .. March, Crash,
            new(Whistle, Racing),
            new(Horn, "3 1 | 5 2 | 4 6 | 3 5 | 3 1 | 6 3 | 4 7 | 3 ."),
            new(Shaker, "x.xxx.xx"),
        ]),
        new("4 1 5 1 4 1 2M 5",
        [
            .. Light,
            new(Horn, "6 - 1' 6 4 - . . | 5 - 1' 5 3 - . . | 7 - 2' 7 5 - . . | 5 - 3 1 5 - . . | 6 - 1' 6 4 - . . | 5 - 1' 5 3 - . . | 4# - 6 1' 2' - . . | 7 . 5 . 7 2' 4' .", Gain: 1.2f),
            new(Glockenspiel, ". . 4' 1' . . 4' 1' | . . 3' 1' . . 3' 1' | . . 5' 2' . . 5' 2' | . . 3' 1' . . 3' 1'", Gain: 0.5f),
        ]),
        new("1 5 4 1 1 6 5 1",
        [
            .. March, Crash,
            new(Whistle, Racing),
            new(Clarinet, Circling, Gain: 0.6f),
        ]),
    ], swing: 0.1f);
}
