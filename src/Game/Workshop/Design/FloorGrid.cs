using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>
/// The free cells of the floor on which he builds, in the colour of what he has in hand: white, or grey where it can't stand. Without a floor it lies on whatever has
/// been built, for the mat below has lines of its own: fine ones, but for the ways in and out.
/// </summary>
sealed class FloorGrid : VComponent
{
    static readonly Color Free = Color.White, Closed = Color.Hex(0x6A7488), Entrance = Color.Hex(0x3BE069), Exit = Color.Hex(0xFF4A4A);

    /// <summary>Metres: half a cell, the width of its frame, where that is fine, and how high above the floor it lies.</summary>
    const float Half = CMapCommon.RECT_WIDTH / 2f, Width = 0.06f, Fine = 0.035f, Lift = 0.05f;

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
        for (var x = 0; x < Map.editableBound.x; x++)
            for (var z = 0; z < Map.editableBound.z; z++)
            {
                var cell = Map.Floor is { } floor ? new(x, floor, z) : FindTop(x, z);
                var color = ColorOf(cell);
                var isClear = Map.Floor != null || color == Entrance || color == Exit;
                if (!Map.IsFull(cell) && (isClear || cell.y > 0))
                    Draw(MapBlocks.PlaceOf(cell) + new Vector3(0, Lift, 0), color, isClear ? Width : Fine);
            }
        mesh.Set([.. vertices], [.. indices]);
    }

    /// <summary>What is to be seen of a cell, as its button would be.</summary>
    public Color ColorOf(XYZPos cell) => Map.CurrentMode is CMapBuildMode.DeleteMode or CMapBuildMode.DeleteMode_Batch ? Closed : Map.Current_IDWithRot switch
    {
        CMapCommon.ENTRANCE_ID => cell.x == 0 ? Entrance : Closed,
        CMapCommon.EXIT_ID => Map.IsExitable(cell) ? Exit : Closed,
        _ => Free,
    };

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

    void Draw(Vector3 middle, Color color, float width)
    {
        var first = vertices.Count;
        for (var corner = 0; corner < 8; corner++)
        {
            var (half, right, ahead) = (corner < 4 ? Half : Half - width, corner % 4 is 1 or 2 ? 1 : -1, corner % 4 is 2 or 3 ? 1 : -1);
            vertices.Add(new()
            {
                Position = middle + new Vector3(right, 0, ahead) * half, Normal = Vector3.UnitY,
                Albedo = new(color.R, color.G, color.B, 1), Surface = new(0, 0, 0.8f, 0),
            });
        }
        for (var side = 0; side < 4; side++)
            Quad(first + side, first + (side + 1) % 4, first + 4 + (side + 1) % 4, first + 4 + side);
        if (color == Entrance || color == Exit)
            Quad(first + 4, first + 5, first + 6, first + 7);
    }

    void Quad(int a, int b, int c, int d) => indices.AddRange([a, b, c, a, c, d]);
}
