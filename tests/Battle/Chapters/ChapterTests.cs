using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Combat;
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
}
