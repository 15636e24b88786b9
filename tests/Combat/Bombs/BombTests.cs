/*
 * Checks bombs from launch to explosion, on the server and on a client. `Launch` hands a command
 * to the shell manager, as a tank's shot would need, and the tests then run frames and look up the
 * bomb in the scene. Code inside `client.Do` sees the client's scene, so the same lookup there
 * finds the client's copy. A launched bomb does 500 damage, which takes a tank from 3000 to 2500.
 */
using Game.Combat;
using Game.Combat.Bombs;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Combat.Bombs;

public class BombTests
{
    [GameTest]
    public void A_bomb_lies_where_it_was_laid_until_a_tank_drives_over_it()
    {
        using var battle = new TestBattle("Tests/Range");
        var client = battle.Join();
        var (owner, victim) = (Tank(default, team: 1), Tank(new(0, 0, 20), team: 2));
        Place(new("ground", at: new(0, -0.4f, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        Launch(ExplosionObjectType.UnrealBomb, owner, Payload.Of(new BombCommand(NetFrame.CurrentFrame + 5, new(0, 0, 8), Vector3.UnitX)));
        battle.Frames(3);
        // A bomb counts as exploded until the frame in its command arrives, which is five frames
        // ahead here. Exploded therefore does not prove that it has gone off.
        Assert.That(Bomb().Exploded, "its frame has not come");
        battle.Frames(100);
        Assert.That((Bomb().Exploded, Bomb().Object.Position), Is.EqualTo((false, new Vector3(0, 0, 8))));
        client.Do(() => Assert.That((Bomb().Exploded, Bomb().Object.Position), Is.EqualTo((false, new Vector3(0, 0, 8)))));

        // One unit beside the bomb is near enough to set it off; at 20 the tank was 12 away.
        victim.Object.Position = new(0, 0, 9);
        battle.Frames(10);
        Assert.That((Bomb().IsIdle, victim.hp), Is.EqualTo((true, 2500)));
        client.Do(() => Assert.That(Bomb().IsIdle));

        static BaseBomb Bomb() => Scene.Find<BaseBomb>()!;
    }

    /// <summary>
    /// The numbers are the other tank's team, then the latest and the earliest explosion in
    /// seconds. Only the team decides whether the ball goes off at the tank or runs out its time.
    /// </summary>
    [GameTest]
    [TestCase(2, 0.9f, 0.6f, true, TestName = "A_ball_goes_off_beside_an_enemy")]
    [TestCase(1, 5.1f, 4.9f, false, TestName = "A_ball_that_finds_no_enemy_bounces_for_five_seconds")]
    public void Ball(int team, float latest, float earliest, bool isHurt)
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        Place(new("wall", at: new(0, 1, 11)) { new BoxCollider { Size = new(80, 4, 1) } });
        var (thrower, other) = (Tank(default, team: 1), Tank(new(0, 0, 8), team));
        Launch(ExplosionObjectType.BasketBallBomb, thrower, Payload.Of(new ShellCommand(NetFrame.CurrentFrame, new(0, 2, 0), new(0, 3, 8))));
        battle.Frames(2);
        var ball = Scene.Find<BasketBallBomb>()!;
        var start = Time.Now;
        battle.Until(() => ball.Exploded);
        Assert.That(Time.Now - start, Is.InRange(earliest, latest));
        // A ball that meets an enemy has not bounced before, and one that bounces leaves the ally
        // unhurt.
        Assert.That((ball.HasBounced, other.hp < 3000), Is.EqualTo((!isHurt, isHurt)));
    }

    [GameTest]
    public void A_client_that_hears_nothing_lets_its_ball_go_in_the_end()
    {
        using var battle = new TestBattle("Tests/Range");
        battle.Join().Do(() =>
        {
            // Made on the client itself, so no server knows this ball or will end it. It must give
            // up by itself between frames 320 and 330.
            var ball = Template.Make("1ExplosionObjects/0CommonType/BasketBallBomb").Get<BasketBallBomb>();
            ball.InitTankShell(default, Vector3.UnitY);
            Frames(320);
            Assert.That(ball.Exploded, Is.False);
            Frames(10);
            Assert.That(ball.Exploded);
        });
    }

    /// <summary>
    /// `NetTankShellManager.instance` has to be set before this is called.
    /// </summary>
    static void Launch(ExplosionObjectType type, BaseLifeObject owner, Payload command) =>
        NetTankShellManager.instance!.CreateExplosionObject(type, command, owner.Object, new DamageInfo { damage = 500 });
}
