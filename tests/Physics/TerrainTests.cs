/*
 * Checks terrain made of block cells: merging cells into few boxes, removing single cells, and
 * driving over the seams. Town supplies a repeatable map whose floor cells lie at y = -1, with
 * walls two cells high along the border and pillars on about one inner cell in twelve.
 */
using Cell = Engine.Physics.BlockTerrain.Cell;

namespace Tests.Physics;

public sealed class TerrainTests
{
    /// <summary>A floor with walls and pillars, the same for each seed.</summary>
    static HashSet<Cell> Town(int seed, int size)
    {
        var random = new Random(seed);
        var cells = new HashSet<Cell>();
        for (var x = 0; x < size; x++)
            for (var z = 0; z < size; z++)
            {
                cells.Add(new(x, -1, z));
                if (random.Next(12) == 0 || x == 0 || z == 0 || x == size - 1 || z == size - 1)
                    cells.UnionWith([new(x, 0, z), new(x, 1, z)]);
            }
        return cells;
    }

    [GameTest]
    public void Few_boxes_fill_exactly_the_blocks()
    {
        var town = Town(5, 30);
        var boxes = CellBox.Merge([.. town]);
        // The comparison counts duplicates, so boxes that overlap fail just as gaps do.
        Assert.That(boxes.SelectMany(box => box.Cells), Is.EquivalentTo(town));
        Assert.That(boxes, Has.Count.LessThan(town.Count / 6));
    }

    [GameTest]
    public void Blocks_can_be_broken_out_one_by_one()
    {
        var terrain = new BlockTerrain { CellSize = new(3, 2, 3) };
        Place(new("wall", at: new(100, 0, 0)) { terrain });
        terrain.Add(from x in Enumerable.Range(0, 4) from y in Enumerable.Range(0, 3) select new Cell(x, y, 0));
        Assert.That(terrain.Colliders, Has.Count.EqualTo(1));

        Vector3 from = new(104, 3, -5), ahead = Vector3.UnitZ;
        Assert.That(World.Ray(from, ahead, out _));
        // The ray runs 4 m along the wall and 3 m up. In cells of 3 by 2 that is 4 / 3 and 3 / 2,
        // rounded down to cell (1, 1). No frame follows, so the colliders must change at once.
        terrain.Remove(new(1, 1, 0));
        Assert.That(World.Ray(from, ahead, out _), Is.False);
        // Three metres on is cell (2, 1), which must have stayed when the single box was split.
        Assert.That(World.Ray(from + new Vector3(3, 0, 0), ahead, out _));
    }

    [GameTest]
    public void Tanks_roll_over_blocks_without_a_bump()
    {
        var terrain = new BlockTerrain();
        Place(new("town") { terrain });
        terrain.Add(Town(7, 40));
        var random = new Random(4);
        var tanks = new List<Body>();
        while (tanks.Count < 6)
        {
            var at = new Vector3(random.Next(3, 37), 0.55f, random.Next(3, 37));
            var near = new List<Collider>();
            // The box reaches from 0.1 to 1 in height. It leaves out the floor, which would
            // otherwise rule out every spot, but finds pillars and tanks placed earlier.
            World.FindInBox(at, new(2, 0.9f, 2), Quaternion.Identity, near);
            if (near.Count == 0)
                tanks.Add(Toys.Tank(at));
        }
        var (highest, tilt, way) = (0f, 0f, 0f);
        for (var step = 0; step < 1500; step++)
        {
            foreach (var tank in tanks)
            {
                if (random.Next(60) == 0)
                    tank.Object.Rotation = Space.Turn(0, random.Next(360));
                tank.Move(tank.Object.Forward with { Y = 0 } * 0.08f - Vector3.UnitY * 0.001f);
            }
            // Taken before the frame, so that the distance driven can be added up afterwards.
            var before = tanks.ConvertAll(tank => tank.Object.Position);
            Frames();
            for (var i = 0; i < 6; i++)
            {
                way += Vector3.Distance(before[i], tanks[i].Object.Position);
                highest = Math.Max(highest, tanks[i].Object.Position.Y);
                tilt = Math.Max(tilt, Toys.Tilt(tanks[i].Object));
            }
        }
        // Tanks start at 0.55 and rest at 0.5, so climbing a seam by little more than a centimetre
        // above the start fails.
        Assert.That(highest, Is.LessThan(0.56f));
        Assert.That(tilt, Is.LessThan(4));
        // Six tanks with a free way would cover 6 * 1500 * 0.08 = 720 m. The rest allows for time
        // spent against walls.
        Assert.That(way, Is.GreaterThan(200), "they should not be stuck");
    }
}
