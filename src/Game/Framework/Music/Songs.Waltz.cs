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

    static Song Phrase(int number, string chords, params Stave[] tune) =>
        new($"6AudioSource/Waltz{number}", tempo: 180, key: 65, Scale.Major, [new(chords, [.. Whirl, .. tune])], beats: 3, isLoop: false);
}
