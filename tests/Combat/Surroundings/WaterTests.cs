/*
 * Checks how bodies float, sink, splash and leave the water. Pool builds water whose surface is at
 * height 0, above solid ground, and Drop lets a block of one metre fall into it from just above.
 * No test adds a FloatObject: it is there once the body has met the water, and the tests read it
 * along with position and drag. A Listener on the block notes the water's calls in the list heard.
 */
using Game.Combat.Surroundings;
using Game.Presentation.Effects;
using static Game.Combat.Surroundings.ObjectMaterialType;

namespace Tests.Combat.Surroundings;

public sealed class WaterTests
{
    /// <summary>
    /// Shared with the Listener of the dropped block, in the order of the calls: tests look at the
    /// first, the last or all of them.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>The share of a block of one metre that is under water in the end.</summary>
    [GameTest]
    [TestCase(wood, 0.5f), TestCase(lightTank, 0.6f), TestCase(common, 0.8f), TestCase(heavyTank, 1)]
    public void Wood_floats_half_out_of_the_water_and_what_is_denser_than_water_sinks(ObjectMaterialType type, float share)
    {
        Pool(depth: 3);
        var block = Drop(type);
        Frames(10 * Second);
        Assert.That(block.Get<FloatObject>().InWaterPercent, Is.EqualTo(share).Within(0.02f));
        // The block's centre is half a metre above its lower side, so a share of 0.8 puts it at
        // 0.5 - 0.8 = -0.3. The heavy one lies on the ground at -3, with its centre at -2.5.
        Assert.That(block.Position.Y, Is.EqualTo(type == heavyTank ? -2.5f : 0.5f - share).Within(0.05f));
        Assert.That((heard[0], heard[^1] == "under"), Is.EqualTo(("in", type == heavyTank)));
    }

    [GameTest]
    public void What_has_two_colliders_splashes_once_and_is_out_when_both_are()
    {
        Pool(depth: 3);
        var block = Drop(wood, new SceneObject("mast", at: new(0, 1, 0)) { new BoxCollider { Size = new(0.2f, 1, 0.2f) } });
        block.Get<Body>().Velocity = new(0, -6, 0);
        Frames(Second);
        Assert.That((Scene.FindAll<WaterSplash>().Count, string.Join(" ", heard)), Is.EqualTo((1, "in")));
        block.Get<Body>().Velocity = new(0, 14, 0);
        // At 0.7 the block's lower side is 0.2 above the water and the mast is higher still. The
        // loop has no other end, so the push must be strong enough to get there.
        while (block.Position.Y < 0.7f)
            Frames();
        // One more frame, for the water to notice that the last collider has left.
        Frames();
        Assert.That((block.Get<FloatObject>().inWater, heard[^1]), Is.EqualTo((false, "out")));
    }

    [GameTest]
    public void A_ball_floats_by_its_volume()
    {
        Pool(depth: 3);
        // The radius is 0.5, so the volume is pi / 6 and this mass is half of it: a density of
        // 0.5, like wood. There is no DensitySetter, so the mass stays as given.
        var ball = Place(new("ball", at: new(0, 0.3f, 0)) { new Body { Mass = MathF.PI / 12 }, new SphereCollider() });
        Frames(10 * Second);
        Assert.That((ball.Position.Y, ball.Get<FloatObject>().InWaterPercent), Is.EqualTo((0f, 0.5f)).Using<(float, float)>(
            static (one, other) => Math.Abs(one.Item1 - other.Item1) + Math.Abs(one.Item2 - other.Item2) < 0.02f));
    }

    /// <summary>From one pool into the next, and out again.</summary>
    [GameTest]
    public void On_dry_ground_it_slides_as_before()
    {
        Pool(depth: 3);
        Pool(depth: 3, at: new(8, 0, 0));
        var block = Drop(wood);
        // Set while the block is still above the water, so that this is the value to be restored.
        block.Get<Body>().Drag = 0.25f;
        Frames(Second);
        Assert.That(block.Get<Body>().Drag, Is.EqualTo(4));
        // Each pool is 8 wide, so they meet at x = 4 and the block is in both. The second must not
        // take the drag of 4 for the block's own, or 0.25 would not come back.
        block.Position = new(4, 0, 0);
        Frames(2);
        block.Position = new(4, 20, 0);
        Frames(2);
        Assert.That((block.Get<Body>().Drag, block.Get<FloatObject>().inWater), Is.EqualTo((0.25f, false)));
    }

    /// <summary>As a crate that is shot to pieces and comes back.</summary>
    [GameTest]
    public void What_was_switched_off_in_the_water_floats_when_it_is_back()
    {
        Pool(depth: 3);
        var block = Drop(wood);
        Frames(Second);
        block.Get<BoxCollider>().IsEnabled = false;
        Frames(5);
        // A collider that is switched off must count as having left, and the force that bears the
        // block must stop with it.
        Assert.That((block.Get<FloatObject>().inWater, block.Get<ConstantForce>().IsEnabled), Is.EqualTo((false, false)));
        // Above the surface, so that it enters the water anew and has to settle at 0 as wood does.
        block.Position = new(0, 1, 0);
        block.Get<BoxCollider>().IsEnabled = true;
        Frames(5 * Second);
        Assert.That(block.Position.Y, Is.EqualTo(0).Within(0.05f));
    }

    /// <summary>Its surface is at 0.</summary>
    static void Pool(float depth, Vector3 at = default) => Place(new("pool", at: at, layer: Layer.Water)
    {
        new BoxCollider { Size = new(8, depth, 8), Center = new(0, -depth / 2, 0), IsTrigger = true },
        new BaseWaterSurface(),
        new("ground", at: new(0, -depth - 0.5f, 0), layer: Layer.Default) { new BoxCollider { Size = new(8, 1, 8) } },
    });

    /// <summary>
    /// The part is added before the block is placed, so both colliders are there when it falls. Its
    /// lower side starts 0.2 above the water.
    /// </summary>
    SceneObject Drop(ObjectMaterialType type, SceneObject? part = null)
    {
        Frames(5); // what is there when the scene begins does not splash
        var block = new SceneObject("block", at: new(0, 0.7f, 0))
        {
            new Body(), new BoxCollider(), new DensitySetter { objectMaterialType = type }, new Listener { Heard = heard },
        };
        if (part != null)
            block.Add(part);
        return Place(block);
    }

    /// <summary>
    /// Sits on the block itself, where the water finds it through IWaterFloatObject.
    /// </summary>
    sealed class Listener : Component, IWaterFloatObject
    {
        public required List<string> Heard { get; init; }

        public void OnGetInWater() => Heard.Add("in");
        public void OnGetOutWater() => Heard.Add("out");
        public void OnTotallyInWater() => Heard.Add("under");
        public void OnFloatOutWater() => Heard.Add("up");
    }
}
