/*
 * Checks how FingerReader turns the window's touch ids and mouse reports into the touches of
 * InputDevices. Fingers get small numbers from 1, and the mouse acts as finger 0. Tests report raw
 * events to a reader and then read Seen, which lets a frame pass and lists the touches.
 */
using Engine.Desktop.Input;

namespace Tests.Input;

public class FingerReaderTests
{
    /// <summary>
    /// Every read moves the game on by one frame, so two reads in a row show two different frames.
    /// Sorting by finger keeps the text stable.
    /// </summary>
    static string Seen
    {
        get
        {
            Frames();
            return string.Join(' ', from touch in InputDevices.Touches.ToArray() orderby touch.Finger select $"{touch.Finger}:{touch.Phase}@{touch.Position.X}");
        }
    }

    [GameTest]
    public void Fingers_keep_their_numbers_while_others_come_and_go()
    {
        var reader = new FingerReader();
        reader.Touch(700, new(10, 0));
        reader.Touch(701, new(20, 0));
        Assert.That(Seen, Is.EqualTo("1:Pressed@10 2:Pressed@20"));
        reader.Touch(701, new(25, 0));
        reader.Lift(700);
        // An id that never touched is ignored.
        reader.Lift(999);
        Assert.That(Seen, Is.EqualTo("1:Released@10 2:Held@25"));
        // Number 1 is free again after the lift, so the new id 702 takes it, while 701 stays 2.
        reader.Touch(702, new(30, 0));
        Assert.That(Seen, Is.EqualTo("1:Pressed@30 2:Held@25"));
    }

    [GameTest]
    public void What_a_finger_does_to_the_mouse_is_not_told_twice()
    {
        var reader = new FingerReader();
        reader.Touch(5, new(10, 0));
        reader.FollowMouse(new(10, 0), isDown: true);
        Assert.That(Seen, Is.EqualTo("1:Pressed@10"));
        reader.Lift(5);
        // The mouse still says down after the finger has gone. That must not start a click; only a
        // press after the mouse has come up counts.
        reader.FollowMouse(new(10, 0), isDown: true);
        Assert.That(Seen, Is.EqualTo("1:Released@10"));
        reader.FollowMouse(new(10, 0), isDown: false);
        Assert.That(Seen, Is.Empty);
        reader.FollowMouse(new(40, 0), isDown: true);
        Assert.That(Seen, Is.EqualTo("0:Pressed@40"), "a real click");
    }

    [GameTest]
    public void A_click_within_a_frame_takes_two_and_counts_where_it_was_though_the_mouse_has_gone_on()
    {
        var reader = new FingerReader();
        reader.FollowMouse(new(40, 0), isDown: true);
        reader.FollowMouse(new(40, 0), isDown: false);
        reader.FollowMouse(new(90, 0), isDown: false);
        // The tuple is read from left to right, a frame each time: pressed and released at 40,
        // though the mouse is at 90 by then, and then nothing.
        Assert.That((Seen, Seen, Seen), Is.EqualTo(("0:Pressed@40", "0:Released@40", "")));
    }

    [GameTest]
    public void The_pointer_stays_with_the_finger_until_the_mouse_moves()
    {
        var reader = new FingerReader();
        reader.FollowMouse(new(300, 0), isDown: false);
        reader.Touch(5, new(10, 0));
        reader.Lift(5);
        Frames(2);
        // The same place as before the touch is no movement, so the pointer stays at 10. One pixel
        // more gives it back to the mouse.
        reader.FollowMouse(new(300, 0), isDown: false);
        Assert.That(InputDevices.Pointer.X, Is.EqualTo(10));
        reader.FollowMouse(new(301, 0), isDown: false);
        Assert.That(InputDevices.Pointer.X, Is.EqualTo(301));
    }
}
