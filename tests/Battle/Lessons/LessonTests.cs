/*
 * Checks the steps that lessons are made of, and the arrow and gesture hints that go with them, in
 * small scenes instead of whole levels. Lesson puts steps below a root, which runs them one at a
 * time and keeps the present one in TeachStep.currentTeachStep. The tests end a step by a call, a
 * drive, a swipe or a key and then look which step is current. Often the step that follows differs
 * in canMove or finishWay merely so that the change can be seen.
 */
using Game.Battle;
using Game.Battle.Lessons;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Combat;
using Tests.Combat.Driving;
using Tests.Net;

namespace Tests.Battle.Lessons;

public sealed class LessonTests
{
    /// <summary>
    /// The children's order is the order of the lesson. Each step object may carry things below it,
    /// which come to life only with the step.
    /// </summary>
    static SceneObject Lesson(params SceneObject[] steps) => Place(new SceneObject("lesson") { new TeachStepRoot(), steps });

    static SceneObject Step(TeachStep step, params SceneObject[] below) => new("step") { step, below };

    /// <summary>
    /// A server is needed where enemies are to be spawned or a tank is to use its skills.
    /// </summary>
    static void Serve()
    {
        new MemoryNet().Join();
        Network.StartServer();
    }

    [GameTest]
    public void One_step_follows_the_other_and_after_the_last_enemy_the_level_is_won()
    {
        Serve();
        Place(new SceneObject("game") { new NetObject(), new NetGameController() });
        // The enemies are marked as the player's here on purpose: once the step has brought them
        // in, they must be spawned and no longer marked so.
        static SceneObject Enemy() => new("enemy") { new NetObject(), new TestLife { maxHp = 10, hp = 10, controledByPlayer = true } };
        var lesson = Lesson(
            Step(new() { finishWay = FinishWay.OnTimeDelay }),
            Step(new() { finishWay = FinishWay.OnExplosion }), // there is nothing that could explode
            Step(new() { finishWay = FinishWay.OnEnemyTankDead }, Enemy(), Enemy()));
        Frames(2);
        Assert.That(lesson.Children.ToArray().Count(step => step.IsActive), Is.EqualTo(1));
        Assert.That(BaseLifeObject.LifeObjectsPool, Is.Empty, "the enemies have not come yet");
        // Ending the first step leads past the second, which waits for an explosion that cannot
        // happen. Steps that are over leave the lesson, so one child remains, named by its index
        // and the way it ends: 2OnEnemyTankDead.
        TeachStep.currentTeachStep!.FinishStep();
        Frames(2);
        Assert.That(lesson.Children.ToArray().Select(step => step.Name), Is.EqualTo(new[] { "2OnEnemyTankDead" }));
        var enemies = BaseLifeObject.LifeObjectsPool.ToArray();
        Assert.That(enemies.Select(enemy => (enemy.Net.IsSpawned, enemy.controledByPlayer)), Is.EqualTo(new[] { (true, false), (true, false) }));
        enemies[0].ApplyDeadAction(DeadType.FallDead);
        // One enemy is still alive, so even a long wait brings no victory. After the second death
        // the win comes later than 140 frames and by 160.
        Frames(200);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.Playing));
        enemies[1].ApplyDeadAction(DeadType.FallDead);
        Frames(140);
        Assert.That(NetGameController.instance.StandAloneGameState, Is.EqualTo(StandAloneState.Playing));
        Frames(20);
        Assert.That(NetGameController.instance.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    [GameTest]
    public void A_step_may_end_with_the_first_thing_below_it()
    {
        var (first, second) = (new SceneObject("first"), new SceneObject("second"));
        // The way to finish is by time, so it is not the step's own way that ends it here but the
        // check on its children. Only the first child counts: with the second switched off the
        // step goes on.
        Lesson(Step(new() { finishWay = FinishWay.OnTimeDelay }, first, second), Step(new() { finishWay = FinishWay.OnTimeDelay }));
        Frames(2);
        var step = TeachStep.currentTeachStep!;
        second.SetActive(false);
        step.CheckOnChildrenDisable();
        Assert.That(step.IsFinished, Is.False);
        first.SetActive(false);
        step.CheckOnChildrenDisable();
        Assert.That((step.IsFinished, TeachStep.currentTeachStep == step), Is.EqualTo((true, false)));
    }

    [GameTest, TestCase(0, true), TestCase(1, false, Description = "an enemy comes by")]
    public void Who_drives_to_the_mark_has_done_it(int team, bool isDone)
    {
        var tank = new DrivingTank(".....");
        tank.Body.teamID = team;
        var mark = tank.Map.PointToWorld(new(9, 0, 4.5f));
        // The mark is a trigger box on the tank's way. Its step is given no way to finish and so
        // has the default, OnTankEnter, which is what remains when a tank of the other team drives
        // through.
        Lesson(new SceneObject("mark", mark) { new BoxCollider { Size = new(3, 2, 3), IsTrigger = true }, new TeachStep() }, Step(new() { finishWay = FinishWay.OnTimeDelay }));
        tank.Drive(Vector2.UnitX, 120);
        Assert.That(TeachStep.currentTeachStep!.finishWay, Is.EqualTo(isDone ? FinishWay.OnTimeDelay : FinishWay.OnTankEnter));
    }

    /// <summary>The step is in the middle of the screen. The mouse makes no swipes of its own there: it fires.</summary>
    [GameTest]
    [TestCase(FinishWay.OnSwipeUp, GestureType.Tap, 49, 150, "first@640", true)]
    [TestCase(FinishWay.OnSwipeUp, GestureType.Tap, 51, 150, "", false, Description = "too far away")]
    [TestCase(FinishWay.OnSwipeUp, GestureType.Tap, 0, -150, "", false, Description = "the wrong way")]
    [TestCase(FinishWay.OnSwipeDown, GestureType.Tap, 0, -150, "second@640", true)]
    [TestCase(FinishWay.OnTimeDelay, GestureType.SwipUp, 0, 150, "first@640", false, Description = "only shown")]
    [TestCase(FinishWay.OnEnemyTankDead, GestureType.SwipUp, 0, 150, "", false)]
    public void A_swipe_at_the_place_is_the_skill(FinishWay way, GestureType shown, float aside, float up, string journal, bool isDone)
    {
        Serve();
        BaseCampObject.localCampObject = ControlledTank.Put();
        Place(new SceneObject("camera", new(0, 0, -10)) { new Camera() });
        // The second step alone has canMove set, so reading that flag afterwards tells whether the
        // swipe has ended the first one.
        Lesson(Step(new() { finishWay = way, gestureType = shown }), Step(new() { finishWay = FinishWay.OnTimeDelay, canMove = true }));
        Frames(3);
        var start = new Vector2(640 + aside, 360);
        for (var i = 0; i < 2; i++) // only the first one counts
        {
            InputDevices.TouchDown(1, start);
            Frames();
            InputDevices.TouchMove(1, start + new Vector2(0, up));
            Frames();
            InputDevices.TouchUp(1, start + new Vector2(0, up));
            Frames(2);
        }
        AssertJournal(journal);
        Assert.That(TeachStep.currentTeachStep!.canMove, Is.EqualTo(isDone));
    }

    [GameTest]
    public void A_hand_shows_the_swipe_again_and_again()
    {
        Place(new SceneObject("camera", new(0, 0, -10)) { new Camera() });
        // A touch comes first because the hint shows a hand to those who use a finger and a mouse
        // to the others.
        InputDevices.TouchDown(1, default);
        Frames();
        Place(new UiObject("canvas") { new Canvas(), GestureHints.Build() });
        GesturesController.instance!.ShowSwipUpGesture(Place(new SceneObject("place")));
        var hand = (UiObject)GesturesController.instance.swipUpGesture.Object.Find("hand")!;
        var (falls, last) = (0, hand.At.Y);
        for (var i = 0; i < 150; i++)
        {
            Frames();
            // The hand rises during a swipe, so a frame in which it is lower than before marks a
            // jump back to the start. Two or three of these in 150 frames mean that it repeats.
            falls += hand.At.Y < last ? 1 : 0;
            last = hand.At.Y;
        }
        Assert.That(falls, Is.InRange(2, 3), "it begins anew each time");
    }

    [GameTest]
    public void Keys_do_as_well_as_swipes()
    {
        Serve();
        BaseCampObject.localCampObject = ControlledTank.Put();
        Lesson(Step(new() { finishWay = FinishWay.OnSwipeDown }), Step(new() { finishWay = FinishWay.OnTimeDelay, canMove = true }));
        Frames(3);
        InputDevices.Press(Key.E);
        Frames();
        // The journal also says where the skill was aimed, which does not matter here, so only the
        // first six letters, "second", are compared.
        Assert.That((Probe.Read()[..6], TeachStep.currentTeachStep!.canMove), Is.EqualTo(("second", true)));
    }

    [GameTest]
    public void A_step_says_what_the_player_may_do()
    {
        Serve();
        var tank = ControlledTank.Put();
        BaseCampObject.localCampObject = tank;
        (bool, bool, bool) Allowed() => (tank.canMove, tank.firstSkillCD.Enable, tank.secondSkillCD.Enable);
        new SceneObject("step") { new TeachStep { stopMove = true, disableFirstSkill = true, disableSecondSkill = true }.As(out var bound) };
        // The steps are in no lesson, so DoAction is called by hand. The three work on the same
        // tank one after the other, and each leaves alone what it does not mention: the second
        // only gives back the second skill.
        bound.DoAction();
        Assert.That(Allowed(), Is.EqualTo((false, false, false)));
        new SceneObject("step") { new TeachStep { activateSecondSkill = true }.As(out var half) };
        half.DoAction();
        Assert.That(Allowed(), Is.EqualTo((false, false, true)));
        // Where a step both allows and forbids the same thing, allowing wins, so all three end up
        // true.
        new SceneObject("step") { new TeachStep { canMove = true, stopMove = true, activateFirstSkill = true, disableFirstSkill = true }.As(out var free) };
        free.DoAction();
        Assert.That(Allowed(), Is.EqualTo((true, true, true)));
    }

    [GameTest]
    public void The_arrow_goes_before_the_tank_until_he_is_there()
    {
        var tank = new DrivingTank(".........");
        var goal = tank.Object.Position + new Vector3(15, 0, 0);
        Lesson(new SceneObject("goal", goal) { new TeachStep { finishWay = FinishWay.OnTimeDelay } });
        BaseCampObject.localCampObject = tank.Body;
        var arrow = Template.Make("Lessons/LeadArrow");
        Frames(3);
        var way = arrow.Position - tank.Object.Position;
        // The goal is 15 away along X, but the arrow stays about 3.3 before the tank and points at
        // the goal. The positions may differ by up to 0.15.
        Assert.That((way.X, way.Z, arrow.Forward.X), Is.EqualTo((3.3f, 0f, 1f)).Using<(float, float, float)>((a, b) =>
            Math.Abs(a.Item1 - b.Item1) < 0.15f && Math.Abs(a.Item2 - b.Item2) < 0.15f && b.Item3 - a.Item3 < 0.01f));
        Assert.That(arrow.Get<LeadArrow>().Look.IsActive);
        tank.Object.Position = goal;
        Frames(2);
        // At the goal only the look is switched off. The arrow's own object stays, and can show it
        // again.
        Assert.That(arrow.Get<LeadArrow>().Look.IsActive, Is.False);
    }

    [GameTest]
    public void Who_uses_a_finger_sees_a_hand_and_who_has_a_mouse_sees_that()
    {
        Place(new UiObject("canvas") { new Canvas(), GestureHints.Build() });
        Assert.That(Shown(), Is.Empty);
        GesturesController.instance!.ShowTapGesture(Place(new("target")));
        Frames();
        Assert.That(Shown(), Is.EqualTo(new[] { "mouse" }));
        // The hint follows the device used last, even while it is showing: a touch changes the
        // mouse into a hand, and a key changes it back. Before any input it is the mouse.
        InputDevices.TouchDown(1, default);
        Frames();
        Assert.That(Shown(), Is.EqualTo(new[] { "hand" }));
        InputDevices.Press(Key.W);
        Frames();
        Assert.That(Shown(), Is.EqualTo(new[] { "mouse" }));
        GesturesController.instance.CloseAllGesture();
        Assert.That(Shown(), Is.Empty);

        static IEnumerable<string> Shown() => Scene.FindAll<Icon>().Where(static icon => icon.IsActive).Select(static icon => icon.Name);
    }
}
