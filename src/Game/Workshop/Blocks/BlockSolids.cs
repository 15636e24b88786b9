/*
 * Turns the blocks of a map into collision, each as a cell of a merged terrain or as an object of
 * its own, and describes the same blocks to navigation as solids and gaps. Stand tears down what
 * stood before, merges the full boxes by kind and shapes the rest. From then on the map's Changed
 * event drives Follow, which has Renew move single cells between the two forms. All parts hang
 * under this component's object and are placed in its local space. A hit on breakable collision is
 * answered by BreakableBlock, which looks up the struck cell in the current map.
 */
using Game.Ai.Navigation;
using Game.Combat.Surroundings;

namespace Game.Workshop.Blocks;

/// <summary>
/// Makes the blocks of a map solid, for tanks and for those who look for ways. What is whole is merged into few large boxes; a slope, or what is left of a brick,
/// has a shape of its own.
/// </summary>
public sealed class BlockSolids : VComponent
{
    const float Width = CMapCommon.RECT_WIDTH, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>Enough for a parked tank to stay where it is.</summary>
    const float SlopeFriction = 0.9f;

    static readonly Vector3 Size = new(Width, Height, Width);

    /// <summary>
    /// A cell has its collision either here or in one merged terrain, not in both: Stand and Renew
    /// decide it by IsMerged.
    /// </summary>
    readonly Dictionary<XYZPos, SceneObject> shapes = [];

    /// <summary>What is merged, by the number of the brick; the rest, which no fire touches, by 0.</summary>
    readonly Dictionary<int, BlockTerrain> merged = [];
    MapBlocks? blocks;

    /// <summary>Takes the place of what stood there before, and follows each change from now on.</summary>
    public void Stand(MapBlocks? map)
    {
        // Has to come while blocks is still the old map, or that map would go on calling Follow.
        blocks?.Changed -= Follow;
        foreach (var part in shapes.Values.Concat(merged.Values.Select(static terrain => terrain.Object)).ToArray())
            part.DestroyNow();
        shapes.Clear();
        merged.Clear();
        blocks = map;
        if (map == null)
            return;
        map.Changed += Follow;
        // Renew looks a terrain up by its kind, so all three are made even if no cell belongs to
        // them yet; a missing key would throw.
        foreach (var kind in new[] { 0, Block.Brick, Block.Tin })
            Merge(kind);
        foreach (var (cell, _) in map.All)
            if (!IsMerged(cell))
                Shape(cell);
    }

    /// <summary>What stands there, for whoever looks for a way.</summary>
    public IEnumerable<NavSolid> Solids =>
        from block in blocks?.All ?? []
        let place = MapBlocks.PlaceOf(block.Cell)
        from solid in block.Block.IsSlope ? [NavSolid.Ramp(place, Size, block.Block.Rotation * 90)]
            : block.Block.Wear.Boxes().Select(box => NavSolid.Box(place + Middle(box), new(box.Max.X - box.Min.X, Height, box.Max.Y - box.Min.Y)))
        select solid;

    /// <summary>Where half a brick is gone: the way through it, with its two mouths.</summary>
    public IEnumerable<Bounds> Gaps =>
        from block in blocks?.All ?? []
        where block.Block.IsBreakable && block.Block.Wear.HasHole
        from side in Enumerable.Range(0, BlockSide.Walls.Count)
        where block.Block.Wear.IsOpen(side)
        let middle = MapBlocks.PlaceOf(block.Cell) + BlockSide.Walls[side].Out * (Width / 4)
        let half = Vector3.Abs(BlockSide.Walls[side].Out) * (Width / 4) + Vector3.Abs(BlockSide.Walls[side].U) * (Width / 2 + NavSettings.Radius) + Vector3.UnitY
        select new Bounds(middle - half, middle + half);

    /// <summary>
    /// The map's event holds on to this component, so a later change would otherwise still reach
    /// it.
    /// </summary>
    protected override void OnDestroy() => blocks?.Changed -= Follow;

    /// <summary>
    /// A box is a plan around the middle of its cell, and its Y is the map's z: (-1, 0) to (1, 1)
    /// gives (0, 0, 0.5).
    /// </summary>
    static Vector3 Middle((Vector2 Min, Vector2 Max) box) => new((box.Min.X + box.Max.X) / 2, 0, (box.Min.Y + box.Max.Y) / 2);

    void Merge(int kind)
    {
        var cells = from block in blocks!.All where KindOf(block.Block) == kind && IsMerged(block.Cell) select CellOf(block.Cell);
        // PlaceOf gives the middle of a cell's floor, while the terrain counts from a corner,
        // hence the shift by half a cell.
        var home = Object.Add(new SceneObject("merged", at: new(-Width / 2, 0, -Width / 2)) { new BlockTerrain { CellSize = Size, Cells = cells }.As(out var terrain) });
        if (kind != 0)
            home.Add(new BreakableBlock { IsTin = kind == Block.Tin, Solids = this });
        merged.Add(kind, terrain);
    }

    static int KindOf(Block block) => block.IsBreakable ? block.RawID : 0;

    static BlockTerrain.Cell CellOf(XYZPos cell) => new(cell.x, cell.y, cell.z);

    bool IsMerged(XYZPos cell) => BrickPlan.IsBox(blocks!, cell);

    /// <summary>
    /// BrickPlan judges a cell by the map around it, so a change here can also alter the form of
    /// the four cells beside it.
    /// </summary>
    void Follow(XYZPos cell)
    {
        Renew(cell);
        foreach (var side in BlockSide.Walls)
            if (blocks!.Has(cell + side.Beyond))
                Renew(cell + side.Beyond);
    }

    /// <summary>
    /// Brings one cell in line with the map, and may be called again without harm. A full brick
    /// that gets worn has no home any more: it leaves the brick terrain and gets a shape. Once it
    /// is air, only that shape is taken away.
    /// </summary>
    void Renew(XYZPos cell)
    {
        var home = IsMerged(cell) ? merged[KindOf(blocks![cell])] : null;
        foreach (var terrain in merged.Values)
            if (terrain == home && !terrain.Cells.Contains(CellOf(cell)))
                terrain.Add([CellOf(cell)]);
            else if (terrain != home)
                terrain.Remove(CellOf(cell));
        // Goes even if a new one follows, since Shape overwrites the entry and the old object
        // would be left standing.
        if (shapes.Remove(cell, out var old))
            old.DestroyNow();
        if (home == null && !blocks![cell].IsAir)
            Shape(cell);
    }

    /// <summary>Stands what is no full box.</summary>
    void Shape(XYZPos cell)
    {
        var block = blocks![cell];
        var part = shapes[cell] = Object.Add(new SceneObject("block", at: MapBlocks.PlaceOf(cell)));
        if (block.IsSlope)
        {
            part.LocalRotation = Space.Turn(0, block.Rotation * 90);
            // The wedge is six points without triangles, which the hull closes. Slopes made on the
            // same thread share this mesh, so it must not be altered for one of them.
            part.Add(new MeshCollider { IsHull = true, Mesh = Wedge, Friction = SlopeFriction });
            return;
        }
        part.Add(new BreakableBlock { IsTin = block.RawID == Block.Tin, Solids = this });
        foreach (var (min, max) in block.Wear.Boxes())
            part.Add(new MeshCollider { IsHull = true, Mesh = Upright(CornersOf(cell, min, max)) });
    }

    /// <summary>
    /// Goes round the box corner by corner; x = 1, z = -1 takes (max.X, min.Y). BrickPlan may split
    /// a corner in two, so a box yields four to eight points.
    /// </summary>
    IEnumerable<Vector2> CornersOf(XYZPos cell, Vector2 min, Vector2 max)
    {
        foreach (var (x, z) in new[] { (1, 1), (1, -1), (-1, -1), (-1, 1) })
        {
            var (first, second) = BrickPlan.CornerAt(blocks!, cell, new(x > 0 ? max.X : min.X, z > 0 ? max.Y : min.Y), x, z);
            yield return first;
            if (second != first)
                yield return second;
        }
    }

    /// <summary>
    /// Each point of the plan is set at the floor and at full height, so four corners make eight
    /// vertices. There are no indices, so it only serves as a hull.
    /// </summary>
    static Mesh Upright(IEnumerable<Vector2> plan) =>
        new Mesh().Set([.. from corner in plan from y in new[] { 0, Height } select new Vertex { Position = new(corner.X, y, corner.Y) }], []);

    /// <summary>Goes up to its right.</summary>
    [field: ThreadStatic]
    static Mesh Wedge => field ??= new Mesh().Set(
        [.. from x in new[] { -1, 1 } from y in new[] { 0, 1 } from z in new[] { -1, 1 } where x > 0 || y == 0 select new Vertex { Position = new(x * Width / 2, y * Height, z * Width / 2) }], []);

    /// <summary>
    /// One of these serves a whole merged terrain, so it can't know its cell beforehand and finds
    /// it from the point that was struck.
    /// </summary>
    sealed class BreakableBlock : Component, IBlock
    {
        /// <summary>
        /// A hit lies on the surface, where two cells may meet; going this much further along the
        /// shot lands in the struck one.
        /// </summary>
        const float Skin = 0.1f; // metres

        public required bool IsTin { get; init; }
        public required BlockSolids Solids { get; init; }

        bool IBlock.breakable => true;

        Vector3 IBlock.WeakSpot(Vector3 struck, Vector3 way)
        {
            var (map, ahead) = (Solids.Object, way.Normalised());
            // The map's own position is the origin in local space, so the second point is the
            // shot's direction, turned into the map.
            var (place, along) = (map.PointToLocal(struck + ahead * Skin), map.PointToLocal(map.Position + ahead));
            var middle = MapBlocks.PlaceOf(MapBlocks.CellAt(place));
            var aim = Solids.blocks![MapBlocks.CellAt(place)].Wear.WeakSpot((place - middle).XZ_To_Vector2(), along.XZ_To_Vector2());
            // The plan only settles x and z; the height stays that of the hit.
            return map.PointToWorld(middle + new Vector3(aim.X, place.Y - middle.Y, aim.Y));
        }
    }
}
