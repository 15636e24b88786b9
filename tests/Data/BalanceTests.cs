using Game.Data.Balance;

namespace Tests.Data;

public class BalanceTests
{
    /// <summary>The figures that content/Tables/README.md promises.</summary>
    [GameTest]
    public void An_upgrade_is_felt_and_a_new_player_still_has_a_chance()
    {
        var hits = from levels in new[] { (0, 0), (25, 25), (5, 0), (0, 5), (25, 0), (0, 25) }
                   select new Fighter(TankType.E1, levels.Item1).ShotsToKill(new(TankType.E1, levels.Item2));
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
              "1000": {"id": 1000}, "1102": {"id": 1102, "ap_arr": [50]}, "1203": {"id": 1203, "is_capped": true}, "1205": {"id": 1205, "ap_arr": [10], "is_heat": true},
              "1302": {"id": 1302, "ap_arr": [1000]}
            }
            """);
        var shots = from duel in new[] { (1, 1, "SS"), (1, 2, "SS"), (2, 1, "SS"), (1, 2, "AP"), (1, 3, "SS"), (1, 3, "APCR"), (1, 1, "HEAT"), (1, 1, "APFSDS") }
                    select new Fighter((TankType)duel.Item1, shell: Enum.Parse<ExplosionObjectType>(duel.Item3)).ShotsToKill(new((TankType)duel.Item2));
        Assert.That(shots, Is.EqualTo(new[] { 5, 10, 3, 6, 10, 5, 3, 3 }));
    }
}
