/*
 * Tests of the T1, whose skill folds it into a faster car that cannot fire, and back again. Begin
 * sets up a battle with one client driving the tank, Press gives the order on that client, and
 * Pace reads the speed in the scene of whoever runs it, so driver and server can be compared.
 * Waits are counted in frames, 50 to the second, and are chosen to fall before, within or after
 * the folding. The last test needs no battle and folds a mere model.
 */
using Game.Combat.Damages;
using Game.Combat.Skills;
using Game.Tanks.T1;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T1Tests
{
    /// <summary>
    /// The car is half as fast again: 4.6 * 1.5 = 6.9.
    /// </summary>
    const float Tank = 4.6f, Car = 6.9f; // metres per second

    /// <summary>60 ms on the way, and every tenth packet lost.</summary>
    [GameTest]
    public void A_double_press_makes_one_car_that_is_faster_and_cannot_fire()
    {
        using var battle = Begin(out var driver, out var tank);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.1);
        battle.Frames(50);
        Press(driver);
        battle.Frames(2);
        // Two frames after the first, which is still on its way to the server. If both counted,
        // the second would fold the car back.
        Press(driver);
        battle.Frames(25);
        Assert.That((Pace(), driver.Do(Pace)), Is.EqualTo((Tank, Tank)).Within(0.01f), "it is still folding");
        battle.Frames(75);
        Assert.That((Pace(), driver.Do(Pace)), Is.EqualTo((Car, Car)).Within(0.01f));
        Assert.That((tank.turret!.IsFireAllowed, driver.Do(() => Scene.Find<T1Tank>()!.turret!.IsFireAllowed)), Is.EqualTo((false, false)));
        battle.Frames(60);
        Press(driver);
        battle.Frames(100);
        Assert.That((Pace(), driver.Do(Pace)), Is.EqualTo((Tank, Tank)).Within(0.01f));
        Assert.That((tank.turret!.IsFireAllowed, driver.Do(() => Scene.Find<T1Tank>()!.turret!.IsFireAllowed)), Is.EqualTo((true, true)));
    }

    /// <summary>100 ms on the way: the server gives it its new speed earlier than its driver has it, and takes it away earlier.</summary>
    [GameTest]
    public void The_server_lets_it_go_as_fast_as_its_driver_sees_it()
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 5;
        battle.Frames(50);
        // Counts the frames in which the driver's tank goes backwards. He only ever steers
        // forwards, so that can only be the server putting it back.
        var (start, refused) = (driver.Do(Place), 0);
        for (var i = 0; i < 600; i++)
        {
            driver.Do(() => Scene.Find<T1Tank>()!.ApplyMoveTowards(Vector2.UnitY, 1));
            // Four presses, at 0, 3, 6 and 9 seconds, so in 12 seconds it is a car for about 6 and
            // a tank for about 6: 27.6 + 41.4 = 69 m. The tolerance of 3 m covers the folding.
            if (i % 150 == 0)
                Press(driver);
            var before = driver.Do(Place);
            battle.Frames();
            refused += driver.Do(Place).Z < before.Z ? 1 : 0;
        }
        battle.Frames(30);
        Assert.That(refused, Is.Zero, "it was never put back");
        Assert.That(Vector3.Distance(tank.Object.Position, driver.Do(Place)), Is.LessThan(0.05f));
        Assert.That(driver.Do(Place).Z - start.Z, Is.EqualTo(6 * Tank + 6 * Car).Within(3));

        static Vector3 Place() => Scene.Find<T1Tank>()!.Object.Position;
    }

    /// <summary>Frames after the order, and how fast he finds it.</summary>
    [GameTest, TestCase(1), TestCase(20), TestCase(70)]
    public void Who_joins_later_finds_it_as_it_is(int frames)
    {
        using var battle = Begin(out var driver, out _);
        Press(driver);
        battle.Frames(frames);
        var guest = battle.Join();
        // Even who joins one frame after the order must have the full speed 61 frames after it.
        // The guest is compared with the server, so he may neither skip the folding nor start it
        // anew.
        battle.Frames(60);
        Assert.That(guest.Do(Pace), Is.EqualTo(Car).Within(0.01f));
        Assert.That(guest.Do(Looks), Is.EqualTo(Looks()).Within(0.01f));
        Assert.That(guest.Do(() => Scene.Find<T1Tank>()!.turret!.IsFireAllowed), Is.False);

        static float Looks() => Scene.Find<T1Tank>()!.Object.Part("spoiler").LocalPosition.Y;
    }

    [GameTest, TestCase(20), TestCase(60)]
    public void Its_death_lets_go_of_all_it_held(int frames)
    {
        using var battle = Begin(out var driver, out var tank);
        // Kept before the death, so the gun can be asked afterwards whatever becomes of the tank.
        var gun = tank.turret!;
        Press(driver);
        battle.Frames(frames);
        Assert.That(gun.fireCD.Enable, Is.False);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(50);
        Assert.That((gun.fireCD.Enable, tank.firstSkillCD.Enable, tank.canMove), Is.EqualTo((true, true, true)));
    }

    [GameTest]
    public void The_garage_shows_how_it_folds_there_and_back()
    {
        var folding = VTool_Tank.InstantiateTankModel(TankType.T1).FindBelow<Folding>()!;
        var spoiler = folding.Object.Part("spoiler");
        var rest = spoiler.LocalPosition.Y;
        folding.Demonstrate();
        Frames(80);
        Assert.That(spoiler.LocalPosition.Y, Is.GreaterThan(rest + 0.2f));
        // 200 frames in all: by now it has folded back by itself and must rest exactly where it
        // began.
        Frames(120);
        Assert.That((folding.IsShown, spoiler.LocalPosition.Y), Is.EqualTo((false, rest)));
        folding.Demonstrate();
        Frames(30);
        // Stops the show halfway. The 30 frames after it prove that nothing of it goes on moving
        // the parts.
        folding.Set(false);
        Frames(30);
        Assert.That((folding.IsShown, spoiler.LocalPosition.Y), Is.EqualTo((false, rest)), "the next tank stands at rest");
    }

    /// <summary>
    /// The caller has to dispose of the battle. The client must join before the tank is given to
    /// it, as Clients[0] exists only then; the 10 frames let the tank reach it.
    /// </summary>
    static TestBattle Begin(out Peer driver, out T1Tank tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        tank = (T1Tank)TankField.Put("T1");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    static void Press(Peer driver) => driver.Do(() => Scene.Find<T1Tank>()!.ActivateFirstSkill(default));

    /// <summary>
    /// The speed it is allowed at present, not how fast it moves, so it can be read while the tank
    /// stands.
    /// </summary>
    static float Pace() => Scene.Find<T1Tank>()!.EndSpeed;
}
