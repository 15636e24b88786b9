/*
 * Moves the wings, neck and mouth of the Dragon, and pairs each movement with its sounds and
 * effects. FireTankTemplate calls Look first and passes the result to Wings, so that the Folding
 * which Leap plays on landing is also listed in Along. Leap plays Wings and Look;
 * FireTankFireSystemController plays Jaw. The clips find their pieces by the names that
 * FireTankModel gives them, so a piece must be renamed in both. Spread has to stay above Beat and
 * Fold, because static fields are set in the order of the text and both clips read it while they
 * are built.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.FireTank;

/// <summary>How the Dragon moves.</summary>
static class FireTankClips
{
    /// <summary>How much larger a wing is when it is spread.</summary>
    static readonly Vector3 Spread = new(1.35f, 1, 1.6f);

    /// <summary>They rise, and with the first beat it is off.</summary>
    static readonly Clip Beat = Both(new("beat"), static (clip, wing, right) => clip
        .Turn(wing, [(0, default), (0.13f, Pose(right, 0.8f, 50)), (0.24f, Pose(right, 1, -34)), (0.36f, Pose(right, 1, 20)), (0.5f, Pose(right, 1, 4))])
        .Scale(wing, [(0, Vector3.One), (0.13f, Spread), (0.5f, Spread)]));

    /// <summary>
    /// Starts from the pose and scale in which Beat ends, or the wings would jump. At 0.4 s they
    /// swing a tenth past their folded place and shrink to 0.94, then settle.
    /// </summary>
    static readonly Clip Fold = Both(new("fold"), static (clip, wing, right) => clip
        .Turn(wing, [(0, Pose(right, 1, 4)), (0.12f, Pose(right, 1, 16)), (0.4f, Pose(right, -0.1f, -6)), (0.5f, default)])
        .Scale(wing, [(0, Spread), (0.12f, Spread), (0.4f, new(0.94f)), (0.5f, Vector3.One)]));

    /// <summary>Where is it, and where are they?</summary>
    static readonly Clip LookRound = new Clip("look round")
        .Turn("neck", [(0, default), (0.16f, new(-4, 17, 0)), (0.36f, new(-4, 17, 0)), (0.54f, new(-4, -17, 0)), (0.74f, new(-4, -17, 0)), (0.9f, default)]);

    /// <summary>It draws breath, and its mouth flies open.</summary>
    static readonly Clip Open = new Clip("open")
        .Turn("head", [(0, default), (0.36f, new(-16, 0, 0)), (0.48f, new(6, 0, 0)), (0.6f, default)])
        .Scale("head", [(0, Vector3.One), (0.36f, new(1.16f, 1.1f, 0.94f)), (0.48f, new(0.97f, 0.98f, 1.06f)), (0.6f, Vector3.One)])
        .Turn("snout", [(0, default), (0.36f, new(3, 0, 0)), (0.48f, new(-38, 0, 0)), (0.6f, new(-32, 0, 0))])
        .Turn("jaw", [(0, default), (0.36f, default), (0.48f, new(20, 0, 0)), (0.6f, new(16, 0, 0))]);

    /// <summary>It snaps shut, and hiccups.</summary>
    static readonly Clip Shut = new Clip("shut")
        .Turn("snout", [(0, new(-32, 0, 0)), (0.12f, new(4, 0, 0)), (0.2f, default), (0.36f, default), (0.42f, new(-14, 0, 0)), (0.5f, default)])
        .Turn("jaw", [(0, new(16, 0, 0)), (0.12f, default)])
        .Turn("head", [(0.34f, default), (0.42f, new(-12, 0, 0)), (0.6f, default)]);

    public static Folding Look() => new() { Clip = LookRound, ComesHome = true };

    /// <summary>
    /// The cues at 0.2 s go with Leap.TakeOff, the moment when the tank is thrown: change them
    /// together.
    /// </summary>
    public static Folding Wings(Folding look) => new()
    {
        Along = [look],
        Clip = Beat,
        ClipBack = Fold,
        Cues =
        [
            new(0, FireTankSounds.Wings, Bump: 0.8f),
            new(0.2f, FireTankSounds.Rockets, DragonTakeOff.Path),
            new(0.2f, Effect: RocketPuff.Path, Part: "left nozzle"),
            new(0.2f, Effect: RocketPuff.Path, Part: "right nozzle"),
        ],
        CuesBack = [new(0.14f, FireTankSounds.Wings), new(0.42f, FoldSounds.Clack)],
    };

    /// <summary>
    /// Both clips end at 0.6 s. The controller takes Jaw.Length twice from its five seconds, once
    /// for opening and once for shutting, which leaves 3.8 s of flames.
    /// </summary>
    public static Folding Jaw() => new()
    {
        Clip = Open,
        ClipBack = Shut,
        Cues = [new(0, FireTankSounds.Breath), new(0.46f, FoldSounds.Clack)],
        CuesBack = [new(0.1f, FoldSounds.Clack), new(0.4f, FireTankSounds.Hiccup, Hiccup.Path, "mouth")],
    };

    /// <param name="spread">0 is as they are folded, 1 is straight out.</param>
    /// <param name="height">Of the tips, in degrees.</param>
    static Vector3 Pose(int right, float spread, float height) => new(0, -right * spread * FireTankModel.Swept, right * height);

    /// <summary>
    /// The sign mirrors the pose: Pose(1, 1, 4) is (0, -46, 4), and Pose(-1, 1, 4) is (0, 46, -4).
    /// </summary>
    static Clip Both(Clip clip, Func<Clip, string, int, Clip> side) => side(side(clip, "left wing", -1), "right wing", 1);
}
