using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>
/// The free cells of the floor on which he builds, in the colour of what he has in hand: white, or grey where it can't stand. Without a floor it lies on whatever has
/// been built, for the mat below has lines of its own: fine ones, but for the ways in and out. A line runs through all cells that look alike.
/// </summary>
sealed class FloorGrid : VComponent
{
    /// <summary>Where what he has in hand can't stand.</summary>
    public static readonly Color Closed = Color.Hex(0x6A7488);

    static readonly Color Free = Color.White, Entrance = Color.Hex(0x3BE069), Exit = Color.Hex(0xFF4A4A);

    /// <summary>
    /// Metres: half a cell, the width of its frame, where that is fine, how high above the floor it lies, and how much lower the lines that lead ahead pass below the
    /// others: where they cross, one sees through one of them only.
    /// </summary>
    const float Half = CMapCommon.RECT_WIDTH / 2f, Width = 0.06f, Fine = 0.035f, Lift = 0.05f, Below = 0.01f;

    readonly Mesh mesh = new();
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    bool isDue = true;

    public required CMapDesignSceneModule Map { get; init; }

    protected override void OnCreate() => Object.Add(new ModelView { Shape = mesh, Color = Color.White.Fade(0.6f), CastsShadow = false });

    protected override void OnEnable()
    {
        CMapDesignSceneModule.onCurrentTypeIDChanged += Renew;
        CMapDesignSceneModule.onBuildModeChanged += Renew;
        CMapDesignSceneModule.onUpdateObjectBound += Renew;
        CMapDesignSceneModule.onYLevelChanged += Renew;
    }

    protected override void OnDisable()
    {
        CMapDesignSceneModule.onCurrentTypeIDChanged -= Renew;
        CMapDesignSceneModule.onBuildModeChanged -= Renew;
        CMapDesignSceneModule.onUpdateObjectBound -= Renew;
        CMapDesignSceneModule.onYLevelChanged -= Renew;
    }

    protected override void OnLateUpdate()
    {
        if (!isDue)
            return;
        isDue = false;
        vertices.Clear();
        indices.Clear();
        var size = Map.BoundFor(Map.Current_IDWithRot);
        var frames = new Frame?[size.x + 2, size.z + 2]; // with nothing around them
        for (var x = 0; x < size.x; x++)
            for (var z = 0; z < size.z; z++)
                frames[x + 1, z + 1] = FrameOf(Map.Floor is { } floor ? new(x, floor, z) : FindTop(x, z));
        for (var z = 0; z <= size.z; z++)
            DrawLine(size.x, x => (frames[x + 1, z], frames[x + 1, z + 1]), (along, aside, level) => Corner(0, level, z) + new Vector3(along, Lift, aside));
        for (var x = 0; x <= size.x; x++)
            DrawLine(size.z, z => (frames[x + 1, z + 1], frames[x, z + 1]), (along, aside, level) => Corner(x, level, 0) + new Vector3(-aside, Lift - Below, along));
        mesh.Set([.. vertices], [.. indices]);
    }

    static Vector3 Corner(int x, int level, int z) => MapBlocks.PlaceOf(new(x, level, z)) - new Vector3(Half, 0, Half);

    /// <summary>What is to be seen of a cell, as its button would be.</summary>
    public Color ColorOf(XYZPos cell) => Map.CurrentMode is CMapBuildMode.DeleteMode or CMapBuildMode.DeleteMode_Batch ? Closed : Map.Current_IDWithRot switch
    {
        CMapCommon.ENTRANCE_ID => cell.x == 0 ? Entrance : Closed,
        CMapCommon.EXIT_ID => Map.IsExitable(cell) ? Exit : Closed,
        _ => Free,
    };

    /// <summary>Null if nothing is to be seen there.</summary>
    Frame? FrameOf(XYZPos cell)
    {
        var color = ColorOf(cell);
        var isWay = color == Entrance || color == Exit;
        return Map.IsFull(cell) || !isWay && Map.Floor == null && cell.y == 0 ? null : new(cell.y, color, isWay ? Half : Map.Floor != null ? Width : Fine);
    }

    void Renew() => isDue = true;
    void Renew<T>(T news) => isDue = true;

    /// <summary>The lowest cell with nothing in it or above it.</summary>
    XYZPos FindTop(int x, int z)
    {
        var level = CMapCommon.MAX_Y_COUNT - 1;
        while (level > 0 && !Map.IsFull(new(x, level - 1, z)))
            level--;
        return new(x, level, z);
    }

    /// <summary>Draws the border between two rows of cells.</summary>
    /// <param name="beside">The cells at its right and left, by their number along it.</param>
    /// <param name="place">Where a point lies: by the metres along the border and to its left, and by its level.</param>
    void DrawLine(int count, Func<int, (Frame? Right, Frame? Left)> beside, Func<float, float, int, Vector3> place)
    {
        for (var (first, next) = (0, 0); first < count; first = next)
        {
            var (right, left) = beside(first);
            while (next < count && beside(next) == (right, left))
                next++;
            var (from, to) = (first * 2 * Half, next * 2 * Half);
            if (right == left && right is { } both)
            {
                Strip(both, -both.Width, both.Width); // on a machine without a graphics card a line costs by its length
                continue;
            }
            if (right is { } one)
                Strip(one, -one.Width, 0);
            if (left is { } other)
                Strip(other, 0, other.Width);

            void Strip(in Frame frame, float aside, float until)
            {
                var corner = vertices.Count;
                foreach (var point in new[] { place(from, aside, frame.Level), place(to, aside, frame.Level), place(to, until, frame.Level), place(from, until, frame.Level) })
                    vertices.Add(new() { Position = point, Normal = Vector3.UnitY, Albedo = new(frame.Color.R, frame.Color.G, frame.Color.B, 1), Surface = new(0, 0, 0.8f, 0) });
                indices.AddRange([corner, corner + 1, corner + 2, corner, corner + 2, corner + 3]);
            }
        }
    }

    /// <summary>What is drawn of a cell.</summary>
    /// <param name="Width">Metres of the lines around it: with half a cell it is full.</param>
    readonly record struct Frame(int Level, Color Color, float Width);
}
