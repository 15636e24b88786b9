/*
 * Builds the home song from five sections of eight bars. Parade returns in the first, third and
 * fifth over the same chords, each time with a fuller band. The second and the fourth bring other
 * tunes, and the fourth ends on two bars of chord 5, which pull back to the 1 of the last section.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Accompaniment;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A parade through the nursery, for the home screen.
public static partial class Songs
{
    /// <summary>
    /// MusicBox plays this too, at tempo 54 instead of 108, so a change is heard in both songs. A
    /// dash holds the note before it: the first bar lasts 2 + 1 + 2 + 2 + 1 eighths. Its eight bars
    /// fit the chords 1 2 5 1 1 6 5 1.
    /// </summary>
    const string Parade =
        "3 - 2 5 - 1' - 5 | 6 - 5 4 - 2 - . | 2 - 3 4 - 7 - 4 | 5 - 2 3 - . 5 . | 3 - 2 5 - 1' - 2' | 3' - 2' 1' - 6 - . | 4 - 6 5 - 7, - 2 | 1 .";

    /// <summary>Friendly and at ease: the garage, the store, the map of levels.</summary>
    public static readonly Sound Home = new Song("6AudioSource/Home", tempo: 108, key: 65, Scale.Major,
    [
        new("1 2 5 1 1 6 5 1",
        [
            .. Light,
            new(Whistle, Parade),
        ]),
        new("4 5 3 6 4 5 1 1",
        [
            .. Light,
            new(Clarinet, "1' - - 6 - - 4 - | 7 - - 5 - - 2 - | 7 5 3 5 | 6 . | 4 - 5 6 - 1' - 6 | 5 - 6 7 - 2' - 7 | 1' - - 5 | 3 ."),
            new(Glockenspiel, ". | . | . | . . . . 1 3 6 3 | . | . | . | . . 1 3 5 1' 5 3"),
        ]),
        new("1 2 5 1 1 6 5 1",
        [
            .. March, Crash,
            new(Glockenspiel, Parade),
            new(Horn, "5 3 | 4 2 | 2 4 | 3 1 | 5 1' | 1' 6 | 7 5 | 3 5 1' ."),
        ]),
        new("6 3 4 1 2 6 5 5",
        [
            .. Chase[..2],
            new(Snare, "x.xxx.x.x.xxX.x.", Gain: 0.6f),
            new(Drum, "X......."),
            new(Horn, "6 - - 7 1' - 6 - | 5 - - 3 - - . . | 4 - - 5 6 - 4 - | 3 . | " +
                "2 - 3 4 - 6 - 4 | 3 - 1 6 - 3 - . | 5 - 5 6 - 7 - 1' | 2' - 7 5", Gain: 1.2f),
            new(Glockenspiel, ". | . . . . . 7 5 3 | . | . . . . . 5 3 1 | . | . | . | . . 5 6 7 2' 4' .", Gain: 0.8f),
        ]),
        new("1 2 5 1 1 6 5 1",
        [
            .. March, Crash,
            new(Shaker, "x.x.x.x."),
            new(Whistle, Parade),
            new(Glockenspiel, Parade, Gain: 0.6f),
            new(Clarinet, "1 3 5 3 1 3 5 3 | 2 4 6 4 2 4 6 4 | 7, 2 5 2 7, 2 5 2 | 1 3 5 3 1 3 5 3 | " +
                "1 3 5 3 1 3 5 3 | 1 3 6 3 1 3 6 3 | 2 4 5 4 7, 2 5 4 | 3 - 5 - 3 . . .", Gain: 0.6f),
        ]),
    ], swing: 0.08f);
}
