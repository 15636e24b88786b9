using Engine.Sounds.Composing;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// A waltz for a ball of mirrors. Each phrase is five bars of a second: the band plays for three, and for two the music box is alone and leads back to it.
public static partial class Songs
{
    static readonly Stave[] Whirl =
    [
        new(Tuba, "1 . . | 5, . . | 1 . . | . | .", FollowsChords: true),
        new(Plucked, ". 135 135 | . 135 135 | . 135 135 | . | .", FollowsChords: true, Gain: 0.75f),
        new(Drum, "X.....|x.....|X.....|.|."),
        new(Shaker, "..x.x.|..x.x.|..x.x.|.|."),
        new(HighBlock, ".|.|.|..x.x.|x.x.x."),
        new(LowBlock, ".|.|.|x.....|......"),
    ];

    static readonly Stave Roll = new(Snare, ".|.|.|......|x.xxxx", Gain: 0.5f);

    public static readonly Sound WaltzInvites = Phrase(1, "1 1 4 5 5",
        new(Glockenspiel, "5 - 3' | 3' - 1' | 6 - 1' | 7 - - | 5 6 7"),
        new(Clarinet, "3 - - | 5 - - | 4 - 6 | . | ."));

    public static readonly Sound WaltzTurns = Phrase(2, "1 6 2 5 5",
        new(Glockenspiel, "1' - 5' | 5' - 3' | 4' - 2' | 7 - - | 5 7 2'", Gain: 0.8f),
        new(Clarinet, "1' - 5' | 5' - 3' | 4' - 2' | . | ."));

    public static readonly Sound WaltzSoars = Phrase(3, "4 4 1 5 5",
        new(Whistle, "6 - 4' | 4' - 1' | 5 - 3' | . | ."),
        new(Horn, "4 - - | 6 - - | 5 - - | . | ."),
        new(Glockenspiel, "6 1' 4' 1' 6 1' | 4' 1' 6 1' 4' 1' | 3' 1' 5 1' 3' 1' | 2' - - | 5 6 7", Gain: 0.6f),
        Roll);

    public static readonly Sound WaltzBows = Phrase(4, "4 5 1 1 5",
        new(Whistle, "6 - 1' | 7 - 2' | 1' - - | . | ."),
        new(Horn, "4 - 6 | 5 - 7 | 3 5 1' | . | ."),
        new(Glockenspiel, "6 - 1' | 7 - 2' | 1' - - | . 5 1' | 2' 7 5", Gain: 0.7f),
        new(Cymbal, "X|.|.|.|."),
        Roll);

    /// <summary>In the order in which they belong.</summary>
    public static readonly Sound[] Waltz = [WaltzInvites, WaltzTurns, WaltzSoars, WaltzBows];

    /// <summary>The band breaks off: a roll, somebody rises, lands with the drum, and asks for the last dance. As long as a phrase.</summary>
    public static readonly Sound LastDance = Play("LastDance", "1 5 5 1 5",
        new(Cymbal, "x|.|.|X|."),
        new(Drum, "X.....|x.....|x..x..|X.....|.", Gain: 1.3f),
        new(Snare, ".|x.x.x.xx|xxxxxxxxxxxx|X|..x.xx", Gain: 0.6f),
        new(Tuba, "1 . . | . | 5, - - | 1, - - | ."),
        new(Horn, ". | . | . | 135 - - | 572' . .", Gain: 1.2f),
        new(Whistle, ". | . | 5, 7, 2 4 5 7 2' 4' 5' | . | ."),
        new(Glockenspiel, ". | . | . | . | 5 6 7"));

    /// <summary>A crown flies from head to head, and all wait with it. In the fourth bar it has arrived.</summary>
    public static readonly Sound Coronation = Play("Coronation", "1 4 5 1 5",
        new(Cymbal, ".|.|.|X|X"),
        new(Drum, "X.....|.|.|X.....|X.....", Gain: 1.3f),
        new(Snare, ".|.|x.x.x.xxxxxx|X..X..|X.xxxx", Gain: 0.6f),
        new(Glockenspiel, ". . 5 | 6 1' 4' 6 1' 4' | 7 2' 4' 5' 4' 5' | 1'' - 5' | 5 6 7"),
        new(Plucked, ". | 1 3 5 | 1 3 5 | 135 . 135 | 135 . .", FollowsChords: true),
        new(Horn, ". | . | 5 - - | 351' . 351' | 572' - -", Gain: 1.3f),
        new(Whistle, ". | . | . | 3' - 5' | 5' - -"),
        new(Tuba, ". | . | 5, - - | 1 - - | 5, - -"));

    static Song Phrase(int number, string chords, params Stave[] tune) => Play($"Waltz{number}", chords, [.. Whirl, .. tune]);

    static Song Play(string name, string chords, params Stave[] staves) =>
        new($"6AudioSource/{name}", tempo: 180, key: 65, Scale.Major, [new(chords, staves)], beats: 3, isLoop: false);
}
