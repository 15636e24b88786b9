/*
 * Checks that SmoothMotion on a child hides the steps of the body above it, both in steady flight
 * and after a sudden correction.
 */
namespace Tests.Physics;

public sealed class SmoothMotionTests
{
    [GameTest, TestCase(60), TestCase(144), TestCase(35)]
    public void What_is_seen_moves_evenly_at_any_frame_rate(int rate)
    {
        var look = new SceneObject("look") { new SmoothMotion() };
        Place(new("drone") { new Body { HasGravity = false, Velocity = new(0, 0, 10) }, new SphereCollider(), look });
        for (var i = 0; i < 10; i++)
            Application.Current.Frame(1f / rate);
        for (var i = 0; i < 100; i++)
        {
            var before = look.Position.Z;
            Application.Current.Frame(1f / rate);
            // At 35 frames a second each must show 0.286 m. Bare physics steps of 0.02 s would
            // show 0.2 or 0.4.
            Assert.That(look.Position.Z - before, Is.EqualTo(10f / rate).Within(1e-3));
        }
    }

    [GameTest]
    public void Who_is_put_right_by_a_little_is_seen_to_glide()
    {
        var drone = Place(new("drone") { new Body { HasGravity = false }, new SphereCollider(), new("look", out var look) { new SmoothMotion().As(out var motion) } });
        Frames(3);
        // Glide is told the shift that the next line makes. The look must then cover that metre
        // within 30 frames, never backwards and by at most 0.2 a frame.
        motion.Glide(Vector3.UnitX);
        drone.Position += Vector3.UnitX;
        for (var (i, last) = (0, 0f); i < 30; i++, last = look.Position.X)
        {
            Frames();
            Assert.That(look.Position.X - last, Is.InRange(0, 0.2f));
        }
        Assert.That(look.Position.X, Is.EqualTo(1).Within(0.01f));
    }
}
