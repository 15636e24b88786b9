/*
 * Plays the first lesson, and a little of a later one, on the real levels, from the countdown to
 * the victory. The tests do by hand what the player would do: they move his tank to the ring, set
 * off blasts at the boards, kill enemies and detonate the barrel, with frames in between for the
 * lesson to notice. Step and Enemies read the scene anew at each call, so they show where the
 * lesson stands at that moment.
 */
using Game.Battle;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Screens;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Lessons;

public sealed class FirstLessonTests
{
    /// <summary>
    /// The name of a step's object begins with its number, so '2' minus '0' gives 2. This holds for
    /// one digit only, and needs a current step.
    /// </summary>
    static int Step => TeachStep.currentTeachStep!.Object.Name[0] - '0';

    static NetTankBody[] Enemies => [.. Scene.FindAll<NetTankBody>().Where(static tank => tank is { controledByPlayer: false, hp: > 0 })];

    /// <summary>The countdown stands where the keys will be.</summary>
    /// <summary>He has driven to the ring, and hit the boards.</summary>
    static void MeetFirstEnemy()
    {
        Enter("Game_SA_E1_0");
        // Standing in the ring ends step 0. The boards belong to step 1, so the frames in between
        // are needed before the blasts can count.
        BaseCampObject.localCampObject!.Object.Position = TeachStep.currentTeachStep!.Object.Position;
        Frames(5);
        foreach (var board in Scene.FindAll<TargetBoard>())
            NetGameController.instance!.SerBroadcastAreaExplosionFx(board.Object.Position, 1, 1);
        Frames(5);
    }

    [GameTest]
    public void The_keys_wait_for_the_countdown()
    {
        Enter("Game_SA_E1_0", seconds: 1);
        var hint = Scene.Find<SteeringHint>()!.Group;
        // Looks at every frame of the countdown, not just its end, so that even a short flash of
        // the keys would fail.
        for (; NetGameController.instance!.state != GameState.InGame; Frames())
            Assert.That(hint.Alpha, Is.Zero);
        Frames(2 * Second);
        Assert.That(hint.Alpha, Is.EqualTo(1));
    }

    [GameTest]
    public void What_a_lesson_says_is_gone_while_another_view_covers_the_battle()
    {
        Enter("Game_SA_E1_2");
        var said = Scene.Find<LessonScreen>()!.Group;
        Assert.That(said.Alpha, Is.EqualTo(1));
        // The words fade with the battle's own view and return with it, each within a second, and
        // the lesson itself goes on.
        Scene.Find<BaseViewControlCenter>()!.ShowTargetView(PauseView.instance!, closeCurrent: true);
        Frames(Second);
        Assert.That(said.Alpha, Is.Zero);
        Scene.Find<BaseViewControlCenter>()!.ShowTargetView(GameViewController.instance!, closeCurrent: true);
        Frames(Second);
        Assert.That(said.Alpha, Is.EqualTo(1));
    }

    [GameTest]
    public void Step_by_step_to_the_victory()
    {
        Enter("Game_SA_E1_0");
        Assert.That((Step, Enemies.Length), Is.EqualTo((0, 0)));
        BaseCampObject.localCampObject!.Object.Position = TeachStep.currentTeachStep!.Object.Position;
        Frames(5);
        Assert.That(Step, Is.EqualTo(1));
        foreach (var board in Scene.FindAll<TargetBoard>())
        {
            // Asked before each blast, this shows that no board but the last can end the step.
            Assert.That(Step, Is.EqualTo(1));
            NetGameController.instance!.SerBroadcastAreaExplosionFx(board.Object.Position, 1, 1);
        }
        Frames(5);
        Assert.That((Step, Enemies.Length), Is.EqualTo((2, 1)));
        // With 785 a hit, the enemy has between 2355 and 3140 points: three hits leave it alive
        // and the fourth destroys it.
        Assert.That(Enemies[0].hp, Is.GreaterThan(3 * 785).And.LessThan(4 * 785), "four hits of a new tank");
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        Assert.That((Step, Enemies.Length), Is.EqualTo((3, 2)));
        Frames(5 * Second);
        var barrel = Scene.Find<NetExplosionBarrel>()!;
        // Nobody is named as the source of this blast, so it harms neither enemy and the barrel
        // can go off again. With the player as its source, the second blast kills both.
        barrel.SerDetonate();
        Frames(Second);
        Assert.That(Enemies, Has.Length.EqualTo(2), "it waits for him");
        barrel.damageSource = BaseCampObject.localCampObject!.Object;
        barrel.SerDetonate();
        Frames(Second);
        Assert.That(Enemies, Is.Empty, "one barrel is enough for both");
        Frames(3 * Second);
        // The count of 3 is for the whole level, the one enemy of step 2 and the two of step 3,
        // though none is left alive.
        Assert.That((NetGameController.instance!.StandAloneGameState, GameOverDetector.enemyTanksCount), Is.EqualTo((StandAloneState.GameOverVictory, 3)));
    }

    [GameTest]
    public void Who_has_driven_ahead_and_found_the_cube_stands_in_no_new_enemy_and_is_asked_before_he_leaves()
    {
        MeetFirstEnemy();
        Scene.Find<CubeBonus>()!.Take();
        Assert.That(((BaseSAPlayMode)NetGameController.instance!.CurrentPlayMode!).LossOfEnding, Is.Not.Null);
        var guard = GameOverDetector.Instance!.Enemies[^1];
        // The guard belongs to step 3 and has not joined the fight yet. The player takes its place
        // beforehand, so when the step begins the two must be kept more than 2 apart.
        Player.Object.Position = guard.Object.Position;
        Frames(5);
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        Assert.That(Step, Is.EqualTo(3));
        Assert.That(Vector3.Distance(guard.Object.Position, Player.Object.Position), Is.GreaterThan(2));
    }

    /// <summary>It stands right behind the tank at which he fires before.</summary>
    [GameTest]
    public void The_barrel_that_he_is_asked_to_shoot_is_there_whatever_he_has_hit_before()
    {
        MeetFirstEnemy();
        // A level may have no barrel yet at this step. If there is one, the player blows it up too
        // early, and step 3 must have a whole one all the same.
        if (Scene.Find<NetExplosionBarrel>() is { } early)
        {
            early.damageSource = BaseCampObject.localCampObject!.Object;
            early.SerDetonate();
            Frames(Second);
        }
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        // Without a barrel the second value would be null, so false proves both that there is one
        // and that it has not exploded.
        Assert.That((Step, Scene.Find<NetExplosionBarrel>()?.Exploded), Is.EqualTo((3, false)));
    }
}
