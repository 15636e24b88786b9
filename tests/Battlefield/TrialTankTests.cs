/*
 * Checks tanks, shells, props and the camera by running the scene frame by frame. Many tests call
 * `PutOn`, which builds a map from a picture, keeps it in `map` and has `Add` set a tank in the
 * middle row; then `Drive` holds the stick, or a turret fires at a point in the world. The others
 * load the ProvingGround scene and use keys or an explosion, without `map`. `Add` and `CellOf`
 * read `map`, so `PutOn` has to come first. Expected places rest on cells 3 wide: a wall in cell 3
 * begins at 9.
 */
using Game.Battlefield;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Battlefield.Trial;
using Game.Tanks.E1;

namespace Tests.Battlefield;

public sealed class TrialTankTests
{
    SceneObject map = null!;

    [GameTest]
    public void A_tank_climbs_a_ramp_and_drops_off_the_ledge_upright()
    {
        // The ramp is cell 2 and the raised block cell 3, so the ledge is where cell 4 begins.
        var tank = PutOn("..>1...", cell: 0);
        var (highest, tilt) = (0f, 0f);
        Drive(tank, Vector2.UnitX, 150, () => highest = Math.Max(highest, tank.Object.Position.Y));
        // With the stick let go, the tilt is watched for 50 frames. It is 0 when the tank stands
        // upright and grows as its up axis leans over.
        Drive(tank, default, 50, () => tilt = Math.Max(tilt, 1 - tank.Object.Up.Y));
        Assert.That(highest, Is.InRange(1.95f, 3));
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0).Within(0.05f));
        Assert.That(tilt, Is.LessThan(0.01f));
        Assert.That(CellOf(tank), Is.GreaterThanOrEqualTo(4));
    }

    /// <summary>
    /// The second number is where the tank's front must stop, measured from the map's left edge.
    /// Blocks in cell 3 stop it at 9 and the edge after six cells at 18, but a tree lets it into
    /// the cell, almost to the middle at 10.5.
    /// </summary>
    [GameTest, TestCase("...B...", 9), TestCase("...b...", 9), TestCase("...1...", 9), TestCase("...T...", 10.2f), TestCase("......", 18)]
    public void Walls_trees_and_the_edge_stop_a_tank(string picture, float wall)
    {
        var tank = PutOn(picture, cell: 0);
        Drive(tank, Vector2.UnitX, 200);
        // The point 0.95 ahead of the tank's origin counts as its front.
        Assert.That(map.PointToLocal(tank.Object.PointToWorld(new(0, 0, 0.95f))).X, Is.EqualTo(wall).Within(0.25f));
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.98f));
    }

    /// <summary>As a blast may leave it: its tracks on the wall.</summary>
    [GameTest, TestCase("..b....", -60), TestCase("..b....", -80), TestCase("..1....", -70)]
    public void Nobody_drives_up_a_wall(string picture, float pitch)
    {
        var tank = PutOn(picture, cell: 0);
        // The wall begins at 6, so the tank hangs just before it, 0.9 above the ground. Z 1.5 is
        // the middle of the first row, which looks like the other two.
        tank.Object.Position = map.PointToWorld(new(5.6f, 0.9f, 1.5f));
        tank.Object.Rotation = Space.Turn(pitch, 90);
        var highest = 0f;
        Drive(tank, Vector2.UnitX, 200, () => highest = Math.Max(highest, tank.Object.Position.Y));
        // The tank starts at 0.9, so it may gain less than 0.4 before this fails.
        Assert.That(highest, Is.LessThan(1.3f));
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.95f));
    }

    [GameTest]
    public void The_slope_of_a_pool_throws_nobody_up_the_wall_behind_it()
    {
        Scene.Load("ProvingGround");
        Frames(30);
        var tank = Scene.Find<Player>()!.Object;
        Devices.Press(Key.D);
        Frames(85);
        Devices.Release(Key.D);
        Devices.Press(Key.W);
        // These frames go unchecked because the ramp itself lifts the tank. W stays pressed
        // through the loop below, so the tank keeps pushing all that time.
        Frames(40); // over the ramp, and down again
        for (var i = 0; i < 300; i++)
        {
            Frames();
            Assert.That(tank.Position.Y, Is.LessThan(0.7f), $"frame {i}");
            Assert.That(tank.Up.Y, Is.GreaterThan(0.8f), $"frame {i}");
        }
    }

    [GameTest]
    public void A_tank_wades_slowly_through_a_pool()
    {
        var tank = PutOn("...~~~...", cell: 0);
        // `slowest` starts above the top speed of 8, so that the first speed measured in water
        // replaces it.
        var (lowest, slowest) = (0f, 9f);
        Drive(tank, Vector2.UnitX, 300, () =>
        {
            lowest = Math.Min(lowest, tank.Object.Position.Y);
            // Speeds on dry ground are left out, or the start from rest would count as the
            // slowest.
            slowest = tank.IsInWater ? Math.Min(slowest, tank.Speed) : slowest;
        });
        // The two values need different tolerances, hence the comparer: 0.05 for the depth of -0.7
        // and 0.2 for half the top speed, which is 4.
        Assert.That((lowest, slowest), Is.EqualTo((-0.7f, tank.TopSpeed / 2)).Using<(float, float)>((one, other) =>
            Math.Abs(one.Item1 - other.Item1) < 0.05f && Math.Abs(one.Item2 - other.Item2) < 0.2f));
        Assert.That(CellOf(tank), Is.EqualTo(8));
    }

    /// <summary>
    /// Yaw 0 looks along +Z, where the stick points. At 100 degrees that is already slightly behind
    /// the tank, yet it still goes forwards; at 180 it starts in reverse.
    /// </summary>
    [GameTest, TestCase(0, 1), TestCase(100, 1), TestCase(180, -1)]
    public void A_tank_drives_where_the_stick_points_and_backs_out_if_that_is_behind(float yaw, int way)
    {
        var tank = PutOn("...........", cell: 5, yaw);
        // Twelve frames are few enough to catch the first choice of direction, before the tank has
        // turned round.
        Drive(tank, Vector2.UnitY, 12);
        Assert.That(Math.Sign(tank.Speed), Is.EqualTo(way));
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(0));
        Drive(tank, Vector2.UnitY, 100);
        Assert.That(tank.Object.Forward.Z, Is.GreaterThan(0.99f), "nobody drives backwards for long");
    }

    [GameTest]
    public void A_shell_hits_what_it_was_aimed_at()
    {
        var turret = PutOn("...........", cell: 0).Object.Get<Turret>();
        var hits = new List<Vector3>();
        Shake.Felt += (place, strength) =>
        {
            // Weak shakes are ignored, so that the last entry in `hits` is the place of the latest
            // strong one.
            if (strength > 0.5f)
                hits.Add(place);
        };
        foreach (var aim in new Vector3[] { new(0, 0, 1), new(9, 0, 1), new(4, 0, -1.2f), new(14, 0, 0) })
        {
            turret.Fire(aim);
            Frames(80);
            Assert.That(Vector3.Distance(hits[^1], aim), Is.LessThan(0.25f), $"{hits[^1]} instead of {aim}");
        }
        // One entry for each of the four shots: none of them shook strongly twice.
        Assert.That(hits, Has.Count.EqualTo(4));
    }

    [GameTest]
    public void Shells_push_crates_and_break_them_and_a_new_one_comes()
    {
        var turret = PutOn("...........\n....c......\n...........", cell: 0).Object.Get<Turret>();
        var crate = Scene.Find<Breakable>()!.Object;
        var start = crate.Position;
        turret.Fire(start + new Vector3(0, 0.6f, 0));
        Frames(60);
        Assert.That(crate.Position.X, Is.GreaterThan(start.X + 0.5f));
        // The first shot has moved the crate, so the aim is taken from where it is now.
        turret.Fire(crate.Position + new Vector3(0, 0.6f, 0));
        Frames(60);
        Assert.That(crate.IsDestroyed);
        Frames(800);
        // The old crate is destroyed, so the search finds its successor, which must stand at the
        // first one's starting place.
        var next = Scene.Find<Breakable>()!.Object;
        Assert.That(Vector3.Distance(next.Position, start), Is.LessThan(0.1f));
    }

    [GameTest]
    public void One_barrel_takes_the_others_with_it()
    {
        // The aim is the middle of cell 4 in the middle row, (4.5 * 3, 1.5 * 3), where the first
        // barrel stands. No shot is aimed at the other two.
        PutOn("...........\n....xxx....\n...........", cell: 0).Object.Get<Turret>().Fire(map.PointToWorld(new(13.5f, 0.6f, 4.5f)));
        Frames(90);
        Assert.That(Scene.FindAll<Breakable>(), Is.Empty);
    }

    [GameTest]
    public void A_target_falls_when_it_is_hit_and_gets_up_again()
    {
        var turret = PutOn("...........\n.....t.....\n...........", cell: 0).Object.Get<Turret>();
        var board = Scene.Find<TargetBoard>()!;
        turret.Fire(board.Object.Position + new Vector3(0, 1.2f, 0));
        Frames(40);
        Assert.That(board.IsDown);
        // The ray leaves the muzzle along the way the shot took, and it must meet nothing for 15
        // units while the board is down.
        Assert.That(World.Ray(turret.Muzzle, Vector3.UnitX, out _, length: 15, triggers: false), Is.False, "shells fly over it");
        Frames(250);
        Assert.That(board.IsDown, Is.False);
        Assert.That(board.Hinge.Up.Y, Is.GreaterThan(0.98f));
    }

    [GameTest]
    public void A_tank_that_is_hit_often_burns_and_comes_back()
    {
        var own = PutOn("...........", cell: 0).Object;
        var other = Add(cell: 5, yaw: 90).Object;
        var (home, health) = (other.Position, other.Get<Health>());
        for (var shots = 1; !health.IsGone; shots++)
        {
            // This also ends the loop: if three shots are not enough, the fourth round fails
            // instead of going on forever.
            Assert.That(shots, Is.LessThanOrEqualTo(3));
            own.Get<Turret>().Fire(other.Position + new Vector3(0, 0.5f, 0));
            Frames(60);
        }
        Assert.That(other.Get<Chassis>().IsActive, Is.False);
        Frames(320);
        Assert.That((health.Share, other.Get<Chassis>().IsActive), Is.EqualTo((1, true)));
        Assert.That(Vector3.Distance(other.Position, home), Is.LessThan(0.1f));
    }

    [GameTest]
    public void A_blast_shakes_the_camera_and_it_comes_to_rest()
    {
        Scene.Load("ProvingGround");
        // The camera needs time to settle, since its place after these frames is the reference for
        // both checks below.
        Frames(200);
        var camera = Camera.Main!.Object;
        var (place, farthest) = (camera.Position, 0f);
        // Without damage the player stays whole, and the shake alone is measured.
        Explosions.Blow(Scene.Find<Player>()!.Object.Position + new Vector3(0, 0, 9), damage: 0);
        for (var i = 0; i < 20; i++)
        {
            Frames();
            farthest = Math.Max(farthest, Vector3.Distance(camera.Position, place));
        }
        Frames(100);
        Assert.That(farthest, Is.InRange(0.1f, 1));
        Assert.That(Vector3.Distance(camera.Position, place), Is.LessThan(0.02f));
    }

    [GameTest]
    public void The_proving_ground_survives_a_wild_player([Values(1, 5, 9)] int seed)
    {
        Scene.Load("ProvingGround");
        // One seeded generator feeds both the input and the game's own chance, so an extra draw in
        // either changes the whole run of a seed.
        var chance = new Random(seed);
        Chance.Source = chance.NextDouble;
        Player? player = null;
        var walls = new List<Collider>();
        Key[] keys = [Key.W, Key.A, Key.S, Key.D, Key.Space];
        for (var i = 0; i < 240; i++)
        {
            var key = keys[chance.Next(keys.Length)];
            Devices.Press(key);
            Devices.PointAt(new(chance.Next(1280), chance.Next(720)));
            Devices.Scroll(chance.Next(-1, 2));
            Frames(10);
            player ??= Scene.Find<Player>()!;
            World.FindInSphere(Camera.Main!.Object.Position, 1, walls, Layer.Default, triggers: false);
            // Keys pressed in odd rounds stay down until an even round draws them again, so
            // several can be held at once.
            if (i % 2 == 0)
                Devices.Release(key);
        }
        Assert.That(walls, Is.Empty, "the camera is in a wall");
        var tank = player!.Object;
        // Half the map's size is added because world positions count from the middle of the map,
        // while the lookup counts from its corner.
        Assert.That(ProvingGround.Map[tank.Position + new Vector3(ProvingGround.Map.Size.X, 0, ProvingGround.Map.Size.Y) / 2], Is.Not.EqualTo(MapColumn.Outside));
        Assert.That(tank.Position.Y, Is.GreaterThan(-1));
    }

    /// <summary>A map, three rows of a picture if that has only one, and a tank in the middle.</summary>
    Chassis PutOn(string picture, int cell, float yaw = 90)
    {
        var things = new Dictionary<char, string> { ['c'] = "Props/Crate", ['x'] = "Props/Barrel", ['t'] = "Props/Board" };
        // A single row is repeated above and below, so a tank that strays sideways meets the same
        // ground.
        map = Place(new BattleMap(picture.Contains('\n') ? picture : $"{picture}\n{picture}\n{picture}") { Things = things }.Build());
        return Add(cell, yaw);
    }

    /// <summary>
    /// Puts a tank into the middle row of the map that `PutOn` has built. Cell 5 gives the map
    /// point (16.5, 0, 4.5), and yaw 90 looks along +X. Five frames pass before the caller gets it,
    /// so that it can settle.
    /// </summary>
    Chassis Add(int cell, float yaw = 90)
    {
        var tank = TrialTank.Build("tank", Model.Of<E1Model>(), Color.White, new() { TopSpeed = 8 }, new Idle());
        (tank.LocalPosition, tank.LocalRotation) = (map.PointToWorld(new((cell + 0.5f) * BattleMap.CellSize, 0, 1.5f * BattleMap.CellSize)), Space.Turn(0, yaw));
        Place(tank);
        Frames(5);
        return tank.Get<Chassis>();
    }

    /// <summary>
    /// `after` runs after every single frame, so callers can keep peaks that would be gone at the
    /// end.
    /// </summary>
    static void Drive(Chassis tank, Vector2 way, int steps, Action? after = null)
    {
        for (var i = 0; i < steps; i++)
        {
            tank.Stick = way;
            Frames();
            after?.Invoke();
        }
    }

    /// <summary>
    /// Rounds down rather than towards zero, so a tank just left of the map is in cell -1 and not
    /// in cell 0.
    /// </summary>
    int CellOf(Chassis tank) => (int)MathF.Floor(map.PointToLocal(tank.Object.Position).X / BattleMap.CellSize);

    /// <summary>
    /// Has no behaviour, so it does not compete with the stick that `Drive` sets.
    /// </summary>
    sealed class Idle : Component;
}
