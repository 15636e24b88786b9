/*
 * Checks what is looked up by tank type, namely properties, default shell and weapon, and how a
 * tank finds its enemies. The lookups are static calls that need no scene, while the search places
 * tanks in a scene and lets frames pass first. The shell test also goes through the stored
 * selection of LocalDBCtrl, which it writes before it reads.
 */
using Game.Combat;

namespace Tests.Combat;

public sealed class TankTypeTests
{
    [GameTest]
    [TestCase(TankType.E1, "Health Armor Damage InnerDefence")]
    [TestCase(TankType.T1, "Health Armor Damage InnerDefence Skill1")]
    [TestCase(TankType.KongFuTank, "Health Armor Damage InnerDefence Skill1 Skill2")]
    public void A_tank_can_be_improved_in_what_it_has(TankType tank, string properties) =>
        Assert.That(string.Join(' ', BaseTankBody.GetTankPropertiesByTankType(tank)), Is.EqualTo(properties));

    [GameTest]
    [TestCase(TankType.E1, ExplosionObjectType.SS, WeaponType.TankShellType)]
    [TestCase(TankType.E5, ExplosionObjectType.SAS, WeaponType.ArtilleryShellType)]
    [TestCase(TankType.KongFuTank, ExplosionObjectType.KF_YONGCHUN_DORSAK, WeaponType.KongFuType)]
    public void Each_comes_with_a_shell_of_its_family(TankType tank, ExplosionObjectType shell, WeaponType family) =>
        Assert.That((BaseTankBody.GetTankDefaultShell(tank), BaseTankBody.GetTankWeapon(tank)), Is.EqualTo((shell, family)));

    /// <summary>The player has none of them.</summary>
    [GameTest]
    public void A_shell_that_the_player_has_lost_gives_way_to_a_plain_one_for_good()
    {
        // Both choices are stored first. Asking for them below gives the plain shells and also
        // overwrites what is stored, so the last assertion has to come after the two before it.
        LocalDBCtrl.SetTankSelectedShell(TankType.E5, (int)ExplosionObjectType.HE_AS);
        LocalDBCtrl.SetTankSelectedShell_Second(TankType.E5, 3005);
        Assert.That(BaseTankBody.GetTankSelectedShell(TankType.E5), Is.EqualTo(ExplosionObjectType.SAS));
        Assert.That(BaseTankBody.GetTankSelectedShell_Second(TankType.E5), Is.EqualTo((ExplosionObjectType)3000));
        Assert.That((LocalDBCtrl.GetTankSelectedShellID(TankType.E5), LocalDBCtrl.GetTankSelectedShell_Second(TankType.E5)), Is.EqualTo(((int)ExplosionObjectType.SAS, 3000)));
    }

    /// <summary>Of each: its team, where it is, and whether it lives. The first one asks.</summary>
    [GameTest]
    public void It_knows_its_enemies_and_the_nearest_that_lives()
    {
        // All stand on the x axis, so the second number is also the distance from the first tank.
        var tanks = new[] { (1, 0, true), (1, 1, true), (2, 2, false), (2, 4, true), (2, 6, true), (0, 9, true) }.Select(static one =>
        {
            var tank = new PlainTank { teamID = one.Item1 };
            Place(new("tank", at: new(one.Item2, 0, 0)) { new NetObject(), tank });
            tank.hp = one.Item3 ? 100 : 0;
            return tank;
        }).ToArray();
        Frames();
        var asks = tanks[0];
        // Team 1 is left out, the asker included. The dead tank and the one of team 0 count as
        // enemies.
        Assert.That(asks.GetEnemyTanks(), Is.EqualTo(tanks[2..]));
        // Of the distances 2, 4, 6 and 9 only 2 and 4 are below 6. The dead tank is not left out
        // here.
        Assert.That(BaseTankBody.GetTanksInRange(asks.GetEnemyTanks(), asks.Object.Position, 6), Is.EqualTo(tanks[2..4]), "who is as far away is too far");
        // The tank at 2 is nearer but dead, so the one at 4 is found. Within 3 there is only the
        // dead one, hence null.
        Assert.That(asks.GetClosestEnemyInRange(asks.Object.Position, 20), Is.SameAs(tanks[3]));
        Assert.That(asks.GetClosestEnemyInRange(asks.Object.Position, 3), Is.Null);
        Assert.That(asks.GetClosestEnemyInViewField(), Is.Null, "it has no turret to look from");
    }
}
