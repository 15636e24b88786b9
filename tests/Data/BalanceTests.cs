/*
 * Counts the shots one Fighter needs to destroy another. The first test takes the tables as they
 * stand and varies the upgrade levels; the second loads small tables of its own first, because its
 * figures hold for those rows only. The expected numbers stand in the order of the pairs.
 */
using Game.Data.Balance;

namespace Tests.Data;

public class BalanceTests
{
    /// <summary>The figures that content/Tables/README.md promises.</summary>
    [GameTest]
    public void An_upgrade_is_felt_and_a_new_player_still_has_a_chance()
    {
        (int By, int On)[] levels = [(0, 0), (25, 25), (5, 0), (0, 5), (25, 0), (0, 25)];
        // By is the attacker's level and On the target's: even levels take 5 or 6 shots, 25 levels
        // ahead 4, and 25 behind 8.
        var hits = levels.Select(level => new Fighter(TankType.E1, level.By).ShotsToKill(new(TankType.E1, level.On)));
        Assert.That(hits, Is.EqualTo(new[] { 5, 6, 5, 6, 4, 8 }));
    }

    [GameTest]
    public void Piercing_takes_armour_away_and_what_it_does_not_need_may_end_the_fight()
    {
        TableReader.ReloadTable("TankProperties", """
            {
              "1": {"id": 1, "weapon_type": "SS", "base_hp": 1000, "base_damage": 200, "usual_hits": 1},
              "2": {"id": 2, "weapon_type": "SS", "base_hp": 1000, "base_armor": 100, "base_damage": 200, "usual_hits": 2},
              "3": {"id": 3, "weapon_type": "SS", "base_hp": 1000, "bouncing_rate": 50}
            }
            """);
        TableReader.ReloadTable("ShellProperties", """
            {
              "1000": {"id": 1000}, "1102": {"id": 1102, "ap_arr": [50]},
              "1203": {"id": 1203, "is_capped": true}, "1205": {"id": 1205, "ap_arr": [10], "is_heat": true},
              "1302": {"id": 1302, "ap_arr": [1000]}
            }
            """);
        (TankType By, TankType On, ExplosionObjectType With)[] duels =
        [
            (TankType.E1, TankType.E1, ExplosionObjectType.SS), (TankType.E1, TankType.E2, ExplosionObjectType.SS),
            (TankType.E2, TankType.E1, ExplosionObjectType.SS), (TankType.E1, TankType.E2, ExplosionObjectType.AP),
            (TankType.E1, TankType.E3, ExplosionObjectType.SS), (TankType.E1, TankType.E3, ExplosionObjectType.APCR),
            (TankType.E1, TankType.E1, ExplosionObjectType.HEAT), (TankType.E1, TankType.E1, ExplosionObjectType.APFSDS),
        ];
        // 1000 health at 200 damage takes 5 shots. Armour of 100 leaves 100 damage, so 10; two
        // usual hits make 400, and 2.5 is rounded up to 3. A bouncing rate of 50 doubles 5 to 10,
        // and APCR brings it back to 5.
        var shots = duels.Select(duel => new Fighter(duel.By, shell: duel.With).ShotsToKill(new(duel.On)));
        Assert.That(shots, Is.EqualTo(new[] { 5, 10, 3, 6, 10, 5, 3, 3 }));
    }
}
