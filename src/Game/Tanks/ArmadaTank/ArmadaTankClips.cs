/*
 * Holds the movements of the guillotine and the gun ports, as Foldings that the template adds to
 * the tank. WindUp ends and Reload begins in the same pose, with the lintel at 96 degrees, the
 * frame at -5 and the blade hidden, so a change to one end needs the same change at the other.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Tanks.Kit;

namespace Game.Tanks.ArmadaTank;

/// <summary>What moves on the deck of the Galleon.</summary>
static class ArmadaTankClips
{
    /// <summary>Seconds until the blade is off.</summary>
    const float Off = 0.8f;

    /// <summary>
    /// The blade is ratcheted down in three pulls, each slipping back 0.02, to -0.24 at 0.7 s; then
    /// it shoots up to 0.5 within 0.1 s and vanishes. The Release cue at 0.74 s falls into that
    /// flight.
    /// </summary>
    static readonly Clip WindUp = new Clip("wind up")
        .Turn("lintel", [(0, default), (0.18f, new(0, 0, 108)), (0.26f, new(0, 0, 96))], Ease.Out)
        .Move("blade", [(0.2f, default), (0.34f, new(0, -0.08f, 0)), (0.38f, new(0, -0.06f, 0)), (0.52f, new(0, -0.16f, 0)), (0.56f, new(0, -0.14f, 0)),
            (0.7f, new(0, -0.24f, 0)), (Off, new(0, 0.5f, 0))])
        .Turn("guillotine", [(0.2f, default), (0.7f, new(9, 0, 0)), (Off, new(-5, 0, 0))])
        .Show("blade", (0, true), (Off, false));

    /// <summary>A new blade slides down between the posts, and the lintel falls shut over it.</summary>
    static readonly Clip Reload = new Clip("reload")
        .Turn("guillotine", [(0, new(-5, 0, 0)), (0.2f, default)])
        .Show("blade", (0, false), (0.3f, true))
        .Move("blade", [(0.3f, new(0, 0.55f, 0)), (0.5f, new(0, -0.12f, 0)), (0.58f, new(0, 0.03f, 0)), (0.64f, default)])
        .Turn("lintel", [(0, new(0, 0, 96)), (0.55f, new(0, 0, 96)), (0.72f, default), (0.76f, new(0, 0, 9)), (Off, default)]);

    public static Folding Guillotine(Folding ports) => new()
    {
        Along = [ports],
        Clip = WindUp,
        ClipBack = Reload,
        Cues = [new(0, FoldSounds.Clack, Bump: 0.3f), new(0.2f, FoldSounds.Ratchet, Part: "guillotine"), new(0.74f, ArmadaTankSounds.Release, "Effects/Dust", "guillotine", Bump: 1.6f)],
        CuesBack = [new(0, FoldSounds.Ratchet), new(0.5f, FoldSounds.Clack), new(0.72f, FoldSounds.Clack, Bump: 0.4f)],
    };

    public static Folding Ports() => SidePorts.Open(0.36f, ArmadaTankSounds.Bell);
}
