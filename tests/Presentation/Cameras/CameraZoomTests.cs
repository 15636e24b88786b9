/*
 * Tests how pinching and the wheel change the distance that CameraZoom keeps. PutRig makes a fresh
 * rig and returns its zoom; Pinch plays two fingers on one line, of which only the second moves.
 * The chosen distance outlives a rig, so a second PutRig within a test starts with it.
 */
using Game.Presentation.Cameras;

namespace Tests.Presentation.Cameras;

public class CameraZoomTests
{
    [GameTest]
    public void Two_fingers_bring_the_camera_nearer_or_farther_within_limits()
    {
        var zoom = PutRig();
        Assert.That(zoom.Distance, Is.EqualTo(CameraZoom.Usual));
        // Fingers 375 / 300 = 1.25 times as far apart divide the distance by 1.25, which is 0.8 of
        // the usual one.
        Pinch(from: 300, 375);
        Assert.That(zoom.Distance, Is.EqualTo(CameraZoom.Usual * 0.8f).Within(0.01f));
        // Four times the spread would lead past the nearest point. From there half the spread, 600
        // after 1200, doubles the distance at once; what went beyond the limit is not made up
        // first.
        Pinch(from: 300, 1200, 600);
        Assert.That(zoom.Distance, Is.EqualTo(CameraZoom.Nearest * 2).Within(0.01f), "it turns round at once at the end of its way");
        Assert.That(PutRig().Distance, Is.EqualTo(zoom.Distance), "the next battle begins as the player likes it");
    }

    [GameTest, TestCase(1, true), TestCase(-1, false)]
    public void The_wheel_zooms(int steps, bool isNearer)
    {
        var zoom = PutRig();
        InputDevices.Scroll(steps);
        Frames(30);
        Assert.That(zoom.Distance / CameraZoom.Usual, isNearer ? Is.InRange(0.83f, 0.92f) : Is.InRange(1.11f, 1.2f));
    }

    [GameTest]
    public void Fingers_on_the_interface_do_not_zoom()
    {
        var zoom = PutRig();
        // The panel fills the whole screen, so both fingers land on it.
        Place(new UiObject("canvas") { new Canvas(), new("panel", Anchor.Fill) { new Panel() } });
        Gestures.ReachThrough = true;
        Frames(2);
        Pinch(from: 300, 600);
        Assert.That(zoom.Distance, Is.EqualTo(CameraZoom.Usual));
    }

    static CameraZoom PutRig()
    {
        var zoom = Template.Make("System/CameraRig").FindBelow<CameraZoom>()!;
        Frames();
        return zoom;
    }

    /// <summary>
    /// Each width gets a frame of its own. The frames after the touch let the first spread count as
    /// the start.
    /// </summary>
    static void Pinch(float from, params float[] to)
    {
        InputDevices.TouchDown(1, new(20, 200));
        InputDevices.TouchDown(2, new(20 + from, 200));
        Frames(2);
        foreach (var width in to)
        {
            InputDevices.TouchMove(2, new(20 + width, 200));
            Frames();
        }
        InputDevices.TouchUp(1, new(20, 200));
        InputDevices.TouchUp(2, new(20 + to[^1], 200));
        Frames(2);
    }
}
