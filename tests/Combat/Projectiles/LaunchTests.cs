/*
 * Checks that server and clients agree on when a shell starts and explodes. A shot carries the
 * frame of its launch; a client compares that with its own clock, waits for it, or refuses the
 * shot. The server alone decides on damage and explosions, and a client follows even when its own
 * flight shows nothing. Tests fire on the server and read the client through client.Do.
 */
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Tests.Combat.Projectiles;

public class LaunchTests
{
    /// <summary>Frames by which a client's clock is behind that of the server when it hears of a shell, and what comes of it.</summary>
    [GameTest]
    [TestCase(0, true)]
    [TestCase(10, true)]
    [TestCase(11, false)]
    [TestCase(-29, true)]
    [TestCase(-32, false)]
    public void A_client_launches_only_what_is_about_to_happen(int behind, bool flies)
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        // The server's frame cancels out, so the launch is at the client's frame plus behind. Ten
        // frames ahead is still taken and 11 is not; 29 frames late is taken and 32 is not.
        Range.Fire(delay: client.Do(() => NetFrame.CurrentFrame) + behind - NetFrame.CurrentFrame);
        battle.Frames(Math.Max(0, behind) + 5);
        // A refused shell counts as exploded from the start.
        Assert.That(client.Do(() => Range.Shell.Exploded), Is.EqualTo(!flies));
        battle.Frames(35);
        Assert.That(client.Do(() => Range.Shell.waitToActivate), Is.False, "it is free for the next shot");
    }

    [GameTest]
    public void All_peers_see_each_explosion_once_and_only_the_server_does_damage([Values] bool isHost, [Values(0, 5)] int delay)
    {
        using var battle = Range.Begin(isHost);
        var client = battle.Join();
        (battle.Net.Delay, battle.Net.Jitter, battle.Net.Loss) = (delay, delay, delay * 0.01);
        var target = Range.Target(3);
        battle.Frames(5);
        var (here, there) = (0, 0);
        // One counter for each peer; a shell that exploded twice on either would put its counter
        // ahead of shot.
        CommandAbleExplosionObject.onCommandableObjectExplod += _ => here++;
        client.Do(() => CommandAbleExplosionObject.onCommandableObjectExplod += _ => there++);
        for (var shot = 1; shot <= 3; shot++)
        {
            Range.Fire();
            // Flight to the target takes about nine frames; the rest leaves time for late or
            // repeated messages.
            battle.Frames(25 + 3 * delay);
            Assert.That((here, there, target.hp), Is.EqualTo((shot, shot, 3000 - 500 * shot)));
            // A pool of one shows that the client uses the same shell for all three shots.
            Assert.That(client.Do(() => (FlyerExplosionObject.IShellPool.Count, Scene.Find<TestLife>()!.hp)), Is.EqualTo((1, target.hp)));
        }
    }

    [GameTest]
    public void What_the_server_has_seen_explode_explodes_on_clients_too_whatever_they_see()
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        Range.Fire();
        battle.Frames(5);
        Assert.That(client.Do(() => Range.Shell.Exploded), Is.False);
        // Nothing is near the shell, so the client could not have found this explosion by itself.
        Range.Shell.Detonate();
        battle.Frames(2);
        Assert.That(client.Do(() => Range.Shell.IsIdle));
    }

    [GameTest]
    public void An_explosion_that_a_client_hears_of_before_the_launch_follows_right_after_it()
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        var places = new List<Vector3>();
        client.Do(() => CommandAbleExplosionObject.onCommandableObjectExplod += shell => places.Add(shell.Object.Position));
        var start = new Vector3(1, 2, 3);
        Range.Fire(from: start, delay: 3);
        battle.Frames(2);
        // Launch is three frames after the shot and only two have run, so the client has to keep
        // the news until then. The shell then explodes at its start, before it has moved.
        Range.Shell.RpcExplode(Range.Shell.shellCommand.frame);
        battle.Frames(6);
        Assert.That(places, Is.EqualTo(new[] { start }));

        Range.Shell.Detonate();
        Range.Fire(from: start);
        battle.Frames(6);
        // The kept explosion belongs to the earlier launch and must not end this flight.
        Assert.That(client.Do(() => Range.Shell.Exploded), Is.False, "the next flight has nothing to do with it");
    }
}
