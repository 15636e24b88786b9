using Game.Ai.Navigation;

namespace Game.Workshop.Blocks;

/// <summary>Makes the blocks of a map solid, for tanks and for those who look for ways.</summary>
public sealed class BlockSolids : VComponent
{
    const float Width = CMapCommon.RECT_WIDTH, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>Enough for a parked tank to stay where it is.</summary>
    const float SlopeFriction = 0.9f;

    static readonly Vector3 Size = new(Width, Height, Width);

    readonly List<SceneObject> parts = [];
    MapBlocks? blocks;

    /// <summary>Takes the place of what stood there before.</summary>
    public void Stand(MapBlocks? map)
    {
        foreach (var part in parts)
            part.DestroyNow();
        parts.Clear();
        blocks = map;
        if (map == null)
            return;
        var cubes = from block in map.All where block.Block.RawID != Block.Slope select new BlockTerrain.Cell(block.Cell.x, block.Cell.y, block.Cell.z);
        parts.Add(Object.Add(new SceneObject("blocks", at: new(-Width / 2, 0, -Width / 2)) { new BlockTerrain { CellSize = Size, Cells = cubes } }));
        foreach (var (cell, slope) in map.All.Where(static block => block.Block.RawID == Block.Slope))
            parts.Add(Object.Add(new SceneObject("slope", at: MapBlocks.PlaceOf(cell), turn: new(0, slope.Rotation * 90, 0))
            {
                new MeshCollider { IsHull = true, Mesh = Wedge, Friction = SlopeFriction },
            }));
    }

    /// <summary>The same for navigation.</summary>
    public IEnumerable<NavSolid> Solids => from block in blocks?.All ?? []
                                           let place = MapBlocks.PlaceOf(block.Cell)
                                           select block.Block.RawID == Block.Slope ? NavSolid.Ramp(place, Size, block.Block.Rotation * 90) : NavSolid.Box(place, Size);

    /// <summary>Goes up to its right.</summary>
    [field: ThreadStatic]
    static Mesh Wedge => field ??= new Mesh().Set(
        [.. from x in new[] { -1, 1 } from y in new[] { 0, 1 } from z in new[] { -1, 1 } where x > 0 || y == 0 select new Vertex { Position = new(x * Width / 2, y * Height, z * Width / 2) }], []);
}
