using Game.Combat;
using Game.Combat.Damages;
using Game.Data.Workshop;
using Game.Workshop;
using Game.Workshop.Guards;
using Game.Workshop.Things;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

public sealed class ThingsTests
{
    [GameTest]
    public void The_exit_opens_when_no_enemy_is_left()
    {
        Enter("SinglePlay; 1 = E1; 2 = E10/#######  ...1...  ......./E#####X  .......  ......./#######  ...2...  .......");
        var (opened, alerts) = (0, 0);
        Construct_Exit.onTankEnterExit += () => opened++;
        var exit = Map.Things.OfType<Construct_Exit>().Single();
        var enemies = Map.Things.OfType<Construct_Tank>().Select(static tank => tank.SubNetObject!.Get<NetTankBody>()).ToArray();
        Assert.That(enemies.Select(static enemy => (enemy.teamID, enemy.hp, enemy.armor, enemy.turret!.shellDamage.damage, enemy.turret.ViewFieldDistance)),
            Is.EqualTo(new[] { (2, 2000, 0, 196, 11f), (2, 2333, 0, 233, 11) }));
        Player.SerSetInvincible = true;
        for (var visit = 0; visit < 2; visit++)
        {
            Stand(new(6, 0, 1));
            if (AlertView.IsShown)
                alerts++;
            AlertView.HideView();
            Stand(new(0, 0, 1));
        }
        Assert.That((opened, alerts, exit.EnemiesLeft), Is.EqualTo((0, 1, 2)), "it says so once");
        foreach (var enemy in enemies)
            enemy.SerAPI_ApplyDamage(DamageFactory.FatalDamage, Player.Object);
        Stand(new(6, 0, 1), higher: 2.9f - 2);
        Assert.That(opened, Is.Zero, "he has to stand on it");
        Stand(new(6, 0, 1));
        Assert.That((opened, Construct_Exit.current, exit.EnemiesLeft), Is.EqualTo((1, exit, 0)), "though the wrecks still lie there");
    }

    [GameTest]
    public void A_bridge_leads_away_from_the_map()
    {
        Enter("SinglePlay/..X..  ...../X###X  ...../..E..  .....");
        var ways = Map.Things.OfType<Construct_Exit>().ToDictionary(static exit => (exit.pos.x, exit.pos.z), static exit => Vector3.Transform(Vector3.UnitX, exit.ExitBridgeShouldRotation()));
        Assert.That(Vector3.Distance(ways[(4, 1)], Vector3.UnitX), Is.LessThan(0.01f));
        Assert.That(Vector3.Distance(ways[(0, 1)], -Vector3.UnitX), Is.LessThan(0.01f));
        Assert.That(Vector3.Distance(ways[(2, 2)], Vector3.UnitZ), Is.LessThan(0.01f));
    }

    [GameTest]
    public void Who_has_driven_onto_a_revive_point_comes_back_there()
    {
        Enter("SinglePlay/ER##R#X");
        Assert.That(Construct_RevivePoint.Current, Is.Null);
        var points = Map.Things.OfType<Construct_RevivePoint>().ToArray();
        foreach (var point in points)
        {
            Stand(point.pos);
            Assert.That(Construct_RevivePoint.Current, Is.EqualTo(point));
        }
        Assert.That(points.Select(static point => (Vector4)point.mr.Color), Is.EqualTo(new Vector4[] { Color.Hex(0xE7B100), new Color(0, 1, 0) }));
        Assert.That(points[1].RevivePos, Is.EqualTo(Map.TopOf(points[1].pos)));
        CMapGameSceneModule.Instance!.DeleteObjectOutRoot(points[1]);
        Assert.That(Construct_RevivePoint.Current, Is.Null);
    }
}
