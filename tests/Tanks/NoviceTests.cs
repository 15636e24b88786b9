using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Peers;
using Tests.Battle;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>Who has read nothing wins with the Wooden Fighter: his duels on the proving ground, with a new E1 that fights as in arenas.</summary>
public sealed class NoviceTests
{
    /// <summary>Seconds that a duel may take.</summary>
    const int Patience = 60;

    /// <summary>So many duels tell how often he wins: of 24, luck alone makes a fifth more or less.</summary>
    const int Duels = 72;

    /// <summary>Two usual duels. In two of 72 he boxes his enemy onto a ledge, where nobody follows: see below.</summary>
    [GameTest]
    public void He_wins_within_a_minute([Values] bool hasMouse, [Values(BTAILevel.CasualPVPAI, BTAILevel.DodgePVPAI)] BTAILevel mind, [Values(3, 4)] int seed) =>
        Assert.That(SecondsToWin("clicks", mind, seed, hasMouse), Is.LessThan(Patience));

    /// <summary>The share of his duels that he wins, in percent.</summary>
    [Explicit, GameTest]
    [TestCase("holds the button", BTAILevel.CasualPVPAI, 85)]
    [TestCase("holds the button", BTAILevel.DodgePVPAI, 30)]
    [TestCase("clicks", BTAILevel.CasualPVPAI, 97)]
    [TestCase("clicks", BTAILevel.DodgePVPAI, 95)]
    [TestCase("mashes", BTAILevel.CasualPVPAI, 95)]
    [TestCase("mashes", BTAILevel.DodgePVPAI, 80)]
    [TestCase("has no mouse", BTAILevel.CasualPVPAI, 97)]
    [TestCase("has no mouse", BTAILevel.DodgePVPAI, 95)]
    public void All_that_he_may_do(string manner, BTAILevel mind, int wins)
    {
        var times = Enumerable.Range(1, Duels).AsParallel().WithDegreeOfParallelism(3).Select(seed =>
        {
            using var place = new Peer();
            return place.Do(() => SecondsToWin(manner, mind, seed, manner != "has no mouse"));
        }).ToArray();
        TestContext.Out.WriteLine($"{manner}, {mind}: {string.Join(' ', times.Order().Select(static time => $"{time:0}"))}");
        Assert.That(times.Count(static time => time < Patience) * 100f / Duels, Is.AtLeast(wins));
    }

    /// <summary>A minute if he has not won.</summary>
    static float SecondsToWin(string manner, BTAILevel mind, int seed, bool hasMouse)
    {
        Chance.Source = new Random(seed).NextDouble;
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(300);
        TankNetWorkManager.AskForTank(TankType.KongFuTank, null);
        battle.Frames(50);
        var own = FriendsBattle.Own;
        var place = Enumerable.Range(seed, 9).Select(turn => NavGround.instance!.Nearest(own.Object.Position + Vector3.Transform(new(0, 0, 11), Space.Turn(0, turn * 137.5f))))
            .First(place => Math.Abs(place.Y - own.Object.Position.Y) < 0.5f); // and on no roof
        var enemy = TankField.Put("E1", place, team: 2, isPlayer: false);
        battle.Frames(2); // who has a driver from the beginning keeps the peace there
        enemy.Object.Add(new BTTankController { Character = mind });
        var novice = new Novice(own, enemy, seed) { FindsSkills = manner != "holds the button", Mashes = manner == "mashes", HasMouse = hasMouse };
        for (var frame = 0; frame < Patience * Second && own.hp > 0; frame++, battle.Frames())
        {
            if (enemy.IsDestroyed || enemy.hp <= 0)
                return frame / (float)Second;
            novice.Act();
        }
        return Patience;
    }
}
