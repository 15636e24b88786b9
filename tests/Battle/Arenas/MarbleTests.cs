/*
 * Lets an explosion loose on the loose bodies of a map and follows the marbles among them, on the
 * server and for one guest. Places takes a snapshot of positions in a fixed order, and the test
 * compares such snapshots by index: before the blast, during each frame of the rolling, and at
 * rest.
 */
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Battle.Arenas;

public sealed class MarbleTests
{
    /// <summary>A barrel goes up beside the mat; with a tenth of a second on the way, and a twentieth of the packets lost.</summary>
    [GameTest]
    public void A_blast_sends_marbles_across_the_mat_and_they_come_to_rest_in_the_same_places_for_all()
    {
        Chance.Source = static () => 0.5f; // each in the middle of its cell
        using var battle = new TestBattle("Game_OL_1");
        var guest = battle.Join();
        (battle.Net.Delay, battle.Net.Loss) = (5, 0.05);
        battle.Frames(50);
        var before = Places();
        foreach (var thing in SceneRigidObject.AllObjects)
            thing.AddExplosionForce(new(-9, 0.5f, -1.5f));
        // A set, because a marble is on the mat for many frames but counts once.
        var crossed = new HashSet<int>();
        for (var i = 0; i < 900; i++)
        {
            battle.Frames();
            var now = Places();
            // Within 4 metres of the middle on both axes, and more than 3 from where it lay, so
            // that marbles which rested there from the start do not count.
            for (var marble = 0; marble < now.Length; marble++)
                if (MathF.Max(MathF.Abs(now[marble].X), MathF.Abs(now[marble].Z)) < 4 && Vector3.Distance(now[marble], before[marble]) > 3)
                    crossed.Add(marble);
        }
        var far = before.Zip(Places(), Vector3.Distance).Count(static way => way > 6);
        TestContext.Out.WriteLine($"{far} of {before.Length} marbles have rolled far, {crossed.Count} of them across the mat");
        Assert.That((crossed.Count, far), Is.GreaterThanOrEqualTo((1, 5)));
        var last = Places();
        battle.Frames(50);
        Assert.That(Places(), Is.EqualTo(last), "they lie still");
        Assert.That(Places().Zip(guest.Do(Places), Vector3.Distance).Max(), Is.LessThan(0.1f));
    }

    /// <summary>
    /// Sorted by network id, so that one index means the same marble at any time and on both sides.
    /// </summary>
    static IEnumerable<SceneObject> Marbles => SceneRigidObject.AllObjects.Select(static thing => thing.Object)
        .Where(static thing => thing.Get<Collider>() is SphereCollider).OrderBy(static thing => thing.Get<NetObject>().Id);

    static Vector3[] Places() => [.. Marbles.Select(static marble => marble.Position)];
}
