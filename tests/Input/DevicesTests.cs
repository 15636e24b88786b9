namespace Tests.Input;

public class DevicesTests
{
    [GameTest]
    public void A_click_between_two_frames_is_seen_by_both()
    {
        Devices.TouchDown(0, new(10, 20));
        Devices.TouchUp(0, new(10, 20));
        Devices.Press(Key.Space);
        Devices.Release(Key.Space);
        var seen = new List<(TouchPhase?, bool, bool)>();
        for (var i = 0; i < 4; i++)
        {
            Frames();
            seen.Add((Devices.Touches.Count > 0 ? Devices.Touches[0].Phase : null, Devices.WasPressed(Key.Space), Devices.WasReleased(Key.Space)));
        }
        Assert.That(seen, Is.EqualTo(new (TouchPhase?, bool, bool)[]
        {
            (TouchPhase.Pressed, false, false), (TouchPhase.Released, true, false), (null, false, true), (null, false, false),
        }));
    }
}
