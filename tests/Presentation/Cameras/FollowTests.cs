/*
 * Tests three parts that together decide where the camera looks. SmoothFollow moves the rig after
 * its target, CameraLean shifts the view towards a pointed pixel and keeps it within the map, and
 * CameraFollowProxy goes ahead of a tank as a target that a rig can follow. They meet in the test
 * where a skill sends the proxy ahead: while it is away the lean must not react to the pointer.
 */
using Game.Presentation.Cameras;

namespace Tests.Presentation.Cameras;

public class FollowTests
{
    [GameTest]
    public void A_rig_jumps_to_its_first_target_and_follows_softly()
    {
        var tank = Place(new("tank", at: new(10, 2, 0)));
        var rig = Place(new("rig") { new SmoothFollow { Target = null }.As(out var follow) });
        // The jump happens in the assignment itself, as no frame runs before the next line. It
        // needs a rig that had no target.
        follow.Target = tank;
        Assert.That(rig.Position, Is.EqualTo(tank.Position));
        tank.Position += new Vector3(1, 1, 0);
        Frames();
        // The gap is 1 metre in each direction, and one frame closes 8 * Delta of it sideways but
        // only 3 * Delta in height.
        Assert.That((rig.Position.X - 10, rig.Position.Y - 2), Is.EqualTo((8 * Time.Delta, 3 * Time.Delta)).Using<(float, float)>((one, other) =>
            Math.Abs(one.Item1 - other.Item1) < 1e-4f && Math.Abs(one.Item2 - other.Item2) < 1e-4f));
        follow.UseDamp = false;
        Frames();
        Assert.That(rig.Position, Is.EqualTo(tank.Position));
        tank.DestroyNow();
        Frames();
        // Without its target the rig stays at the last place it had.
        Assert.That(rig.Position, Is.EqualTo(new Vector3(11, 3, 0)));
    }

    /// <summary>In pixels from the middle of the screen.</summary>
    [GameTest]
    [TestCase(200, 100, false, false), TestCase(-600, -300, true, false), TestCase(-600, -300, true, true)]
    public void A_camera_leans_a_quarter_of_the_way_to_where_one_points_and_the_gun_stays_on_it(int x, int y, bool isFar, bool isAtEdge)
    {
        var rig = Template.Make("System/CameraRig", at: new(5, 0, 5), turn: new(0, 30, 0));
        var lean = rig.FindBelow<CameraLean>()!;
        lean.Map = isAtEdge ? new(16, 16) : null;
        Frames(2);
        var start = lean.Object.Position;
        var pixel = Screen.Size / 2 + new Vector2(x, y);
        // The ground below the pixel, seen from the rig, before the camera leans. The pixel stays
        // the same but the camera moves, so this point moves too.
        var first = Way();
        lean.Goal = pixel;
        for (var i = 0; i < 3 * Second; i++)
        {
            Frames();
            // A lean straight towards the point shifts the point along the same line, so a gun
            // aimed at it need not turn. This must hold in each frame, not just at the end.
            Assert.That(Space.Angle(Way(), first), Is.LessThan(0.5f), $"frame {i}");
        }
        var leant = (lean.Object.Position - start).Length();
        // The quarter is of the way after leaning. If the point was 9 metres off at first, the
        // camera leans 3, the point is then 12 off, and 3 is a quarter of that. Far away the lean
        // ends at 4 metres.
        Assert.That(leant, Is.EqualTo(isFar ? 4 : Way().Length() / 4).Within(0.05f));
        lean.Goal = null;
        Frames(3 * Second);
        Assert.That(Vector3.Distance(lean.Object.Position, start), Is.LessThan(0.01f));

        Vector3 Way() => Camera.Main!.RayThrough(pixel).AtHeight(0)!.Value - rig.Position;
    }

    /// <summary>On a map of 60 x 40 metres.</summary>
    [GameTest]
    [TestCase(0, 28, -13, 16, -8), TestCase(0, -28, 18, -16, 18), TestCase(180, 28, 13, 16, 8), TestCase(90, -23, 18, -18, 6), TestCase(0, 3, 2, 3, 2), TestCase(0, 3, -19.5f, 3, -14.5f)]
    public void Near_the_edge_a_camera_stays_where_there_is_something_to_see(float yaw, float x, float z, float middleX, float middleZ)
    {
        // The map reaches from -30 to 30 and from -20 to 20. A place well inside, as (3, 2), is
        // kept; one near an edge is drawn inwards, as z = -19.5 to -14.5. Turning the view by 180
        // degrees mirrors the result, so the limits depend on the yaw.
        var lean = Template.Make("System/CameraRig", at: new(x, 0, z), turn: new(0, yaw, 0)).FindBelow<CameraLean>()!;
        lean.Map = new(60, 40);
        lean.Rest();
        // With no frame the place comes from Rest alone; two frames later the running camera must
        // agree with it.
        foreach (var frames in new[] { 0, 2 })
        {
            Frames(frames);
            Assert.That(Vector3.Distance(lean.Object.Position, new(middleX, 0, middleZ)), Is.LessThan(0.01f), $"{lean.Object.Position} after {frames} frames");
        }
    }

    /// <summary>He begins at the lower edge, and drives along the left one.</summary>
    [GameTest]
    public void Wherever_one_points_one_sees_ones_own_tank([Values(0, -29)] float x, [Values(-500, 0, 500)] int right, [Values(-300, 300)] int up)
    {
        // One metre from the lower edge of the map, and in half of the cases one metre from the
        // left one.
        var rig = Template.Make("System/CameraRig", at: new(x, 0, -19));
        var lean = rig.FindBelow<CameraLean>()!;
        (lean.Map, lean.Goal) = (new(60, 40), Screen.Size / 2 + new Vector2(right, up));
        Frames(3 * Second);
        var tank = Camera.Main!.ToScreen(rig.Position).AsVector2() / Screen.Size;
        // As shares of the screen: the tank must lie between 5 and 95 percent of the width, and 8
        // and 92 of the height.
        Assert.That((tank.X, tank.Y), Is.EqualTo((0.5f, 0.5f)).Using<(float, float)>(static (one, other) => Math.Abs(one.Item1 - other.Item1) < 0.45f
            && Math.Abs(one.Item2 - other.Item2) < 0.42f), $"{tank}");
    }

    /// <summary>As the skill of the Battleship sends it, with the pointer at the far end of the picture.</summary>
    [GameTest]
    public void A_camera_that_a_skill_has_sent_ahead_does_not_lean_too_and_keeps_the_tank_in_sight([Values(0, 90, 180, 270)] float yaw)
    {
        var rig = Template.Make("System/CameraRig");
        var tank = Place(new("tank", turn: new(0, yaw, 0)) { new("view") { new CameraFollowProxy().As(out var proxy) } });
        // The rig follows the proxy and not the tank, so what moves the proxy moves the camera.
        rig.FindBelow<SmoothFollow>()!.Target = proxy.Object;
        Frames(2);
        var lean = rig.FindBelow<CameraLean>()!;
        proxy.MoveToRelativePos(new(0, 2, 10), 0.5f);
        Frames(3 * Second);
        // Taken when the proxy has arrived, since the lean may have changed while the rig moved.
        var before = lean.Object.LocalPosition;
        lean.Goal = Screen.Size / 2 + new Vector2(0, 300);
        Frames(3 * Second);
        Assert.That(Vector3.Distance(lean.Object.LocalPosition, before), Is.LessThan(0.01f));
        var place = Camera.Main!.ToScreen(tank.Position).AsVector2() / Screen.Size;
        Assert.That((place.X, place.Y), Is.EqualTo((0.5f, 0.5f)).Using<(float, float)>(static (one, other) => Math.Abs(one.Item1 - other.Item1) < 0.45f
            && Math.Abs(one.Item2 - other.Item2) < 0.4f), $"{place}");
        proxy.Back(0.5f, ignoreDir: false);
        Frames(3 * Second);
        // The pointer has been at its place all the time; only the proxy's return lets the camera
        // lean to it.
        Assert.That(lean.Object.LocalPosition.Length(), Is.GreaterThan(0.5f));
    }

    [GameTest]
    public void A_proxy_goes_ahead_of_its_tank_turns_with_it_and_comes_back()
    {
        var tank = Place(new("tank", at: new(10, 0, 0)) { new("view") { new CameraFollowProxy().As(out var proxy) } });
        proxy.MoveToRelativePos(new(0, 1, 6), 0.5f);
        Frames(12);
        Assert.That(proxy.Object.Position.Z, Is.EqualTo(3).Within(0.3f));
        Frames(20);
        tank.LocalDegrees = new(0, 90, 0);
        Frames();
        // Turned by 90 degrees, the tank has its front along x, so 6 ahead of x = 10 is 16.
        AssertPlace(16, 1, 0);
        proxy.MoveToRelativePos(new(0, 1, 8), 0.5f);
        Frames();
        // A new order while it is out does not throw the proxy: a frame later it is still where it
        // was.
        AssertPlace(16, 1, 0);
        Frames(40);
        proxy.Back(0.5f, ignoreDir: true);
        Frames(40);
        AssertPlace(10, 0, 0);
        // Back home it is a child of the tank again and switched off.
        Assert.That((proxy.Object.Parent, proxy.IsEnabled), Is.EqualTo((tank, false)));

        void AssertPlace(float x, float y, float z) => Assert.That(Vector3.Distance(proxy.Object.Position, new(x, y, z)), Is.LessThan(0.05f), $"{proxy.Object.Position}");
    }

    [GameTest]
    public void A_proxy_that_is_called_back_on_its_way_turns_round_where_it_is()
    {
        Place(new("tank") { new("view") { new CameraFollowProxy().As(out var proxy) } });
        proxy.MoveToRelativePos(new(0, 0, 6), 0.5f);
        Frames(8);
        var place = proxy.Object.Position;
        Assert.That(place.Z, Is.InRange(0.5f, 3));
        proxy.Back(0.5f, ignoreDir: false);
        Frames();
        // The way back starts from where the proxy is. Had it started from the end of the way out,
        // the proxy would have jumped to z = 6.
        Assert.That(Vector3.Distance(proxy.Object.Position, place), Is.LessThan(0.2f));
    }

    [GameTest]
    public void A_proxy_goes_with_its_tank()
    {
        var tank = Place(new("tank") { new("view") { new CameraFollowProxy().As(out var proxy) } });
        proxy.MoveToRelativePos(Vector3.UnitZ, 0.1f);
        tank.DestroyNow();
        Frames();
        Assert.That(proxy.IsDestroyed);
    }
}
