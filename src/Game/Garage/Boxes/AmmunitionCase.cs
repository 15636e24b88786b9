/*
 * Sets out the battle box's opening as one clip of keyed tracks, and builds the box that plays it.
 * Tracks find their targets by name: clasps, lid, lift, mortars and gift are named in
 * AmmunitionCaseModel, the burst and salutes in Build, so a name must change in both places. The
 * shared times keep tracks in step: moving Open moves lid, lift, gift and burst together.
 */
using static Game.Garage.Boxes.AmmunitionCaseModel;
using static Game.Garage.Boxes.BoxMoves;

namespace Game.Garage.Boxes;

/// <summary>How the battle box opens: clasp by clasp, then a roll on the drum, and a salute.</summary>
static class AmmunitionCase
{
    /// <summary>Seconds: what snaps open, the drum, and the shots.</summary>
    public const float LeftClasp = 0.42f, RightClasp = 0.92f, RollStart = 1.15f, Open = 2.1f, LeftShot = 2.4f, RightShot = 2.65f;

    /// <summary>Metres that the gift comes up.</summary>
    const float Rise = 0.6f;

    /// <summary>
    /// Degrees about X: a loose clasp swings over to the front and hangs down; the lid first stands
    /// 5 ajar, then opens to 118.
    /// </summary>
    static readonly Vector3 Loose = new(-158, 0, 0), Leak = new(5, 0, 0), Wide = new(118, 0, 0);

    /// <summary>
    /// Keys of a track must stay in order of time. The right clasp's jolt lasts only 0.2 s, so it
    /// is over at 1.12, before the roll at 1.15. The lid trembles about Leak, not about shut, until
    /// 2.02; the key at 2.06 then shuts it before it flies open.
    /// </summary>
    public static readonly Clip Opening = new Clip("open")
        .Move("box", [(0, default), .. Leap(RightClasp, 0.16f, 0.05f), .. Tremble(RollStart, Open - RollStart, new(0.02f, 0.006f, 0), 17)], Ease.Linear)
        .Turn("box", [(0, default), .. Jolt(LeftClasp, 0.4f, new(0, 0, 6), 5, 9), .. Jolt(RightClasp, 0.2f, new(0, 0, -8), 5, 9),
            .. Tremble(RollStart, Open - RollStart, new(0, 0, 1.6f), 13)], Ease.Linear)
        .Scale("box", [(0, Vector3.One), (0.12f, new(1.04f, 0.92f, 1.04f)), .. Settle(0.14f, 0.25f, new(1.04f, 0.92f, 1.04f), Vector3.One, 4),
            (Open - 0.12f, Vector3.One), (Open - 0.02f, new(1.05f, 0.85f, 1.05f)),
            .. Settle(Open, 0.6f, new(0.94f, 1.12f, 0.94f), Vector3.One, 4, 7)], Ease.Linear)
        .Turn("left clasp", [(0, default), .. Settle(LeftClasp, 0.5f, default, Loose, 3.5f, 9)], Ease.Linear)
        .Turn("right clasp", [(0, default), .. Settle(RightClasp, 0.5f, default, Loose, 3.5f, 9)], Ease.Linear)
        .Turn("lid", [(0, default), .. Settle(RightClasp + 0.02f, 0.2f, default, Leak, 3), (RollStart, Leak),
            .. Tremble(RollStart + 0.02f, Open - RollStart - 0.1f, new(5, 0, 0), 12).Select(static key => (key.Item1, Leak + key.Item2)),
            (Open - 0.04f, default), .. Settle(Open, 1, default, Wide, 1.9f, 4.5f)], Ease.Linear)
        .Move("lift", [(0, default), .. Settle(Open, 1, default, new(0, Rise, 0), 2.4f, 4.5f)], Ease.Linear)
        .Move("left mortar", [(0, default), .. Jolt(LeftShot, 0.5f, new(0, -0.16f, 0), 3, 8)], Ease.Linear)
        .Move("right mortar", [(0, default), .. Jolt(RightShot, 0.5f, new(0, -0.16f, 0), 3, 8)], Ease.Linear)
        .Show("gift", (0, false), (Open, true))
        .Scale("gift", [(0, new(0.4f)), .. Settle(Open, 0.9f, new(0.4f), Vector3.One, 3)], Ease.Linear)
        .Show("burst", (0, false), (Open, true))
        .Show("left salute", (0, false), (LeftShot, true))
        .Show("right salute", (0, false), (RightShot, true), (3.9f, true))
        .Show("dark", (0, false), (0.1f, true), (Open, false))
        .Show("sound", (0, false), (0.01f, true));

    /// <summary>
    /// The salutes start at the mortars' mouths: 0.33 up a barrel tilted by 14 degrees at x 0.86 is
    /// about x 0.94, y 0.32.
    /// </summary>
    public static SceneObject Build() => GiftBox.Build(Model.Of<AmmunitionCaseModel>().Stand(), Opening, BoxSounds.Salute,
        BoxEffects.Burst("burst", new(0, Height, 0), strength: 0.6f),
        BoxEffects.Burst("left salute", new(-0.94f, 0.34f, -0.28f), new(0, 0, -6)), BoxEffects.Burst("right salute", new(0.94f, 0.34f, -0.28f), new(0, 0, 6)));
}
