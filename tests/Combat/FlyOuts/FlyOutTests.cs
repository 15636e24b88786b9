/*
 * Follows a tank part that flies to a place, stays there and returns to its mount, and checks what
 * hiding, death and removal of the tank do to it. Put builds the tank, the part, a drone and a
 * bush before a test starts a flight. TestFlyOut writes a word to the journal at the stages of the
 * flight, and AssertJournal compares the words that came since the last look. The way out takes
 * about 50 frames and the part is home before frame 305, which the frame counts in the tests rest
 * on.
 */
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.FlyOuts;
using Game.Combat.Paints;
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Combat.FlyOuts;

public sealed class FlyOutTests
{
    SceneObject tank = null!, bush = null!;
    TestFlyOut control = null!;
    TestDrone drone = null!;
    TankFlyOutObject part = null!;

    [GameTest]
    public void A_part_flies_out_stays_and_comes_home()
    {
        Put();
        control.OpenFlyOutSystem(new(0, 5, 10));
        Frames(25);
        // Moved in mid-flight to show that the target stays fixed in the world, while the way home
        // leads to the mount's new place, (3, 1, 0).
        tank.Position = new(3, 0, 0);
        AssertJournal("out");
        Assert.That((control.CtrlState, part.Object.Position), Is.EqualTo((TankFlyOutCtrl.State.FlyOut, new Vector3(0, 3, 5))).Using<(TankFlyOutCtrl.State, Vector3)>(IsNear));
        Frames(30);
        Assert.That((control.CtrlState, part.Object.Position), Is.EqualTo((TankFlyOutCtrl.State.AtTargetPlace, new Vector3(0, 5, 10))).Using<(TankFlyOutCtrl.State, Vector3)>(IsNear));
        Frames(200);
        AssertJournal("there back");
        Frames(50);
        AssertJournal("home");
        Assert.That((control.CtrlState, part.Object.Position), Is.EqualTo((TankFlyOutCtrl.State.Idle, new Vector3(3, 1, 0))).Using<(TankFlyOutCtrl.State, Vector3)>(IsNear));
        Assert.That(part.Object.Parent!.Name, Is.EqualTo("mount"));
    }

    [GameTest]
    public void Only_what_is_on_the_tank_hides_with_it()
    {
        Put();
        control.OpenFlyOutSystem(new(0, 5, 10));
        drone.Object.Detach();
        drone.OnFlyOut();
        Frames(100);
        // Thirty wide, the bush also covers the part at z = 10, yet that one keeps showing because
        // it is off the tank.
        bush.LocalScale = new(30);
        Frames(20);
        Assert.That((Shows(tank.Part("hull")), Shows(part.Object), Shows(drone.Object)), Is.EqualTo((false, true, true)));
        drone.Object.SetParent(tank);
        drone.OnFlyBack();
        Frames(220);
        Assert.That((Shows(part.Object), Shows(drone.Object)), Is.EqualTo((false, false)), "back home");
        bush.LocalScale = default;
        Frames(20);
        Assert.That((Shows(part.Object), Shows(drone.Object)), Is.EqualTo((true, true)));
    }

    /// <summary>
    /// After 100 frames the part is at its target, after 330 it is back on the mount, and with 0 it
    /// never left.
    /// </summary>
    [GameTest, TestCase(100, true), TestCase(0, false), TestCase(330, false)]
    public void A_part_that_is_away_is_lost_with_its_tank(int frames, bool isLost)
    {
        Put();
        if (frames > 0)
            control.OpenFlyOutSystem(new(0, 5, 10));
        Frames(frames);
        tank.Get<PlainTank>().SerApplyDead(DeadType.DrownDead);
        Frames(20);
        Assert.That(part.IsDestroyed, Is.EqualTo(isLost));
        AssertJournal(isLost ? "out there" : frames > 0 ? "out there back home" : "");
    }

    [GameTest]
    public void A_part_that_is_away_goes_with_a_tank_that_is_removed_alive()
    {
        Put();
        control.OpenFlyOutSystem(new(0, 5, 10));
        Frames(100);
        tank.Destroy();
        Frames(2);
        Assert.That(part.IsDestroyed);
    }

    void Put()
    {
        new MemoryNet().Join();
        Network.StartServer();
        // Scaled to nothing, the bush hides nobody until a test makes it grow.
        Place(new("bushes") { new BushReginController(), new("bush", out bush, scale: new(0)) });
        part = new();
        tank = Place(new("tank")
        {
            new NetObject(),
            new PlainTank(),
            new DeadController(),
            new HealthColor(),
            new TestFlyOut { flyOutObject = part }.As(out control),
            new("hull") { View() },
            new("mount", at: new(0, 1, 0)) { new("pillar") { part, View() } },
            new("drone") { new TestDrone().As(out drone), View() },
        });
        Frames(2);
        Probe.Read();
    }

    static ModelView View() => new() { Shape = new Mesh() };

    static bool Shows(SceneObject thing) => thing.Get<ModelView>().IsEnabled;

    /// <summary>
    /// States must match exactly; places may differ by 0.35, about one and a half frames of a
    /// flight that covers 5.4 in 25 frames.
    /// </summary>
    static bool IsNear((TankFlyOutCtrl.State, Vector3) one, (TankFlyOutCtrl.State, Vector3) other) =>
        one.Item1 == other.Item1 && Vector3.Distance(one.Item2, other.Item2) < 0.35f;
}

sealed class TestDrone : TankSubObject;

sealed class TestFlyOut : TankFlyOutCtrl
{
    protected override void OnStartFlyOut() => Probe.Write("out");
    protected override void OnFlyToTarget() => Probe.Write("there");
    protected override void OnStartFlyBack() => Probe.Write("back");
    protected override void OnFlyBack() => Probe.Write("home");
}
