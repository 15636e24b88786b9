using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Combat;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class RailwayTests
{
    const string Level = "Game_SA_E2_2";

    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static Rails Rails => Scene.Find<Rails>()!;

    static Vector3 Crossing => Scene.FindNamed("Crossing")!.Position;

    /// <summary>Engine, tender and the last car.</summary>
    static NetTankBody[] Train => [.. from type in new[] { TankType.E10, TankType.E5, TankType.E8 }
                                      select GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().FirstOrDefault(car => car.tankType == type) into car where car != null select car];

    static void Enter()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(Level);
        Frames(5 * Second);
        Player.Object.Position = Crossing + new Vector3(-17, 0, -12); // nobody sees him there
    }

    static float WayOff(NetTankBody car) => Vector3.Distance(car.Object.Position with { Y = 0 }, Rails.Track.At(Rails.Track.Nearest(car.Object.Position)));

    static void WaitForTender()
    {
        for (var i = 0; i < 40 * Second && Vector3.Distance(Train[1].Object.Position, Crossing) > 0.6f; i++)
            Frames(1);
    }

    [GameTest]
    public void One_spark_hurts_three_tanks()
    {
        Enter();
        WaitForTender();
        var before = Train.Select(static car => car.hp).ToArray();
        Scene.Active.FindAllBelow<NetExplosionBarrel>()[0].SerDetonate();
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
            foreach (var car in Train)
                car.ChangeVelocity(new(chance.Next(-12, 13), 8, chance.Next(-12, 13)), freezeRotate: true);
            Frames(6 * Second);
        }
        Frames(16 * Second);
        Assert.That(Train.Select(WayOff), Is.All.LessThan(1));
        Assert.That(Train.Select(car => Rails.GapsAround(car).Before), Has.Exactly(2).LessThan(4));
        var places = Train.Select(static car => Rails.Track.Nearest(car.Object.Position)).ToArray();
        Frames(3 * Second);
        Assert.That(Train.Zip(places, static (car, place) => Rails.Track.Between(place, Rails.Track.Nearest(car.Object.Position)) / 3), Is.All.EqualTo(4.2).Within(0.8));
    }

    /// <summary>Two seconds after his shot he has done what takes others much longer.</summary>
    [GameTest]
    public void It_pays_to_light_the_barrels_as_the_train_passes()
    {
        const int Seconds = 2;
        Enter();
        var whole = Strength;
        WaitForTender();
        Player.Object.Position = Crossing + new Vector3(4, 0, -8);
        Player.AIRequestFireAt(Scene.Active.FindAllBelow<NetExplosionBarrel>().MinBy(static barrel => Vector3.Distance(barrel.Object.Position, Player.Object.Position))!.Center);
        Frames(Seconds * Second);
        var (left, usual) = (Strength, 0);
        Assert.That(whole - left, Is.GreaterThan(1500));
        Enter();
        Scene.Active.Add(new TestPlayer());
        for (; usual < 100 && Strength > left; usual++)
            Frames(Second);
        Assert.That(usual, Is.GreaterThan(3 * Seconds));
    }

    static int Strength => Train.Sum(static car => car.hp);
}
