namespace Game.Workshop.Blocks;

/// <summary>A side of a block: the cell beyond it, and how a tile lies on it.</summary>
/// <param name="U">Where the tile's right is.</param>
/// <param name="V">Where its top is.</param>
public sealed record BlockSide(XYZPos Beyond, Vector3 U, Vector3 V)
{
    public static readonly BlockSide Top = new(new(0, 1, 0), Vector3.UnitX, -Vector3.UnitZ), Bottom = new(new(0, -1, 0), Vector3.UnitX, Vector3.UnitZ);

    /// <summary>The four upright ones, the first at +x, then clockwise.</summary>
    public static readonly IReadOnlyList<BlockSide> Walls =
    [
        new(new(1, 0, 0), -Vector3.UnitZ, Vector3.UnitY), new(new(0, 0, -1), -Vector3.UnitX, Vector3.UnitY),
        new(new(-1, 0, 0), Vector3.UnitZ, Vector3.UnitY), new(new(0, 0, 1), Vector3.UnitX, Vector3.UnitY),
    ];

    public static readonly IReadOnlyList<BlockSide> All = [Top, Bottom, .. Walls];

    public Vector3 Out { get; } = new(Beyond.x, Beyond.y, Beyond.z);
}
