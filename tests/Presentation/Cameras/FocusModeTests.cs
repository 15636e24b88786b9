/*
 * Tests the camera's focus mode, in which it circles one thing, looks at it and changes its
 * distance to it. Focus builds a bare camera with a controller and turns the mode on; touches then
 * drag or pinch, and AssertLook checks place and direction together. While fingers are down wider
 * limits hold than after they are lifted, so the tests measure once before and once after the
 * release.
 */
using Game.Presentation.Cameras;

namespace Tests.Presentation.Cameras;

public class FocusModeTests
{
    SceneObject camera = null!;

    /// <summary>
    /// A pixel is worth 0.4 degrees of pitch and 0.3 of yaw. Five steps of -4 raise the pitch from
    /// 10 to 10 + 20 * 0.4 = 18, where it stays. Forty steps of -50 stop at 60 and swing back to
    /// 30; the other way it stops at -20 and returns to 10.
    /// </summary>
    [GameTest, TestCase(-4, 5, 18, 18), TestCase(-50, 1, 30, 30), TestCase(-50, 40, 60, 30), TestCase(50, 40, -20, 10)]
    public void The_camera_is_dragged_round_a_thing_and_swings_back_from_too_high_or_low(float step, int steps, float farthest, float end)
    {
        Focus();
        InputDevices.TouchDown(1, new(400, 360));
        Frames();
        var at = new Vector2(400, 360);
        for (var i = 0; i < steps; i++)
        {
            InputDevices.TouchMove(1, at += new Vector2(10, step));
            Frames();
        }
        var pitch = Pitch();
        InputDevices.TouchUp(1, at);
        Frames(60);
        Assert.That((pitch, Pitch()), Is.EqualTo((farthest, end)).Using<(float, float)>((one, other) => Math.Abs(one.Item1 - other.Item1) < 3 && Math.Abs(one.Item2 - other.Item2) < 0.1f));
        Assert.That(camera.LocalDegrees.Y, Is.EqualTo(3f * steps).Within(0.1f));
        AssertLook(distance: 5.5f);
    }

    /// <summary>
    /// The distance is divided by the spread: 5.5 / 1.05 = 5.24 is allowed and stays. 5.5 / 3 =
    /// 1.83 is held at 4 and returns to 5, and 5.5 / 0.3 = 18.3 is held at 8 and returns to 6.
    /// </summary>
    [GameTest, TestCase(1.05f, 5.24f, 5.24f), TestCase(3, 4, 5), TestCase(0.3f, 8, 6)]
    public void Two_fingers_bring_the_camera_nearer_and_it_goes_back_to_where_it_may_stay(float spread, float held, float end)
    {
        Focus();
        InputDevices.TouchDown(1, new(20, 200));
        InputDevices.TouchDown(2, new(320, 200));
        Frames(2);
        InputDevices.TouchMove(2, new(20 + 300 * spread, 200));
        Frames(2);
        AssertLook(held);
        InputDevices.TouchUp(1, new(20, 200));
        InputDevices.TouchUp(2, new(20 + 300 * spread, 200));
        Frames(80);
        AssertLook(end);
    }

    [GameTest]
    public void Without_focus_the_camera_stays()
    {
        Focus();
        CameraController.instance!.SetFocusMode(false, null);
        var before = camera.Position;
        InputDevices.Scroll(3);
        Frames(30);
        Assert.That(camera.Position, Is.EqualTo(before));
    }

    void Focus()
    {
        camera = Place(new("camera", at: new(0, 1, -5.5f), turn: new(10, 0, 0)) { new Camera(), new CameraController() });
        var thing = Place(new("thing", at: new(0, 1, 0)));
        // Moves the camera back along its own view, so that the thing is exactly in the middle and
        // 5.5 away before the mode begins.
        camera.Position = thing.Position - camera.Forward * 5.5f;
        CameraController.instance!.SetFocusMode(true, thing);
        Frames();
    }

    /// <summary>
    /// Angles come as 0 to 360, so 340 is read as -20.
    /// </summary>
    float Pitch() => camera.LocalDegrees.X > 180 ? camera.LocalDegrees.X - 360 : camera.LocalDegrees.X;

    /// <summary>
    /// The point this far ahead of the camera must be the thing's place, which fails for a wrong
    /// distance as well as for a wrong direction.
    /// </summary>
    void AssertLook(float distance) =>
        Assert.That(Vector3.Distance(camera.Position + camera.Forward * distance, new(0, 1, 0)), Is.LessThan(0.02f), $"{camera.Position} {camera.LocalDegrees}");
}
