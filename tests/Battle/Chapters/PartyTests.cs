using Game.Battle.Chapters.E8.Flying;
using Game.Battle.Levels;
using Game.Combat;

namespace Tests.Battle.Chapters;

public sealed class PartyTests
{
    const string Balloons = "Game_SA_E8_0";

    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static Aloft Flyer => Scene.FindAll<Aloft>().Where(static flyer => flyer.Below != null).MinBy(static flyer => Vector3.Distance(flyer.Object.Position, Player.Object.Position))!;

    static void Hit(Aloft flyer) => flyer.Object.Get<NetTankBody>().SerAPI_ApplyDamage(new() { damage = 700 }, Player.Object);

    [GameTest]
    public void With_his_last_balloon_he_comes_down_on_a_friend()
    {
        _ = new Hands(Balloons, seed: 1);
        var (flyer, left) = (Flyer, GameOverDetector.Instance!.EnemiesLeft);
        for (var hits = 0; hits < 2; hits++)
        {
            Hit(flyer);
            Frames(Second);
            Assert.That(flyer.Object.Position.Y, Is.EqualTo(3.4f - 0.7f * (hits + 1)).Within(0.2f));
        }
        Hit(flyer);
        Frames(2 * Second);
        Assert.That(left - GameOverDetector.Instance.EnemiesLeft, Is.EqualTo(2));
    }

    [GameTest]
    public void Who_has_no_friend_below_drives_on()
    {
        _ = new Hands(Balloons, seed: 1);
        var flyer = Flyer;
        var tank = flyer.Object.Get<NetTankBody>();
        foreach (var other in Foes.Alive.Where(static foe => foe.Object.Find<Aloft>() == null).ToArray())
            Foes.Hurt(other, other.hp, isFatal: true);
        for (var hits = 0; hits < 3; hits++)
            Hit(flyer);
        Frames(2 * Second);
        Assert.That((tank.Object.Position.Y, (float)tank.hp / tank.maxHp), Is.EqualTo((0f, 0.7f)).Using<(float, float)>(static (a, b) => Math.Abs(a.Item1 - b.Item1) < 0.2f && Math.Abs(a.Item2 - b.Item2) < 0.1f));
    }

    [GameTest]
    public void A_shot_brings_the_cube_down()
    {
        var hands = new Hands(Balloons, seed: 1);
        foreach (var foe in Foes.Alive.Skip(1).ToArray())
            Foes.Hurt(foe, foe.hp, isFatal: true);
        var cube = Scene.Find<CubeBonus>()!.Object;
        hands.DriveTo(cube.Position with { Y = 0 } - new Vector3(5, 0, 0), seconds: 25);
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        hands.ShootAt(cube.Position + new Vector3(0, 1, 0));
        hands.Wait(1);
        hands.DriveTo(cube.Position, seconds: 5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [Explicit, GameTest]
    public void It_pays_to_shoot_the_flyers_first() => Tricks.Pays(Balloons, BringDown, runs: 5);

    static bool BringDown(NetTankBody tank)
    {
        const float Sight = 11, AimError = 0.7f;
        if (Flyer is not { } flyer)
            return false;
        if (Vector3.Distance(tank.Object.Position, flyer.Object.Position) > Sight)
            return Tricks.Drive(tank, flyer.Object.Position with { Y = 0 });
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(flyer.Object.Get<NetTankBody>().Center + new Vector3(Chance.Between(-AimError, AimError), 0, Chance.Between(-AimError, AimError)));
        return true;
    }
}
