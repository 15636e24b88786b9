using Engine.Sounds.Composing;
using static Game.Framework.Music.Band;

namespace Game.Framework.Music;

// The last minute of the campaign. A bar is two seconds, as the story has it: they cheer, somebody comes, and when it is dark a musical box plays the tune of home, half as fast.
public static partial class Songs
{
    public static readonly Sound GoodNight = new Song("6AudioSource/GoodNight", tempo: 120, key: 65, Scale.Major,
    [
        new("1 1 4 5 1 1 1 5 4 1 1",
        [
            new(Drum, ".|X...x...|X...x...|X...x.x.|.|.|.|.|.|.|.", Gain: 0.8f),
            new(Snare, ".|x.xxx.x.|x.xxx.x.|xxxxxxxx|.|.|.|.|.|.|.", Gain: 0.5f),
            new(Cymbal, ".|X.......|.|.|.|.|.|.|.|.|."),
            new(Horn, ". | 1 3 5 1' | 4 6 1' - | 5 7 2' - | . | . | . | . | . | . | .", Gain: 0.9f),
            new(Whistle, ". | 3 - 2 5 - 1' - 5 | 6 - 5 4 - 2 - . | 2 - 3 4 - 7 - 5 | . | . | . | . | . | . | ."),
            new(Glockenspiel, ". | . | . | . | . | . | 3 - - 2 5 - - - | 1' - - 5 - - - - | 6 - - 5 4 - - - | 3 - - 2 1 - - - | 1 . . .", Gain: 0.9f),
            new(Plucked, ". | . | . | . | . | . | 1 . 5 . | 5, . 5 . | 4 . 6 . | 1 . 5 . | 1 . . .", Gain: 0.4f),
        ]),
    ], isLoop: false);
}
