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
            Assert.That(look.Position.Z - before, Is.EqualTo(10f / rate).Within(1e-3));
        }
    }
}
