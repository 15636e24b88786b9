/*
 * Checks how input reaches the player's tank: the stick steers it, while swipes, keys and buttons
 * on the screen call its two skills. Begin sets up a ControlledTank with the controller and a
 * stick, the tests feed in touches or keys, and the tank's journal shows what arrived. Frames must
 * run between the inputs, because they are read frame by frame.
 */
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Driving;
using Tests.Ui;

namespace Tests.Combat.Driving;

public class JoyStickControllerTests
{
    [GameTest]
    public void A_tank_is_steered_only_while_it_may_be_but_it_always_hears_of_a_stop()
    {
        Begin();
        Steer();
        BaseTankController.tankControllerTrigger = false;
        Steer();
        // The second Steer leaves only its stop. If stops were held back as well, a tank could go
        // on driving after it loses its controls.
        AssertJournal("0,1 stop stop");
    }

    [GameTest]
    public void While_the_game_asks_something_no_tank_drives()
    {
        Begin();
        Template.Make("System/Dialogs");
        AlertView.ShowAlertView("Wait");
        Steer();
        AssertJournal("stop");
    }

    [GameTest]
    [TestCase(1, 0, 60, "first@700")]
    [TestCase(1, 20, -60, "second@700")]
    [TestCase(1, 60, 60, "")]
    [TestCase(1, 60, 20, "")]
    [TestCase(0, 0, 60, "", Description = "the mouse fires meanwhile")]
    public void Swipes_up_and_down_are_skills(int finger, float x, float y, string journal)
    {
        Begin();
        var start = new Vector2(700, 300);
        InputDevices.TouchDown(finger, start);
        Frames();
        InputDevices.TouchMove(finger, start + new Vector2(x, y) * 2);
        Frames();
        InputDevices.TouchUp(finger, start + new Vector2(x, y) * 3);
        Frames(2);
        AssertJournal(journal);
    }

    [GameTest]
    public void A_swipe_that_begins_on_the_stick_is_no_skill()
    {
        Begin();
        // Lets gestures through to what lies behind the screen's controls, so only the controller
        // itself can keep this swipe from being a skill.
        Gestures.ReachThrough = true;
        // Half a pixel is one unit of the canvas, so this is (300, 300) there, close to the middle
        // of the resting stick.
        var start = new Vector2(150, 150);
        InputDevices.TouchDown(1, start);
        Frames();
        InputDevices.TouchUp(1, start + new Vector2(0, 200));
        Frames(2);
        AssertJournal("stop");
    }

    [GameTest]
    public void Keys_and_mouse_buttons_are_skills_where_the_mouse_points()
    {
        Begin();
        InputDevices.PointAt(new(77, 0));
        foreach (var key in new[] { Key.Q, Key.E, Key.MouseRight, Key.MouseMiddle })
            Strike(key);
        BaseTankController.tankControllerTrigger = false;
        Strike(Key.Q);
        // Q and the right button are the first skill, E and the middle button the second. The last
        // Q is missing because the controls are off by then.
        AssertJournal("first@77 second@77 first@77 second@77");
    }

    [GameTest]
    public void Skills_have_keys_on_the_screen_with_their_pauses()
    {
        Begin();
        // The keys on the screen follow localCampObject, so it must be set before they are built
        // and shown.
        var tank = (ControlledTank)(BaseCampObject.localCampObject = Scene.Find<ControlledTank>())!;
        tank.hp = 100;
        UiPlay.Canvas().Add(SkillKeys.Build());
        Frames(2);
        var (first, second) = (Scene.Find<SkillKeys>()!.First, Scene.Find<SkillKeys>()!.Second);
        UiPlay.Click(first.Key);
        UiPlay.Click(second.Key);
        tank.firstSkillCD.StartCoolDown();
        Frames();
        // Only the first skill's pause was started, so only its key shows a rest. Skills called
        // from the screen aim at 0, not at the place of the key.
        Assert.That((first.Rest.Left > 0, second.Rest.Left, Probe.Read()), Is.EqualTo((true, 0, "first@0 second@0")));
        BaseCampObject.localCampObject = null;
        Frames();
        Assert.That(first.Object.IsActive, Is.False, "most tanks have none");
    }

    static void Begin()
    {
        ControlledTank.Put(new JoyStickController());
        Place(new UiObject("canvas") { new Canvas { ReferenceSize = new(2560, 1440) }, JoyStick.Build() });
        Frames();
    }

    static void Steer()
    {
        // The thumb is held for one frame and let go for one, which gives the tank one move and
        // one stop if it may be steered.
        Steering.Thumb = Vector2.UnitY;
        Frames();
        Steering.Thumb = default;
        Frames();
    }

    static void Strike(Key key)
    {
        InputDevices.Press(key);
        // The key is down for two frames and up for one, so that the next key is a new press.
        Frames(2);
        InputDevices.Release(key);
        Frames();
    }
}
