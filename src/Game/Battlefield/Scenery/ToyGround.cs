namespace Game.Battlefield.Scenery;

/// <summary>
/// A battlefield built of toys, in the place of earth and stone: each height and each wall of the map is a thing as large as the cells that
/// belong together. Derive from it, draw the things, and give it to <see cref="Theme.Draw"/>. The blocks below stay the same.
/// </summary>
public abstract class ToyGround(BattleMap map) : Model
{
    protected const float Cell = BattleMap.CellSize, Block = BattleMap.BlockHeight;

    /// <summary>A wall, or a height that one can drive on.</summary>
    /// <param name="Stuff">Of what it would be made in a landscape; grass if one can drive on it.</param>
    /// <param name="Size">In metres. Its longer side is x.</param>
    /// <param name="Place">Of its middle on the map, from 0 to 1.</param>
    /// <param name="Seed">The same for both of a pair that lie opposite each other.</param>
    /// <param name="IsEdge">Whether it is a part of the wall around the map.</param>
    /// <param name="Upright">By how many degrees a picture on it is turned, so that players see it upright.</param>
    protected readonly record struct Thing(Stuff Stuff, Vector3 Size, Vector2 Place, int Seed, bool IsEdge, float Upright);

    readonly record struct Part(Stuff Stuff, float From, float To);

    protected BattleMap Map => map;
    protected override Baking Baking => Baking.Scenery;

    /// <summary>How many cells a thing may be long.</summary>
    protected virtual int LongestOf(Stuff stuff) => 4;

    /// <summary>A cell of the open field.</summary>
    /// <param name="pen">In its middle.</param>
    protected abstract void DrawFloor(Pen pen, int x, int z);

    /// <param name="pen">In the middle of its foot.</param>
    protected abstract void DrawThing(Pen pen, Thing thing);

    /// <summary>The room in which all this lies, and the landmark.</summary>
    /// <param name="pen">In the middle of the map.</param>
    protected abstract void DrawRoom(Pen pen);

    /// <summary>A ramp that fills its cell, and leads up ahead.</summary>
    /// <param name="pen">In the middle of its foot.</param>
    protected abstract void DrawRamp(Pen pen, int seed);

    /// <summary>What grows or lies about. It fills as much room as the plant does elsewhere: tanks hide in thickets, and cannot drive through trees and boulders.</summary>
    /// <param name="pen">In the middle of its foot, turned as it likes.</param>
    private protected virtual void DrawPlant(Pen pen, Plant plant) => pen.Grow(plant, map.Theme);

    protected sealed override void Draw(Pen pen)
    {
        for (var z = 0; z < map.Depth; z++)
            for (var x = 0; x < map.Width; x++)
            {
                var column = map[x, z];
                if (HasFloor(x, z))
                    DrawFloor(pen.At(UnderWalls(x, z) * Matrix4x4.CreateTranslation(map.PlaceOn(x, z))), x, z);
                if (column.Slope != default)
                    DrawRamp(pen.At(map.PlaceOn(x, z), turn: new(0, float.RadiansToDegrees(MathF.Atan2(column.Slope.X, column.Slope.Y)), 0)), x * 7 + z * 3);
            }
        var things = pen.Piece("things");
        foreach (var (thing, middle, yaw) in Things())
            DrawThing(things.At(middle, turn: new(0, yaw, 0)), thing);
        DrawRoom(pen.Piece("room").At(map.Size.X / 2, 0, map.Size.Y / 2));
        var plants = pen.Piece("plants");
        foreach (var plant in map.Plants)
            DrawPlant(plants.At(plant), plant);
    }

    /// <summary>Pens for what both teams find beside their starts: the first for team 1, to whose left x is less than 0.</summary>
    /// <param name="pen">In the middle of the map.</param>
    protected static Pen[] ForBothTeams(Pen pen) => [pen, pen.At(default, turn: new(0, 180, 0))];

    /// <summary>The wedge of a ramp.</summary>
    protected static void Wedge(Pen pen, float chamfer = 0.06f)
    {
        const float Half = Cell / 2 - 0.01f;
        pen.Slab(chamfer, (Half, 0, -Half), (Half, 0, Half), (Half, Block, Half));
    }

    /// <summary>All things; on the ground of an arena both of each pair that lie opposite each other.</summary>
    IEnumerable<(Thing Thing, Vector3 Middle, float Yaw)> Things()
    {
        var taken = new HashSet<(int, int, Part)>();
        var cells = from x in Enumerable.Range(0, map.Width) from z in Enumerable.Range(0, map.Depth) select (x, z);
        var isPaired = cells.All(cell => PartsOf(cell.x, cell.z).SequenceEqual(PartsOf(map.Width - 1 - cell.x, map.Depth - 1 - cell.z)));
        var end = isPaired ? map.Depth / 2 : map.Depth;
        for (var z = 0; z < end; z++)
            for (var x = 0; x < map.Width; x++)
                foreach (var part in PartsOf(x, z).Where(part => !taken.Contains((x, z, part))))
                {
                    var (width, depth, longest) = (1, 1, LongestOf(part.Stuff));
                    while (width < longest && IsFree(x + width, z, part))
                        width++;
                    while (depth < longest && z + depth < end && Enumerable.Range(x, width).All(column => IsFree(column, z + depth, part)))
                        depth++;
                    for (var i = 0; i < width * depth; i++)
                        taken.Add((x + i % width, z + i / width, part));
                    var size = new Vector3(Math.Max(width, depth) * Cell, part.To - part.From, Math.Min(width, depth) * Cell);
                    var middle = new Vector3((x + width / 2f) * Cell, part.From, (z + depth / 2f) * Cell);
                    var place = new Vector2(middle.X, middle.Z) / map.Size;
                    var yaw = depth > width ? 90 : 0;
                    var thing = new Thing(part.Stuff, size, place, x * 5 + z * 11, IsEdge(x, z) || IsEdge(x + width - 1, z), Upright: -yaw);
                    yield return (thing, middle, yaw);
                    if (isPaired)
                        yield return (thing with { Place = Vector2.One - place }, new(map.Size.X - middle.X, middle.Y, map.Size.Y - middle.Z), yaw + 180);
                }

        bool IsFree(int x, int z, Part part) => PartsOf(x, z).Contains(part) && !taken.Contains((x, z, part));
    }

    bool HasFloor(int x, int z) => map[x, z].Earth == 0 && (map[x, z].Walls.Count == 0 || !IsEdge(x, z));

    /// <summary>Pulls the floor of a cell a little below what stands beside it: between the two, one would see into the light.</summary>
    Matrix4x4 UnderWalls(int x, int z)
    {
        const float Tuck = 0.15f;
        var (left, right, near, far) = (Under(x - 1, z), Under(x + 1, z), Under(x, z - 1), Under(x, z + 1));
        return Matrix4x4.CreateScale(1 + (left + right) / Cell, 1, 1 + (near + far) / Cell) * Matrix4x4.CreateTranslation((right - left) / 2, 0, (far - near) / 2);

        float Under(int x, int z) => x >= 0 && z >= 0 && x < map.Width && z < map.Depth && !HasFloor(x, z) ? Tuck : 0;
    }

    /// <summary>Whether a place on the map is on the wall around it.</summary>
    private protected bool IsEdge(Vector3 place) => IsEdge((int)(place.X / Cell), (int)(place.Z / Cell));

    bool IsEdge(int x, int z) => Math.Min(Math.Min(x, z), Math.Min(map.Width - 1 - x, map.Depth - 1 - z)) < BattleMap.WildEdge;

    IEnumerable<Part> PartsOf(int x, int z)
    {
        var column = map[x, z];
        if (column.Earth > 0)
            yield return new(Stuff.Grass, 0, column.Earth);
        foreach (var wall in column.Walls)
            yield return new(wall.Stuff, wall.From, wall.To);
    }
}
