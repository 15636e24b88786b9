/*
 * Checks when the turret under the player's control turns and fires, and at which point it aims.
 * Begin puts a recording turret with its TapTurretController on a tank, under a camera that looks
 * straight down from a height of 20. Input then goes in at a place on the screen, and Shots,
 * LockDir or the journal show the outcome. The last two tests ask GetTurretFirePos directly and
 * work with heights in the scene.
 */
using Game.Combat.Driving;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using Game.Devices.Traps;
using Tests.Ui;

namespace Tests.Combat.Driving;

public class TapTurretControllerTests
{
    static readonly Vector2 Middle = Screen.UsualSize / 2;

    [GameTest]
    public void A_tap_fires_if_the_gun_is_loaded_and_the_battle_runs()
    {
        var turret = Begin(new TestTurret());
        Tap();
        turret.IsLoaded = false;
        Tap();
        turret.IsLoaded = true;
        BaseTurretController.turretControllerTrigger = false;
        Tap();
        Assert.That(turret.Shots, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void What_is_meant_for_a_button_is_no_shot([Values] bool isHeard, [Values(0, 1)] int finger)
    {
        // The button covers the place that is tapped. The shot must be refused for mouse and touch
        // alike, even if gestures reach through the screen.
        var turret = Begin(new TestTurret());
        Gestures.ReachThrough = isHeard;
        UiPlay.Canvas().Add(new UiObject("button", size: new(90, 40)) { new Button() });
        Tap(finger);
        Assert.That(turret.Shots, Is.Empty);
    }

    [GameTest]
    public void The_turret_looks_where_the_mouse_is_and_fires_while_its_button_is_held()
    {
        var turret = Begin(new TestTurret());
        Place(new("ground") { new BoxCollider { Size = new(40, 2, 40) } });
        InputDevices.PointAt(Middle + new Vector2(200, 0));
        Frames(2);
        // Pointing alone turns the turret towards the mouse but fires nothing.
        Assert.That((turret.LockDir.X > 1, turret.Shots.Count), Is.EqualTo((true, 0)));
        InputDevices.TouchDown(0, Middle);
        Frames(3);
        Assert.That(turret.Shots, Has.Count.EqualTo(4).Or.Count.EqualTo(3), "at once, and on");
        InputDevices.TouchUp(0, Middle);
        Frames();
        // Cleared after the button is up, so that the 30 frames would show a late shot, such as
        // one from a tap recognised afterwards.
        turret.Shots.Clear();
        Frames(30);
        Assert.That(turret.Shots, Is.Empty);
        InputDevices.Press(Key.Space);
        Frames(2);
        // The space bar fires once a frame as long as the turret says it is loaded. It stays
        // pressed below, so only the dialog can end the shooting.
        Assert.That(turret.Shots, Has.Count.EqualTo(2));
        Template.Make("System/Dialogs");
        AlertView.ShowAlertView("Wait");
        Frames(5);
        Assert.That(turret.Shots, Has.Count.EqualTo(2), "not while the game asks something");
    }

    [GameTest]
    public void Keys_that_are_pressed_during_a_pause_mean_no_shot_and_no_skill()
    {
        var turret = Begin(new TestTurret());
        turret.TankBody!.Object.Add(new JoyStickController());
        Frames();
        Time.Scale = 0;
        InputDevices.PointAt(Middle + new Vector2(200, 0));
        InputDevices.Press(Key.Space);
        InputDevices.Press(Key.Q);
        Frames(3);
        // Frames still run while time stands still, so the controller has to ignore the input
        // itself. The turret keeps its first direction as well.
        Assert.That((turret.Shots.Count, turret.LockDir, Probe.Read()), Is.EqualTo((0, Vector3.UnitZ, "")));
        Time.Scale = 1;
        Frames();
        // The space bar is still held, and the first frame after the pause fires.
        Assert.That(turret.Shots, Is.Not.Empty);
    }

    [GameTest]
    public void Some_turrets_take_every_tap_themselves()
    {
        // Not loaded, and yet both taps must arrive: such a turret decides for itself what a tap
        // means.
        var complex = Begin(new EagerTurret { IsLoaded = false });
        Tap();
        Tap(finger: 0);
        Assert.That(complex.Shots, Has.Count.EqualTo(2));
        complex.IsLoaded = true;
        InputDevices.TouchDown(0, Middle);
        Frames(50);
        InputDevices.TouchUp(0, Middle);
        Frames();
        Assert.That(complex.Shots, Has.Count.GreaterThan(20), "whoever holds the button fires on with these too");
        // The old turret goes first, so that its controller does not answer the next tap too.
        complex.Object.DestroyNow();
        Begin(new TapTurret());
        Tap();
        AssertJournal($"tap@{Middle.X}");
    }

    [GameTest]
    public void The_aim_depends_on_what_is_pointed_at()
    {
        var turret = Begin(new TestTurret());
        turret.Object.Position = new(0, 1.5f, 0);
        AssertAim(1.5f, "the sky, at the height of the gun");
        // The block is 5 high around the origin, so its top is at 2.5. The gun at 1.5 is lower and
        // fires level into it.
        AssertAim(1.5f, "a block that breaks, below its top", new Block { breakable = true }, new BoxCollider { Size = new(2, 5, 2) });
        // This one does not break, so the turret's own rule holds: the top at 2.5 plus 0.5.
        AssertAim(3, "a block that stands", new Block(), new BoxCollider { Size = new(2, 5, 2) });
        // The top at 0.1 is below the gun, so a level shot would pass over the block. The turret's
        // rule gives 0.1 + 0.5.
        AssertAim(0.6f, "a low block", new Block { breakable = true }, new BoxCollider { Size = new(2, 0.2f, 2) });
        // The surface is at 0.5 and the aim only 0.1 above it, not the half metre of the turret.
        AssertAim(0.6f, "water, a little above it", Layer.Water, new BoxCollider { Size = new(2, 1, 2), IsTrigger = true });
        // The aim is 0.15 below the top at 0.5. Half a metre more would carry the shot over the
        // trap.
        AssertAim(0.35f, "a mousetrap, not over it", new NetObject(), new NetAntiTankMain(), new BoxCollider { Size = new(2, 1, 2), IsTrigger = true });

        void AssertAim(float height, string what, params object[] parts)
        {
            var thing = new SceneObject("thing");
            foreach (var part in parts)
                if (part is Layer layer)
                    thing.Layer = layer;
                else
                    thing.Add((Component)part);
            Place(thing);
            Frames();
            Assert.That(TapTurretController.GetTurretFirePos(turret, Middle).Y, Is.EqualTo(height).Within(0.01f), what);
            // Removed before the next case, or it would still lie under the pointer.
            thing.DestroyNow();
        }
    }

    /// <summary>On a table, most shots that miss an enemy at its edge are such.</summary>
    [GameTest]
    public void Who_points_at_the_floor_behind_the_edge_of_a_table_fires_over_the_edge()
    {
        var turret = Begin(new TestTurret());
        turret.Object.Position = new(0, 1, 0);
        Place(new("table", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(12, 1, 12) } });
        Place(new("floor", at: new(0, -5.5f, 0)) { new BoxCollider { Size = new(90, 1, 90) } });
        Frames();
        // Seen from the camera, the line to this point passes the height of the table at x = 8 *
        // 20 / 25 = 6.4, just outside its edge at 6, so the pointer is on the floor.
        var seen = Camera.Main!.ToScreen(new(8, -5, 0));
        var place = TapTurretController.GetTurretFirePos(turret, new(seen.X, seen.Y));
        // From the gun at x = 0 the line to the floor would meet the table at about 1.4, so the
        // aim stays at the gun's height, beyond 4 on the same side.
        Assert.That((place.Y, place.X > 4), Is.EqualTo((1f, true)));
        // From 5.9 the line crosses the table's height at about 6.3, past the edge, so the floor
        // itself becomes the target.
        turret.Object.Position = new(5.9f, 1, 0);
        Assert.That(TapTurretController.GetTurretFirePos(turret, new(seen.X, seen.Y)).Y, Is.LessThan(-3), "at the edge he can hit the floor");
    }

    static T Begin<T>(T turret) where T : TestTurret
    {
        var tank = ControlledTank.Put().Object;
        tank.Add(new SceneObject("turret") { turret, new TapTurretController() });
        // A test may call Begin twice, and the second call must use the camera that is there.
        if (Camera.Main == null)
            Place(new("camera", at: new(0, 20, 0), turn: new(90, 0, 0)) { new Camera() });
        Frames();
        return turret;
    }

    static void Tap(int finger = 1)
    {
        InputDevices.TouchDown(finger, Middle);
        Frames();
        InputDevices.TouchUp(finger, Middle);
        // The long wait lets a tap be recognised and its shot fall before the next step.
        Frames(30);
    }

    sealed class Block : VComponent, IBlock
    {
        public bool breakable { get; init; }
    }
}
