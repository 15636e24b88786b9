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
        Assert.That(seen, Is.EqualTo(new (TouchPhase?, bool, bool)[]
        {
            (TouchPhase.Pressed, false, false), (TouchPhase.Released, true, false), (null, false, true), (null, false, false),
        }));
    }
}
