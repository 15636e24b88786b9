/*
 * Checks pickups that change a tank: plasters that heal, a capsule that speeds up, and the
 * weighted draw behind the random cube. The first two put the pickup into a networked battle and
 * let a tank touch it, while the draw is tested alone with a seeded source of chance. Put is
 * shared with other device tests.
 */
using Game.Combat.Cooldowns;
using Game.Devices.Pickups;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Devices;

public sealed class PickupTests
{
    /// <summary>A plaster for all, and one of team 1.</summary>
    [GameTest]
    [TestCase(0, 2, 1000, true, true, TestName = "A plaster for all mends anybody")]
    [TestCase(0, 2, 3000, true, false, TestName = "A plaster for all is wasted on who needs none")]
    [TestCase(1, 1, 1000, true, true, TestName = "A team's plaster mends its own")]
    [TestCase(1, 1, 3000, false, false, TestName = "A team's plaster waits for who needs it")]
    [TestCase(1, 2, 1000, true, false, TestName = "An enemy can only spoil a team's plaster")]
    public void Plasters(int plasterTeam, int team, int health, bool isUsed, bool isMended)
    {
        using var battle = new TestBattle("Tests/Range");
        var plaster = Put<NetBloodBag>("Pickups/PlasterForAll", default);
        plaster.teamID = plasterTeam;
        // The tank waits ten metres off, so that it can be hurt before it touches the plaster.
        var tank = Tank(new(10, 0, 0), team);
        battle.Frames(2);
        // Takes off just what leaves the tank with the wanted health.
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = tank.maxHp - health }, null);
        tank.Object.Position = default;
        battle.Frames(5);
        Assert.That((plaster.Triggered, tank.hp > health), Is.EqualTo((isUsed, isMended)));
    }

    [GameTest]
    public void A_capsule_hurries_a_tank_for_ten_seconds()
    {
        using var battle = new TestBattle("Tests/Range");
        Scene.Active.Add(new SceneObject("clocks") { new TimeCDController() });
        Put<NetPositiveRandomCube>("Pickups/SpeedCapsule", default);
        var tank = Tank(default, team: 1);
        // Read before a frame has run, while the capsule has not yet worked.
        var usual = tank.BuffSpeed.BaseV;
        battle.Frames(5);
        Assert.That(tank.BuffSpeed.EndV, Is.EqualTo(usual * 1.3f).Within(0.001f));
        battle.Frames(10 * 50);
        Assert.That(tank.BuffSpeed.EndV, Is.EqualTo(usual).Within(0.001f));
    }

    /// <summary>Each trick comes as often as the designers say.</summary>
    [GameTest]
    public void The_random_cube_keeps_to_its_table()
    {
        const int Draws = 10000;
        var table = TableReader.DefaultGameConfig;
        var factory = new RandomActionFactory<int[]>();
        float[] weights = [table.add_blood_weight, table.reduce_blood_weight, table.spring_weight, table.speed_up_weight, table.rotate_limit_weight];
        for (var i = 0; i < weights.Length; i++)
        {
            // A for loop has one variable for all its rounds. Without this copy the actions would
            // all use its final value, 5, which is past the end of counts.
            var own = i;
            factory.AddAction(weights[i], counts => counts[own]++);
        }
        // The fixed seed gives the same draws on each run, so the tolerance below cannot fail by
        // chance now and then.
        var seed = new Random(5);
        Chance.Source = () => seed.NextSingle();
        var counts = new int[weights.Length];
        for (var i = 0; i < Draws; i++)
            factory.DoRandomAction(counts);
        // Weights need not add up to 1, as they are divided by their sum. With 10000 draws a share
        // strays by 0.005 at most as its standard deviation, so 0.01 leaves room for two of them.
        for (var i = 0; i < weights.Length; i++)
            Assert.That((float)counts[i] / Draws, Is.EqualTo(weights[i] / weights.Sum()).Within(0.01f));
    }

    internal static T Put<T>(string path, Vector3 at) where T : class
    {
        var made = Template.Make(path, at);
        Network.Spawn(made);
        return made.Get<T>();
    }
}
