/*
 * Checks what detectors report when tanks enter and leave their trigger boxes, and that the local
 * player's tank wakes a sleeping group. Two templates build small networked objects around the
 * nested Pickup, which writes its enter and exit calls into a Journal that the tests compare as
 * one string. The tests open a battle, place things through Put, Place or Tank, then step frames
 * by hand, since coming and going shows only after frames have run.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Devices.Detectors;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Devices;

public sealed class DetectorTests
{
    [Resource("Tests/Pickup")]
    sealed class PickupTemplate : Template
    {
        /// <summary>
        /// The look child is created before the Pickup in the same initializer because the Pickup
        /// takes it as its render through the out variable.
        /// </summary>
        protected override SceneObject Build(string name) => new(name)
        {
            new NetObject(),
            new BoxCollider { Size = new(4), IsTrigger = true },
            new("look", out var look),
            new Pickup { render = look, timeDuration = 1 },
        };
    }

    [Resource("Tests/Plate")]
    sealed class PlateTemplate : Template
    {
        protected override SceneObject Build(string name) => new(name)
        {
            new NetObject(), new BoxCollider { Size = new(4), IsTrigger = true }, new Pickup { disableAfterEnter = false },
        };
    }

    sealed partial class Pickup : NetTankEnterDetector
    {
        public string Journal { get; private set; } = "";
        protected override void OnTankEnter(NetTankBody tank) => Journal += "in ";
        /// <summary>
        /// The pattern fails for null as well as for a tank without health, so both are written as
        /// "dead ".
        /// </summary>
        protected override void OnTankExit(NetTankBody? tank) => Journal += tank is { hp: > 0 } ? "out " : "dead ";
    }

    [GameTest]
    public void A_used_pickup_rests_for_all_even_for_who_comes_later_and_may_return_elsewhere()
    {
        using var battle = new TestBattle("Tests/Range");
        var early = battle.Join();
        var pickup = Put("Tests/Pickup");
        // The place has height 0, yet the last check expects 0.5 there.
        pickup.FindPlace = static () => new(20, 0, 0);
        battle.Frames(3);
        Tank(new(0, 0, 0), team: 1);
        battle.Frames(5);
        var late = battle.Join();
        // The tank has not moved, so the "out " comes from the pickup going to rest and not from a
        // tank that drove off.
        Assert.That((pickup.Journal, Seen()), Is.EqualTo(("in out ", (true, false, Vector3.Zero))));
        foreach (var client in new[] { early, late })
            client.Do(static () => Assert.That(Seen(), Is.EqualTo((true, false, Vector3.Zero))));
        // Sixty frames are 1.2 seconds at fifty a second, just beyond the timeDuration of 1.
        battle.Frames(60);
        foreach (var client in new[] { early, late })
            client.Do(static () => Assert.That(Seen(), Is.EqualTo((false, true, new Vector3(20, 0.5f, 0)))));

        // Without a pickup this yields (false, false, zero), which matches neither expectation, so
        // a missing copy fails the check.
        static (bool, bool, Vector3) Seen() => Scene.Find<Pickup>() is { } seen ? (seen.Triggered, seen.render!.IsSwitchedOn, seen.Object.Position) : default;
    }

    [GameTest]
    public void A_plate_tells_of_each_coming_and_going_once_and_of_deaths_at_once()
    {
        using var battle = new TestBattle("Tests/Range");
        var plate = Put("Tests/Plate");
        var tank = Tank(new(0, 0, 0), team: 1);
        battle.Frames(20);
        tank.Object.Position = new(20, 0, 0);
        battle.Frames(5);
        tank.Object.Position = new(0, 0, 0);
        battle.Frames(5);
        Assert.That(plate.Journal, Is.EqualTo("in out in "));
        // No frame runs between this call and the check, so the exit has to be reported inside the
        // call.
        tank.SerApplyDead(DeadType.DamageDead);
        Assert.That(plate.Journal, Is.EqualTo("in out in dead "));
        battle.Frames(20);
        Assert.That(plate.Journal, Is.EqualTo("in out in dead "), "wrecks use nothing");
    }

    [GameTest]
    public void A_trigger_goes_off_each_time_that_a_tank_comes_and_not_for_crates()
    {
        using var battle = new TestBattle("Tests/Range");
        var count = 0;
        Place(new("trigger") { new BoxCollider { Size = new(4), IsTrigger = true }, new TankEnterTrigger() }).Get<TankEnterTrigger>().trig += () => count++;
        Place(new("crate") { new Body { HasGravity = false }, new BoxCollider() });
        battle.Frames(3);
        Assert.That(count, Is.Zero);
        var tank = Tank(new(9, 0, 0), team: 1);
        // The box reaches 2 to either side, so 1 lies inside and 9 outside: two entries, hence a
        // count of 2.
        foreach (var x in new[] { 1, 9, 1 })
        {
            tank.Object.Position = new(x, 0, 0);
            battle.Frames(5);
        }
        Assert.That(count, Is.EqualTo(2));
    }

    [GameTest]
    public void A_group_waits_for_the_player_and_stays_when_he_goes()
    {
        using var battle = new TestBattle("Tests/Range");
        var guard = new SceneObject("guard");
        Place(new("yard", at: new(20, 0, 0), scale: new(10)) { new TankGroupRoot(), guard });
        // The stranger stands in the middle of the yard from the start, so the first false shows
        // that another tank does not wake the guard.
        var (stranger, player) = (Tank(new(20, 0, 0), team: 1), Tank(default, team: 1));
        BaseCampObject.localCampObject = player;
        // The tuple is evaluated from left to right: outside, inside, outside again. The order
        // matters, as the last true shows that the guard stays awake.
        Assert.That((IsThere(0), IsThere(18), IsThere(0)), Is.EqualTo((false, true, true)), $"{stranger}");

        bool IsThere(float x)
        {
            player.Object.Position = new(x, 0, 0);
            battle.Frames(3);
            return guard.IsActive;
        }
    }

    static Pickup Put(string path)
    {
        var made = Template.Make(path);
        Network.Spawn(made);
        return made.Get<Pickup>();
    }
}
