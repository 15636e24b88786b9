using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.GatherTank;

/// <summary>What moves on the Gramophone.</summary>
static class GatherTankClips
{
    /// <summary>When each pair of drawers is out, in seconds, and how far: like stairs, so that all missiles can leave.</summary>
    static readonly (float Time, float Way)[] Stairs = [(0.67f, 0.42f), (0.93f, 0.27f), (1.2f, 0.12f)];

    /// <summary>The horn makes room, so that one sees from above what is in the drawers.</summary>
    static readonly Vector3 Aside = new(-40, 0, 0);

    /// <summary>The horn bends back, opens wide, and swallows.</summary>
    static readonly Clip Open = new Clip("open")
        .Turn("horn", [(0, default), (0.2f, new(-16, 0, 0)), (0.62f, new(12, 0, 0)), (0.8f, new(4, 0, 0))])
        .Scale("bell", [(0, Vector3.One), (0.2f, new(0.8f, 1.1f, 0.8f)), (0.62f, new(1.42f, 1.05f, 1.42f)), (0.74f, new(1.5f, 0.9f, 1.5f)), (0.8f, Wide)]);

    static readonly Clip Close = new Clip("close")
        .Turn("horn", [(0, new(4, 0, 0)), (0.16f, new(-10, 0, 0)), (0.3f, new(8, 0, 0)), (0.8f, default)])
        .Scale("bell", [(0, Wide), (0.16f, new(0.72f, 1.2f, 0.72f)), (0.3f, new(1.14f, 0.9f, 1.14f)), (0.42f, new(0.95f, 1.03f, 0.95f)), (0.8f, Vector3.One)]);

    static Vector3 Wide => new(1.3f, 1, 1.3f);

    public static Folding Horn() => new()
    {
        Clip = Open,
        ClipBack = Close,
        Cues = [new(0, GatherTankSounds.RunDown, Draught.Path, "throat"), new(0.5f, GatherTankSounds.Swallow), new(0.8f, Effect: Silence.Path, Part: "throat")],
        CuesBack = [new(0.1f, FoldSounds.Clack), new(0.2f, GatherTankSounds.WindUp, Bump: 0.4f)],
    };

    public static Folding Drawers() => new()
    {
        Clip = Slide("out", isLoaded: true, static (time, way) => [(time - 0.2f, default), (time, way * 1.08f), (time + 0.1f, way)])
            .Turn("horn", [(0, default), (0.4f, Aside * 1.1f), (0.55f, Aside), (1.3f, Aside)]),
        ClipBack = Slide("in", isLoaded: false, static (time, way) => [(1.2f - time, way), (1.42f - time, default)]).Turn("horn", [(0.2f, Aside), (0.6f, Aside * -0.1f), (0.8f, default)]),
        Cues = [new(0, FoldSounds.Ratchet), .. from step in Stairs select new Cue(step.Time, FoldSounds.Clack, Bump: 0.3f)],
        CuesBack = [new(0, FoldSounds.Clack), new(0.27f, FoldSounds.Clack), new(0.53f, FoldSounds.Clack)],
    };

    /// <param name="isLoaded">Whether there are missiles in the drawers.</param>
    /// <param name="keys">What a drawer does that is out at a time, and so far.</param>
    static Clip Slide(string name, bool isLoaded, Func<float, Vector3, (float, Vector3)[]> keys)
    {
        var clip = new Clip(name);
        foreach (var (side, right) in new[] { ("right", 1), ("left", -1) })
            for (var row = 0; row < Stairs.Length; row++)
            {
                clip.Move($"drawer {row + 1} {side}", keys(Stairs[row].Time, new(right * Stairs[row].Way, 0, 0)));
                if (isLoaded)
                    clip.Show($"missile {row + 1} {side}", (0, true));
            }
        return clip;
    }
}
