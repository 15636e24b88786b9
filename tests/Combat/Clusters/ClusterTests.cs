/*
 * Fires shells that break up into smaller ones and follows both through the shared shell pool. A
 * carrier that has burst is exploded but not yet idle while its seven pieces fly, and it can be
 * launched again once it is idle. The tests therefore wait on these states instead of on fixed
 * times, and Flying picks out the pieces still in the air. Shooter, target and firing come from
 * the missile tests, except where a shell is launched by hand or through the shell manager.
 */
using Game.Combat.Clusters;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Combat.Clusters;

public class ClusterTests
{
    [GameTest]
    public void A_cluster_missile_scatters_its_eggs_over_the_target_again_and_again()
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        var client = battle.Join();
        var (shooter, target) = (Tank(default, team: 1), Tank(new(0, 0, 15), team: 2));
        // The second shot is there to show reuse: it has to find its missile and eggs in the pool
        // that the first one filled.
        for (var shot = 1; shot <= 2; shot++)
        {
            var before = target.hp;
            Fire(ExplosionObjectType.CLUSTER_BM, shooter, target.Object.Position);
            battle.Until(() => Flying().Any());
            // Index 0 is the missile, since it enters the pool before its eggs do.
            var missile = (ClusterBallisticMissile)FlyerExplosionObject.IShellPool[0];
            // The target still has its former health here, so the bursting of the missile itself
            // costs nothing and the eggs do all the harm.
            Assert.That((missile.Exploded, missile.IsIdle, Flying().Count(), target.hp), Is.EqualTo((true, false, 7, before)));
            Assert.That(missile.Object.Position.Y, Is.EqualTo(7).Within(0.5f));
            Assert.That(Flying().Select(egg => egg.damage.damage), Is.All.EqualTo(250));
            battle.Frames(3);
            client.Do(() => Assert.That(Flying().Count(), Is.EqualTo(7), "clients see them too"));
            battle.Until(() => missile.IsIdle);
            // Three eggs at 250 make 750, so the other four of the seven do no harm. The count is
            // taken only when the missile is idle, after its eggs are done.
            Assert.That(before - target.hp, Is.EqualTo(750));
        }
        // One missile and seven eggs make 8. Without reuse, two shots would have left 16.
        Assert.That(FlyerExplosionObject.IShellPool, Has.Count.EqualTo(8), "all are used again");
    }

    [GameTest]
    public void A_bag_of_marbles_that_is_lobbed_comes_down_around_its_target()
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        var shooter = Tank(default, team: 1);
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.CLUSTER_AS,
            Payload.Of(new ShellCommand(NetFrame.CurrentFrame, new(0, 1, 0), new(0, 10, 10))), shooter.Object, new DamageInfo { damage = 500 });
        battle.Until(() => Flying().Any());
        // Each marble carries half of the 500 that the shell was given.
        Assert.That(Flying().Select(marble => marble.damage.damage), Is.All.EqualTo(250));
        // The marbles must be kept in an array now, because Flying is evaluated anew at each use
        // and would be empty once they have burst.
        var marbles = Flying().ToArray();
        battle.Until(() => !Flying().Any());
        var middle = marbles.Aggregate(Vector3.Zero, (sum, marble) => sum + marble.Object.Position) / marbles.Length;
        Assert.That(Vector3.Distance(middle, new(0, 0, 14)), Is.LessThan(1), $"{middle}");
        // The lower bound catches marbles that fall in one heap, the upper one marbles that stray
        // too far from their middle.
        Assert.That(marbles.Max(marble => Vector3.Distance(marble.Object.Position, middle)), Is.InRange(1, 4));
    }

    [GameTest]
    [TestCase(false, 25, 0)]
    [TestCase(true, 25, 7)]
    public void A_shell_that_is_shot_down_on_its_way_up_scatters_only_if_it_is_made_for_that(bool manual, int frames, int scattered)
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        // The shell is put together by hand so that manualControlExplosion can differ between the
        // cases. It decides both what Detonate does on the way up and whether the shell bursts at
        // the top by itself.
        var carrier = new Type3AntiAircraftShell { manualControlExplosion = manual, fixedShellSpeed = 8 };
        var shell = new SceneObject("CLUSTER_AS") { new NetObject(), new Body { IsProjectile = true }, carrier, new AccelateForce() };
        foreach (var part in Bomblets.Handful())
            shell.Add(part);
        Place(shell);
        battle.Frames(2);
        carrier.InitTankShell(default, new(0, 9, 9));
        battle.Frames(frames);
        Assert.That((carrier.Exploded, Flying().Count()), Is.EqualTo((false, 0)));
        carrier.Detonate();
        Assert.That(Flying().Count(), Is.EqualTo(scattered));
        // The same carrier flies a second time, so it must be idle before it is launched again.
        battle.Until(() => carrier.IsIdle);
        carrier.InitTankShell(default, new(0, 9, 9));
        battle.Frames(frames);
        // A manual shell does not burst by itself, so the wait also ends when its nose points
        // down. Otherwise it would not end at the top.
        battle.Until(() => carrier.Exploded || carrier.Object.Forward.Y < 0);
        Assert.That(Flying().Count(), Is.EqualTo(manual ? 0 : 7), "the others burst at the top");
    }

    /// <summary>
    /// Lazy, and bound to the pool of whichever side is asking: inside client.Do it counts the
    /// client's pieces.
    /// </summary>
    static IEnumerable<SubExplosionObject> Flying() => FlyerExplosionObject.IShellPool.OfType<SubExplosionObject>().Where(egg => !egg.Exploded);
}
