/*
 * Swings the part "rail" from 0 to 90 degrees and back within three seconds, passing 97 before it
 * settles. Each call makes a new Folding, so whoever needs the same one twice must keep it.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.T50;

static class T50Clips
{
    /// <summary>The rail gun swings out, hums until it fires, and swings home.</summary>
    public static Folding Rail() => new()
    {
        Clip = new Clip("rail").Turn("rail", [(0, default), (0.1f, new(0, -6, 0)), (0.62f, new(0, 97, 0)), (0.76f, new(0, 90, 0)), (2.2f, new(0, 90, 0)),
            (2.3f, new(0, 96, 0)), (2.84f, new(0, -4, 0)), (3, default)]),
        ComesHome = true,
        Cues =
        [
            new(0, SideSounds.Port, Part: "rail", Bump: 0.3f),
            new(0.4f, SideSounds.Hum, Part: "rail"),
            new(8 / 3f, SideSounds.Port, Part: "rail"),
        ],
    };
}
