/*
 * Checks the flight of a shell from the gun to its end: hits, pooling, damage values, mirrors,
 * fall and water. Tests use the server alone and fire through Range, mostly along z at 12 metres a
 * second, or 0.24 metres a frame. Targets are two metres wide, so one at z 6 is hit at z 5.
 * Range.Shell is the first entry of the pool, which stays the same object over several shots.
 */
using Game.Combat.Projectiles;

namespace Tests.Combat.Projectiles;

public class ShellTests
{
    [GameTest]
    public void A_shell_flies_to_its_target_and_hurts_it_once()
    {
        using var battle = Range.Begin();
        var (shooter, target) = (Range.Target(0), Range.Target(6));
        battle.Frames(3);
        Range.Fire(shooter);
        battle.Frames(20);
        // After 20 frames the shell is at 4.8, just short of the near side at 5; the next 20
        // frames take it there.
        Assert.That((target.hp, Range.Shell.Exploded), Is.EqualTo((3000, false)));
        Assert.That(Range.Shell.Object.Position.Z, Is.EqualTo(12 * 0.02f * 20).Within(0.3f));
        battle.Frames(20);
        Assert.That((shooter.hp, target.hp, Range.Shell.IsIdle), Is.EqualTo((3000, 2500, true)));
    }

    [GameTest]
    public void It_leaves_its_own_tank_but_hits_one_that_stands_right_before_the_gun()
    {
        using var battle = Range.Begin();
        // The near tank begins at z 1.05, only 0.05 beyond the shooter's own side at 1. That is
        // less than one frame of flight, so the shell must be able to hit at once when it leaves.
        var (shooter, near) = (Range.Target(0), Range.Target(2.05f));
        battle.Frames(3);
        Range.Fire(shooter);
        battle.Frames(8);
        Assert.That((shooter.hp, near.hp), Is.EqualTo((3000, 2500)));
    }

    [GameTest]
    public void Once_it_is_out_it_can_hit_its_own_tank()
    {
        using var battle = Range.Begin();
        var shooter = Range.Target(0);
        battle.Frames(3);
        Range.Fire(shooter);
        battle.Frames(15);
        // After 15 frames it is 3.6 metres away, well clear of its tank, and has the layer on
        // which it hits that tank too.
        Assert.That(Range.Shell.Object.Layer, Is.EqualTo(Layer.TankShell));
        Range.Shell.ChangeDirction(-Vector3.UnitZ, 1);
        battle.Frames(15);
        Assert.That(shooter.hp, Is.EqualTo(2500));
    }

    [GameTest]
    public void Shells_that_have_exploded_are_fired_again_as_good_as_new()
    {
        using var battle = Range.Begin();
        var target = Range.Target(3);
        battle.Frames(3);
        Range.Fire(damage: new() { damage = 3, damageMulti = 0.5f, isRealDamage = true });
        // This second shell passes the target at x 5 and is still flying when the third shot
        // comes, so that shot has to pick the free shell and the pool stays at two.
        Range.Fire(from: new(5, 0.5f, 0));
        battle.Frames(2);
        // 3 times 0.5 is 1.5, and the fraction is cut off.
        Assert.That((Range.Shell.damage.damage, Range.Shell.damage.isRealDamage), Is.EqualTo((1, true)));
        battle.Frames(20);
        Range.Fire(damage: new() { damage = 1000, damageMulti = 1.25f, ap = 7 });
        battle.Frames(3);
        Assert.That(FlyerExplosionObject.IShellPool, Has.Count.EqualTo(2));
        // All values come from the new shot: 1000 times 1.25 is 1250, and isRealDamage is not left
        // over from the first.
        Assert.That((Range.Shell.damage.damage, Range.Shell.damage.ap, Range.Shell.damage.isRealDamage, Range.Shell.Exploded), Is.EqualTo((1250, 7, false, false)));
        battle.Frames(20);
        Assert.That(target.hp, Is.EqualTo(3000 - 1 - 1250));
    }

    /// <summary>
    /// Level 0 gives 14 and each level 4 more, up to 30 at level 4; level 99 gives no more than
    /// that.
    /// </summary>
    [GameTest]
    [TestCase(0, 14), TestCase(2, 22), TestCase(4, 30), TestCase(99, 30)]
    public void A_shell_is_as_good_as_its_player_has_made_it_and_no_level_is_too_high(int level, int ap)
    {
        using var battle = Range.Begin();
        var shooter = new PlainTank { controledByPlayer = true, serPVPPlayerData = new() { shellData = new((int)ExplosionObjectType.AP, level) } };
        Place(new("tank") { new NetObject(), new Body { IsKinematic = true }, shooter });
        // Calls the manager itself, since Range.Fire takes only a TestLife as shooter. The value
        // is there without running a frame.
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.AP, Payload.Of(new ShellCommand(0, new(0, 9, 0), new(0, 0, 12))), shooter.Object, new());
        Assert.That(Range.Shell.damage.extraAP, Is.EqualTo(ap));
    }

    [GameTest]
    public void Nothing_flies_for_ever()
    {
        using var battle = Range.Begin();
        Range.Fire();
        battle.Frames(490);
        // The flight ends between frame 490 and 510, which is about ten seconds.
        Assert.That(Range.Shell.Exploded, Is.False);
        battle.Frames(20);
        Assert.That(Range.Shell.IsIdle);
    }

    [GameTest]
    public void A_mirror_turns_it_back_as_fast_as_it_came()
    {
        using var battle = Range.Begin();
        // The mirror stands at 45 degrees to the flight, so a shell going along z leaves along -x
        // with all its speed.
        Place(new("mirror", at: new(0, 0, 3), turn: new(0, 45, 0), tag: BaseTankShell.Reflector) { new BoxCollider { Size = new(3, 3, 0.2f) } });
        Range.Fire();
        battle.Frames(25);
        var shell = Range.Shell;
        Assert.That(shell.Exploded, Is.False);
        Assert.That(Vector3.Distance(shell.rigidBody!.Velocity, new(-12, 0, 0)), Is.LessThan(0.01f));
        // The shell has to point where it flies, not only move there.
        Assert.That(Vector3.Distance(shell.Object.Forward, new(-1, 0, 0)), Is.LessThan(0.01f));
    }

    [GameTest]
    public void Each_kind_flies_in_its_own_way()
    {
        using var battle = Range.Begin();
        (ExplosionObjectType Shell, float Fall, float Gain)[] kinds =
            [(ExplosionObjectType.SS, 0, 0), (ExplosionObjectType.SAS, 15, 0), (ExplosionObjectType.HSS, 3, 0), (ExplosionObjectType.LITE_HS, 2, 0), (ExplosionObjectType.APRA, 0, 10)];
        // The number of the kind serves as x, which keeps the shells apart, and at height 100 they
        // meet nothing.
        foreach (var (shell, _, _) in kinds)
            Range.Fire(shell: shell, from: new((int)shell, 100, 0));
        battle.Frames(51);
        foreach (var (kind, fall, gain) in kinds)
        {
            // Single also fails when a kind is missing from the pool or there twice.
            var velocity = FlyerExplosionObject.IShellPool.Single(shell => ((BaseTankShell)shell).MyExplosionObjectType == kind).MyRigidBody!.Velocity;
            Assert.That((velocity.Y, velocity.Z), Is.EqualTo((-fall, 12 + gain)).Within(0.5f), kind.ToString());
        }
    }

    [GameTest]
    public void Without_its_drive_it_falls_down()
    {
        using var battle = Range.Begin();
        Range.Fire(from: new(0, 10, 0), shell: ExplosionObjectType.HERA);
        battle.Frames(5);
        var place = Range.Shell.Object.Position;
        Range.Shell.LoseKinetic();
        battle.Frames(10);
        var way = Range.Shell.Object.Position - place;
        Assert.That((way.X, way.Z), Is.EqualTo((0f, 0f)).Within(0.01f));
        // Ten frames are 0.2 seconds. Ordinary gravity from rest would give about 0.2 metres, so
        // this fall of 0.6 to 1 is much steeper.
        Assert.That(way.Y, Is.EqualTo(-0.8f).Within(0.2f));
    }

    /// <summary>But one sees that it hits who stands there.</summary>
    [GameTest]
    [TestCase(false), TestCase(true)]
    public void In_a_pool_it_splashes_instead_of_burning(bool hitsSomebody)
    {
        using var battle = Range.Begin();
        // The water reaches from y 0 down to -2, where the bed begins. The shell starts at 0.5 and
        // is at the bed after about 11 frames.
        Place(new("water", at: new(0, -1, 0), layer: Layer.Water) { new BoxCollider { Size = new(50, 2, 50), IsTrigger = true } });
        Place(new("bed", at: new(0, -2.5f, 0)) { new BoxCollider { Size = new(50, 1, 50) } });
        // The target then fills y -1.5 to -0.5, so the shell is under water when it hits.
        if (hitsSomebody)
            Range.Target(z: 0).Object.Position = new(0, -1.5f, 0);
        Range.Fire(velocity: new(0, -12, 0));
        battle.Frames(15);
        Assert.That(Range.Shell.Exploded);
        // A splash belongs at the surface, y 0, not where the shell ended. Without one the
        // expression is null.
        Assert.That(Scene.Active.FindNamed("WaterSplash")?.Position.Y, hitsSomebody ? Is.Null : Is.EqualTo(0).Within(0.001f));
    }
}
