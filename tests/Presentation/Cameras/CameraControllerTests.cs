/*
 * Tests what the camera controller of the "System/CameraRig" template does to the view: its angle
 * for the window's shape, shake and recoil, quarter turns and tilt, and the flight to a missile.
 * PutRig makes the rig and takes the controller from its static instance. The tests then call the
 * controller, let frames pass and compare places and angles. Shake and recoil show in the
 * controller's local position, turns in the rig's rotation.
 */
using Game.Presentation.Cameras;

namespace Tests.Presentation.Cameras;

public class CameraControllerTests
{
    SceneObject rig = null!;
    CameraController controller = null!;

    /// <summary>
    /// The angle is vertical: 60 degrees at 16:9, and more on narrower screens so that the width
    /// seen stays the same. For 4:3 that is 2 * atan(tan(30) * (16/9) / (4/3)) = 75.2 degrees.
    /// </summary>
    [GameTest, TestCase(16, 9, 60), TestCase(17767777, 10000000, 60), TestCase(4, 3, 75.2f), TestCase(16, 10, 65.4f)]
    public void A_narrow_screen_shows_as_much_to_the_sides(int width, int height, float angle)
    {
        Screen.Size = new(width, height);
        PutRig();
        Assert.That(Camera.Main!.FieldOfView, Is.EqualTo(angle).Within(0.05f));
    }

    [GameTest]
    public void A_new_window_size_counts_within_two_seconds_and_an_old_one_leaves_other_angles_alone([Values] bool isPaused)
    {
        PutRig();
        Time.Scale = isPaused ? 0 : 1;
        // An angle that something else has set must last while the window keeps its size. It is so
        // close to the 75.2 wanted later that only the tolerance of 0.05 shows whether the new
        // size was noticed.
        Camera.Main!.FieldOfView = 75;
        Frames(105);
        Assert.That(Camera.Main.FieldOfView, Is.EqualTo(75));
        Screen.Size = new(800, 600);
        Frames(105);
        Assert.That(Camera.Main.FieldOfView, Is.EqualTo(75.2f).Within(0.05f));
    }

    [GameTest]
    public void A_shake_swings_ever_less_and_ends_where_it_began()
    {
        PutRig();
        controller.ShakeCamera();
        // The order matters, for each call lets its time pass: the first measures the first 0.4
        // seconds of the shake, the second the 0.36 seconds after them.
        var (early, late) = (Farthest(seconds: 0.4f), Farthest(seconds: 0.36f));
        Assert.That((early, late), Is.EqualTo((0.08f, 0.035f)).Using<(float, float)>((one, other) =>
            Math.Abs(one.Item1 - other.Item1) < 0.025f && Math.Abs(one.Item2 - other.Item2) < 0.025f));
        Farthest(seconds: 0.1f);
        Assert.That(controller.Object.LocalPosition, Is.EqualTo(Vector3.Zero));
    }

    [GameTest]
    public void The_own_gun_kicks_the_view_back_but_not_along_itself()
    {
        PutRig();
        // The vector is 3 long, yet the view moves by 0.32 and not by 0.96: only its direction
        // counts, and the second argument is the distance.
        controller.RecoilCamera(Vector3.UnitX * 3, 0.32f);
        Frames(2);
        Assert.That(controller.Object.LocalPosition.X, Is.EqualTo(-0.32f).Within(0.01f));
        Frames(24);
        Assert.That(controller.Object.LocalPosition, Is.EqualTo(Vector3.Zero));
        // A shot straight along the view has no part across it, so nearly nothing is left to move
        // the camera.
        controller.RecoilCamera(controller.Object.Forward, 0.32f);
        Assert.That(Farthest(seconds: 0.4f), Is.LessThan(1e-3f));
    }

    /// <summary>
    /// A turn goes to the next multiple of 90 degrees, not by 90: 45 becomes 90 or 0. An angle
    /// within rounding of a multiple counts as being there, so 89.9999 goes on to 180.
    /// </summary>
    [GameTest, TestCase(45, true, 90), TestCase(45, false, 0), TestCase(0, false, 270), TestCase(89.9999f, true, 180), TestCase(270.0001f, false, 180), TestCase(270, true, 0)]
    public void The_view_turns_to_the_next_side(float from, bool toLeft, float to)
    {
        PutRig();
        rig.LocalDegrees = new(0, from, 0);
        Turn();
        Frames(10);
        Turn(); // too early
        Frames(40);
        // Rounded before the remainder is taken, so that 359.999 becomes 360 and then 0. Had the
        // early second call counted, the view would stand 90 degrees further.
        Assert.That(MathF.Round(rig.LocalDegrees.Y, 2) % 360, Is.EqualTo(to));

        void Turn()
        {
            if (toLeft)
                controller.ViewTurnLeft90();
            else
                controller.ViewTurnRight90();
        }
    }

    [GameTest]
    public void The_view_can_be_tilted_while_it_turns()
    {
        PutRig();
        controller.RootGoToRotationX(89);
        controller.RootGoToRotation(new(0, 350, 0), dontActionOnPlaying: false);
        Frames(15);
        // From 0 to 350 the short way is 10 degrees back, so halfway the angle lies between the
        // two and not somewhere near 175.
        Assert.That(rig.LocalDegrees.Y, Is.InRange(350, 360), "the short way");
        Frames(30);
        var camera = Camera.Main!.Object;
        Assert.That((MathF.Round(camera.Degrees.X), MathF.Round(camera.Degrees.Y)), Is.EqualTo((89, 350)));
        Assert.That(Vector3.Distance(camera.Position, rig.Position), Is.EqualTo(CameraZoom.Usual).Within(0.01f), "it still looks at the tank");
    }

    [GameTest]
    public void The_camera_flies_to_a_missile_and_comes_home_when_that_is_gone()
    {
        PutRig();
        var home = controller.Object.Position;
        var (missile, other) = (Place(new("missile", at: new(40, 5, 0), turn: new(0, 90, 0))), Place(new("other")));
        controller.SetIsolateState(missile, 0.5f);
        // A second target does not take over while the camera is on its way. With its 3 seconds
        // the share would be far below one half after these frames.
        controller.SetIsolateState(other, 3);
        Frames(12);
        Assert.That(controller.IsolatePercent, Is.EqualTo(0.5f).Within(0.05f));
        Frames(20);
        missile.Position = new(50, 5, 0);
        Frames();
        // Once arrived, the camera is where the missile is in the same frame, without lagging
        // behind.
        Assert.That(Vector3.Distance(controller.Object.Position, new(50, 5, 0)), Is.LessThan(1e-4f));
        Assert.That(controller.Object.Degrees.Y, Is.EqualTo(90).Within(0.01f));
        missile.DestroyNow();
        Frames(40);
        Assert.That(controller.IsolatePercent, Is.Zero);
        Assert.That(Vector3.Distance(controller.Object.Position, home), Is.LessThan(1e-3f));
    }

    void PutRig()
    {
        rig = Template.Make("System/CameraRig");
        controller = CameraController.instance!;
        Frames();
    }

    /// <summary>
    /// Runs as many frames as the seconds need, rounded up, and returns the greatest distance from
    /// the local origin seen after any of them.
    /// </summary>
    float Farthest(float seconds)
    {
        var farthest = 0f;
        for (var i = 0; i < seconds / Time.Step; i++)
        {
            Frames();
            farthest = Math.Max(farthest, controller.Object.LocalPosition.Length());
        }
        return farthest;
    }
}
