using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.T100;

/// <summary>
/// How a tank becomes a battleship in three seconds: it ducks, the turret jumps up and comes about, the waves drop, and in the room that the barrels have left
/// the bridge and the funnels rise, storey by storey.
/// </summary>
static class Unfolding
{
    /// <summary>Seconds that each part takes.</summary>
    const float Step = 0.6f;

    static readonly Clip Clip = new Clip("unfold")
        .Move("lift", [(0, default), (0.22f, new(0, -0.05f, 0)), (0.5f, new(0, 0.36f, 0)), (0.67f, new(0, 0.3f, 0))])
        .Turn("lift", [(0.5f, default), (0.72f, new(0, -9, 0)), (2.1f, new(0, 187, 0)), (2.32f, new(0, 180, 0))])
        .Turn("left waves", Drop(0.6f, new(0, 0, 138)))
        .Turn("right waves", Drop(0.7333f, new(0, 0, -138)))
        .Turn("left bow wave", Drop(0.8667f, new(208, 0, 0)))
        .Turn("right bow wave", Drop(0.8667f, new(208, 0, 0)))
        .Move("deck house", Rise(1.7333f, 0.28f))
        .Move("cabin", Rise(1.8667f, 0.25f))
        .Move("bridge", Rise(2, 0.23f))
        .Move("funnel 1", Rise(2.1333f, 0.54f))
        .Move("funnel 2", Rise(2.2667f, 0.54f))
        .Move("mast", Rise(2.4f, 0.5f));

    public static Folding Make() => new()
    {
        Clip = Clip,
        Cues =
        [
            new(0, FoldSounds.Ratchet), new(0.6f, FoldSounds.Clack), new(0.66f, FoldSounds.Ratchet, Part: "lift"),
            new(0.7333f, FoldSounds.Clack), new(0.8667f, FoldSounds.Clack, "Effects/Dust"),
            new(1.7333f, FoldSounds.Clack), new(1.8667f, FoldSounds.Clack), new(2, FoldSounds.Clack),
            new(2.1333f, FoldSounds.Clack), new(2.2667f, FoldSounds.Clack), new(2.4f, FoldSounds.Clack),
            new(2.5f, T100Sounds.Horn, FunnelSmoke.Path, "funnel 1 top"), new(2.62f, Effect: FunnelSmoke.Path, Part: "funnel 2 top"),
        ],
        CuesBack = [.. new[] { 0, 0.1333f, 0.2667f, 0.3333f, 0.4667f, 0.6f, 0.7333f, 0.8667f, 1.4667f, 1.6f, 1.7333f, 2.3333f }
            .Select(time => new Cue(time, time is 0 or 0.6f ? FoldSounds.Ratchet : FoldSounds.Clack))],
    };

    /// <summary>Jumps up, and a little too far.</summary>
    static (float, Vector3)[] Rise(float from, float height) =>
        [(from, default), (from + Step * 0.4f, new(0, height * 1.12f, 0)), (from + Step * 0.7f, new(0, height * 0.97f, 0)), (from + Step, new(0, height, 0))];

    /// <summary>Falls over the tracks, and bounces.</summary>
    static (float, Vector3)[] Drop(float from, Vector3 turn) =>
        [(from, default), (from + Step * 0.55f, turn), (from + Step * 0.75f, turn * 0.9f), (from + Step, turn)];
}
