/*
 * Checks the basketball hoop: how many points a throw earns, and that its net lets shells pass
 * while it moves. The points depend on where the ball was thrown from, which the test sets apart
 * from where the ball is.
 */
using Game.Combat.Bombs;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Devices.Hoops;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Devices;

public sealed class HoopTests
{
    [GameTest]
    [TestCase(6.75f, 2.6f, -5, 0, 3, TestName = "A throw from far away counts three points")]
    [TestCase(6.74f, 2.6f, -5, 0, 2, TestName = "A throw from near counts two points")]
    [TestCase(7, 0.9f, 12, 0, 0, TestName = "A ball that comes from below has lost its chance, also when it falls back")]
    [TestCase(7, 2.6f, -5, 1, 0, TestName = "A ball beside the ring does not count")]
    public void Baskets(float distance, float height, float speed, float aside, int points)
    {
        using var battle = new TestBattle("Tests/Range");
        Template.Make("Devices/Hoop");
        var score = 0;
        // Points are summed, so a ball that scored twice would fail too.
        BasketHoop.onBallScored += (_, _, given, _) => score += given;
        var ball = Template.Make("1ExplosionObjects/0CommonType/BasketBallBomb").Get<BasketBallBomb>();
        // The throw is said to start at the given distance, then the ball is moved to the hoop, so
        // 6.75 against 6.74 tests only the limit between three points and two.
        ball.InitTankShell(new(0, height, distance), default);
        ball.Object.Position = new(0, height, aside);
        ball.rigidBody!.Velocity = new(0, speed, 0);
        battle.Frames(100);
        Assert.That(score, Is.EqualTo(points));
    }

    [GameTest]
    public void Shells_fly_through_the_net_and_it_swings()
    {
        using var battle = new TestBattle("Tests/Range");
        var net = (Mesh)Template.Make("Devices/Hoop").FindBelow<BasketNet>()!.Object.Find<ModelView>()!.Shape;
        var (shooter, victim, before) = (Tank(new(0, 0, -8), team: 1), Tank(new(0, 0, 8), team: 2), net.Version);
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.SS, Payload.Of(new ShellCommand(NetFrame.CurrentFrame, new(0, 0.55f, -5), new(0, 0, 12))),
            shooter.Object, new DamageInfo { damage = 500 });
        // The victim stands behind the hoop, so its loss of health shows that the shell got
        // through.
        battle.Until(() => victim.hp < victim.maxHp);
        Assert.That(net.Version, Is.GreaterThan(before + 10));
    }
}
