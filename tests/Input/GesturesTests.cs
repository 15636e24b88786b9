/*
 * Checks what Gestures makes of raw touches and of the wheel: taps, double taps, swipes, pinches
 * and twists. Listen subscribes to the events and writes each to the Probe journal; Draw plays one
 * finger from touch to lift, and AssertJournal compares what was written since the last check. A
 * frame lasts 0.02 s here, so numbers of steps stand for durations.
 */
namespace Tests.Input;

public class GesturesTests
{
    /// <summary>A screen of 1000 pixels, so that a share of its height is easy to read; and all gestures in the journal.</summary>
    static void Listen(bool pinches = false)
    {
        Screen.Size = new(1000, 1000);
        Gestures.TouchStarted += gesture => Probe.Write($"start{gesture.Finger}");
        Gestures.TouchHeld += gesture => Probe.Write($"held{gesture.Finger}");
        Gestures.TouchEnded += gesture => Probe.Write($"end{gesture.Finger}");
        Gestures.Tapped += gesture => Probe.Write($"tap({gesture.Position.X},{gesture.Position.Y})");
        Gestures.DoubleTapped += _ => Probe.Write("double");
        Gestures.Swiped += gesture => Probe.Write($"swipe {gesture.Direction}");
        // Pinches are subscribed to only on request, because having a listener for them changes
        // how two fingers are treated.
        if (!pinches)
            return;
        Gestures.PinchStarted += gesture => Probe.Write($"pinch {gesture.Distance}");
        Gestures.PinchHeld += gesture => Probe.Write($"pinched {gesture.Distance} {Math.Round(gesture.Twist)}");
        Gestures.PinchEnded += _ => Probe.Write("pinch ends");
    }

    /// <summary>Puts a finger down and takes it up elsewhere some steps later.</summary>
    static void Draw(Vector2 from, Vector2 way, int steps)
    {
        InputDevices.TouchDown(0, from);
        Frames();
        // With 3 steps the finger goes down, moves to one and two thirds of the way in two frames,
        // and is lifted at the end of it in the next. With 1 step it never moves.
        for (var i = 1; i < steps; i++)
        {
            InputDevices.TouchMove(0, from + way * i / steps);
            Frames();
        }
        InputDevices.TouchUp(0, from + way);
        Frames();
    }

    [GameTest]
    public void A_touch_is_started_held_and_ended_before_it_is_a_tap()
    {
        Listen();
        // The way is 5 pixels long, which still counts as standing still, and the tap is told at
        // the place where the touch began.
        Draw(new(100, 200), new(3, 4), steps: 3);
        Frames();
        AssertJournal("start0 held0 held0 end0 tap(100,200)");
    }

    /// <summary>
    /// Time and distance decide together. 24 steps are 0.48 s and still a tap; 27 are 0.54 s and
    /// too long. 50 pixels in 0.2 s are neither tap nor swipe, but 100 pixels in 0.08 s are still a
    /// tap. 200 pixels are a swipe in 0.2 s and nothing in 1.1 s. An even diagonal is a swipe
    /// without a direction.
    /// </summary>
    [GameTest]
    [TestCase(0, 0, 24, "tap(500,500)", Description = "held for 0.48 s")]
    [TestCase(0, 0, 27, "", Description = "held for longer")]
    [TestCase(0, 50, 10, "", Description = "neither still nor far enough")]
    [TestCase(100, 0, 4, "tap(500,500)", Description = "a click while the mouse flies")]
    [TestCase(0, 200, 10, "swipe Up")]
    [TestCase(30, -200, 10, "swipe Down")]
    [TestCase(-200, 30, 10, "swipe Left")]
    [TestCase(200, 0, 10, "swipe Right")]
    [TestCase(200, 200, 10, "swipe None")]
    [TestCase(0, 200, 55, "", Description = "a drag")]
    public void What_a_touch_was(float x, float y, int steps, string expected)
    {
        Listen();
        Draw(new(500, 500), new(x, y), steps);
        // Only what follows the end of the touch matters, since the number of "held" entries
        // changes with the steps.
        Assert.That(Probe.Read().Split("end0")[^1].Trim(), Is.EqualTo(expected));
    }

    [GameTest]
    public void The_second_of_two_quick_taps_is_a_double_one_and_the_third_is_new()
    {
        Listen();
        // Each pair is a place and the frames to wait before it. The second tap is 10 pixels away
        // and soon enough, so it is double; the third starts anew. The fourth comes 30 frames
        // later, which is too late, and the fifth is 300 pixels off, so both are single.
        foreach (var (x, pause) in ((float, int)[])[(100, 0), (110, 5), (100, 5), (100, 30), (400, 5)])
        {
            Frames(pause);
            Draw(new(x, 0), default, steps: 1);
        }
        AssertJournal("start0 end0 tap(100,0) start0 end0 double start0 end0 tap(100,0) start0 end0 tap(100,0) start0 end0 tap(400,0)");
    }

    [GameTest]
    public void A_finger_of_the_user_interface_is_not_heard_of()
    {
        Listen();
        // Plays a user interface that claims touches starting at its left edge. It does so during
        // Pointing, before the gestures are told, so finger 1 leaves no trace even when it is
        // lifted.
        Application.Current.Pointing += () =>
        {
            foreach (var touch in InputDevices.Touches)
                if (touch.Start.X < 100)
                    touch.Claim();
        };
        InputDevices.TouchDown(1, new(50, 50));
        Draw(new(500, 500), default, steps: 2);
        AssertJournal("start0 held0 end0 tap(500,500)");
        InputDevices.TouchUp(1, new(50, 50));
        Frames();
        AssertJournal("");
    }

    [GameTest]
    public void A_finger_that_is_claimed_later_is_ended_but_was_no_tap()
    {
        Listen();
        InputDevices.TouchDown(0, new(500, 500));
        Frames();
        // The start was already told, so the end must follow for listeners that began something,
        // but no tap comes after it.
        InputDevices.Touches[0].Claim();
        Frames();
        InputDevices.TouchUp(0, new(500, 500));
        Frames();
        AssertJournal("start0 end0");
    }

    [GameTest]
    public void Two_fingers_pinch_and_twist_and_do_not_tap()
    {
        Listen(pinches: true);
        InputDevices.TouchDown(1, new(400, 500));
        InputDevices.TouchDown(2, new(600, 500));
        Frames();
        AssertJournal("start1 start2 pinch 200");
        InputDevices.TouchMove(1, new(300, 500));
        InputDevices.TouchMove(2, new(700, 500));
        Frames();
        // The fingers are now at 300 and 700, so the distance is 400; the line between them has
        // not turned.
        AssertJournal("held1 held2 pinched 400 0");
        InputDevices.TouchMove(1, new(500, 700));
        InputDevices.TouchMove(2, new(500, 300));
        Frames();
        // The line from finger 1 to finger 2 pointed right and now points down, as y grows
        // upwards. That is a quarter turn at the same distance.
        AssertJournal("held1 held2 pinched 400 90");
        InputDevices.TouchUp(1, new(500, 700));
        Frames();
        InputDevices.TouchUp(2, new(500, 300));
        Frames();
        // The first lift ends the pinch, the second only its own touch. Neither finger taps.
        AssertJournal("end1 held2 pinch ends end2");
    }

    [GameTest]
    public void While_nobody_listens_to_pinches_each_finger_taps_for_itself()
    {
        Listen();
        InputDevices.TouchDown(1, new(400, 500));
        InputDevices.TouchDown(2, new(600, 500));
        Frames();
        InputDevices.TouchUp(1, new(400, 500));
        InputDevices.TouchUp(2, new(600, 500));
        Frames();
        AssertJournal("start1 start2 end1 tap(400,500) end2 tap(600,500)");
    }

    /// <summary>
    /// One step makes the distance 1.15 times as long, and two steps back divide it by 1.15 twice,
    /// which gives 0.756. With Shift, each step turns by 15 degrees and the distance stays.
    /// </summary>
    [GameTest]
    [TestCase(1, false, 1.15f, 0)]
    [TestCase(-2, false, 0.756f, 0)]
    [TestCase(2, true, 1, 30)]
    public void The_wheel_stands_in_for_two_fingers(float steps, bool isTwist, float growth, float twist)
    {
        var (start, end, turned, isOver) = (0f, 0f, 0f, false);
        // The pinch must start at the pointer. Otherwise start is 0 and the quotient below can't
        // match.
        Gestures.PinchStarted += gesture => start = gesture.Start == new Vector2(30, 40) ? gesture.Distance : 0;
        Gestures.PinchHeld += gesture => (end, turned) = (gesture.Distance, turned + gesture.Twist);
        Gestures.PinchEnded += _ => isOver = true;
        if (isTwist)
            InputDevices.Press(Key.Shift);
        InputDevices.PointAt(new(30, 40));
        InputDevices.Scroll(steps);
        // No finger is lifted to end this pinch; it has to end by itself within these frames.
        Frames(30);
        Assert.That((end / start, turned, isOver), Is.EqualTo((growth, twist, true)).Within(0.01));
    }

    [GameTest]
    public void What_the_user_interface_takes_of_the_wheel_pinches_nothing()
    {
        Listen(pinches: true);
        var taken = 0f;
        // Taking the wheel during Pointing leaves nothing for the pinch. The sum over two frames
        // is 2, so the steps are handed out only once.
        Application.Current.Pointing += () => taken += InputDevices.TakeWheel();
        InputDevices.Scroll(2);
        Frames(2);
        AssertJournal("");
        Assert.That(taken, Is.EqualTo(2));
    }
}
