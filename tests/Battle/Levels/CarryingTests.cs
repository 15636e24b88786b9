/*
 * Checks that a tank lifted by Carry or PickUp comes down again and cannot be steered meanwhile.
 * Lift starts a ride on a crane object of its own; each test then runs the battle frame by frame
 * and compares height and control. Waits are counted in frames through Second, so whoever changes
 * Ride must look at the expected heights and the waits as well.
 */
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle.Levels;

public sealed class CarryingTests
{
    const float Ride = 2;
    static readonly Vector3 Top = new(3, 6, 0);

    /// <summary>
    /// Empty on purpose: it only gives the ride an object to run on, and destroying that object
    /// ends the ride half-way.
    /// </summary>
    sealed class Crane : Component;

    static Crane Lift(NetTankBody tank, bool evenDead = false)
    {
        var crane = Scene.Active.Add(new SceneObject("crane") { new Crane().As(out var hook) }).Get<Crane>();
        crane.Run(tank.Carry(Ride, static share => (Top * share, Quaternion.Identity), evenDead).GetEnumerator());
        return hook;
    }

    /// <summary>Whatever becomes of him or of the crane, nobody hangs in the air afterwards.</summary>
    [GameTest]
    [TestCase("arrives", false, 6, 0)]
    [TestCase("dies", false, 3, 0)]
    [TestCase("dies", true, 6, 0)]
    [TestCase("crane breaks", false, 3, 0)]
    [TestCase("held by another", false, 6, 6)]
    public void Who_is_carried_comes_down_again(string what, bool evenDead, float highest, float lowest)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("E1");
        battle.Frames(10);
        var crane = Lift(tank, evenDead);
        var other = what == "held by another" ? tank.PickUp() : null;
        // Half the ride: the share is 0.5 and the tank hangs at 6 * 0.5 = 3 m, so a death or a
        // broken crane here expects 3 as the highest.
        battle.Frames((int)(Ride / 2 * Second));
        tank.ChangeVelocity(new(0, 9, 0), freezeRotate: true); // a blast that does nothing
        if (what == "dies")
            tank.SerApplyDead(DeadType.DamageDead);
        if (what == "crane breaks")
            crane.Object.Destroy();
        var top = 0f;
        // One second for the rest of the ride, two for the fall.
        for (var i = 0; i < 3 * Second; i++)
        {
            battle.Frames();
            top = Math.Max(top, tank.Object.Position.Y);
        }
        // A second holder keeps it at 6 m until he is disposed of.
        Assert.That((top, tank.Object.Position.Y, tank.IsCarried), Is.EqualTo((highest, lowest, other != null)).Within(0.2f));
        other?.Dispose();
        battle.Frames(2 * Second);
        Assert.That((tank.Object.Position.Y < 0.1f, tank.RigidBody!.IsKinematic), Is.EqualTo((true, false)));
    }

    /// <summary>By its own driver, by a puppeteer, or by whoever would like to change places with it.</summary>
    [GameTest]
    public void Nobody_steers_whom_somebody_carries()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("E1");
        battle.Frames(10);
        using (tank.PickUp())
        {
            Drive();
            Assert.That((tank.Object.Position.Z, tank.CanBeControl), Is.EqualTo((0f, false)).Within(0.01f));
        }
        Drive();
        Assert.That((tank.Object.Position.Z > 1, tank.CanBeControl), Is.EqualTo((true, true)));

        void Drive()
        {
            for (var i = 0; i < Second; i++)
            {
                tank.ApplyMoveTowards(Vector2.UnitY, 1);
                battle.Frames();
            }
        }
    }
}
