/*
 * Gives InputDevices several events between two frames and checks how they are dealt out over the
 * next ones. A press and its release must show in different frames, and the order of events must
 * hold.
 */
namespace Tests.Input;

public class DevicesTests
{
    [GameTest]
    public void A_click_between_two_frames_is_seen_by_both()
    {
        InputDevices.TouchDown(0, new(10, 20));
        InputDevices.TouchUp(0, new(10, 20));
        InputDevices.Press(Key.Space);
        InputDevices.Release(Key.Space);
        var seen = new List<(TouchPhase?, bool, bool)>();
        for (var i = 0; i < 4; i++)
        {
            Frames();
            seen.Add((InputDevices.Touches.Count > 0 ? InputDevices.Touches[0].Phase : null, InputDevices.WasPressed(Key.Space), InputDevices.WasReleased(Key.Space)));
        }
        // The touch goes down in the first frame. Its end waits for the second, and Space, struck
        // after it, is pressed there too; the release of Space comes in the third, and the fourth
        // is empty.
        Assert.That(seen, Is.EqualTo(new (TouchPhase?, bool, bool)[]
        {
            (TouchPhase.Pressed, false, false), (TouchPhase.Released, true, false), (null, false, true), (null, false, false),
        }));
    }

    /// <summary>A chain of keys within a single frame of a slow machine: none is lost, and their order stays.</summary>
    [GameTest]
    public void Keys_struck_faster_than_frames_come_in_their_order()
    {
        foreach (var key in new[] { Key.S, Key.D, Key.S, Key.D, Key.A })
        {
            InputDevices.Press(key);
            InputDevices.Release(key);
        }
        var seen = "";
        for (var i = 0; i < 3; i++)
        {
            Frames();
            // Five presses have to arrive in three frames, so a frame may bring several keys.
            foreach (var key in GameKeys.Pressed)
                seen += key;
        }
        Frames(2);
        Assert.That((seen, InputDevices.IsHeld(Key.A)), Is.EqualTo(("SDSDA", false)));
    }
}
