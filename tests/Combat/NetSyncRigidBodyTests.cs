/*
 * Checks how often a moving body is reported to clients, and that a collision flag falls when the
 * other object goes. The first test runs a server and a client, and finds reports by moving the
 * client's copy away after each look. It first gathers frame numbers and then judges the gaps
 * between them. The second needs no client, only a ground and a box that rests on it.
 */
using Game.Combat.Frames;
using Tests.Net;

namespace Tests.Combat;

public sealed class NetSyncRigidBodyTests
{
    /// <summary>Each report is seen by its trace: the client puts its copy elsewhere in every frame.</summary>
    [GameTest]
    public void A_box_that_slides_is_told_of_at_its_first_touch_five_steps_later_then_every_fourth_and_at_rest_never()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        // The ground's top is at y 0, and its low friction lets the box slide long enough for more
        // than ten gaps.
        Scene.Active.Add(new SceneObject("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(50, 1, 50), Friction = 0.1f } });
        var box = Template.Make("Tests/SyncedBox", at: new(0, 0.7f, 0));
        Network.Spawn(box);
        box.Get<Body>().Velocity = new(4, 0, 0);
        var reports = new List<int>();
        for (var i = 0; i < 400; i++)
        {
            battle.Frames();
            if (client.Do(TakeReport))
                reports.Add(i);
        }
        // Reports at 3, 8, 12 and 16 give the gaps 5, 4, 4. IndexOf gives -1 without a gap of 5,
        // which the range check refuses; up to two gaps may come before it.
        var waits = reports.Zip(reports.Skip(1), (one, next) => next - one).ToList();
        var landed = waits.IndexOf(5);
        Assert.That(landed, Is.InRange(0, 2), string.Join(" ", reports));
        Assert.That(waits.Skip(landed + 1), Is.All.EqualTo(4));
        Assert.That(waits, Has.Count.GreaterThan(10));
        Assert.That(box.Get<Body>().IsAsleep);
        // The loop ends at 399, so at least the last 20 looks found nothing.
        Assert.That(reports[^1], Is.LessThan(380));

        // A sleeping box sends nothing by itself. The copy was last left at x 100, so only a
        // forced report can bring it back.
        box.Get<NetSyncRigidBody>().forceUpdateState = true;
        battle.Frames(3);
        Assert.That(client.Do(() => Copy().Position), Is.EqualTo(box.Position).Using<Vector3>((one, other) => Vector3.Distance(one, other) < 0.01f));

        static bool TakeReport()
        {
            if (Scene.Find<NetSyncRigidBody>() is not { Object: var copy })
                return false;
            // The box stays far below x 50, so a smaller x means that a report has moved the copy
            // since the last look.
            var isNew = copy.Position.X < 50;
            copy.Position = new(100, 0, 0);
            return isNew;
        }

        static SceneObject Copy() => Scene.Find<NetSyncRigidBody>()!.Object;
    }

    [GameTest]
    public void What_is_destroyed_touches_nothing_any_more()
    {
        var ground = Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(5, 1, 5) } });
        Place(new("box", at: new(0, 0.5f, 0)) { new NetObject(), new Body(), new BoxCollider(), new NetSyncRigidBody().As(out var sync) });
        Frames(10);
        Assert.That(sync.HasCollision);
        ground.DestroyNow();
        // No frame runs after DestroyNow, so the flag has to fall at once.
        Assert.That(sync.HasCollision, Is.False);
    }
}

[Resource("Tests/SyncedBox")]
sealed class SyncedBoxTemplate : Template
{
    /// <summary>
    /// Only the server's box has gravity; a client's copy would otherwise fall by itself and mix
    /// its own motion with the reports.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(), new Body { HasGravity = Network.IsServer }, new BoxCollider { Friction = 0.1f }, new NetSyncRigidBody(),
    };
}
