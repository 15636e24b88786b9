/*
 * Checks the sponge castle of level E6_0: a shot at the tap lets in water, which carries off the
 * sponge walls, wets the E3 tanks' powder and brings the cube to the player. A Faucet that is not
 * ready is the sign that the shot has turned it on. Most tests act through Hands, which loads the
 * level; one turns the Basin directly, to test the water without a shot. Tap, Scorpions and Walls
 * are read from the scene at each use.
 */
using Game.Battle.Chapters.E6;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class SpongeCastleTests
{
    const string Level = "Game_SA_E6_0";

    static SceneObject Tap => Scene.Find<Faucet>()!.Object;

    static NetTankBody[] Scorpions => [.. Foes.Alive.Where(static foe => foe.tankType == TankType.E3)];

    static Vector3[] Walls => [.. Scene.FindAll<SceneRigidObject>().Where(static thing => thing.Object.Name is "Pink" or "Yellow").Select(static wall => wall.Object.Position)];

    [GameTest]
    public void A_shot_at_the_tap_washes_the_walls_away_and_wets_their_powder()
    {
        var hands = new Hands(Level, seed: 1);
        hands.DriveTo(Tap.Position + new Vector3(3, 0, -5));
        var walls = Walls;
        hands.ShootAt(Tap.Position + new Vector3(0, 0.5f, 0));
        Assert.That(Scene.Find<Faucet>()!.IsReady, Is.False);
        hands.Wait(8);
        // Needed because Is.All also passes on an empty array: with no E3 left, the checks below
        // would prove nothing.
        Assert.That(Scorpions, Is.Not.Empty);
        Assert.That(Scorpions.Select(static tank => tank.turret!.fireCD.Enable), Is.All.False);
        Assert.That(Scorpions.Select(static tank => tank.InjuryFactor), Is.All.GreaterThan(2));
        hands.Wait(6);
        // Pairs the walls by index and takes the mean of their shifts, so a few that are stuck do
        // no harm. It counts on the scene listing them in the same order and number as before.
        Assert.That(Walls.Zip(walls, Vector3.Distance).Average(), Is.GreaterThan(3));
        hands.Wait(20);
        Assert.That(Scorpions.Select(static tank => tank.turret!.fireCD.Enable), Is.All.True, "it dries again");
    }

    /// <summary>Its head and the handle on that are high above its foot, and seen over the floor far behind that.</summary>
    [GameTest]
    public void Who_points_at_any_part_of_the_seahorse_turns_it_on([Values(1, 5, 9.6f, 11.7f)] float height, [Values(-1.2f, 0, 1.2f)] float aside)
    {
        var hands = new Hands(Level, seed: 1);
        _ = ModelView.RoomOf(Tap); // asks for its models
        // The models are prepared in the background; until that is done, the aim might not meet
        // the seahorse.
        while (!Bakery.IsIdle)
            Frames();
        HoldDrivers();
        Assert.That(Scene.Find<Faucet>()!.IsReady);
        var seen = Camera.Main!.ToScreen(Tap.FindNamed("seahorse")!.PointToWorld(new(aside, height, 0)));
        hands.ShootAt(TapTurretController.GetTurretFirePos(BaseCampObject.localCampObject!.Object.FindBelow<BaseTurret>()!, new(seen.X, seen.Y)));
        hands.Wait(1);
        Assert.That(Scene.Find<Faucet>()!.IsReady, Is.False);
    }

    [GameTest]
    public void In_high_water_the_cube_swims_to_who_waits()
    {
        var hands = new Hands(Level, seed: 1);
        HoldDrivers();
        Scene.Find<Basin>()!.Turn();
        hands.Wait(20);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [Explicit, GameTest]
    public void It_pays_to_turn_on_the_tap() => Tricks.Pays(Level, static tank =>
    {
        var tap = Scene.Find<Faucet>()!;
        if (!tap.IsReady)
            return false;
        var stand = tap.Object.Position + new Vector3(1.5f, 0, -3.5f); // no sponge floats in between
        // If Drive returns false, the method goes on and shoots from where the tank stands.
        if (Vector3.Distance(stand, tank.Object.Position) > 1.5f && Tricks.Drive(tank, to: stand))
            return true;
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(tap.Object.Position + new Vector3(0, 0.5f, 0));
        return true;
    });
}
