using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class ChapterTests
{
    const int Second = 50;

    static readonly string[] Levels = ["Game_SA_E1_1", "Game_SA_E1_2", "Game_SA_E1_3", "Game_SA_E1_4"];

    static void Enter(string level)
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(2);
    }

    /// <summary>Every level can be won, and by somebody who plays it for the first time. His way through it is written down.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void An_average_player_wins(string level)
    {
        Enter(level);
        var (player, seconds) = (Scene.Active.Add(new TestPlayer()), 0);
        for (; seconds < 600 && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverVictory; seconds++)
        {
            if (seconds % 10 == 0)
                TestContext.Out.WriteLine($"{seconds} s: {player}");
            Frames(Second);
        }
        TestContext.Out.WriteLine($"{level}: {seconds} s, {player.Deaths} deaths, {GameOverDetector.enemyTanksCount} enemies");
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
        Assert.That(player.Deaths, Is.LessThan(8), "that is no fun");
    }

    /// <summary>From where tanks can drive, the cube is a few steps away: it may hang over shallow water.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void The_cube_can_be_reached(string level)
    {
        const float Wading = 7;
        Enter(level);
        var (ground, cube) = (NavGround.instance!, Scene.Find<CubeBonus>()!.Object.Position);
        Assert.That(Vector3.Distance(ground.NearestOn(ground.IslandAt(BaseCampObject.localCampObject!.Object.Position), cube), cube), Is.LessThan(Wading));
    }

    [GameTest]
    public void In_the_gorge_all_come_to_life_at_once()
    {
        Enter("Game_SA_E1_1");
        Frames(4 * Second);
        var ambush = Scene.Active.FindAllBelow<Lurking>().Select(static tank => tank.Object).ToArray();
        Assert.That(ambush, Has.Length.GreaterThan(2));
        Assert.That(ambush.Select(static tank => tank.Get<BTTankController>().IsEnabled), Is.All.False);
        BaseCampObject.localCampObject!.Object.Position = ambush[0].Position + new Vector3(0, 0, -6);
        Frames(5);
        Assert.That(ambush.Select(static tank => tank.Get<BTTankController>().IsEnabled), Is.All.True);
    }

    [GameTest]
    public void The_gate_to_the_lake_opens_for_the_last_duel()
    {
        Enter("Game_SA_E1_4");
        var (enemies, gate) = (GameOverDetector.Instance!.Enemies, Scene.Find<Gate>()!);
        while (enemies.Count > 1)
        {
            Frames(3);
            Assert.That(gate.Board.IsEnabled);
            enemies.First(static enemy => ((NetTankBody)enemy).tankType != TankType.E11).SerApplyDead(DeadType.DamageDead);
        }
        Frames(3);
        Assert.That(gate.Board.IsEnabled, Is.False);
    }

    [GameTest]
    public void Who_finds_nobody_is_shown_the_way()
    {
        Enter("Game_SA_E1_3");
        var arrow = Scene.Find<TrailArrow>()!;
        foreach (var driver in Scene.Active.FindAllBelow<BTTankController>())
            driver.IsEnabled = false;
        Frames(8 * Second);
        Assert.That(arrow.Look.IsActive, Is.False);
        foreach (var enemy in GameOverDetector.Instance!.Enemies.ToArray())
            if (Vector3.Distance(enemy.Object.Position, BaseCampObject.localCampObject!.Object.Position) < 35)
                enemy.SerApplyDead(DeadType.DamageDead);
        Frames(12 * Second);
        Assert.That(arrow.Look.IsActive);
        Assert.That(arrow.Object.Forward.Z, Is.GreaterThan(0.5f)); // the fort is in the north
    }
}
