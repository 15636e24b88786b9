namespace Engine.Physics;

/// <summary>
/// Ground and walls made of equal blocks. Their colliders are merged into few large ones, over which tanks roll without a bump and which cost
/// a fraction of the time.
/// </summary>
public sealed class BlockTerrain : Component
{
    readonly HashSet<Cell> cells = [];
    readonly Dictionary<BoxCollider, CellBox> boxes = [];

    /// <summary>A block by its number in each direction; (0, 0, 0) has its lowest corner at the object's origin.</summary>
    public readonly record struct Cell(int X, int Y, int Z);

    /// <summary>In metres.</summary>
    public Vector3 CellSize { get; init; } = Vector3.One;

    public float Friction { get; init; } = 0.6f;

    /// <summary>Lets everything through and reports it, as the water of a pool does.</summary>
    public bool IsTrigger { get; init; }

    /// <summary>The blocks that are there from the start.</summary>
    public IEnumerable<Cell> Cells { get => cells; init => cells = [.. value]; }

    /// <summary>The colliders of all blocks, on this object.</summary>
    public IReadOnlyCollection<BoxCollider> Colliders => boxes.Keys;

    protected override void OnCreate() => Cover([.. cells]);

    /// <summary>Adds blocks. Many at once merge best.</summary>
    public void Add(IEnumerable<Cell> added) => Cover(added.Where(cells.Add).ToHashSet());

    /// <summary>Takes a block out. What was merged with it stays.</summary>
    public void Remove(Cell cell)
    {
        if (!cells.Remove(cell))
            return;
        var (collider, box) = boxes.First(pair => pair.Value.Has(cell));
        boxes.Remove(collider);
        Object.Remove(collider);
        Cover(box.Cells.Where(other => other != cell).ToHashSet());
    }

    void Cover(HashSet<Cell> open)
    {
        foreach (var box in CellBox.Merge(open))
        {
            var size = new Vector3(box.Size.X, box.Size.Y, box.Size.Z) * CellSize;
            var corner = new Vector3(box.Start.X, box.Start.Y, box.Start.Z) * CellSize;
            boxes.Add(Object.Add(new BoxCollider { Size = size, Center = corner + size / 2, Friction = Friction, IsTrigger = IsTrigger }), box);
        }
    }
}
