/*
 * Sets tanks against an enemy in a simulated battle and reads the outcome from hit points or
 * damage events. Each test opens a TestBattle, puts down a shooter and a target of team 2, gives
 * the turret an order and lets frames pass until the shells have arrived. The first test finds its
 * aim as a tap does, from a point on the screen; the others hand the target's centre to the
 * turret.
 */
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>Who taps a tank hits it, whatever he drives.</summary>
public sealed class TapTests
{
    /// <summary>The T50's own guns look to the sides, and fists don't reach so far.</summary>
    static IEnumerable<string> Types => TankField.Types.Except(["T50", "KongFuTank"]);

    [GameTest]
    public void A_tap_on_a_tank_hits_it(
        [ValueSource(nameof(Types))] string type, [Values(3, 6, 10, 16)] float distance)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // From 14 up, looking down at 65 degrees, the view meets the ground 14 / tan 65 = 6.5
        // further on, so its middle lies about half way between both tanks at each distance.
        Place(new("camera", at: new(0, 14, distance / 2 - 6), turn: new(65, 0, 0)) { new Camera() });
        var (tank, target) = (TankField.Put(type), TankField.Put("E1", new(0, 0, distance), team: 2, isPlayer: false));
        battle.Frames(50);
        var seen = Camera.Main!.ToScreen(target.Center);
        var bursts = new List<string>();
        CommandAbleExplosionObject.onCommandableObjectExplod += shell => bursts.Add($"{shell.Object.Position:0.00}");
        var at = TapTurretController.GetTurretFirePos(tank.turret!, new(seen.X, seen.Y));
        tank.turret!.RequestFireAt(at);
        battle.Frames(250);
        Assert.That(target.hp, Is.LessThan(target.maxHp), $"aimed at {at:0.00}, burst at {string.Join(" and ", bursts)}");
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    [GameTest]
    public void Who_stands_on_a_ledge_hits_who_is_below([Values("E1", "E6", "E10", "E11")] string type, [Values(3.6f, 6)] float distance)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // The top of the box is at 0.5 + 0.5 = 1, where the shooter is put; its edge is at z =
        // -3.8 + 5 = 1.2.
        Place(new("ledge", at: new(0, 0.5f, -3.8f)) { new BoxCollider { Size = new(8, 1, 10) } });
        var (tank, target) = (TankField.Put(type, Vector3.UnitY), TankField.Put("E1", new(0, 0, distance), team: 2, isPlayer: false));
        battle.Frames(20);
        tank.turret!.RequestFireAt(target.Center);
        battle.Frames(60);
        Assert.That(target.hp, Is.LessThan(target.maxHp));
    }

    [GameTest]
    [TestCase("E1", 1)]
    [TestCase("E2", 2)]
    [TestCase("E8", 1, Description = "the others go past it on both sides")]
    [TestCase("E100", 3)]
    public void Who_drives_past_a_tank_hits_it_with_all_his_guns(string type, int hits)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, target) = (TankField.Put(type), TankField.Put("E1", new(0, 0, 12), team: 2, isPlayer: false));
        var count = 0;
        target.onGotDamageInfo += _ => count++;
        for (var i = 0; i < 150; i++, battle.Frames())
        {
            tank.ApplyMoveTowards(Vector2.UnitX, i < 80 ? 1 : 0);
            // The order comes half way through the 80 frames of driving, so the guns must aim from
            // a moving tank.
            if (i == 40)
                tank.turret!.RequestFireAt(target.Center);
        }
        Assert.That(count, Is.EqualTo(hits));
    }
}
