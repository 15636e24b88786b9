/*
 * Sets whole computer minds against a player who stands still, or against nobody, and measures how
 * they behave over time. Both tests fix the random source before the battle begins, so that a run
 * can be repeated. One times the first shot and then waits for a hit; the other counts the seconds
 * that two minds spend near a mat.
 */
using Game.Ai.Navigation;
using Tests.Net;

namespace Tests.Ai;

/// <summary>What a player notices of those who drive against him.</summary>
public sealed class CharacterTests
{
    /// <summary>The level is for one player, who does not move.</summary>
    [Resource("Tests/Game_SA_Arena")]
    sealed class Level : Template { protected override SceneObject Build(string name) => new(name); }

    [GameTest]
    public void Whoever_comes_near_is_noticed_and_shot_at_but_not_at_once(
        [Values(BTAILevel.Simple, BTAILevel.DodgeFire, BTAILevel.DodgePVPAI, BTAILevel.CasualPVPAI, BTAILevel.Chasing, BTAILevel.Crazy)] BTAILevel mind,
        [Values(0, 180)] float yaw)
    {
        Chance.Source = new Random(3).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("......../......../......../......../......../........");
        var (player, enemy) = (Tanks.TankField.Put("E1", new(0, 0, -3)), Arena.Drive(mind, new(0, 0, 3.5f), yaw: yaw));
        var seconds = 0f;
        // The gun stops being ready once it has fired, which ends the loop. An enemy that never
        // fires runs into the 8 s limit and so fails the range below. Yaw 0 turns its back to the
        // player, 180 its front.
        while (enemy.turret!.fireCD.FinishedCD && seconds < 8)
        {
            battle.Frames();
            seconds += Time.Step;
        }
        Assert.That(seconds, Is.InRange(0.4f, 6));
        battle.Frames(15 * Second);
        Assert.That(player.hp, Is.LessThan(player.maxHp));
    }

    /// <summary>Nobody is in their way, and a mat lies in the corner.</summary>
    [GameTest]
    public void Who_drives_against_beginners_is_seldom_on_the_mat()
    {
        Chance.Source = new Random(3).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("......../......../......../......../......../......../......../........");
        var mat = new Vector3(-5, 0, 5);
        NavGround.instance!.Goals.Add(mat);
        var tanks = new[] { Arena.Drive(BTAILevel.DodgePVPAI, new(5, 0, 0)), Arena.Drive(BTAILevel.CasualPVPAI, new(0, 0, -5)) };
        var seconds = new int[tanks.Length];
        for (var second = 0; second < 300; second++)
        {
            battle.Frames(Second);
            for (var i = 0; i < tanks.Length; i++)
                seconds[i] += Vector3.Distance(tanks[i].Object.Position, mat) < 4 ? 1 : 0;
        }
        // The division is in whole numbers: 100 s for the first tank allow at most 66 for the
        // second. The second must also come near at least once, so staying away altogether fails
        // too.
        Assert.That(seconds[1], Is.InRange(1, seconds[0] * 2 / 3), $"{seconds[0]} s for who fights as players do");
    }
}
