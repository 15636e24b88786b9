/*
 * Holds three short pieces, each a Song kept as a Sound with isLoop false, so it plays through
 * once and ends. Each piece is a single section: a string of chords, one for each bar, and a list
 * of instrument parts whose bars are parted by "|". The fields are built once, when the class is
 * first used, and all callers share them.
 */
using Engine.Sounds.Composing;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

/// <summary>A bar or two for great moments, by the band of the <see cref="Songs"/>. They are heard though the music is off.</summary>
public static class Stings
{
    /// <summary>
    /// Two chords, so each part has two bars. The number of signs in a bar may differ between
    /// parts: in the first one the horn has two and the glockenspiel four.
    /// </summary>
    public static readonly Sound LevelUp = new Song("6AudioSource/LevelUp", tempo: 160, key: 67, Scale.Major,
    [
        new("4 1",
        [
            new(Glockenspiel, "4 6 7 2' | 3' 5' 1'' ."),
            new(Horn, "46 57 | 135 - - ."),
            new(Snare, "x.xxX...|X......."),
            new(Cymbal, ".|X"),
            new(Tuba, "1 . 2 . | 1 .", FollowsChords: true),
        ]),
    ], isLoop: false, kind: SoundKind.Interface);

    /// <summary>
    /// The tuba repeats "1 . 5, ." for the chords 1, 4 and 5, because FollowsChords moves it along.
    /// The horn lacks that flag, so its notes are written out for each chord: 135, then 461', then
    /// 572'. A change of the chords therefore needs new horn notes too.
    /// </summary>
    public static readonly Sound Victory = new Song("6AudioSource/Win", tempo: 126, key: 67, Scale.Major,
    [
        new("1 4 5 1",
        [
            new(Horn, "135 . 135 135 3 - 5 - | 461' . 461' 461' 6 - 1' - | 572' - 1' 7 572' - 6 7 | 351' - - - - . . .", Gain: 1.3f),
            new(Whistle, "5 . 5 5 1' - 3' - | 4' . 4' 4' 6 - 1' - | 2' - 1' 7 2' - 3' 4' | 5' - - - - . . ."),
            new(Glockenspiel, ". | . | . | 1' 3' 5' 1'' . . . ."),
            new(Tuba, "1 . 5, . | 1 . 5, . | 1 . 5, . | 1 - - .", FollowsChords: true),
            new(Drum, "X...x...|X...x...|X...x...|X......."),
            new(Snare, "....X.xxX.xxX.xx|....X.xxX.xxX.xx|xxxxxxxxXXXXXXXX|X..............."),
            new(Cymbal, "X|.|.|X"),
        ]),
    ], isLoop: false, kind: SoundKind.Interface);

    /// <summary>
    /// The third chord is 5M in a minor scale, and the clarinet's 7,# in that bar is its raised
    /// third; change one only together with the other.
    /// </summary>
    public static readonly Sound Defeat = new Song("6AudioSource/Failed", tempo: 132, key: 60, Scale.Minor,
    [
        new("1 4 5M 1",
        [
            new(Clarinet, "5 - 4# 5 3 - 1 . | 4 - 3 4 1 - 6, . | 7,# - - 2 - - 5, - | 1 - - . . . . ."),
            new(Plucked, "135 . 135 . | 135 . 135 . | 135 . 135 . | 135 . . .", FollowsChords: true, Gain: 0.7f),
            new(Tuba, "1 5, | 1 5, | 1 5, | 1 - - .", FollowsChords: true),
            new(LowBlock, ".|.|.|....x.x."),
        ]),
    ], isLoop: false, kind: SoundKind.Interface);
}
