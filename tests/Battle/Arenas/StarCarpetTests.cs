/*
 * Checks that the wormholes outside the fort of one map are two, one on each side of the middle,
 * and that each is paired with one inside.
 */
using Game.Battle.Modes;
using Game.Devices.Wormholes;
using Tests.Net;

namespace Tests.Battle.Arenas;

public sealed class StarCarpetTests
{
    /// <summary>Metres from the middle of the mat to the walls of the fort.</summary>
    const float Fort = 12;

    [GameTest]
    public void Each_team_has_a_drain_that_leads_into_the_fort()
    {
        using var battle = new TestBattle("Game_OL_7");
        battle.Frames(2);
        var outside = Scene.FindAll<NetWormhole>().Where(static hole => !IsInFort(hole)).ToList();
        Assert.That(outside.Select(static hole => MathF.Sign(hole.Object.Position.Z)), Is.EquivalentTo(new[] { -1, 1 }));
        Assert.That(outside.TrueForAll(static hole => IsInFort(hole.anotherHole!)));
        // The twin's twin has to be the hole itself, so the way works in both directions.
        Assert.That(outside.Select(static hole => hole.anotherHole!.anotherHole), Is.EqualTo(outside), "and back");
    }

    static bool IsInFort(NetWormhole hole) => Vector3.Distance(hole.Object.Position, Scene.Find<OccupiedPlace>()!.Object.Position) < Fort;
}
