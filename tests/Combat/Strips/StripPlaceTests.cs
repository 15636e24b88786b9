/*
 * Checks where health strips end up, on the screen or in the scene, when they are hidden, and how
 * they make way for screen edges, displays, tanks and one another. Each test opens its own
 * StripStage, puts tanks in it, lets frames or seconds pass and then reads the strip that StripOf
 * finds for a tank. Spot is a place in pixels, while Aside and Lift are shifts in units, which
 * Unit turns into pixels. A stage without a turn looks straight down from 10 metres above the
 * origin, so that x and z times 100 are pixels from the centre of the screen.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;
using Game.Tanks.Kit;
using static Tests.Combat.Strips.StripStage;

namespace Tests.Combat.Strips;

public class StripPlaceTests
{
    /// <summary>Lies in the scene, a metre to the right.</summary>
    [Resource($"HealthStrips/{nameof(OffsetStrip)}")]
    sealed class OffsetStrip : Template
    {
        /// <summary>
        /// Tests choose this strip by putting its name into tank.Strip within setUp, which runs
        /// before the tank is spawned.
        /// </summary>
        protected override SceneObject Build(string name) =>
            StripRecipe.Build(name, static parts => new HealthStrip { Parts = parts, is3DUI = true, pos3dOffset = Vector3.UnitX, scaleDis = CameraZoom.Usual });
    }

    [GameTest]
    public void It_hangs_over_its_tank_on_the_screen_and_not_when_that_is_behind_the_camera()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2, at: new(2, 0, -1));
        // No frame is asked for here, as stage.Tank has already run one: 2 metres right and 1 down
        // are 200 and -100 pixels from the centre.
        Assert.That(StripOf(tank).Object.Position, Is.EqualTo(new Vector3(Screen.Size / 2 + new Vector2(200, -100), 0)));
        // The camera hangs at a height of 10, so a tank at 20 is behind it, though its x and z are
        // the same.
        tank.Object.Position = new(2, 20, -1);
        stage.Frames();
        Assert.That(StripOf(tank).IsSeen, Is.False);
    }

    /// <param name="height">Units of one strip.</param>
    [GameTest]
    [TestCase("Ann", 51)]
    [TestCase("", 24)]
    public void Strips_side_by_side_make_room_for_each_other_and_the_player_s_stays(string name, float height)
    {
        using var stage = new StripStage();
        // Only the tank at 0 is on team 1. Its neighbours stand 50 pixels to either side of it,
        // and the last one 300 pixels away, out of reach.
        var tanks = new[] { 0f, 0.5f, -0.5f, 3 }.Select(x => stage.Tank(team: x == 0 ? 1 : 2, at: new(x, 0, 0.1f), setUp: tank => tank.nickName = name)).ToArray();
        stage.Drive(tanks[0]);
        stage.Seconds(1.5f);
        var heights = tanks.Select(tank => StripOf(tank).Lift).ToArray();
        Assert.That((heights[0], heights[3]), Is.EqualTo((0f, 0f)), "his own, and who stands apart");
        // Sorted, because either neighbour may be the one that goes higher. With "Ann" they rise
        // by 51 and 102, with an empty name by 51 and 75: the first step clears the player's
        // strip, the second the other neighbour's.
        Assert.That(heights[1..3].Order(), Is.EqualTo(new[] { 51, 51 + height }).Within(0.5f), "his own has gauges");
    }

    /// <summary>In pixels from the upper right corner of the screen: where the tank is, where its strip, and whether that is seen.</summary>
    [GameTest]
    [TestCase(-300, -200, -300, -200, true)]
    [TestCase(-300, -50, -300, -105, true)]
    [TestCase(-300, 0, -300, -105, true)]
    [TestCase(-20, -200, -56, -200, true)]
    [TestCase(20, -200, -56, -200, true)]
    [TestCase(60, -200, -56, -200, false)]
    [TestCase(-300, 150, -300, -105, false)]
    [TestCase(-300, -900, -300, -825, false)]
    public void It_leaves_the_screen_only_when_its_tank_does(int x, int y, int shownX, int shownY, bool isSeen)
    {
        // Turns pixels from the corner into metres from the centre, where the camera looks: x =
        // -300 lies half a screen less 300 pixels to the right, divided by 100.
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2, at: new Vector3(Screen.Size.X / 2 + x, 0, Screen.Size.Y / 2 + y) / 100);
        // Spot is held inside the screen even while the strip is hidden, so both are compared. At
        // the right edge it stops 56 pixels from the border: a tank 20 pixels outside still shows
        // its strip there, one 60 pixels outside does not.
        Assert.That((Vector2.Round(StripOf(tank).Spot - Screen.Size), StripOf(tank).IsSeen), Is.EqualTo((new Vector2(shownX, shownY), isSeen)));
    }

    /// <summary>The display is 400 pixels wide and 60 high, near the upper right corner; of one that has faded, nothing can be seen.</summary>
    [GameTest]
    [TestCase(-100, -150, 0, -1, Description = "above it a strip would be squeezed in")]
    [TestCase(-468, -150, -1, 0, Description = "it only touches the display")]
    [TestCase(-100, -300, 0, 0), TestCase(-600, -150, 0, 0)]
    public void No_strip_lies_under_a_display_that_keeps_it_off(int x, int y, int aside, int up)
    {
        using var stage = new StripStage();
        Place(new UiObject("canvas")
        {
            new Canvas(),
            new KeepsStripsOff(),
            new UiObject("displays", Anchor.Fill)
            {
                new UiObject("display", Anchor.TopRight, at: new(-20, -45), size: new(400, 60)) { new Icon("bolt") { IsEnabled = false }, new Panel() },
                new UiObject("faded", Anchor.TopRight, size: new(1000, 400)) { new UiGroup { Alpha = 0 }, new Panel() },
            },
        });
        var strip = StripOf(stage.Tank(team: 2, at: new Vector3(Screen.Size.X / 2 + x, 0, Screen.Size.Y / 2 + y) / 100));
        stage.Seconds(1.5f);
        // The shift is in units and must be multiplied by Unit before it is added to the pixels of
        // Spot.
        var place = strip.PlaceAt(strip.Spot + new Vector2(strip.Aside, strip.Lift) * strip.Unit);
        // Rounded before the sign is taken, so that a remnant of less than half a unit counts as
        // no shift.
        Assert.That((Math.Sign(MathF.Round(strip.Aside)), Math.Sign(MathF.Round(strip.Lift))), Is.EqualTo((aside, up)));
        // Clear of the display means wholly below its lower edge (45 + 60 = 105) or wholly left of
        // its left edge (20 + 400 = 420).
        Assert.That(place.Max.Y < Screen.Size.Y - 105 || place.Max.X < Screen.Size.X - 420);
    }

    /// <summary>One enemy is near, one far away, and of one only a part is in the picture.</summary>
    [GameTest]
    public void Who_is_far_away_has_a_small_strip_until_he_is_hit_or_pointed_at()
    {
        using var stage = new StripStage();
        stage.Drive(stage.Tank(team: 1));
        // Half the screen in metres: half of the pixels, at 100 to the metre.
        var corner = Screen.Size / 200;
        // The second stands 60 pixels inside the corner both ways. The third has its centre just 5
        // pixels inside the right edge.
        var tanks = new[] { new Vector3(3, 0, 1), new(corner.X - 0.6f, 0, corner.Y - 0.6f), new(corner.X - 0.05f, 0, -1) }.Select(place => stage.Tank(team: 2, place)).ToArray();
        stage.Seconds(0.5f);
        Assert.That(Details(), Is.EqualTo("1 0 hidden"));
        foreach (var tank in tanks)
            tank.SerSendFinalDamage(new() { pDamage = 1, reduceHp = 1, endHP = 2000 }, null);
        stage.Seconds(0.5f);
        Assert.That(Details(), Is.EqualTo("1 1 1"));
        // Being hit counts for a while only: it still shows after half a second and is over two
        // seconds later.
        stage.Seconds(2);
        Assert.That(Details(), Is.EqualTo("1 0 hidden"));
        // The pointer need not meet the tank's centre, which is 60 pixels from both edges: this is
        // 10 pixels to the left of it and 20 above.
        InputDevices.PointAt(Screen.Size - new Vector2(70, 40));
        stage.Seconds(0.5f);
        Assert.That(Details(), Is.EqualTo("1 1 hidden"));

        // Detail is compared as text, so it must have arrived at exactly 0 or 1 when this is
        // called.
        string Details() => string.Join(' ', tanks.Select(static tank => StripOf(tank) is { IsSeen: true } strip ? $"{strip.Detail}" : "hidden"));
    }

    [GameTest]
    public void No_strip_lies_over_the_player_s_own_tank()
    {
        using var stage = new StripStage();
        var own = stage.Tank(team: 1);
        stage.Drive(own);
        var strip = StripOf(stage.Tank(team: 1, at: new(0.3f, 0, -1)));
        stage.Seconds(1);
        var (place, tank) = (strip.PlaceAt(strip.Spot + new Vector2(strip.Aside, strip.Lift) * strip.Unit), StripOf(own).TankPlace);
        // The strip may lie to the right of the player's tank or above it, with one pixel of
        // tolerance. To the left or below would fail as well.
        Assert.That(place.Min.X >= tank.Max.X - 1 || place.Min.Y >= tank.Max.Y - 1, $"{place} {tank}");
    }

    [GameTest]
    public void Nobody_waits_for_the_strips_of_tanks_that_are_suddenly_far_outside()
    {
        using var stage = new StripStage();
        var tanks = new[] { stage.Tank(team: 1), stage.Tank(team: 2) };
        stage.Drive(tanks[0]);
        // At 100 pixels to the metre this is a thousand million pixels below the screen. The
        // frames that follow have to come to an end all the same, and even the player's own strip
        // is hidden.
        foreach (var tank in tanks)
            tank.Object.Position = new(0, 0, -1e7f);
        stage.Seconds(0.5f);
        Assert.That(tanks.Select(static tank => StripOf(tank).IsSeen), Has.None.True);
    }

    [GameTest]
    public void Where_the_screen_ends_strips_make_room_downwards()
    {
        using var stage = new StripStage();
        // 120 pixels below the upper edge. As a strip stops 105 pixels below it, this one could
        // rise by 15 and the next, which stands 10 pixels higher, by 5: too little to pass each
        // other, so the upper one goes down.
        var top = Screen.Size.Y / 200 - 1.2f;
        var tanks = new[] { 0f, 0.1f }.Select(x => stage.Tank(team: 2, at: new(x, 0, top + x))).ToArray();
        stage.Seconds(1.5f);
        Assert.That(tanks.Select(tank => MathF.Round(StripOf(tank).Lift)), Is.EqualTo(new[] { 0, -64 }));
    }

    [GameTest]
    public void In_the_scene_it_lies_flat_with_its_head_away_from_the_player()
    {
        using var stage = new StripStage(turn: 90);
        var strip = StripOf(stage.Tank(team: 2, at: new(3, 1, 2), setUp: tank => tank.Strip = nameof(OffsetStrip))).Object;
        // With a turn of 90 degrees the camera looks along x, so its right is -z: the offset of
        // one metre takes the strip from z = 2 to z = 1.
        AssertAre((strip.Position, new(3, 1, 1)), (strip.Forward, -Vector3.UnitY), (strip.Up, Vector3.UnitX));
    }

    /// <summary>From the side of a missile, half as far away as usual: there it is half as large, and rises by half a metre.</summary>
    [GameTest]
    public void In_the_scene_it_stands_up_before_a_camera_that_flies()
    {
        using var stage = new StripStage(turn: 90);
        var strip = StripOf(stage.Tank(team: 2, at: new(3, 1, 2), setUp: tank => tank.Strip = nameof(OffsetStrip))).Object;
        // Taken before the camera leaves, as the later size is measured against it.
        var size = strip.Scale.X;
        CameraController.instance!.SetIsolateState(Place(new("missile", at: new(3, 1, 2 - CameraZoom.Usual / 2))), 0.5f);
        stage.Seconds(0.25f);
        // The tolerance is wide because this is a moment in the middle of the turn; the exact pose
        // is checked half a second later.
        Assert.That((strip.Forward.Y, strip.Forward.Z), Is.EqualTo((-0.9f, 0.2f)).Within(0.3f), "on its way");
        stage.Seconds(0.5f);
        AssertAre((strip.Position, new(3, 1.5f, 2)), (strip.Forward, Vector3.UnitZ), (strip.Up, Vector3.UnitY));
        Assert.That(strip.Scale.X, Is.EqualTo(size / 2).Within(1e-4f));
    }

    [GameTest]
    public void Other_views_take_all_of_them_out_of_sight([Values(null, nameof(OffsetStrip))] string? kind)
    {
        using var stage = new StripStage();
        // The UiGroup sits on the strip's parent, so its Alpha goes for whatever hangs there. A
        // kind of null leaves the tank its usual strip.
        var ground = StripOf(stage.Tank(team: 2, setUp: tank => tank.Strip = kind)).Object.Parent!.Find<UiGroup>()!;
        Assert.That(ground.Alpha, Is.EqualTo(1));
        GameCanvas3DController.Instance!.Play(false);
        stage.Seconds(0.3f);
        Assert.That(ground.Alpha, Is.Zero);
        GameCanvas3DController.Instance.Play(true);
        stage.Seconds(0.3f);
        Assert.That(ground.Alpha, Is.EqualTo(1));
    }

    [GameTest]
    public void Above_a_long_tank_it_hangs_half_a_length_higher_from_wherever_one_looks([Values(90, 65, 0)] float pitch)
    {
        using var stage = new StripStage();
        var camera = Camera.Main!.Object;
        camera.Rotation = Space.Turn(pitch, 0);
        // Straight ahead of the camera at each pitch, so that the tank is in the centre of the
        // screen and Spot shows nothing but the rise: 100 pixels, one metre, for all three.
        var tank = stage.Tank(team: 2, at: camera.Position + camera.Forward * 5, more: new("place") { new HPProxy(), new StripPlace { TankLength = 3.9f, TankHeight = 1 } });
        stage.Frames();
        Assert.That(StripOf(tank).Spot.Y - Screen.Size.Y / 2, Is.EqualTo(100).Within(1));
    }

    [GameTest]
    public void It_follows_a_place_of_its_own_that_can_glide_away_and_back()
    {
        using var stage = new StripStage();
        var proxy = new HPProxy { offset = new(0, 0, 2), duration = 1 };
        var tank = stage.Tank(team: 2, setUp: null, more: new("place", at: new(1, 0, 0)) { proxy });
        // The strip hangs at the object with the HPProxy, one metre beside the tank, and not at
        // the tank itself.
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 0)));
        proxy.GoToTarget(true);
        stage.Seconds(0.5f);
        Assert.That(Place().Y, Is.EqualTo(100).Within(8));
        stage.Seconds(1);
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 200)));
        proxy.GoToTarget(false);
        stage.Seconds(0.25f);
        // At an even speed a quarter of the way back would be 150. The range lies above that,
        // since the glide starts slowly.
        Assert.That(Place().Y, Is.InRange(150, 190));
        stage.Seconds(1);
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 0)));

        // Hides the Place that puts objects into the scene, which cannot be called by its plain
        // name in this test.
        Vector2 Place() => Vector2.Round(StripOf(tank).Spot - Screen.Size / 2);
    }

    [GameTest]
    public void While_nothing_happens_it_makes_no_garbage([Values(null, nameof(OffsetStrip))] string? kind)
    {
        using var stage = new StripStage();
        for (var i = 0; i < 6; i++)
            stage.Tank(team: 1 + i % 2, at: new(i * 0.4f, 0, 0), setUp: tank => tank.Strip = kind);
        stage.Drive(stage.Tank(team: 1));
        // Strips that still glide or fade are not at rest, so the measuring waits until they have
        // settled.
        stage.Seconds(2);
        var with = Garbage();
        foreach (var strip in Scene.FindAll<HealthStrip>())
            strip.Object.Destroy();
        stage.Frames(2);
        // What the rest of the battle allocates is in both figures and cancels out. 1000 bytes in
        // 100 frames are 10 a frame for seven strips, less than a single object would take.
        Assert.That(with - Garbage(), Is.LessThan(1000));

        // The least of some rounds: now and then a list grows, or the runtime keeps something for itself.
        long Garbage()
        {
            var least = long.MaxValue;
            for (var round = 0; round < 5; round++)
            {
                // Counts this thread alone, so work that a frame hands to other threads would go
                // unnoticed.
                var before = GC.GetAllocatedBytesForCurrentThread();
                stage.Frames(100);
                least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            return least;
        }
    }

    /// <summary>
    /// Directions are compared like places, by the distance between their tips, so that rounding in
    /// the turns does no harm.
    /// </summary>
    static void AssertAre(params (Vector3 Is, Vector3 Wanted)[] pairs)
    {
        foreach (var (found, wanted) in pairs)
            Assert.That(Vector3.Distance(found, wanted), Is.LessThan(0.01f), $"{found} and not {wanted}");
    }
}
