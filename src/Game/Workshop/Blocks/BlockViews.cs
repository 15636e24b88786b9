namespace Game.Workshop.Blocks;

/// <summary>
/// Shows the blocks of a map: a mesh for each square of a few cells, put together from tiles that were drawn once. When a block changes, only its squares are made anew.
/// </summary>
public sealed class BlockViews : VComponent
{
    /// <summary>Cells along a side of a square.</summary>
    public const int Side = 3;

    /// <summary>Squares that are made anew in one frame: whoever builds a whole floor sees it come in a wave, and nothing stops for it.</summary>
    const int AtOnce = 8;

    static readonly Color Glass = Color.White.Fade(0.2f);

    readonly Dictionary<(int X, int Z), Mesh> squares = [], panes = [];
    readonly HashSet<(int X, int Z)> changed = [];
    MapBlocks? blocks;
    float sinceRenewal;

    /// <summary>Whether the first change has come in this frame, which has had enough to do with it: it is seen in the next one.</summary>
    bool isNew;

    /// <summary>Seconds between two renewals: each draws the shadows of all that stands once more.</summary>
    public float Interval { get; init; } = 0.2f;

    /// <summary>For what is shown from now on.</summary>
    public BlockDress Dress { get; set; } = BlockDress.Usual;

    /// <summary>All above this level is glass. Null if nothing is.</summary>
    public int? Floor
    {
        get;
        set
        {
            field = value;
            changed.UnionWith(squares.Keys);
        }
    }

    /// <summary>Takes the place of what was shown before.</summary>
    public void Show(MapBlocks? map)
    {
        blocks?.Changed -= Notice;
        foreach (var view in Object.Children.ToArray())
            view.DestroyNow();
        squares.Clear();
        panes.Clear();
        changed.Clear();
        blocks = map;
        if (map == null)
            return;
        map.Changed += Notice;
        for (var x = 0; x * Side < map.Bound.x; x++)
            for (var z = 0; z * Side < map.Bound.z; z++)
                changed.Add((x, z));
        Renew(map, changed.Count);
    }

    /// <summary>Whether nobody sees through the lowest level anywhere in a box of the map.</summary>
    public bool HasGround(Bounds box)
    {
        var (low, high) = (MapBlocks.CellAt(box.Min), MapBlocks.CellAt(box.Max));
        for (var x = low.x; x <= high.x; x++)
            for (var z = low.z; z <= high.z; z++)
                if (blocks?[new(x, 0, z)].IsFull != true)
                    return false;
        return true;
    }

    protected override void OnUpdate()
    {
        if ((sinceRenewal += Time.Delta) >= Interval && changed.Count > 0 && !isNew)
            Renew(blocks!, AtOnce);
        isNew = false;
    }

    protected override void OnDestroy() => blocks?.Changed -= Notice;

    void Renew(MapBlocks map, int count)
    {
        var now = changed.Order().Take(count).ToArray();
        Stamp(now, Floor is { } floor ? map.Levels(0, floor + 1) : map, squares, Color.White);
        if (Floor != null || panes.Count > 0)
            Stamp(now, map.Levels(Floor + 1 ?? CMapCommon.MAX_Y_COUNT, CMapCommon.MAX_Y_COUNT), panes, Glass);
        changed.ExceptWith(now);
        sinceRenewal = changed.Count > 0 ? Interval : 0; // the rest comes in the next frame
    }

    void Stamp(IEnumerable<(int X, int Z)> which, MapBlocks part, Dictionary<(int X, int Z), Mesh> meshes, Color color)
    {
        var stamp = new BlockStamp(part, Dress);
        foreach (var square in which)
        {
            if (!meshes.TryGetValue(square, out var mesh))
                Object.Add(new SceneObject("square") { new ModelView { Shape = meshes[square] = mesh = new Mesh { IsScenery = true }, Color = color, CastsShadow = color.A >= 1 } });
            stamp.Square(square.X, square.Z, mesh);
        }
    }

    /// <summary>Its neighbours show a side now that it has hidden, and the sun gets where its shadow lay.</summary>
    void Notice(XYZPos cell)
    {
        isNew |= changed.Count == 0;
        for (var (level, place) = (cell.y, MapBlocks.PlaceOf(cell)); level >= 0; level--, place -= Daylight.UsualToSun * (CMapCommon.RECT_HEIGHT / Daylight.UsualToSun.Y))
            for (var x = -1; x <= 1; x++)
                for (var z = -1; z <= 1; z++)
                    if (MapBlocks.CellAt(place) is var near && blocks!.Has(new(near.x + x, 0, near.z + z)))
                        changed.Add(((near.x + x) / Side, (near.z + z) / Side));
    }
}
