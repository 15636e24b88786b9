/*
 * Provokes the boss of one level at a chosen share of its hit points and measures what it does.
 * Meet prepares each fight: it fixes chance, holds the other enemies and puts an invincible player
 * beside the boss. One test then watches speed and directions of fire step by step, the other
 * destroys the boss and counts the explosions.
 */
using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.Projectiles;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class TemperTests
{
    /// <summary>What the boss of the fort does in half a minute beside a player who cannot be hurt: how fast it gets, and in how many directions it fires at once.</summary>
    [GameTest]
    [TestCase(1f, false, false, TestName = "A boss begins as all others do")]
    [TestCase(0.6f, true, false, TestName = "When a third of its hit points is gone, it charges")]
    [TestCase(0.3f, true, true, TestName = "In its last third it also fires all around")]
    public void Anger(float health, bool charges, bool firesAround)
    {
        var (boss, player) = Meet(health);
        var driver = boss.Object.Find<BTTankController>()!;
        var (fastest, ways) = (0f, new List<(double Time, float Yaw)>());
        FlyerExplosionObject.onFlyerObjectInit += shell =>
        {
            if (shell.MyDamageSource == boss.Object)
                ways.Add((Time.Now, MathF.Atan2(shell.MyRigidBody!.Velocity.X, shell.MyRigidBody.Velocity.Z)));
        };
        for (var i = 0; i < 40 * Second; i++)
        {
            var before = boss.Object.Position;
            Frames(1);
            fastest = Math.Max(fastest, driver.IsAwake ? 0 : Vector3.Distance(before, boss.Object.Position) * Second); // else a blast may have thrown it
        }
        Assert.That(fastest > 6, Is.EqualTo(charges), $"{fastest} m/s");
        // For each shot, counts the different quarters of the circle that were fired into within 3
        // seconds from it. A yaw of -π/2 gives 1, of 0 gives 2, and of 2 gives 3.
        var quadrants = ways.Select(way => ways.Where(other => other.Time >= way.Time && other.Time < way.Time + 3)
            .Select(static other => (int)((other.Yaw + MathF.PI) / MathF.PI * 2)).Distinct().Count());
        // Max throws on an empty sequence: a boss that never fired counts as 0 quarters.
        Assert.That(quadrants.DefaultIfEmpty().Max() >= 4, Is.EqualTo(firesAround));
    }

    [GameTest]
    public void A_boss_blows_up_twice()
    {
        var (boss, _) = Meet(health: 0.3f);
        boss.SerApplyDead(DeadType.DamageDead);
        Frames(2);
        Assert.That(Explosions(), Is.EqualTo(1));
        Frames(Second);
        // The first effect must still be active when the second is counted.
        Assert.That(Explosions(), Is.EqualTo(2));

        static int Explosions() => Scene.FindAll<DeadFX>().Count(static effect => effect.Object.IsActive);
    }

    static (NetTankBody Boss, NetTankBody Player) Meet(float health)
    {
        // Set before the level is entered, so that what is drawn by chance on entering repeats as
        // well.
        Chance.Source = new Random(3).NextDouble;
        Enter("Game_SA_E1_3");
        var player = Player;
        var boss = Scene.Find<Temper>()!.Object.Get<NetTankBody>();
        // Held, so that they disturb neither the measuring nor the count of explosions.
        foreach (var enemy in GameOverDetector.Instance!.Enemies.Where(enemy => enemy != boss))
            enemy.Object.Find<BTTankController>()?.Hold();
        player.Object.Position = boss.Object.Position + new Vector3(0, 0, -9);
        player.invincible = true;
        // Set directly, without a hit, and cut to a whole number: 0.3 of 1005 becomes 301.
        boss.hp = (int)(boss.maxHp * health);
        return (boss, player);
    }
}
