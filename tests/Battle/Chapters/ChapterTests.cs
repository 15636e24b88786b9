using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class ChapterTests
{
    const int Second = 50;

    /// <summary>Every level can be won, and by somebody who plays it for the first time. His way through it is written down.</summary>
    [GameTest]
    [TestCase("Game_SA_E1_1"), TestCase("Game_SA_E1_2"), TestCase("Game_SA_E1_3"), TestCase("Game_SA_E1_4")]
    public void An_average_player_wins(string level)
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(2);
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
}
