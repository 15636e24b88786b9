/*
 * Builds a battle song from five sections of eight bars, one bar for each chord. Ticking leads the
 * first and the third, which share their chords; the second and the fifth share theirs and the
 * whistle's tune. The fourth leaves Chase out and thins the band before the full return. A bar of
 * four beats lasts 240 / 138, or about 1.74 seconds. The last chord, 5M, leads back to the 1 at
 * the beginning.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Accompaniment;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A chase of wound-up things, for battles.
public static partial class Songs
{
    /// <summary>
    /// Its bars fit the chords 1 1 4 1 1 3 4 1. In this scale chord 5 is minor by nature, so tunes
    /// over a 5M elsewhere in the song write 7# by hand; whoever changes such a chord must change
    /// those notes too.
    /// </summary>
    const string Ticking =
        "1 . 1 2 3 - 1 . | 5 - 4 3 5 - . . | 6 . 6 5 4 - 6 . | 5 - 3 2 1 - . . | 1 . 1 2 3 - 5 . | 7 - 6 5 3 - . . | 4 . 6 5 4 . 2 . | 1 .";

    /// <summary>Restless, in a key between light and dark.</summary>
    public static readonly Sound Clockwork = new Song("6AudioSource/Game2", tempo: 138, key: 62, Scale.Dorian,
    [
        new("1 1 4 1 1 3 4 1",
        [
            .. Chase,
            new(Clarinet, Ticking, Gain: 1.2f),
            new(Plucked, Ticking),
        ]),
        new("3 7 4 1 3 7 4 5M",
        [
            .. Chase, Crash,
            new(Whistle, "5 - - 7 3' - 7 - | 2' - - 7 4 - 7 - | 1' - - 6 4 - 6 - | 5 - 3 . | " +
                "5 - - 7 3' - 5' - | 4' - 3' 2' 7 - 2' - | 1' - 7 6 4 - 6 - | 5 5 5 ."),
            new(Horn, "3 5 | 2 4 | 4 6 | 3 1 | 3 5 | 4 7 | 6 4 | 5 7#"),
        ]),
        new("1 1 4 1 1 3 4 1",
        [
            .. Chase,
            new(Horn, Ticking, Gain: 1.2f),
            new(Glockenspiel, Ticking, Gain: 0.8f),
            new(Whistle, "5' | 3' 5' | 4' | 3' 1' | 5' | 5' 7' | 6' 4' | 5' .", Gain: 0.45f),
        ]),
        new("1 7 1 7 4 4 5M 5M",
        [
            new(Tuba, "1 . . 1 . . 1 .", FollowsChords: true),
            new(Drum, "X..x..x."),
            new(LowBlock, "x.xx.xx.x.xx.xx."),
            new(HighBlock, ".x..x..x.x..x..x"),
            new(Snare, "............x.xx|................"),
            new(Glockenspiel, "1 3 5 1' 5 3 1 5 | 7 2 4 7 4 2 7, 4 | 1 3 5 1' 5 3 1 5 | 7 2 4 7 4 2 7, 4 | " +
                "4 6 1' 4' 1' 6 4 6 | 4 6 1' 4' 1' 6 4 6 | 5 7# 2' 5' 2' 7# 5 7# | 5 - 5 - 5 . . ."),
            new(Clarinet, "1 | 2 | 3 | 4 | 6 | 4 6 | 5 | 7# - 5 .", Gain: 0.8f),
        ]),
        new("3 7 4 1 3 7 4 5M",
        [
            .. Chase, Crash,
            new(Whistle, "5 - - 7 3' - 7 - | 2' - - 7 4 - 7 - | 1' - - 6 4 - 6 - | 5 - 3 . | " +
                "5 - - 7 3' - 5' - | 4' - 3' 2' 7 - 2' - | 1' - 7 6 4 - 6 - | 5 5 5 ."),
            new(Glockenspiel, "3' 7 5 7 3' 7 5 7 | 2' 7 4 7 2' 7 4 7 | 1' 6 4 6 1' 6 4 6 | 1' 5 3 5 1' 5 3 5 | " +
                "3' 7 5 7 3' 7 5 7 | 2' 7 4 7 2' 7 4 7 | 1' 6 4 6 1' 6 4 6 | 2' 7# 5 7# 2' - . .", Gain: 0.55f),
        ]),
    ]);
}
