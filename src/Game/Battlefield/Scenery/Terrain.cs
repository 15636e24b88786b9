/*
 * Builds the colliders of a battlefield from its map and tells what material lies at a point on
 * them. On creation, columns become stacks of blocks, bridges and rails follow, then each cell
 * gets the hulls of its ramp, hill or shore, and last come trees and boulders. Shapes are laid out
 * in map coordinates on this object, so FindStuff first brings a world point into its local space.
 * It then reads the map rather than the collider, and FindSoftness turns its answer into a number.
 */
using Game.Combat;

namespace Game.Battlefield.Scenery;

/// <summary>Makes a map solid, and knows what its parts are made of.</summary>
public sealed partial class Terrain : Component
{
    /// <summary>Walls are built in steps of a metre.</summary>
    const float Step = BattleMap.BlockHeight / 2;

    /// <summary>Steps of ground below the open field: nothing is pressed through it.</summary>
    const int Thickness = 4;

    const float Cell = BattleMap.CellSize;

    public required BattleMap Map { get; init; }

    /// <summary>What a ray or a shell has hit.</summary>
    public Stuff FindStuff(Vector3 point, Vector3 normal)
    {
        // A hit lies just on the border between two materials, so the lookup goes 5 cm inwards
        // against the normal: a floor struck at height 0 is read at -0.05.
        var inside = Object.PointToLocal(point) - normal * 0.05f;
        var column = Map[inside];
        // Without a deck the comparison is with null and so false, and the lookup goes on to the
        // column.
        if (inside.Y > column.Deck - GroundModel.DeckThickness)
            return Stuff.Wood;
        // Above the earth of a sloping cell there is the ramp, which counts as wood.
        return column.Slope != default && inside.Y > column.Earth ? Stuff.Wood : column.At(inside.Y);
    }

    /// <summary>How soft the ground is below a place, from 0 to 1.</summary>
    public float FindSoftness(Vector3 place) => FindStuff(place, Vector3.UnitY) switch
    {
        Stuff.Sand => 1,
        Stuff.Grass => Map.Theme.Softness,
        _ => 0,
    };

    protected override void OnCreate()
    {
        var size = new Vector3(Cell, Step, Cell);
        // Blocks fills a column from four steps below zero up to its Top: a Top of two steps gives
        // y from -4 to 1. Columns of Nothing match none of the three filters and stay open.
        Object.Add(new BlockTerrain { CellSize = size, Cells = Blocks(static column => column.Surface is not (Stuff.Water or Stuff.Ice or Stuff.Nothing)) });
        // The same blocks, lowered as a whole by the depth of the water; AddSlopes joins this
        // floor to the land.
        Object.Add(new SceneObject("pool floor", at: new(0, -Map.WaterDepth, 0)) { new BlockTerrain { CellSize = size, Cells = Blocks(static column => column.Surface == Stuff.Water) } });
        // Ice needs its own object, since the tag belongs to an object and the friction to a whole
        // BlockTerrain.
        Object.Add(new SceneObject("ice") { new BlockTerrain { CellSize = size, Friction = 0, Cells = Blocks(static column => column.Surface == Stuff.Ice) } }).Tag = BaseTankBody.Smooth;
        AddBridges();
        for (var z = 0; z < Map.Depth; z++)
            for (var x = 0; x < Map.Width; x++)
                AddSlopes(x, z);
        // Other kinds of plant get no collider and can be driven through.
        foreach (var plant in Map.Plants)
            if (plant.Kind is PlantKind.Tree or PlantKind.Pine)
                Object.Add(new CapsuleCollider { Center = plant.Place + new Vector3(0, 1, 0), Radius = 0.24f * plant.Size, Height = 2.4f });
            else if (plant.Kind == PlantKind.Boulder)
                Object.Add(new SphereCollider { Center = plant.Place + new Vector3(0, 0.25f, 0) * plant.Size, Radius = 0.8f * plant.Size });
    }

    /// <summary>All that is solid in some of the columns.</summary>
    IEnumerable<BlockTerrain.Cell> Blocks(Func<MapColumn, bool> isWanted) =>
        from x in Enumerable.Range(0, Map.Width)
        from z in Enumerable.Range(0, Map.Depth)
        where isWanted(Map[x, z])
        from y in Enumerable.Range(-Thickness, Thickness + (int)(Map[x, z].Top / Step))
        select new BlockTerrain.Cell(x, y, z);

    void AddSlopes(int x, int z)
    {
        var column = Map[x, z];
        var middle = Map.PlaceOn(x, z);
        if (column.Slope != default)
            AddHull(Wedge(middle, new(column.Slope.X, 0, column.Slope.Y), 0, BattleMap.BlockHeight, Cell));
        if (column.IsHill)
            AddHull(Hill(middle));
        if (column.Surface != Stuff.Water)
            return;
        // A side that borders land gets a straight shore. A corner gets a headland only if land
        // touches it diagonally and both sides next to it are water; otherwise a straight shore
        // already reaches there.
        for (var i = -1; i <= 1; i++)
            for (var j = -1; j <= 1; j++)
                if (IsLand(i, j) && (i == 0) != (j == 0))
                    AddHull(Wedge(middle + new Vector3(i, 0, j) * (Cell - Relief.ShoreWidth) / 2, new(i, 0, j), -Map.WaterDepth, 0, Relief.ShoreWidth));
                else if (IsLand(i, j) && !IsLand(i, 0) && !IsLand(0, j))
                    AddHull(Headland(middle + new Vector3(i, 0, j) * Cell / 2, new(-i, 0, -j)));

        // Whatever is not water counts as land, ice too.
        bool IsLand(int i, int j) => (i, j) != (0, 0) && Map[x + i, z + j].Surface != Stuff.Water;
    }

    /// <summary>
    /// The triangle list is empty because the collider is a hull: the order of the points is free,
    /// but hollows between them would be filled.
    /// </summary>
    void AddHull(IEnumerable<Vector3> points) =>
        Object.Add(new MeshCollider { IsHull = true, Mesh = new Mesh().Set([.. points.Select(point => new Vertex { Position = point })], []), Friction = 0.9f });

    /// <summary>A slope as wide as a cell.</summary>
    static IEnumerable<Vector3> Wedge(Vector3 middle, Vector3 way, float from, float to, float length)
    {
        // Swapping x and z gives a perpendicular only if the way runs along one axis; a diagonal
        // one would flatten the wedge.
        var aside = new Vector3(way.Z, 0, way.X) * (Cell / 2);
        foreach (var end in new[] { -aside, aside })
        {
            yield return middle + end - way * (length / 2) + new Vector3(0, from, 0);
            yield return middle + end + way * (length / 2) + new Vector3(0, from, 0);
            yield return middle + end + way * (length / 2) + new Vector3(0, to, 0);
        }
    }

    /// <summary>Where a corner of land reaches into the water.</summary>
    IEnumerable<Vector3> Headland(Vector3 corner, Vector3 way)
    {
        var depth = new Vector3(0, -Map.WaterDepth, 0);
        var (across, along) = (way with { Z = 0 } * Relief.ShoreWidth, way with { X = 0 } * Relief.ShoreWidth);
        // The factor 0.7 rounds the foot: 0.7 times the root of 2 is about 0.99, so the diagonal
        // point is about as far out as the other two.
        return [corner, corner + depth, corner + depth + across, corner + depth + along, corner + depth + (across + along) * 0.7f];
    }

    static IEnumerable<Vector3> Hill(Vector3 middle)
    {
        // One top and 5 rings of 16 make 81 points. The last ring lies at HillRadius, where HillAt
        // is 0, so the hull ends level with the ground.
        const int Rings = 5, Points = 16;
        yield return middle + new Vector3(0, Relief.HillAt(0), 0);
        for (var ring = 1; ring <= Rings; ring++)
            for (var i = 0; i < Points; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Points);
                var radius = Relief.HillRadius * ring / Rings;
                yield return middle + new Vector3(cosine * radius, Relief.HillAt(radius), sine * radius);
            }
    }
}
