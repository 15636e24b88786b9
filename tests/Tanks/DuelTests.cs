/*
 * Lets one E1 fire at another until it has no health left, and counts the shells launched to check
 * how many hits a target without and with upgrades takes.
 */
using Game.Combat;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Tanks;

public sealed class DuelTests
{
    /// <summary>What the tables promise, with real shells.</summary>
    [GameTest]
    [TestCase(0, 5), TestCase(5, 6)]
    public void A_new_tank_needs_one_hit_more_to_stop_one_that_has_all_steps_of_its_level(int steps, int hits)
    {
        Chance.Source = static () => 0.99; // nobody is lucky
        using var battle = new TestBattle("Tests/Game_OL_Field");
        static NetTankBody Put(int steps, Vector3 at, int team) => TankField.Put("E1", at, team, before: tree =>
        {
            var body = tree.Get<NetTankBody>();
            body.serPVPPlayerData = new()
            {
                tankData = new() { health = steps, armor = steps, damage = steps, inner_defence = steps }, shellData = new() { shell_id = (int)ExplosionObjectType.SS },
            };
            // Comes after the player data is set, for the steps have to be there when the battle
            // data is made.
            body.InitPVPBattleData();
        });
        var (attacker, target) = (Put(0, default, team: 1), Put(steps, new(0, 0, 6), team: 2));
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        // Each round fires once, then gives flight and reload 120 frames, or 2.4 s. The cap of 10
        // ends a duel in which shells miss.
        for (battle.Frames(50); target.hp > 0 && shots < 10; battle.Frames(120))
            attacker.turret!.RequestFireAt(target.Center);
        Assert.That(shots, Is.EqualTo(hits));
    }
}
