/*
 * Checks the stick on the screen by touching it and listening to its two events. Places are given
 * in units of the canvas and turned into pixels by the helpers, which also run the frame that
 * reads the input. The ring rests at (290, 290) and reaches 180 units from its middle, so the
 * expected moves are the finger's distance from the middle divided by 180, at most 1. PutStick has
 * to come first in each test, as it builds the stick and fills moves and stops.
 */
using Game.Combat.Driving;

namespace Tests.Combat.Driving;

public class JoyStickTests
{
    /// <summary>Of a unit of the canvas.</summary>
    const float Pixels = 0.5f;

    readonly List<Vector2> moves = [];
    int stops;
    JoyStick stick = null!;

    [GameTest]
    public void The_stick_comes_to_the_finger_and_its_knob_stays_in_the_ring()
    {
        PutStick();
        Touch(400, 300);
        Frames(2);
        Assert.That((moves.Count, PlaceOf(stick.joyArea)), Is.EqualTo((0, new Vector2(290, 290))), "a touch that has not moved is nothing");
        Move(400, 390);
        Move(400, 390);
        // From 300 to 390 is 90 of 180 units, which is 0.5. The second Move stays in place and
        // must still be reported.
        Assert.That(moves, Is.EqualTo(new Vector2[] { new(0, 0.5f), new(0, 0.5f) }), "every frame, whether the finger moves or not");
        Assert.That((PlaceOf(stick.joyArea), PlaceOf(stick.joyTouch)), Is.EqualTo((new Vector2(400, 300), new Vector2(400, 390))));
        Move(1000, 300);
        // The finger is 600 units away, but the knob stops at the ring, at 400 + 180 = 580, and
        // the move has length 1.
        Assert.That((moves[^1], PlaceOf(stick.joyTouch)), Is.EqualTo((Vector2.UnitX, new Vector2(580, 300))));
        Release(1000, 300);
        Assert.That((stops, PlaceOf(stick.joyArea), PlaceOf(stick.joyTouch)), Is.EqualTo((1, new Vector2(290, 290), new Vector2(290, 290))));
    }

    [GameTest]
    public void Only_the_first_finger_steers()
    {
        PutStick();
        Touch(400, 300);
        Move(490, 300);
        InputDevices.TouchDown(2, new Vector2(300, 600) * Pixels);
        Frames();
        InputDevices.TouchMove(2, new Vector2(300, 200) * Pixels);
        Frames();
        InputDevices.TouchUp(2, new Vector2(300, 200) * Pixels);
        Frames();
        // Single fails as soon as the second finger changes the direction, and a stop would show
        // that lifting it had let go of the stick.
        Assert.That((moves.Distinct().Single(), stops), Is.EqualTo((new Vector2(0.5f, 0), 0)));
    }

    [GameTest]
    public void In_the_corner_the_ring_stays_on_the_screen()
    {
        PutStick();
        Touch(50, 300);
        // The ring cannot come nearer to the edge than 230. The finger is then 180 to the left of
        // its middle, which is a full move without any movement of the finger.
        Assert.That((PlaceOf(stick.joyArea), moves[^1]), Is.EqualTo((new Vector2(230, 300), -Vector2.UnitX)));
    }

    [GameTest]
    public void A_fixed_stick_waits_for_the_finger()
    {
        PutStick();
        TankSettingController.FixedJoyStickModeProperty.V = true;
        Touch(290, 380);
        // The ring does not come to the finger here, so a touch 90 above its middle steers at once
        // with 0.5.
        Assert.That((PlaceOf(stick.joyArea), moves[^1]), Is.EqualTo((new Vector2(290, 290), new Vector2(0, 0.5f))));
    }

    [GameTest]
    public void Keys_steer_as_well()
    {
        PutStick();
        InputDevices.Press(Key.W);
        Frames(30);
        // One move a frame for as long as the key is held, and no stop before it is released.
        Assert.That((moves.Count, moves[^1], stops), Is.EqualTo((30, Vector2.UnitY, 0)));
        InputDevices.Release(Key.W);
        Frames(10);
        Assert.That(stops, Is.EqualTo(1));
    }

    [GameTest]
    public void The_stick_is_in_the_way_of_no_mouse_but_there_at_the_first_touch()
    {
        PutStick();
        var taps = 0;
        Gestures.Tapped += _ => taps++;
        // The click lands in the middle of the resting ring. It counts as a tap only if the stick
        // lets the mouse through.
        Click();
        Touch(400, 300);
        Move(490, 300);
        Release(490, 300);
        // The touch steers without being counted as a tap, so there is still only the one from the
        // mouse.
        Assert.That((taps, moves.Count > 0), Is.EqualTo((1, true)));
        Click();
        Assert.That(taps, Is.EqualTo(2), "he has taken the mouse again");
    }

    [GameTest]
    public void A_stick_that_disappears_lets_go()
    {
        PutStick();
        Touch(400, 300);
        Move(490, 300);
        stick.Object.SetActive(false);
        // No frame runs after the stick is switched off, so the stop must come at once. Otherwise
        // the tank would keep the last direction.
        Assert.That((stops, Steering.Stick), Is.EqualTo((1, Vector2.Zero)));
    }

    void PutStick()
    {
        Place(new UiObject("canvas") { new Canvas { ReferenceSize = new(2560, 1440) }, JoyStick.Build() });
        stick = JoyStick.instance!;
        // Attached before the first frame, so that no move or stop of the stick is missed.
        JoyStick.onJoyStickMove_Vector2_NotNormalized += moves.Add;
        JoyStick.onJoyStickStop += () => stops++;
        Frames();
    }

    static void Click()
    {
        Touch(290, 290, finger: 0);
        Release(290, 290, finger: 0);
        // Waits until a second click could no longer make a double tap, so that each click is
        // counted as a tap of its own.
        Frames((int)(Gestures.DoubleTapTime / Time.Step) + 2);
    }

    static void Touch(float x, float y, int finger = 1)
    {
        // Finger 0 is the mouse, and the others are touches.
        InputDevices.TouchDown(finger, new Vector2(x, y) * Pixels);
        Frames();
    }

    static void Move(float x, float y)
    {
        InputDevices.TouchMove(1, new Vector2(x, y) * Pixels);
        Frames();
    }

    static void Release(float x, float y, int finger = 1)
    {
        InputDevices.TouchUp(finger, new Vector2(x, y) * Pixels);
        Frames();
    }

    /// <summary>
    /// Rounded to two decimals, so that places can be compared exactly.
    /// </summary>
    static Vector2 PlaceOf(UiObject part) => new(MathF.Round(part.LocalPosition.X, 2), MathF.Round(part.LocalPosition.Y, 2));
}
