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
        while (enemy.turret!.fireCD.FinishedCD && seconds < 8)
        {
            battle.Frames();
            seconds += Time.Step;
        }
        Assert.That(seconds, Is.InRange(0.4f, 6));
        battle.Frames(15 * Second);
        Assert.That(player.hp, Is.LessThan(player.maxHp));
    }
}
