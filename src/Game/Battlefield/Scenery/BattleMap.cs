namespace Game.Battlefield.Scenery;

/// <summary>
/// A battlefield drawn as text, as one sees it from above: a character for each cell of 3 x 3 m. Further pictures are laid upon the first,
/// and what they show stands on what is there. Say what the other characters mean with <see cref="Things"/>, and <see cref="Build"/> it.
/// <code>
/// .        meadow          1 to 9   earth, so many blocks high      T P      tree, pine
/// :        sand            b B      brick, half a block and one     *        bush
/// ~        water           s S      stone, the same                 o        boulder
/// _        ice             M        stone with battlements          #        thicket, where tanks can hide
/// -        the open sky, if something else keeps tanks from it: shells fly over the edge
/// n        round hill      &lt; &gt; ^ v  ramp, up that way              = H      bridge, to the right and up
/// </code>
/// </summary>
public sealed partial class BattleMap
{
    /// <summary>Metres from one cell to the next, and from one level to the next.</summary>
    public const float CellSize = 3, BlockHeight = 2;

    readonly string[][] rows;
    readonly bool isWhole;
    MapColumn[,] columns;
    readonly List<Plant> plants = [];
    readonly List<(char Sign, int X, int Z)> signs = [];
    bool isOpen;

    public BattleMap(params string[] pictures)
    {
        (Pictures, rows) = (pictures, [.. pictures.Select(picture => picture.ReplaceLineEndings("\n").Trim('\n').Split('\n'))]);
        (Width, Depth, isWhole) = (rows[0].Max(row => row.Length), rows[0].Length, rows.All(IsWhole));
        columns = LayAll();
    }

    /// <summary>As they were drawn.</summary>
    public IReadOnlyList<string> Pictures { get; }

    /// <summary>In cells, from left to right and from the lower edge up.</summary>
    public int Width { get; }
    public int Depth { get; }

    /// <summary>In metres.</summary>
    public Vector2 Size => new Vector2(Width, Depth) * CellSize;

    public Theme Theme { get; init; } = Theme.Summer;

    /// <summary>How deep water is in which a tank drowns, in metres.</summary>
    const float Drowning = 1.2f;

    /// <summary>How deep its pools are, in metres. Tanks wade through the usual ones; from <see cref="Drowning"/> on there is a kerb around them.</summary>
    public float WaterDepth { get; init; } = 0.7f;

    /// <summary>The templates that stand where other characters are, such as <c>['c'] = "Props/Crate"</c>.</summary>
    public IReadOnlyDictionary<char, string> Things { get; init; } = new Dictionary<char, string>();

    /// <summary>
    /// The characters that only mark cells; ask for them with <see cref="CellsOf"/>. Who is in the cast of a scene need not be here, unless his character is
    /// ground elsewhere: it is a mark in the last picture that shows it, and ground in those below. So a boss "B" can stand among walls.
    /// </summary>
    public string Marks
    {
        get;
        init
        {
            field = value;
            columns = LayAll();
        }
    } = "";

    /// <summary>A cell, counted from the lower left one. Outside there is a deep edge.</summary>
    public MapColumn this[int x, int z] => x < 0 || z < 0 || x >= Width || z >= Depth ? MapColumn.Outside : columns[x, z];

    /// <summary>The cell at a place.</summary>
    public MapColumn this[Vector3 place] => this[(int)MathF.Floor(place.X / CellSize), (int)MathF.Floor(place.Z / CellSize)];

    internal IReadOnlyList<Plant> Plants => plants;

    /// <summary>The middle of a cell, on its earth.</summary>
    public Vector3 PlaceOn(int x, int z) => new((x + 0.5f) * CellSize, this[x, z].Earth, (z + 0.5f) * CellSize);

    /// <summary>The middle of a cell in the scene, on whatever one can stand on there. The middle of the map is the origin.</summary>
    public Vector3 FloorOf(int x, int z) => PlaceOn(x, z) with { Y = this[x, z].Floor } - new Vector3(Size.X, 0, Size.Y) / 2;

    /// <summary>Where a character is, row by row from above.</summary>
    public IEnumerable<(int X, int Z)> CellsOf(char sign) => from place in signs where place.Sign == sign select (place.X, place.Z);

    MapColumn[,] LayAll()
    {
        columns = new MapColumn[Width, Depth];
        plants.Clear();
        signs.Clear();
        foreach (ref var column in System.Runtime.InteropServices.MemoryMarshal.CreateSpan(ref columns[0, 0], columns.Length))
            column = new();
        for (var i = 0; i < rows.Length; i++)
            Lay(rows[i], [.. Marks.Where(mark => !rows.Skip(i + 1).Any(above => above.Any(row => row.Contains(mark))))]);
        for (var z = 0; z < Depth; z++)
            for (var x = 0; x < Width; x++)
                if (columns[x, z].Slope != default)
                    columns[x, z].Earth = FootOf(x, z);
        BuildBridges();
        PlantWood();
        return columns;
    }

    void Lay(string[] rows, HashSet<char> marks)
    {
        if (rows.Length != Depth || rows.Any(row => row.Length > Width))
            throw new ArgumentException($"All pictures of a map must be as large as the first: {Width} x {Depth}.");
        for (var row = 0; row < Depth; row++)
            for (var x = 0; x < rows[row].Length; x++)
                if (marks.Contains(rows[row][x]))
                    signs.Add((rows[row][x], x, Depth - 1 - row));
                else
                    Lay(rows[row][x], x, Depth - 1 - row);
    }

    void Lay(char sign, int x, int z)
    {
        var column = columns[x, z];
        switch (sign)
        {
            case '.' or ' ': break;
            case ':': column.Surface = Stuff.Sand; break;
            case '~': column.Surface = Stuff.Water; break;
            case '_': column.Surface = Stuff.Ice; break;
            case '-': (column.Surface, isOpen) = (Stuff.Nothing, true); break;
            case 'n': column.IsHill = true; break;
            case >= '1' and <= '9' when column.Walls.Count == 0: column.Earth += (sign - '0') * BlockHeight; break;
            case 'b': column.Build(Stuff.Brick, BlockHeight / 2); break;
            case 'B': column.Build(Stuff.Brick, BlockHeight); break;
            case 's': column.Build(Stuff.Stone, BlockHeight / 2); break;
            case 'S': column.Build(Stuff.Stone, BlockHeight); break;
            case 'M': column.IsCrowned = true; column.Build(Stuff.Stone, BlockHeight); break;
            case '=': column.DeckWay = Vector2.UnitX; break;
            case 'H': column.DeckWay = Vector2.UnitY; break;
            case '<': column.Slope = -Vector2.UnitX; break;
            case '>': column.Slope = Vector2.UnitX; break;
            case '^': column.Slope = Vector2.UnitY; break;
            case 'v': column.Slope = -Vector2.UnitY; break;
            case 'T': Add(PlantKind.Tree, x, z, 1); break;
            case 'P': Add(PlantKind.Pine, x, z, 1); break;
            case '*': Add(PlantKind.Bush, x, z, 1); break;
            case '#': plants.Add(new(PlantKind.Thicket, PlaceOn(x, z), 1, x * 5 + z * 3)); break;
            case 'o': Add(PlantKind.Boulder, x, z, 1); break;
            default: signs.Add((sign, x, z)); break;
        }
    }

    /// <summary>A ramp begins where the way to it ends, so that several in a row lead higher and higher.</summary>
    float FootOf(int x, int z)
    {
        var column = columns[x, z];
        var behind = this[x - (int)column.Slope.X, z - (int)column.Slope.Y];
        if (behind == MapColumn.Outside)
            return column.Earth;
        return behind.Slope == column.Slope
            ? FootOf(x - (int)column.Slope.X, z - (int)column.Slope.Y) + BlockHeight
            : MathF.Max(column.Earth, behind.Earth);
    }
}
