/*
 * Checks how a turret turns, raises its gun, ends its turns and decides what it sees. A test
 * stands a new turret up through TurretStand.Put, gives it a point, a direction or a target, runs
 * frames where the motion takes time, and reads the angles back from the scene. Yaw 0 looks along
 * +Z and yaw 90 along +X. TurningTurret writes its finish callback to Probe, so the journal shows
 * whether and how often a turn has ended.
 */
using Game.Combat.Turrets;

namespace Tests.Combat.Turrets;

public class AimTests
{
    /// <summary>
    /// The gun sits 0.5 above the ground, so a point 10.5 high and 10 away gives 45 degrees. The
    /// rise stops at 60 and -5: (0, 30, 1) would need about 88 degrees and (0, -10, 10) about -46.
    /// </summary>
    [GameTest]
    [TestCase(0, 0.5f, 10, 0, 0)]
    [TestCase(10, 0.5f, 0, 90, 0)]
    [TestCase(0, 10.5f, -10, 180, 45)]
    [TestCase(0, 30, 1, 0, 60)]
    [TestCase(0, -10, 10, 0, -5)]
    [TestCase(0, 30, 0, 30, 60, Description = "right above it, any side is as good as the last one")]
    public void The_turret_turns_to_a_point_and_the_gun_rises_as_far_as_it_can(float x, float y, float z, float yaw, float rise)
    {
        var turret = TurretStand.Put(new BaseTurret());
        // Starting at 30 makes a turret that did not move visible, and gives the point right above
        // it a last side to keep.
        turret.Object.Rotation = Space.Turn(0, 30);
        turret.RotateGunTowards(new(x, y, z));
        // Forward has length 1, so the arcsine of its height is the rise above the horizon, with
        // up positive.
        Assert.That((turret.Object.Degrees.Y, MathF.Asin(turret.gunRoot!.Forward.Y) * 180 / MathF.PI), Is.EqualTo((yaw, rise)).Within(0.01f));
    }

    [GameTest]
    public void On_a_leaning_tank_it_turns_in_the_plane_of_its_tank_and_keeps_looking_there()
    {
        var turret = TurretStand.Put(new BaseTurret());
        var tank = Place(new("tank", turn: new(0, 0, 20)));
        turret.Object.SetParent(tank, keepPlace: false);
        // The direction is set once and stays as it is while the tank turns beneath it, so the
        // turret has to make up for each step of 40 degrees within one frame.
        turret.LockDir = new(1, 0.2f, 1);
        for (var yaw = 0; yaw < 360; yaw += 40)
        {
            tank.Rotation = Space.Turn(0, yaw, 20);
            Frames();
            Assert.That(Space.Angle(turret.Object.Up, tank.Up), Is.EqualTo(0).Within(0.1f));
            // LockDir leaves the tank's plane, and the turret can only turn within that plane, so
            // it is compared with the projection.
            Assert.That(Space.Angle(turret.Object.Forward, turret.LockDir.OnPlane(tank.Up)), Is.EqualTo(0).Within(0.1f));
        }
    }

    [GameTest]
    public void On_a_slope_the_gun_still_points_at_who_is_ahead([Values(-25, 0, 25)] float pitch)
    {
        var turret = TurretStand.Put(new BaseTurret());
        turret.Object.SetParent(Place(new("tank", turn: new(pitch, 0, 0))), keepPlace: false);
        // The point is level with the gun in the world. On one of the two slopes the gun must
        // therefore dip 25 degrees below the hull's plane, further than the 5 degrees it may dip
        // on flat ground.
        var target = turret.gunRoot!.Position + new Vector3(0, 0, 10);
        turret.RotateGunTowards(target);
        Assert.That(Space.Angle(turret.gunRoot.Forward, target - turret.gunRoot.Position), Is.LessThan(0.1f));
    }

    [GameTest]
    [TestCase(0f, 1)]
    [TestCase(0.1f, 5)]
    public void A_turn_ends_where_and_when_it_should_and_tells_it_once(float seconds, int frames)
    {
        // The three ways to start a turn name the same side, yaw 90; the heights 3 and 4 must not
        // change that.
        foreach (var start in new Action<TurningTurret>[]
        {
            turret => turret.Animate_RotateTurretTarget(new(20, 3, 0), seconds),
            turret => turret.Animate_RotateTurretLocalDir(Vector3.UnitX, seconds),
            turret => turret.Animate_RotateTurretWorldDir(new(9, 4, 0), seconds),
        })
            foreach (var isSmooth in new[] { true, false })
            {
                var turret = TurretStand.Put(new TurningTurret { IsSmooth = isSmooth });
                start(turret);
                // For 0.1 seconds this runs 3 of the 5 frames. For 0 seconds it runs none, so even
                // a turn without duration must not end inside the call that starts it.
                Frames(Math.Max(0, frames - 2));
                Assert.That(Probe.Read(), Is.Empty);
                Assert.That(turret.Object.Degrees.Y, Is.LessThan(89));
                Frames(3);
                Assert.That(turret.Object.Degrees.Y, Is.EqualTo(90).Within(0.01f));
                AssertJournal("turned");
            }
    }

    [GameTest]
    public void It_goes_on_looking_where_it_has_fired_though_it_was_just_turning_elsewhere()
    {
        var turret = TurretStand.Put(new BaseTurret());
        turret.S2C_AITurnTowards(-Vector3.UnitZ);
        Frames(10);
        // Straight behind is equally far both ways round, so either side is accepted.
        Assert.That(turret.Object.Degrees.Y, Is.InRange(20, 50).Or.InRange(310, 340));
        turret.TurretFX(new(9, 0.5f, 0));
        Frames(10);
        Assert.That(turret.Object.Degrees.Y, Is.EqualTo(90).Within(0.1f));
    }

    /// <summary>
    /// Range ends between 19.5 and 20.5. Angles are taken from height 0.5: (8.6 - 0.5) / 10 is the
    /// tangent of 39 degrees, and (9.2 - 0.5) / 10 that of 41.
    /// </summary>
    [GameTest]
    [TestCase(0, 0.5f, 19.5f, true)]
    [TestCase(0, 0.5f, 20.5f, false)]
    [TestCase(0, 0.5f, -3, false)]
    [TestCase(9.81f, 0.5f, 1.9f, true, Description = "79 degrees aside")]
    [TestCase(9.88f, 0.5f, 1.56f, false, Description = "81 degrees aside")]
    [TestCase(0, 8.6f, 10, true, Description = "39 degrees above")]
    [TestCase(0, 9.2f, 10, false, Description = "41 degrees above")]
    public void It_sees_what_is_near_and_before_it(float x, float y, float z, bool isSeen)
    {
        var turret = TurretStand.Put(new BaseTurret());
        Assert.That(turret.IfTargetInViewField(Target(new(x, y, z))), Is.EqualTo(isSeen));
    }

    /// <summary>
    /// The layer decides and not whether the collider is a trigger: a bush hides the target though
    /// it is one, and ShellBound does not though it is solid.
    /// </summary>
    [GameTest]
    [TestCase(Layer.Default, false, false)]
    [TestCase(Layer.Bush, true, false)]
    [TestCase(Layer.Water, true, true)]
    [TestCase(Layer.ShellBound, false, true)]
    public void It_does_not_see_through_walls_and_bushes(Layer layer, bool isTrigger, bool isSeen)
    {
        var turret = TurretStand.Put(new BaseTurret());
        var target = Target(new(0, 0.5f, 10));
        Place(new("between", at: new(0, 0, 5), layer: layer) { new BoxCollider { Size = new(4, 4, 1), IsTrigger = isTrigger } });
        Assert.That(turret.IfTargetInViewField(target), Is.EqualTo(isSeen));
    }

    /// <summary>
    /// What does not fit becomes SS, even a bare number cast to the type.
    /// </summary>
    [GameTest]
    [TestCase(ExplosionObjectType.HE_AS, ExplosionObjectType.SS)]
    [TestCase((ExplosionObjectType)1999, ExplosionObjectType.SS)]
    [TestCase(ExplosionObjectType.HEAT, ExplosionObjectType.HEAT)]
    public void It_fires_only_what_fits_its_gun(ExplosionObjectType configured, ExplosionObjectType fired) =>
        Assert.That(new BaseTurret { shellType = configured }.ShellType, Is.EqualTo(fired));

    /// <summary>With its centre there.</summary>
    static TestLife Target(Vector3 at)
    {
        var target = new TestLife();
        Place(new("target", at - new Vector3(0, 0.5f, 0)) { new NetObject(), target, new Body { HasGravity = false }, new BoxCollider { Size = new(0.5f, 2, 0.5f) } });
        return target;
    }

    sealed class TurningTurret : BaseTurret
    {
        public bool IsSmooth { get; init; }
        public override bool UseSmoothTurretRotate => IsSmooth;
        protected override void OnRotateTurretFinished() => Probe.Write("turned");
    }
}
