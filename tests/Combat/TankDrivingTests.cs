/*
 * Drives tanks over small maps drawn as text, one character per cell, and checks where they end up
 * and how they stand. DrivingTank puts a tank on such a map; its Drive repeats one order for a
 * number of steps and can run an action along the way, with which the tests gather the highest,
 * lowest or slowest value. The expected numbers rest on 50 steps a second, a speed of 4 metres a
 * second and cells 3 metres wide, so 50 steps make 4 metres.
 */
using Game.Battle.Proving;
using Game.Battlefield.Scenery;
using Tests.Tanks;

namespace Tests.Combat;

public sealed class TankDrivingTests
{
    [GameTest]
    public void On_the_ground_it_goes_at_its_speed_at_once_and_stands_at_once()
    {
        var tank = new DrivingTank("..........");
        var start = tank.Object.Position;
        tank.Drive(Vector2.UnitX, 50);
        Assert.That(tank.Object.Position.X - start.X, Is.EqualTo(4).Within(0.1f));
        Assert.That(tank.Body.IsMoving);
        start = tank.Object.Position;
        tank.Drive(default, 20);
        Assert.That(Vector3.Distance(tank.Object.Position, start), Is.LessThan(0.02f));
        Assert.That(tank.Body.IsMoving, Is.False);
    }

    [GameTest]
    public void A_tank_climbs_a_ramp_and_drops_off_the_ledge_upright()
    {
        // The ramp is cell 2 and the block behind it cell 3, so a tank past 4 cells has left the
        // ledge.
        var tank = new DrivingTank("..>1...");
        var (highest, tilt) = (0f, 0f);
        tank.Drive(Vector2.UnitX, 200, () => highest = Math.Max(highest, tank.Object.Position.Y));
        // Tilt is 0 when upright. It is gathered only in this second drive, so that the lean on
        // the ramp does not count.
        tank.Drive(default, 50, () => tilt = Math.Max(tilt, 1 - tank.Object.Up.Y));
        Assert.That(highest, Is.InRange(1.95f, 3));
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0).Within(0.05f));
        Assert.That(tilt, Is.LessThan(0.01f));
        Assert.That(tank.OnMap.X, Is.GreaterThanOrEqualTo(4 * BattleMap.CellSize));
    }

    [GameTest, TestCase("...B...", 9), TestCase("...b...", 9), TestCase("...1...", 9), TestCase("...T...", 10.2f), TestCase("......", 18)]
    public void Walls_trees_and_the_edge_stop_a_tank(string picture, float wall)
    {
        var tank = new DrivingTank(picture);
        tank.Drive(Vector2.UnitX, 300);
        // The nose is measured, half a length ahead of the centre. A wall in cell 3 stops it at 3
        // * 3 = 9 and the edge after six cells at 18, but a tree lets it 1.2 metres into its cell.
        Assert.That(tank.Map.PointToLocal(tank.Object.PointToWorld(new(0, 0, DrivingTank.Length / 2))).X, Is.EqualTo(wall).Within(0.25f));
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.98f));
    }

    /// <summary>As a blast may leave it: its tracks on the wall.</summary>
    [GameTest, TestCase("..b....", -60), TestCase("..b....", -80), TestCase("..1....", -70)]
    public void Nobody_drives_up_a_wall(string picture, float pitch)
    {
        var tank = new DrivingTank(picture);
        // The wall begins at x = 6, 0.4 metres ahead of this point. Starting 0.9 up, the tank must
        // gain less than 0.4 in height.
        tank.Object.Position = tank.Map.PointToWorld(new(5.6f, 0.9f, 1.5f));
        tank.Object.Rotation = Space.Turn(pitch, 90);
        var highest = 0f;
        tank.Drive(Vector2.UnitX, 200, () => highest = Math.Max(highest, tank.Object.Position.Y));
        Assert.That(highest, Is.LessThan(1.3f));
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.95f));
    }

    [GameTest]
    public void It_wades_through_a_pool_a_little_more_slowly()
    {
        var tank = new DrivingTank("...~~~...");
        var (lowest, slowest) = (0f, 9f);
        tank.Drive(Vector2.UnitX, 300, () => (lowest, slowest) = (Math.Min(lowest, tank.Object.Position.Y), Math.Min(slowest, tank.Body.EndSpeed)));
        Assert.That(lowest, Is.EqualTo(-0.7f).Within(0.05f));
        // This comes to about 3.56. The pool ends at x = 18, so beyond 23 the tank must be out of
        // the water and back at exactly 4.
        Assert.That(slowest, Is.EqualTo(4 * (1 - 0.2f * 0.5f / 0.9f)).Within(0.05f));
        Assert.That((tank.OnMap.X > 23, tank.Body.inWater, tank.Body.EndSpeed), Is.EqualTo((true, false, 4)));
    }

    [GameTest]
    public void It_slides_along_a_wall()
    {
        var tank = new DrivingTank("..........\n..........\nbbbbbbbbbb");
        var start = tank.Object.Position.X;
        tank.Drive(new(1, 1), 100);
        tank.Drive(new(1, -1), 100);
        Assert.That(tank.Object.Position.X - start, Is.GreaterThan(8));
    }

    /// <summary>Where new tanks are tried out, a slope of the pool ends at a wall.</summary>
    [GameTest]
    public void The_slope_of_a_pool_throws_nobody_up_the_wall_behind_it()
    {
        var tank = new DrivingTank(ProvingGround.Map);
        tank.Object.Position = tank.Map.PointToWorld(new(12.5f * BattleMap.CellSize, 0, 8.5f * BattleMap.CellSize));
        tank.Drive(Vector2.UnitX, 155);
        // The limits are checked during the drive, since a tank thrown up the wall could be down
        // again by the end.
        tank.Drive(Vector2.UnitY, 400, () =>
        {
            Assert.That(tank.Object.Position.Y, Is.LessThan(0.7f));
            Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.8f));
        });
    }

    /// <summary>Wherever it drives on a real map, each tank gets out again by itself, and stays on the floor.</summary>
    [GameTest]
    public void No_place_holds_a_tank(
        [ValueSource(typeof(TankField), nameof(TankField.Types))] string type, [Values(5, 13)] int seed)
    {
        var tank = new DrivingTank(ProvingGround.Map, type: type);
        tank.Object.Position = tank.Map.PointToWorld(new(12.5f * BattleMap.CellSize, 0, 8.5f * BattleMap.CellSize));
        var (chance, way, last) = (new Random(seed), Vector2.Zero, Vector3.Zero);
        var (still, onSide) = (0, 0);
        // 300 rounds of 10 steps make a minute of driving, with a new random way every third
        // round. The fixed seeds make a failure repeatable.
        for (var i = 0; i < 300; i++)
        {
            if (i % 3 == 0)
                way = new((float)chance.NextDouble() - 0.5f, (float)chance.NextDouble() - 0.5f);
            tank.Drive(way, 10);
            // Both counters start again at 0 after one good round, so only an unbroken run fails:
            // 25 rounds (5 seconds) nearly still, or 15 rounds (3 seconds) leaning more than about
            // 45 degrees.
            still = Vector3.Distance(last, tank.Object.Position) < 0.2f ? still + 1 : 0;
            onSide = tank.Object.Up.Y < 0.7f ? onSide + 1 : 0;
            last = tank.Object.Position;
            Assert.That(still, Is.LessThan(25), $"it is stuck at {last}");
            Assert.That(onSide, Is.LessThan(15), $"it lies on its side at {last}");
            Assert.That(last.Y, Is.InRange(-1, 2.5f)); // long ones rise as they tip over the edge of a slope
        }
        Assert.That(ProvingGround.Map[tank.OnMap], Is.Not.EqualTo(MapColumn.Outside));
    }
}
