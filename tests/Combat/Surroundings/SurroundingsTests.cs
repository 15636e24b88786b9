/*
 * Checks small components of the surroundings, each in a tiny scene of its own: a speed limit,
 * heavy tubes, a shifted centre of mass, a sleeping block, a gaze and hidden meshes. Each test
 * places objects with the component under test, lets the physics or the scene run for some frames
 * and reads the outcome from bodies and objects.
 */
using Game.Combat.Surroundings;

namespace Tests.Combat.Surroundings;

public sealed class SurroundingsTests
{
    [GameTest, TestCase(0, 2.5f), TestCase(10, 4)]
    public void What_may_not_roll_fast_may_still_fly_fast(float height, float speed)
    {
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200), Friction = 0 } });
        var body = new Body { Mass = 2 };
        Place(new("sledge", at: new(0, 0.5f + height, 0)) { body, new BoxCollider { Friction = 0 }, new LimitRigidbodySpeed() });
        // Lets the sledge come to rest on the ground first. Only then is it pushed, and its
        // vertical speed is kept, so that the push alone is tested.
        Frames(5);
        body.Velocity = new(0, body.Velocity.Y, 4);
        Frames(20);
        // Nothing brakes it but the limit, since both colliders are without friction: 4 becomes
        // 2.5 on the ground and stays 4 in the air.
        Assert.That(body.Velocity.Z, Is.EqualTo(speed).Within(0.05f));
    }

    [GameTest, TestCase("ConcreteTube (2)", 50), TestCase("crate", 3)]
    public void Only_tubes_grow_heavy_in_their_region(string name, float mass)
    {
        Place(new("region", scale: new(4)) { new BoxCollider { IsTrigger = true }, new TubeControlHelper() });
        var body = new Body { Mass = 3, HasGravity = false };
        // The same parts in both cases, so the name alone decides. Without gravity the body stays
        // inside the region.
        Place(new(name) { body, new BoxCollider() });
        Frames(3);
        Assert.That(body.Mass, Is.EqualTo(mass));
    }

    [GameTest]
    public void A_body_with_its_weight_below_rights_itself()
    {
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(20, 1, 20) } });
        var body = new Body();
        var doll = Place(new("doll", at: new(0, 1, 0), turn: new(70, 0, 0))
        {
            body, new SphereCollider { Radius = 0.5f }, new("weight", at: new(0, -0.4f, 0)) { new MassCenterSetter { rigidBody = body } },
        });
        // Damps the rocking, which would otherwise go on around the upright pose.
        body.AngularDrag = 2;
        Frames(10 * Second);
        // Within about 11 degrees of upright, after a start at 70.
        Assert.That(doll.Up.Y, Is.GreaterThan(0.98f));
    }

    [GameTest]
    public void A_loose_block_lies_still_until_something_touches_it()
    {
        var block = Place(new("block", at: new(0, 5, 0)) { new Body(), new BoxCollider(), new SleepOnAwake() });
        Frames(Second);
        // Exactly 5: a body that was awake would have begun to fall.
        Assert.That(block.Position.Y, Is.EqualTo(5));
        // Its lower side is half a metre above the block, so it falls on it and wakes it.
        Place(new("ball", at: new(0, 6.5f, 0)) { new Body(), new SphereCollider() });
        Frames(2 * Second);
        Assert.That(block.Position.Y, Is.LessThan(4));
    }

    [GameTest]
    public void An_eye_follows_what_it_looks_at_until_that_is_gone()
    {
        var (fly, look) = (Place(new("fly", at: new(0, 3, 0))), new LookAt());
        var eye = Place(new("eye", at: new(0, 0, 0)) { look });
        look.target = fly;
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitZ })
        {
            fly.Position = way * 5;
            Frames();
            Assert.That(Vector3.Distance(eye.Forward, way), Is.LessThan(1e-4f));
        }
        // The target now refers to a destroyed object. The next frame must cope with that and
        // leave the eye as it was turned last.
        fly.DestroyNow();
        Frames();
        Assert.That(Vector3.Distance(eye.Forward, -Vector3.UnitZ), Is.LessThan(1e-4f));
    }

    [GameTest]
    public void What_is_hidden_with_all_its_parts_can_still_be_touched()
    {
        Place(new("wall")
        {
            new DisableChildrenMeshes(), new ModelView { Shape = new Mesh() }.As(out var wall), new BoxCollider { Size = new(4) },
            new("stone") { new ModelView { Shape = new Mesh() }.As(out var stone) },
        });
        Frames();
        Assert.That((wall.IsEnabled, stone.IsEnabled), Is.EqualTo((false, false)));
        // The ray comes from above and finds the collider, which must stay on while the views of
        // the wall and its child are off.
        Assert.That(World.Ray(new(0, 9, 0), -Vector3.UnitY, out _, Layer.Default, triggers: false));
    }
}
