using Engine.Sounds.Composing;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// The last minute of the campaign. They cheer until somebody comes, and when it is dark a musical box plays the tune of home, half as fast.
public static partial class Songs
{
    /// <summary>A bar is two seconds, as the story has it. What is silent at its end lasts until the dark, also on a slow machine.</summary>
    public static readonly Sound Cheers = new Song("6AudioSource/Cheers", tempo: 120, key: 65, Scale.Major,
    [
        new("1 1 4 5 1 1 1 1 1 1",
        [
            new(Drum, ".|X...x...|X...x...|X...x.x.|.|.|.|.|.|.", Gain: 0.8f),
            new(Snare, ".|x.xxx.x.|x.xxx.x.|xxxxxxxx|.|.|.|.|.|.", Gain: 0.5f),
            new(Cymbal, ".|X.......|.|.|.|.|.|.|.|."),
            new(Horn, ". | 1 3 5 1' | 4 6 1' - | 5 7 2' - | . | . | . | . | . | .", Gain: 0.9f),
            new(Whistle, ". | 3 - 2 5 - 1' - 5 | 6 - 5 4 - 2 - . | 2 - 3 4 - 7 - 5 | . | . | . | . | . | ."),
        ]),
    ], isLoop: false);

    /// <summary>Goes on until the player leaves for home, where the same tune is awake.</summary>
    public static readonly Sound MusicBox = new Song("6AudioSource/MusicBox", tempo: 54, key: 65, Scale.Major,
    [
        new("1 2 5 1 1 6 5 1",
        [
            new(Glockenspiel, Parade),
            new(Plucked, "1 5 1' 5", FollowsChords: true, Gain: 0.35f),
        ]),
    ]);
}
