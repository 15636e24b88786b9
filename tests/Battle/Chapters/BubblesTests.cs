/*
 * Tests the soap dispenser of one level, whose bubbles carry tanks away when it is shot at. Hands
 * does the player's shooting, driving and waiting, while the static properties look up the
 * dispenser and whoever is flying at that moment. A tank counts as flying while its body is
 * kinematic, and the tests follow it up, down and back to its senses. The last one plays the same
 * trick for profit.
 */
using Game.Ai;
using Game.Battle.Chapters.E6;
using Game.Battle.Levels;
using Game.Combat;
using Game.Devices.Springs;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class BubblesTests
{
    const string Level = "Game_SA_E6_3";

    static Dispenser Soap => Scene.Find<Dispenser>()!;

    static Vector3 Place => Soap.Object.Position + new Vector3(0, 0.9f, 0);

    /// <summary>
    /// Null when nobody flies. It is evaluated anew on each use, so a test that follows one tank
    /// has to keep it in a variable.
    /// </summary>
    static NetTankBody? Flyer => Foes.Alive.FirstOrDefault(static foe => foe.RigidBody!.IsKinematic);

    [GameTest]
    public void A_bubble_carries_one_off_and_whoever_pricks_it_lets_him_fall()
    {
        var hands = new Hands(Level, seed: 1);
        hands.ShootAt(Place);
        // Waits up to 10 seconds, 100 times 0.1, for one to rise above 2.5 metres; a lower one
        // would not fall far enough to be hurt as expected.
        for (var tries = 0; Flyer is not { Object.Position.Y: > 2.5f } && tries < 100; tries++)
            hands.Wait(0.1f);
        var flyer = Flyer!;
        Assert.That(flyer.Object.Get<BTTankController>().IsAwake, Is.False);
        var before = flyer.hp;
        // The 100 points prick the bubble. They are part of the loss measured below, which must
        // exceed 40 percent of his full health, so the fall has to do the rest.
        Foes.Hurt(flyer, 100);
        hands.Wait(1.5f);
        Assert.That(flyer.RigidBody!.IsKinematic, Is.False);
        Assert.That(flyer.Object.Position.Y, Is.LessThan(0.5f));
        Assert.That(before - flyer.hp, Is.GreaterThan(flyer.maxHp * 0.4f));
        hands.Wait(6);
        // The fall may have finished him, and the dead need not wake up.
        Assert.That(flyer.hp <= 0 || flyer.Object.Get<BTTankController>().IsAwake, "he has come to");
    }

    [GameTest]
    public void Who_sits_before_the_soap_is_carried_to_the_cube_and_gets_out_again()
    {
        var hands = new Hands(Level, seed: 1);
        // Called before he drives to the soap, so that the foes do not disturb the ride.
        HoldDrivers();
        var player = Player;
        hands.DriveTo(Soap.Mouth with { Y = 0 });
        hands.Wait(0.5f);
        hands.ShootAt(Place);
        // Nothing can hurt him inside the bubble: the factor is 0 there and must be back at 1 when
        // he is set down.
        Assert.That(player.InjuryFactor, Is.Zero);
        hands.Wait(9);
        Assert.That(CubeBonus.gotCubeBonus);
        Assert.That(player.RigidBody!.IsKinematic, Is.False);
        Assert.That(player.InjuryFactor, Is.EqualTo(1));
        var yard = player.Object.Position;
        var jack = Scene.FindAll<NetDirectSpringBox>()[0].Object.Position;
        // Steers at the spring box for 4 seconds, 200 times 0.02, taking the direction anew each
        // time. Coming out 5 metres nearer to the start and on the ground shows that it threw him
        // over the wall.
        for (var i = 0; i < 200; i++)
        {
            hands.Wait(0.02f);
            player.ApplyMoveTowards((jack - player.Object.Position).XZ_To_Vector2(), 1);
        }
        Assert.That(player.Object.Position.Z, Is.LessThan(yard.Z - 5));
        Assert.That(player.Object.Position.Y, Is.EqualTo(0).Within(0.2f), "beyond the wall, not on it");
    }

    [GameTest]
    public void A_goldfish_whose_bubble_is_pricked_lies_on_the_floor_until_it_has_blown_another()
    {
        var hands = new Hands(Level, seed: 1);
        var fish = Scene.Find<Goldfish>()!;
        var high = fish.Look.Position.Y;
        hands.ShootAt(fish.Object.Position + new Vector3(0, 0.9f, 0));
        hands.Wait(1.5f);
        Assert.That(fish.Look.Position.Y, Is.LessThan(high - 1));
        hands.Wait(6);
        Assert.That(fish.Look.Position.Y, Is.EqualTo(high).Within(0.5f));
    }

    [Explicit, GameTest]
    public void It_pays_to_blow_bubbles() => Tricks.Pays(Level, static tank =>
    {
        // A firing place 5 metres before the soap and a metre aside, out of the way of the bubble.
        var before = Place + new Vector3(1, 0, -5);
        if (Vector3.Distance(Soap.Mouth with { Y = 0 }, tank.Object.Position) < 3)
            return Tricks.Drive(tank, to: before); // he wants no ride
        if (Flyer is { } flyer)
        {
            // Shoots only at one above 1.5 metres, so that the fall hurts, and within 17 metres.
            // Up to 15 metres away he stands and waits; beyond that he drives after the flyer.
            if (flyer.Object.Position.Y > 1.5f && tank.AIFinishCD() && Vector3.Distance(flyer.Object.Position, tank.Object.Position) < 17)
                tank.AIRequestFireAt(flyer.Center);
            return Vector3.Distance(flyer.Object.Position, tank.Object.Position) < 15 || Tricks.Drive(tank, to: flyer.Object.Position with { Y = 0 });
        }
        if (!Soap.IsReady)
            return false;
        if (Vector3.Distance(Place, tank.Object.Position) > 10)
            return Tricks.Drive(tank, to: before);
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Place);
        return true;
    });
}
