/*
 * Checks that a camera maps the world to the screen and back. The tests name a kind of camera, and
 * Stand takes a new one from the table, puts it into the scene at a fixed place and hands it out.
 * The tests then use ToScreen alone, ToScreen followed by RayThrough, or Frame followed by
 * ToScreen on the corners of a box.
 */
namespace Tests.Drawing;

/// <summary>Screen points count from the lower left corner of a screen of 1280 x 720.</summary>
public class CameraTests
{
    /// <summary>
    /// Holds functions, not cameras, so that a test which turns or moves its camera leaves a fresh
    /// one to the next.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Func<Camera>> Cameras = new Dictionary<string, Func<Camera>>
    {
        ["usual"] = () => new() { FieldOfView = 90 },
        ["narrow"] = () => new() { FieldOfView = 30 },
        ["flat"] = () => new() { FlatHeight = 4 },
        ["upper right quarter"] = () => new() { FieldOfView = 90, Part = (new(0.5f, 0.5f), Vector2.One) },
        ["picture"] = () => new() { FieldOfView = 90, Target = new(100, 100) },
        ["narrower than meant"] = () => new() { FieldOfView = 90, Target = new(100, 100), LeastAspect = 2 },
    };

    // The camera stands at 0, 1, 0 and looks to the right, along x: what is ahead is at greater x, what is to its right at smaller z.
    [GameTest]
    [TestCase("usual", 10, 1, 0, 640, 360, 10)]
    [TestCase("usual", 10, 11, 0, 640, 720, 10)]
    [TestCase("usual", 10, 1, -10, 1000, 360, 10)]
    [TestCase("usual", -10, 1, 0, 640, 360, -10)]
    [TestCase("flat", 10, 3, 0, 640, 720, 10)]
    [TestCase("flat", 99, 3, -2, 1000, 720, 99)]
    [TestCase("upper right quarter", 10, 1, 0, 960, 540, 10)]
    [TestCase("upper right quarter", 10, -9, 0, 960, 360, 10)]
    [TestCase("picture", 10, 11, -10, 100, 100, 10)]
    [TestCase("narrower than meant", 10, 11, -20, 100, 75, 10)]
    public void Points_of_the_world_are_seen_where_they_are(string kind, float x, float y, float z, float right, float up, float ahead)
    {
        var camera = Stand(kind);

        // At 90 degrees half the height of the picture shows as much as the distance: 10 aside at
        // 10 ahead is 360 pixels from the middle, 640 + 360 = 1000. The square picture with a
        // least aspect of 2 has room for 20 to the right in 50 pixels, so 10 up takes 25 and lands
        // at 75.
        var seen = camera.ToScreen(new(x, y, z));

        Assert.That(Vector3.Distance(seen, new(right, up, ahead)), Is.LessThan(0.01), $"{seen}");
    }

    [GameTest]
    public void A_ray_through_a_point_of_the_screen_leads_to_what_is_seen_there([Values("usual", "flat", "upper right quarter", "picture")] string kind)
    {
        var camera = Stand(kind);
        var point = new Vector3(12, 2.5f, 0.7f);

        var seen = camera.ToScreen(point);
        var ray = camera.RayThrough(new(seen.X, seen.Y));

        // The point of the ray closest to the target. This holds for a direction of length 1.
        var nearest = ray.At(Vector3.Dot(point - ray.From, ray.Direction));
        Assert.That(Vector3.Distance(nearest, point), Is.LessThan(0.001));
        Assert.That(ray.From.X, Is.EqualTo(camera.Near).Within(0.001), "it begins where the camera begins to see");
    }

    [GameTest]
    public void It_goes_as_near_to_a_room_as_shows_all_of_it([Values("narrow", "flat", "picture")] string kind, [Values(0, 35)] float yaw)
    {
        var camera = Stand(kind);
        camera.Object.LocalDegrees = new(40, yaw, 0);
        var room = new Bounds(new(3, -2, 8), new(7, 0, 12));
        var whole = camera.Target is { } picture ? new Vector2(picture.Width, picture.Height) : Screen.Size;

        camera.Frame(room);

        var seen = Bounds.None;
        // The three bits of the number choose Min or Max for x, y and z: corner 5 is Max, Min,
        // Max.
        for (var corner = 0; corner < 8; corner++)
            seen = seen.With(camera.ToScreen(new((corner & 1) == 0 ? room.Min.X : room.Max.X, (corner & 2) == 0 ? room.Min.Y : room.Max.Y, (corner & 4) == 0 ? room.Min.Z : room.Max.Z)));
        var (low, high) = (new Vector2(seen.Min.X, seen.Min.Y) / whole, new Vector2(seen.Max.X, seen.Max.Y) / whole);
        Assert.That(MathF.Min(low.X, low.Y), Is.Zero.Within(0.001), "it touches an edge");
        // Low and high add up to 1 if the room is exactly centred, so 0.3 lets its middle be up to
        // 0.15 of the picture off.
        Assert.That(Vector2.Distance(low + high, Vector2.One), Is.LessThan(0.3), $"it is about in the middle: {low} to {high}");
        Assert.That(MathF.Max(high.X, high.Y), Is.EqualTo(1).Within(0.001));
        Assert.That(seen.Min.Z, Is.AtLeast(camera.Near));
    }

    static Camera Stand(string kind)
    {
        Place(new("camera", at: new(0, 1, 0), turn: new(0, 90, 0)) { Cameras[kind]().As(out var camera) });
        return camera;
    }
}
