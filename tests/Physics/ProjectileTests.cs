/*
 * Checks fast bodies with IsProjectile set against walls, tanks, triggers, floors and layers.
 * Shell makes a weightless ball with an Ear, which keeps its last contact and writes to the
 * journal that Probe.Read empties. The tests therefore compare either the Ear's values, the
 * journal or the position after a known number of frames.
 */
namespace Tests.Physics;

public sealed class ProjectileTests
{
    static Body Shell(Vector3 at, Vector3 velocity, Layer layer = Layer.TankShell) =>
        Place(new("shell", at, layer: layer) { new Body { IsProjectile = true, HasGravity = false, Velocity = velocity }, new SphereCollider { Radius = 0.1f }, new Ear() }).Get<Body>();

    [GameTest]
    public void No_shell_flies_through_a_thin_wall()
    {
        Toys.Block(new(0, 0, 10), new(60, 60, 0.2f));
        var random = new Random(3);
        for (var i = 0; i < 500; i++)
        {
            // Speeds run from 12 to 62 m/s. The fastest covers 1.24 m in a frame, six times the
            // wall's thickness, and even the slowest, flying aslant, reaches the wall within the
            // 60 steps.
            var way = new Vector3(random.NextSingle() * 3 - 1.5f, random.NextSingle() - 0.5f, 1).Normalised() * (12 + 50 * random.NextSingle());
            var shell = Shell(new(0, 0, 8 + random.NextSingle()), way);
            var ear = shell.Object.Get<Ear>();
            for (var step = 0; step < 60 && ear.Last.Other == null; step++)
                Frames();
            // The wall is centred at 10 and 0.2 thick, so its near face is at 9.9. The contact
            // must lie on that face and not at the ball's centre.
            Assert.That(ear.Last.Point.Z, Is.EqualTo(9.9f).Within(1e-3), $"shot {i}: {way}");
            Toys.AssertNear(ear.Last.Normal, -Vector3.UnitZ, 1e-3f);
            Toys.AssertNear(ear.Speed, -way, 1e-3f);
            // Removed at once, so that the next shot meets only the wall.
            shell.Object.DestroyNow();
        }
    }

    [GameTest]
    public void A_shell_leaves_its_own_tank_and_hits_the_one_that_comes()
    {
        Toys.Floor();
        var (own, other) = (Toys.Tank(new(0, 0.5f, 0)), Toys.Tank(new(0, 0.5f, 12), 180));
        other.Object.Add(new Ear());
        Frames(3);
        // Empties the journal of what settling wrote, since the comparison below looks at its
        // start.
        Probe.Read();
        var (first, second) = (Shell(new(0, 0.6f, 0.5f), new(0, 0, 30), Layer.TankShellInit), Shell(new(0.5f, 0.6f, 0.5f), new(0, 0, 30)));
        // Both shells start inside their own tank, which reaches to z = 1, and would hit it
        // without this.
        first.Ignore(own);
        second.Ignore(own);
        Toys.Drive(other, 24);
        Assert.That(Probe.Read(), Does.StartWith("tank.touch shell shell.touch tank tank.touch shell shell.touch tank"));
        // The shell flies at 30 m/s and the tank comes at 4 m/s, which makes 34 as the shell hears
        // it.
        Toys.AssertNear(first.Object.Get<Ear>().Speed, new(0, 0, -34), 0.1f, "both speeds count:");
    }

    [GameTest]
    public void A_shell_enters_triggers_that_are_thinner_than_its_step()
    {
        Place(new("curtain", at: new(0, 0, 5.5f)) { new BoxCollider { Size = new(9, 9, 0.1f), IsTrigger = true }, new Ear() });
        // A step is 1.2 m, so the ball stands at 4.8 and then at 6, and touches the curtain at
        // neither place. Enter and exit must come from the path between.
        Shell(default, new(0, 0, 60));
        Frames(10);
        AssertJournal("curtain.enter shell shell.enter curtain curtain.exit shell shell.exit curtain");
    }

    [GameTest]
    public void A_shell_falls_on_a_parabola_and_bounces()
    {
        var shell = Shell(new(0, 50, 0), new(20, 0, 0));
        shell.HasGravity = true;
        Frames(50);
        // The factor 1.02 is 51 / 50: with velocity stepped before position, 50 steps fall that
        // much further than the smooth curve.
        Toys.AssertNear(shell.Object.Position, new(20, 50 - 19 * 1.02f, 0), 0.01f);
        Assert.That(shell.IsAsleep, Is.False);

        Toys.Floor();
        var ball = Shell(new(0, 1, 30), new(0, -30, 30));
        ball.Object.Get<Collider>().Bounciness = 2; // with a floor that has none
        Frames(10);
        // The ball is weightless, so 30 m/s down must come back as exactly 30 up: 2 and 0 together
        // act as 1.
        Toys.AssertNear(ball.Velocity, new(0, 30, 30), 1e-3f);
    }

    [GameTest]
    [TestCase(Layer.TankShell, false)]
    [TestCase(Layer.TankShellInit, false)]
    [TestCase(Layer.Default, true)]
    [TestCase(Layer.Tank, true)]
    [TestCase(Layer.TankBig, true)]
    public void A_wall_against_shells_stops_nothing_else(Layer layer, bool passes)
    {
        Toys.Block(new(0, 0, 2), new(4, 4, 0.2f)).Layer = Layer.ShellBound;
        var flying = Shell(default, new(0, 0, 10), layer);
        // Shell makes projectiles only. The other layers fly as ordinary bodies here, and 30
        // frames at 10 m/s take whatever passes to z = 6.
        flying.IsProjectile = layer is Layer.TankShell or Layer.TankShellInit;
        Frames(30);
        Assert.That(flying.Object.Position.Z > 2, Is.EqualTo(passes));
    }
}
