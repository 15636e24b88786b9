using Game.Combat.Surroundings;

namespace Game.Battlefield.Scenery;

// From the drawing to the scene.
public sealed partial class BattleMap
{
    /// <summary>How high nothing gets over the edge, in metres.</summary>
    const float EdgeHeight = 20;

    /// <summary>Makes the tree that shows the map, stops what runs into it, and holds its things. The middle of the map is the origin of the scene.</summary>
    public SceneObject Build()
    {
        return new("map", at: new(-Size.X / 2, 0, -Size.Y / 2))
        {
            Theme.Draw(this).Stand(),
            new("Terrain") { new Terrain { Map = this }.As(out var terrain), new TerrainRoughnessSetter { Roughness = terrain.FindSoftness } },
            BuildWater(),
            new("edge", layer: isOpen ? Layer.TankBigBound : Layer.Bound) { BuildEdge() },
            from plant in plants where plant.Kind == PlantKind.Bush select Bush(plant),
            new("thickets")
            {
                new BushReginController(),
                from plant in plants where plant.Kind == PlantKind.Thicket
                select new SceneObject("thicket", at: plant.Place, scale: new(CellSize, 2 * BlockHeight, CellSize)),
            },
            new("things", at: new(Size.X / 2, 0, Size.Y / 2)) { from sign in signs where Things.ContainsKey(sign.Sign) select Place(new(Things[sign.Sign], sign.X, sign.Z)) },
        };
    }

    /// <summary>Complains of a character that means nothing.</summary>
    /// <param name="cast">Those for whom the scene itself finds somebody.</param>
    public void Check(IEnumerable<char> cast)
    {
        HashSet<char> known = [.. Marks, .. Things.Keys, .. cast];
        foreach (var (sign, x, z) in signs)
            if (!known.Contains(sign))
                throw new KeyNotFoundException($"A map shows '{sign}' in column {x + 1}, row {Depth - z}, but nothing is called that.");
    }

    /// <summary>Makes something, and puts it where it stands in the scene.</summary>
    public SceneObject Place(Standing thing) => Place(Draft(thing.Path, thing.Turn), thing.X, thing.Z);

    /// <summary>Puts what is made already on its cell: where it stands by itself comes on top.</summary>
    /// <param name="isLow">Whether it stands on the earth or on the wall there, even below a bridge.</param>
    public SceneObject Place(SceneObject made, int x, int z, bool isLow = false)
    {
        made.LocalPosition += isLow ? FloorOf(x, z) with { Y = this[x, z].Top } : FloorOf(x, z);
        return made;
    }

    /// <summary>Makes something from its template, turned to the right by so many degrees: on top of how the template itself stands.</summary>
    public static SceneObject Draft(string path, float turn)
    {
        var made = Template.Draft(path);
        made.LocalRotation = Space.Turn(0, turn) * made.LocalRotation;
        return made;
    }

    static SceneObject Bush(Plant plant) => new("bush", at: plant.Place, layer: Layer.Bush)
    {
        new SphereCollider { Center = new(0, 0.3f, 0), Radius = 0.75f * plant.Size, IsTrigger = true },
    };

    /// <summary>Nobody leaves by the side, wherever he jumps from.</summary>
    IEnumerable<SceneObject> BuildEdge()
    {
        const float Thickness = 2;
        var (size, middle) = (new Vector3(Size.X, EdgeHeight, Size.Y), new Vector3(Size.X, EdgeHeight, Size.Y) / 2);
        foreach (var side in new[] { -1, 1 })
        {
            yield return Side(new(side * (middle.X + Thickness / 2), 0, 0), size with { X = Thickness });
            yield return Side(new(0, 0, side * (middle.Z + Thickness / 2)), size with { Z = Thickness });
        }

        SceneObject Side(Vector3 place, Vector3 size) => new("side", at: middle + place) { new BoxCollider { Size = size } };
    }

    /// <summary>The pools: a surface to be seen, and triggers that tell who is in them.</summary>
    SceneObject BuildWater()
    {
        BlockTerrain.Cell[] cells = [.. from x in Enumerable.Range(0, Width) from z in Enumerable.Range(0, Depth)
            where columns[x, z].Surface == Stuff.Water select new BlockTerrain.Cell(x, -1, z)];
        var water = new SceneObject("water", at: new(0, Relief.WaterLevel, 0), layer: Layer.Water, tag: "Water");
        if (cells.Length == 0)
            return water;
        water.Add(new Water { Shape = WaterSheet(cells, new(this)), Deep = Theme.Water });
        water.Add(new BlockTerrain { CellSize = new(CellSize, WaterDepth, CellSize), IsTrigger = true, Cells = cells });
        water.Add(new BaseWaterSurface());
        return water;
    }

    static Mesh WaterSheet(BlockTerrain.Cell[] cells, Relief relief)
    {
        const int Squares = 8;
        const float Murky = 0.75f; // metres
        var pen = new Pen();
        foreach (var cell in cells)
        {
            int Corner(int i, int j)
            {
                var (x, z) = ((cell.X + (float)i / Squares) * CellSize, (cell.Z + (float)j / Squares) * CellSize);
                return pen.In(new Paint(new Color((Relief.WaterLevel - relief.HeightAt(x, z)) / Murky + 0.1f, 0, 0))).Corner(new(x, 0, z), Vector3.UnitY);
            }
            for (var j = 0; j < Squares; j++)
                for (var i = 0; i < Squares; i++)
                    pen.Quad(Corner(i, j), Corner(i + 1, j), Corner(i + 1, j + 1), Corner(i, j + 1));
        }
        return pen.ToMesh();
    }
}
