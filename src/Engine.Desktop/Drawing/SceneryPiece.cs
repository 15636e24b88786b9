namespace Engine.Desktop.Drawing;

/// <summary>A view that stands still, as its triangles have been merged.</summary>
sealed class SceneryPiece
{
    public readonly List<ScenerySquare> Squares = [];
    public Look Looks;

    /// <summary>The frame in which it came or changed.</summary>
    public int Since;
    public int LastSeen;

    public bool IsMerged => Squares.Count > 0;

    /// <summary>All that the merged triangles depend on.</summary>
    public readonly record struct Look(Mesh Mesh, int Version, Matrix4x4 Place, Color Color, Color MaterialColor, Layer Layer, bool CastsShadow);
}
