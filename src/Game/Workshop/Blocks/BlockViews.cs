namespace Game.Workshop.Blocks;

/// <summary>
/// Shows the blocks of a map: a mesh for each square of a few cells, put together from tiles that were drawn once. When a block changes, only its squares are made anew.
/// </summary>
public sealed class BlockViews : VComponent
{
    /// <summary>Cells along a side of a square.</summary>
    public const int Side = 3;

    /// <summary>Seconds between two renewals: each draws the shadows of all that stands once more.</summary>
    const float Interval = 0.2f;

    readonly Dictionary<(int X, int Z), Mesh> squares = [];
    readonly HashSet<(int X, int Z)> changed = [];
    MapBlocks? blocks;
    float sinceRenewal;

    /// <summary>Takes the place of what was shown before.</summary>
    public void Show(MapBlocks? map)
    {
        blocks?.Changed -= Notice;
        foreach (var view in Object.Children.ToArray())
            view.DestroyNow();
        squares.Clear();
        changed.Clear();
        blocks = map;
        if (map == null)
            return;
        map.Changed += Notice;
        var stamp = new BlockStamp(map);
        for (var x = 0; x * Side < map.Bound.x; x++)
            for (var z = 0; z * Side < map.Bound.z; z++)
            {
                squares[(x, z)] = new Mesh { IsScenery = true };
                stamp.Square(x, z, squares[(x, z)]);
                Object.Add(new SceneObject("square") { new ModelView { Shape = squares[(x, z)] } });
            }
    }

    protected override void OnUpdate()
    {
        if ((sinceRenewal += Time.Delta) < Interval || changed.Count == 0)
            return;
        var stamp = new BlockStamp(blocks!);
        foreach (var square in changed)
            stamp.Square(square.X, square.Z, squares[square]);
        changed.Clear();
        sinceRenewal = 0;
    }

    protected override void OnDestroy() => blocks?.Changed -= Notice;

    /// <summary>Its neighbours show a side now that it has hidden, and the sun gets where its shadow lay.</summary>
    void Notice(XYZPos cell)
    {
        for (var (level, place) = (cell.y, MapBlocks.PlaceOf(cell)); level >= 0; level--, place -= Daylight.UsualToSun * (CMapCommon.RECT_HEIGHT / Daylight.UsualToSun.Y))
            for (var x = -1; x <= 1; x++)
                for (var z = -1; z <= 1; z++)
                    if (MapBlocks.CellAt(place) is var near && blocks!.Has(new(near.x + x, 0, near.z + z)))
                        changed.Add(((near.x + x) / Side, (near.z + z) / Side));
    }
}
