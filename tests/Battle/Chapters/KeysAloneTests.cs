using Game.Battle;
using Game.Battle.Levels;
using Game.Combat.Driving;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

/// <summary>Who has no mouse can set off what the trick of a level needs.</summary>
public sealed class KeysAloneTests
{
    /// <summary>Without a step aside: he turns where the keys point that come nearest, and fires.</summary>
    [GameTest]
    [TestCase("Game_SA_E5_3", Key.W, Key.W, TestName = "The catch of the tape is hit by keys")]
    [TestCase("Game_SA_E6_0", Key.A, Key.A, TestName = "The tap is hit by keys")]
    [TestCase("Game_SA_E6_1", Key.W, Key.D, TestName = "The ball of the chain is hit by keys")]
    [TestCase("Game_SA_E6_2", Key.A, Key.A, TestName = "The switch of the hairdryer is hit by keys")]
    public void From_the_start_one_hits_the_device(string level, Key one, Key other)
    {
        const float Turning = 0.25f;
        Enter(level, seconds: 0);
        while (NetGameController.instance?.state != GameState.InGame || Ready() is null)
            Frames();
        var device = Ready()!;
        Player.Injure(0);
        InputDevices.Press(one);
        InputDevices.Press(other);
        Frames((int)(Turning * Second));
        InputDevices.Release(one);
        InputDevices.Release(other);
        InputDevices.Press(Key.Space);
        Frames(3 * Second);
        Assert.That(device.IsReady, Is.False);
    }

    /// <summary>Who has chosen a tank with a beam can win all the same.</summary>
    [GameTest]
    public void A_beam_sets_the_device_off_as_a_shell_does(
        [Values("Game_SA_E5_3", "Game_SA_E6_0", "Game_SA_E6_1", "Game_SA_E6_2", "Game_SA_E6_4")] string level, [Values(TankType.E4, TankType.T2)] TankType tank)
    {
        Choose(tank);
        Enter(level);
        HoldDrivers();
        var device = Ready()!;
        Player.Injure(0);
        Player.AIRequestFireAt(device.Object.Get<Bullseye>().Middle);
        Frames(3 * Second);
        Assert.That(device.IsReady, Is.False);
    }

    /// <summary>Water would bend it down before it gets to his middle, and a belt would stop it.</summary>
    [GameTest]
    public void Keys_aim_a_beam_above_the_water_or_the_belt_before_somebody(
        [Values("Game_SA_E5_0", "Game_SA_E6_4")] string level, [Values(TankType.E4, TankType.T2, TankType.T3, TankType.T4)] TankType tank)
    {
        var (own, his) = level == "Game_SA_E5_0" ? (new Vector3(-4, 0, 3), new Vector3(2.5f, 0, 7)) : (default, new(-2, 0, 7)); // from the start
        Choose(tank);
        Enter(level);
        HoldDrivers();
        Player.Injure(0);
        var foe = Foes.Alive.First(static foe => foe.tankType is TankType.E2 or TankType.E6);
        (Player.Object.Position, foe.Object.Position) = (Player.Object.Position + own, Player.Object.Position + his);
        Frames();
        InputDevices.Press(Key.Space);
        Frames(3 * Second);
        foe.hp = foe.maxHp; // the first beam has swept over him while the gun was laid
        Frames(6 * Second);
        Assert.That(foe.hp, Is.LessThan(foe.maxHp));
    }

    static ShotTrigger? Ready() => Scene.FindAll<ShotTrigger>().Find(static device => device.IsReady);

    static void Choose(TankType tank)
    {
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)tank, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(tank);
    }
}
