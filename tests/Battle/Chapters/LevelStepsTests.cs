/*
 * Checks how the steps of a level follow one another and how they give way to victory, mostly on
 * Outpost, a small level declared below for these tests. Its steps are to reach a mark, hold it
 * for three seconds and fight. The tests move the player or destroy the enemy directly, run frames
 * and read TeachStep.currentTeachStep, which changes as steps are finished. Endless is never
 * entered; it is built just to have its recipe refused.
 */
using Game.Battle;
using Game.Battle.Chapters;
using Game.Battle.Hud;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Combat.Damages;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class LevelStepsTests
{
    [GameTest]
    public void One_gets_there_holds_out_and_fights()
    {
        Enter("Tests/Outpost");
        Assert.That(TeachStep.currentTeachStep!.Object.Name, Does.Contain("OnTankEnter"));
        Player.Object.Position = TeachStep.currentTeachStep.Object.Position;
        Frames(5);
        // Kept in a variable, because currentTeachStep moves on once the hold is finished.
        var hold = TeachStep.currentTeachStep!;
        Frames(2 * Second);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(6 * Second);
        // He has held for 2 seconds and been a wreck for 6. Were the wreck's time counted, the 3
        // seconds would long be over.
        Assert.That(hold.IsFinished, Is.False, "no time goes by while he is destroyed");
        Scene.FindAll<Game.Battle.Screens.ReviveView>()[0].OnReviveButtonClick();
        Frames(2 * Second);
        // Two more seconds alive make about 4 in all, so the time from before his death still
        // counts.
        Assert.That(hold.IsFinished);
        // Finished steps do not win the battle while the enemy lives.
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.Not.EqualTo(StandAloneState.GameOverVictory));
        GameOverDetector.Instance!.Enemies[0].SerApplyDead(DeadType.DamageDead);
        Frames(5 * Second);
        Assert.That(NetGameController.instance.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    /// <summary>What stands at the upper edge would hide behind it.</summary>
    [GameTest, TestCase("Tests/Outpost"), TestCase("Game_SA_E4_2")]
    public void What_to_do_is_said_and_does_not_stay_in_the_way(string level)
    {
        Enter(level);
        var step = TeachStep.currentTeachStep!;
        Assert.That(step.introText!.IsActive);
        Frames(6 * Second);
        // The words must vanish by time alone: the step they belong to is still open.
        Assert.That((step.IsFinished, step.introText.IsActive), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void While_the_battle_counts_down_nothing_covers_what_to_do()
    {
        // One second is short enough to stop within the countdown, which the check of
        // GameState.Init confirms.
        Enter("Tests/Outpost", seconds: 1);
        Assert.That(NetGameController.instance!.state, Is.EqualTo(GameState.Init));
        Assert.That((TeachStep.currentTeachStep!.introText!.IsActive, GameInfoText.Instance!.infoTextRoot.IsActive), Is.EqualTo((true, false)));
    }

    /// <summary>A shell that was on its way takes neither his life nor his star.</summary>
    [GameTest]
    public void Who_destroys_all_before_has_won_too()
    {
        Enter("Tests/Outpost");
        GameOverDetector.Instance!.Enemies[0].SerApplyDead(DeadType.DamageDead);
        // No frame runs after the enemy's death, so the player must be out of danger from that
        // very moment.
        new Damage { damage = 9000 }.Apply(Player, null);
        Assert.That(Player.hp, Is.EqualTo(Player.maxHp));
        Frames(5 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    /// <summary>Not even of somebody who then does what he was asked for.</summary>
    [GameTest]
    public void When_nobody_is_left_nothing_more_is_wanted()
    {
        Enter("Tests/Outpost");
        // Both are fetched while the first step is still current; after the victory there may be
        // no step to ask for its place.
        var (flag, words) = (TeachStep.currentTeachStep!.Object.Position, Scene.FindNamed("steps")!);
        GameOverDetector.Instance!.Enemies[0].SerApplyDead(DeadType.DamageDead);
        Player.Object.Position = flag;
        Frames(Second);
        // Not.Empty is needed because All.False would also pass if no banner were found.
        Assert.That(words.Children.ToArray().Select(static banner => banner.IsActive), Is.Not.Empty.And.All.False);
    }

    /// <summary>
    /// Endless has a mark to reach but no Fight among its steps, and asking for its recipe must
    /// throw with a message that names the fight.
    /// </summary>
    [GameTest]
    public void A_level_that_nobody_could_win_is_refused() =>
        Assert.That(new Endless().Recipe("endless"), Throws.InvalidOperationException.With.Message.Contains("fight"));
}

/// <summary>
/// Found by Enter under the path in its attribute. One enemy is enough, so destroying Enemies[0]
/// ends the battle.
/// </summary>
[Resource("Tests/Outpost")]
class Outpost : LevelScene
{
    static readonly BattleMap Map = new(
        """
        .............
        .e........+..
        .............
        .............
        .@...........
        .............
        """)
    {
        Marks = "+",
    };

    protected override BattleMap Ground => Map;
    /// <summary>
    /// Reach and Hold share the mark, so whoever has arrived can stay where he is.
    /// </summary>
    protected override Step[] Steps => [Reach('+', "Step_Flag"), Hold('+', 3, "Step_Hold"), Fight()];

    /// <summary>
    /// The enemy deals 1 damage, so his shots hardly disturb what is measured.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['e'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 0, hp: 3000, damage: 1),
    };
}

/// <summary>
/// Takes over map and cast from Outpost and replaces the steps alone, so that the missing fight is
/// the one reason for refusal.
/// </summary>
sealed class Endless : Outpost
{
    protected override Step[] Steps => [Reach('+', "Step_Flag")];
}
