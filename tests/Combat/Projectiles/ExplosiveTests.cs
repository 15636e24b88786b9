/*
 * Checks things that explode or burn: mines, shells, fire regions, barrels and crates. Most tests
 * open a battle with Range.Begin, place targets, run frames and compare hp, which starts at 3000.
 * Where a client has joined, client.Do reads the same state on its side. Shells fly 12 metres a
 * second and a frame lasts 0.02 seconds, so they cover 0.24 metres a frame; the frame counts
 * follow from that.
 */
using Game.Battle.Peers;
using Game.Combat.Projectiles;

namespace Tests.Combat.Projectiles;

public class ExplosiveTests
{
    [GameTest]
    public void A_mine_waits_for_the_server_explodes_everywhere_and_stays_so_for_those_who_come_later()
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        Network.Spawn(Template.Make("Tests/Mine"));
        battle.Net.Loss = 1; // no line is so bad that a client would keep a mine that is gone
        // The target stands on the mine, so it goes off within the six frames and takes 1000 once.
        var target = Range.Target(0.5f);
        battle.Frames(6);
        Assert.That(target.hp, Is.EqualTo(2000));
        // The first client was there during the explosion; the second joins after it and can know
        // of it only from the state it is given.
        foreach (var peer in new[] { client, battle.Join() })
            Assert.That(peer.Do(() => (Mine.Exploded, Mine.colider!.IsActive, Scene.Find<TestLife>()!.hp)), Is.EqualTo((true, false, 2000)));

        // A reset has to undo both effects, or the mine could not be touched again.
        Mine.ResetSelf();
        Assert.That((Mine.Exploded, Mine.colider!.IsActive), Is.EqualTo((false, true)));
    }

    [GameTest]
    public void Who_has_left_still_spares_his_own_side([Values] bool isArea)
    {
        using var battle = Range.Begin();
        // Friend and foe stand side by side at z 8, each in the path of one shell. The foe's loss
        // proves that the shells still do harm when the friend is spared.
        var (shooter, friend, foe) = (Range.Target(0), Range.Target(8), Range.Target(8, x: 4));
        (shooter.teamID, friend.teamID, foe.teamID) = (1, 1, 2);
        battle.Frames(2);
        Range.Fire(shooter, isArea ? ExplosionObjectType.HE : ExplosionObjectType.SS);
        Range.Fire(shooter, from: new(4, 0.5f, 0));
        battle.Frames(2);
        // After two frames the shells have gone about half a metre of the seven to the targets, so
        // their shooter is gone long before they hit.
        shooter.Object.DestroyNow();
        battle.Frames(60);
        Assert.That((friend.hp, foe.hp < 3000), Is.EqualTo((3000, true)));
    }

    [GameTest]
    public void Nothing_protects_from_a_region_that_burns()
    {
        using var battle = Range.Begin();
        // The fire reaches from z -2 to 2: the target at 1 is in it, the one at 9 is not.
        Place(new("fire") { new NetObject(), new BoxCollider { Size = new(4), IsTrigger = true }, new ExplosionRegion { damage = new() { damage = 10 } } });
        var (inside, outside) = (Range.Target(1), Range.Target(9));
        battle.Frames(20);
        // Ten points a frame for 20 frames leave 2800; the tolerance allows two frames more or
        // less.
        Assert.That(inside.hp, Is.EqualTo(3000 - 10 * 20).Within(20));
        Assert.That(outside.hp, Is.EqualTo(3000));
    }

    [GameTest]
    public void Whoever_asks_hears_whom_an_explosion_has_reached()
    {
        using var battle = Range.Begin();
        var target = Range.Target(0);
        battle.Frames(2);
        var heard = new List<int>();
        // The target's near side is one metre from the bomb, so a range of 0.1 misses it and 3
        // reaches it.
        foreach (var range in new[] { 0.1f, 3 })
        {
            var bomb = Place(new("bomb", at: new(0, 0.5f, 2))
            {
                new NetObject(),
                new ExplosionObject { damage = new() { isAreaDamage = true, range = range, range_force = 0 } },
            }).Get<ExplosionObject>();
            bomb.afterDamageProcess += reached => heard.Add(reached.Count);
            bomb.SerDetonate();
            bomb.SerDetonate();
        }
        // One entry for four calls: a bomb that reaches nobody raises no event, and a second
        // SerDetonate on the same bomb does nothing more.
        Assert.That((heard, target.hp), Is.EqualTo((new[] { 1 }, 2000)));
    }

    [GameTest]
    public void A_shell_sets_off_a_row_of_barrels_and_others_come_later()
    {
        using var battle = Range.Begin();
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(50, 1, 50) } });
        var client = battle.Join();
        // Barrels stand at z 3, 6 and 9 and the target at 12, so the shell meets the first and
        // each explosion has to set off the next.
        for (var i = 0; i < 3; i++)
            Network.Spawn(Template.Make("Props/Barrel", at: new(0, 0, 3 + 3 * i)));
        var target = Range.Target(12);
        battle.Frames(5);
        Assert.That(Exploded(), Is.Zero, "the ground sets off none");
        Range.Fire();
        var seen = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            battle.Frames(8);
            seen.Add(Exploded());
        }
        // Finding 1, 2 and 3 among the samples shows that the barrels go off one after another;
        // all at once would jump from 0 to 3.
        Assert.That(seen, Is.Ordered.And.Contains(1).And.Contains(2).And.Contains(3));
        Assert.That((client.Do(Exploded), target.hp), Is.EqualTo((3, 2400)));
        battle.Frames(800);
        // After 800 frames, or 16 seconds, no barrel counts as exploded on either side, and those
        // that stand there are back on the ground.
        Assert.That((Exploded(), client.Do(Exploded)), Is.EqualTo((0, 0)));
        Assert.That(NetTriggerExplosionObject.AllObjects.Select(barrel => barrel.Object.Position.Y), Is.All.EqualTo(0).Within(0.05f));

        static int Exploded() => NetTriggerExplosionObject.AllObjects.Count(barrel => barrel.Exploded);
    }

    [GameTest]
    [TestCase(ExplosionObjectType.HE, 1)]
    [TestCase(ExplosionObjectType.AP, 2)]
    public void Crates_fly_off_and_break_under_fire(ExplosionObjectType shell, int shots)
    {
        using var battle = Range.Begin();
        Place(new("game") { new NetObject(), new Game.Battle.NetGameController() });
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(50, 1, 50) } });
        var crate = Template.Make("Props/Crate", at: new(0, 0, 3));
        for (var i = 0; i < shots; i++)
        {
            Assert.That(crate.Get<ExplosionObject>().Exploded, Is.False);
            // Before the first shot the crate is where it was put; before a second it must have
            // been pushed more than 0.2 metres along the line of fire, where the next shell still
            // meets it.
            Assert.That(crate.Position.Z, Is.EqualTo(3).Within(0.01f).Or.GreaterThan(3.2f));
            Range.Fire(shell: shell);
            battle.Frames(40);
        }
        Assert.That(crate.Get<ExplosionObject>().Exploded);
    }

    [GameTest]
    [TestCase(true, 1), TestCase(false, 0)]
    public void Who_works_on_shells_sees_for_three_seconds_where_they_hit(bool isWanted, int boxes)
    {
        using var battle = Range.Begin();
        // The wish is set on the client's side before StartClient, so it is there when the client
        // connects.
        var client = battle.Join(() =>
        {
            (_, TankNetWorkManager.ShellDebugProperty.V) = (TankNetWorkManager.SharedManager, isWanted);
            Network.StartClient();
        });
        (_, TankNetWorkManager.ShellDebugProperty.V) = (TankNetWorkManager.SharedManager, true);
        Range.Target(3);
        Range.Fire();
        battle.Frames(60);
        static Vector3[] Boxes() => [.. Scene.FindAll<ShellBox>().Select(static box => box.Object.Position)];
        Assert.That(Boxes(), Has.Length.EqualTo(1));
        // Take(0) expects no box on a client that did not ask, Take(1) the same place as on the
        // server.
        Assert.That(client.Do(Boxes), Is.EqualTo(Boxes().Take(boxes)));
        // The hit comes about nine frames after the shot, so 210 frames in all pass the three
        // seconds, which are 150.
        battle.Frames(150);
        Assert.That(Boxes().Concat(client.Do(Boxes)), Is.Empty);
    }

    /// <summary>
    /// Looks in the scene of the peer that asks, so inside Do it is that peer's own mine.
    /// </summary>
    static ExplosionObject Mine => Scene.Find<MineObject>()!;
}

sealed class MineObject : ExplosionObject
{
    /// <summary>
    /// Keeps a client's copy from going off by its own touch; it has to hear of it from the server.
    /// </summary>
    protected override bool OnlyTriggerOnServer => true;
}

[Resource("Tests/Mine")]
sealed class MineTemplate : Template
{
    protected override SceneObject Build(string name)
    {
        // The collider is both part of the object and the mine's colider, so the test can see it
        // switched off by the explosion and on again by the reset.
        var trigger = new BoxCollider { IsTrigger = true };
        return new(name) { new NetObject(), trigger, new MineObject { colider = trigger } };
    }
}
