/*
 * Checks turrets that behave unlike the usual one: those knocked off and picked up, the carrier
 * that piles them up and fires them in turn, the gun fixed in a hull, and parts that follow a gun.
 * Knock makes a flying turret out of a FoundTurret, and Add hands it to a carrier.
 */
using Game.Combat.Turrets;

namespace Tests.Combat.Turrets;

public class SpecialTurretTests
{
    [GameTest]
    public void Picked_up_turrets_stand_on_each_other_with_the_flat_topped_ones_below()
    {
        var carrier = TurretStand.Put(new BaseInstallableTurret { netTurret = new TurretStand() });
        Add(carrier, new FoundTurret("1", 0.3f));
        Add(carrier, new FoundTurret("pointed", 0.7f) { IsPointed = true });
        Add(carrier, new FoundTurret("refused", 1) { IsPointed = true });
        Add(carrier, new FoundTurret("2", 0.4f));
        Add(carrier, new FoundTurret("3", 0.5f));
        Add(carrier, new FoundTurret("too many", 0.5f));
        // The IDs tell the order of arrival, and the refused turret uses none up. The pointed one
        // came second but ends on top, since nothing can stand on it. Each height is the sum of
        // those below: 0.3, 0.3 + 0.4 = 0.7, 0.7 + 0.5 = 1.2.
        Assert.That(carrier.turrets.Select(turret => (turret.ToString(), turret.TurretID, turret.depressionDeg, MathF.Round(turret.Object.LocalPosition.Y, 3))),
            Is.EqualTo(new[] { ("1", 1, 5, 0), ("2", 3, 20, 0.3f), ("3", 4, 30, 0.7f), ("pointed", 2, 40, 1.2f) }));
        Assert.That(FlyOffedTurret.flyOffedTurretList.Select(flown => flown.Object.Name), Is.EqualTo(new[] { "refused", "too many" }));
    }

    [GameTest]
    public void A_pile_of_turrets_fires_from_the_bottom_up()
    {
        Network.StartServer();
        var carrier = TurretStand.Put(new BaseInstallableTurret { netTurret = new TurretStand() });
        Assert.That(carrier.CanFireAndFinishedCD(), Is.False, "there is nothing yet to fire with");
        foreach (var name in "abc")
            Add(carrier, new FoundTurret($"{name}", 0.3f));
        Assert.That(carrier.CanFireAndFinishedCD());
        carrier.FireAt(new(0, 0, 9));
        // One entry for each frame, read before the frame runs. The show comes within the call
        // itself, then the three turrets launch in frames 1, 6 and 11, five frames apart.
        foreach (var shots in new[] { "show", "launch", "", "", "", "", "launch", "", "", "", "", "launch" })
        {
            AssertJournal(shots);
            Frames();
        }
    }

    /// <summary>
    /// A flight of one second lands by frame 50, and twelve seconds later, near frame 650, the
    /// turret is gone unless somebody took it. A flight of three seconds is cut off around frame
    /// 112, before it could land.
    /// </summary>
    [GameTest]
    [TestCase(1, false, 60)]
    [TestCase(1, true, 600)]
    [TestCase(3, false, 112)]
    public void A_lost_turret_lies_where_it_fell_for_twelve_seconds(float seconds, bool isFound, int frames)
    {
        var turret = Knock(new FoundTurret("lost", 0.3f), seconds);
        Frames(frames - 1);
        if (seconds == 1)
            Assert.That(Vector3.Distance(turret.Object.Position, new(5, 0, 0)), Is.LessThan(0.001f));
        if (isFound)
        {
            turret.Remove();
            Assert.That(FlyOffedTurret.flyOffedTurretList, Is.Empty);
        }
        var tank = turret.Object;
        Assert.That(tank.IsDestroyed, Is.False);
        Frames(2);
        Assert.That(tank.IsDestroyed, Is.EqualTo(seconds == 3), "what flies too long never lands");
        Frames(600);
        Assert.That((tank.IsDestroyed, FlyOffedTurret.flyOffedTurretList.Count), Is.EqualTo((!isFound, 0)));
    }

    [GameTest]
    public void The_gun_of_a_hull_only_rises()
    {
        // A usual turret would turn 45 degrees to this point, but this one keeps yaw 0. The rise
        // is 10 over the 10 metres straight ahead, not over the 14 of the slanting way, so it is
        // 45 degrees, read as 315.
        var turret = TurretStand.Put(new HullGun());
        turret.RotateGunTowards(new(10, 10.5f, 10));
        Frames();
        Assert.That((turret.Object.Degrees.Y, turret.gunRoot!.LocalDegrees.X), Is.EqualTo((0, 315)).Within(0.01f));
    }

    /// <summary>
    /// Negative angles point up. Downwards the part copies the gun, upwards it falls behind: 5 of
    /// 10 degrees, 9 of 90.
    /// </summary>
    [GameTest]
    [TestCase(-10, -5)]
    [TestCase(-90, -9)]
    [TestCase(7, 7)]
    public void What_follows_a_gun_upwards_lags_behind(float gun, float part)
    {
        var barrel = Place(new("gun", turn: new(gun, 0, 0)));
        var follower = Place(new("part") { new CannonStateAxisCtrl { target = barrel } });
        Frames();
        Assert.That(MathF.Asin(-follower.Forward.Y) * 180 / MathF.PI, Is.EqualTo(part).Within(0.01f));
    }

    /// <summary>
    /// The turret is handed over while still in flight, as no frame runs between the two calls.
    /// </summary>
    static void Add(BaseInstallableTurret carrier, FoundTurret turret) => carrier.AddTurret(Knock(turret, 1));

    static FlyOffedTurret Knock(FoundTurret turret, float seconds)
    {
        // Put has to come first, because it gives the turret the scene object that is named and
        // gets the FlyOffedTurret here.
        TurretStand.Put(turret).Object.Name = turret.ToString();
        var flown = turret.Object.Add(new FlyOffedTurret());
        flown.Init(new(5, 0, 0), seconds);
        return flown;
    }

    sealed class HullGun : BaseTankDestroyerTurret;

    sealed class FoundTurret(string name, float height) : BaseTurret
    {
        public bool IsPointed { get; init; }
        public override bool Overlapable => !IsPointed;
        public override float TurretHeight => height;
        public override string ToString() => name;
    }
}
