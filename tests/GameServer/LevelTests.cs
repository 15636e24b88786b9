using Game.Account;

namespace Tests.GameServer;

public class LevelTests
{
    const int E1 = 1, Passed = '2', WithCube = '3';

    /// <summary>What the server says to a wish, and to a victory.</summary>
    static string Play(Guest guest, int chapter, int level) => guest.Ask(1410, $$"""{"0":{{chapter}},"1":{{level}}}""");
    static string Win(Guest guest, int chapter, int level, int sign) => guest.Ask(1420, $$"""{"0":{{chapter}},"1":{{level}},"2":{{sign}}}""");

    [GameTest]
    public void Only_open_levels_can_be_entered()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        Assert.That(new[] { Play(guest, E1, 0), Play(guest, E1, 1), Play(guest, E1, 5), Play(guest, E1, -1), Play(guest, 2, 0) },
            Is.EqualTo(new[] { """{"0":0}""", """{"0":10}""", """{"0":20}""", """{"0":20}""", """{"0":11}""" }));
    }

    [GameTest]
    public void Levels_open_one_after_the_other()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        Assert.That(Win(guest, E1, 1, Passed), Does.StartWith("""{"0":10,"""));
        Assert.That(guest.Pushes, Is.Empty);
        Assert.That(Win(guest, E1, 0, Passed), Does.StartWith("""{"0":0,"""));
        Assert.That(Play(guest, E1, 1), Is.EqualTo("""{"0":0}"""));
    }

    [GameTest]
    public void A_victory_pays_most_the_first_time_and_its_cube_once()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        var (coins, cubes) = (player.MainData!.coin, player.MainData.cube);
        (int, int, string) WinIt(int sign)
        {
            Win(guest, E1, 0, sign);
            var gained = (player.MainData.coin - coins, player.MainData.cube - cubes, player.MainData.e1_levels);
            (coins, cubes) = (player.MainData.coin, player.MainData.cube);
            return gained;
        }
        Assert.That(new[] { WinIt(Passed), WinIt(WithCube), WinIt(WithCube), WinIt(Passed), WinIt('9') },
            Is.EqualTo(new[] { (400, 0, "21000"), (120, 1, "31000"), (120, 0, "31000"), (120, 0, "31000"), (0, 0, "31000") }));
    }

    [GameTest]
    public void The_last_level_brings_the_next_tank_and_its_chapter()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        player.MainData!.e1_levels = "22221";
        Assert.That(Win(guest, E1, 4, Passed), Does.Contain("""unlockTank\":true,\"tankType\":2"""));
        Assert.That((player.IfHasTank(TankType.E2), player.MainData.e2_levels), Is.EqualTo((true, "10000")));
        Assert.That(Win(guest, E1, 4, Passed), Does.Contain("""unlockTank\":false"""), "he has it already");
        Assert.That(Play(guest, 2, 0), Is.EqualTo("""{"0":0}"""));
    }

    [GameTest]
    public void The_game_understands_what_a_victory_brings()
    {
        var reward = new FinishLevelCallBack(50, 1, true, TankType.E2);
        Assert.That(JsonValue.Parse(JsonValue.From(reward).ToJson()).To<FinishLevelCallBack>(), Is.EqualTo(reward));
    }
}
