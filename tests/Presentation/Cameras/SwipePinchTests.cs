/*
 * Tests SwipePinchController, which drags the rig over the ground with one finger and changes the
 * camera's distance with two. PutRig builds a rig by hand: the camera hangs below an object at z =
 * -20, which the controller gets as distanceTrans. Drag plays a whole gesture, with frames between
 * its steps so that each is noticed.
 */
using Game.Presentation.Cameras;

namespace Tests.Presentation.Cameras;

public class SwipePinchTests
{
    [GameTest]
    public void The_ground_stays_below_the_finger_that_drags_it_and_ends_at_the_limits()
    {
        var rig = PutRig(out var look);
        var held = rig.Position;
        Drag(new(-100, 0));
        // The camera looks at the rig's place, so that was at (640, 360) and must have gone with
        // the finger to 540.
        var (x, y) = Camera.Main!.ToScreen(held) is var seen ? (seen.X, seen.Y) : default;
        Assert.That((MathF.Round(x), MathF.Round(y)), Is.EqualTo((540f, 360f)));
        Drag(new(3000, 0));
        Assert.That(rig.Position.X, Is.Zero);
        look.MoveLimitMax = new(50, 50, 10);
        // A new limit pulls the rig in at once, from 20 to 10, without a frame.
        Assert.That(rig.Position.Z, Is.EqualTo(10));
    }

    /// <summary>
    /// The distance of 20 is divided by the spread: 20 / 2 = 10 and 20 / 1.25 = 16, but 20 / 0.2 =
    /// 100 ends at the limit of 50.
    /// </summary>
    [GameTest, TestCase(2, 10), TestCase(1.25f, 16), TestCase(0.2f, 50)]
    public void Two_fingers_bring_the_camera_nearer_within_limits(float spread, float distance)
    {
        PutRig(out _);
        InputDevices.TouchDown(1, new(20, 200));
        InputDevices.TouchDown(2, new(320, 200));
        Frames(2);
        Assert.That(SwipePinchController.InCameraControl);
        InputDevices.TouchMove(2, new(20 + 300 * spread, 200));
        Frames(2);
        // The holder sits behind the rig at a negative z, hence the sign.
        Assert.That(-Camera.Main!.Object.Parent!.LocalPosition.Z, Is.EqualTo(distance).Within(0.01f));
        InputDevices.TouchUp(1, default);
        InputDevices.TouchUp(2, default);
        Frames(2);
        Assert.That(SwipePinchController.InCameraControl, Is.False);
    }

    static SceneObject PutRig(out SwipePinchController look)
    {
        var distance = new SceneObject("distance", at: new(0, 0, -20)) { new SceneObject("camera") { new Camera() } };
        look = new() { distanceTrans = distance };
        var rig = Place(new("rig", at: new(20, 0, 20), turn: new(60, 0, 0)) { look, distance });
        Frames();
        return rig;
    }

    static void Drag(Vector2 way)
    {
        var at = new Vector2(640, 360);
        InputDevices.TouchDown(1, at);
        Frames(2);
        InputDevices.TouchMove(1, at + way);
        Frames(2);
        InputDevices.TouchUp(1, at + way);
        Frames(2);
    }
}
