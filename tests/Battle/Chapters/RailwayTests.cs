/*
 * Checks the train of level E2_2: barrels at the crossing hurt its three cars, and cars thrown off
 * the rails find back. Enter puts the player out of sight, and the tests then wait for the tender,
 * throw the cars about or shoot at a barrel. Places on the line are compared through Rails.Track,
 * which gives the nearest point to a position and the way between two points. Train is read anew
 * at each use and leaves out missing cars, so its indices hold as long as all three are there.
 */
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Combat;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class RailwayTests
{
    const string Level = "Game_SA_E2_2";

    static Rails Rails => Scene.Find<Rails>()!;

    static Vector3 Crossing => Scene.FindNamed("Crossing")!.Position;

    /// <summary>Engine, tender and the last car.</summary>
    static NetTankBody[] Train => [.. from type in new[] { TankType.E10, TankType.E5, TankType.E8 }
                                      select GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().FirstOrDefault(car => car.tankType == type) into car where car != null select car];

    /// <summary>From where one waits for the train, seen from the crossing.</summary>
    static readonly Vector3 Stand = new(3, 0, -7);

    static void Enter()
    {
        LevelPlay.Enter(Level);
        Player.Object.Position = Crossing + new Vector3(-17, 0, -12); // nobody sees him there
    }

    /// <summary>
    /// The car's height is set to zero first, so that a car in the air isn't counted as being off
    /// the line for that reason.
    /// </summary>
    static float WayOff(NetTankBody car) => Vector3.Distance(car.Object.Position with { Y = 0 }, Rails.Track.At(Rails.Track.Nearest(car.Object.Position)));

    static void WaitForTender()
    {
        // Index 1 is the tender, as long as the engine is there too. After 40 seconds the wait
        // ends without a failure.
        for (var i = 0; i < 40 * Second && Vector3.Distance(Train[1].Object.Position, Crossing) > 0.6f; i++)
            Frames(1);
    }

    [GameTest]
    public void One_spark_hurts_three_tanks()
    {
        Enter();
        WaitForTender();
        var before = Train.Select(static car => car.hp).ToArray();
        Scene.Active.FindAllBelow<NetExplosionBarrel>()[0].SerSetOff(new(Player.Object));
        // Keeps the cars before time passes, as Train would leave out those that are no longer
        // among the enemies, and Zip would then pair the wrong hp.
        var cars = Train;
        Frames(2 * Second);
        Assert.That(cars.Zip(before, static (car, hp) => hp - car.hp), Is.All.GreaterThanOrEqualTo(600));
    }

    /// <summary>Blasts throw the cars about again and again. Some time later all three go on, one behind the other.</summary>
    [GameTest, TestCase(1), TestCase(2), TestCase(3)]
    public void Who_is_thrown_off_the_rails_finds_back(int seed)
    {
        Enter();
        var chance = new Random(seed);
        for (var blow = 0; blow < 4; blow++)
        {
            // Next leaves out its upper bound, so X and Z run from -12 to 12 in whole numbers; the
            // seed repeats the same throws in each run.
            foreach (var car in Train)
                car.ChangeVelocity(new(chance.Next(-12, 13), 8, chance.Next(-12, 13)), freezeRotate: true);
            Frames(6 * Second);
        }
        Frames(16 * Second);
        Assert.That(Train.Select(WayOff), Is.All.LessThan(1));
        // Three cars in a row have two gaps between them, so exactly two of them have another
        // close by.
        Assert.That(Train.Select(car => Rails.GapsAround(car).Before), Has.Exactly(2).LessThan(4));
        // Waits as long as the engine is less than 30 before the station or less than 15 behind
        // it. Between depends on the order of its arguments, hence the two calls.
        while (Rails.Track.Between(Rails.Track.Nearest(Train[0].Object.Position), Rails.Track.Nearest(Rails.Station)) < 30
            || Rails.Track.Between(Rails.Track.Nearest(Rails.Station), Rails.Track.Nearest(Train[0].Object.Position)) < 15)
            Frames(1); // it brakes before its station, and gathers speed behind it
        var places = Train.Select(static car => Rails.Track.Nearest(car.Object.Position)).ToArray();
        Frames(3 * Second);
        // The way made in three seconds, divided by 3, is the speed: 4.2 ± 0.8 means 10.2 to 15
        // units for each car.
        Assert.That(Train.Zip(places, static (car, place) => Rails.Track.Between(place, Rails.Track.Nearest(car.Object.Position)) / 3), Is.All.EqualTo(4.2).Within(0.8));
    }

    /// <summary>Whoever aims a little too low lights them all the same.</summary>
    [GameTest]
    public void A_shell_beside_a_barrel_lights_all_four()
    {
        Enter();
        var barrels = Scene.Active.FindAllBelow<NetExplosionBarrel>().ToArray();
        var first = barrels.MinBy(static barrel => barrel.Object.Position.X + barrel.Object.Position.Z)!.Object.Position;
        Player.Object.Position = first - new Vector3(0, 0, 7);
        Frames(10);
        // Aims 0.9 short of the barrel, on the side from which the player shoots.
        Player.AIRequestFireAt(first - new Vector3(0, 0, 0.9f));
        Frames(2 * Second);
        Assert.That(barrels.Select(static barrel => barrel.Exploded), Is.All.True);
    }

    /// <summary>When the bell rings he drives to the crossing, and waits until the tender is between the barrels.</summary>
    [Explicit, GameTest]
    public void It_pays_to_light_the_barrels_as_the_train_passes() => Tricks.Pays(Level, static tank =>
    {
        const float Bell = 14, Ahead = 1.6f;
        var barrels = Scene.Active.FindAllBelow<NetExplosionBarrel>().Where(static barrel => !barrel.Exploded).ToArray();
        // False sorts before true, so the tender comes first and another car stands in if it is
        // gone. The last pattern always matches and just names the distance, which both this
        // condition and the shot below use.
        if (!Rails.HasEngine || barrels.Length < 3 || Train.OrderBy(static car => car.tankType != TankType.E5).FirstOrDefault() is not { } tender
            || Rails.Track.Between(Rails.Track.Nearest(tender.Object.Position), Rails.Track.Nearest(Crossing)) is var way && way > Bell)
            return false;
        if (Vector3.Distance(tank.Object.Position, Crossing + Stand) > 1)
            return Tricks.Drive(tank, Crossing + Stand);
        // At the train's usual 4.2 a second, 1.6 is a lead of about 0.4 seconds for the shell's
        // flight.
        if (way < Ahead && tank.AIFinishCD())
            tank.AIRequestFireAt(barrels.MinBy(barrel => Vector3.Distance(barrel.Object.Position, tank.Object.Position))!.Center);
        return true;
    }, runs: 3);
}
