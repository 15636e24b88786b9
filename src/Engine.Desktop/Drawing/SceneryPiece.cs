namespace Engine.Desktop.Drawing;

/// <summary>A view that stands still, as its triangles have been merged.</summary>
sealed class SceneryPiece
{
    public readonly List<ScenerySquare> Squares = [];
    public Look Looks;

    /// <summary>Frames.</summary>
    public int ChangedAt, LastSeen;

    public bool IsMerged => Squares.Count > 0;

    /// <summary>All that the merged triangles depend on.</summary>
    public readonly record struct Look(Mesh? Mesh, int Version, Matrix4x4 Place, Color Color, Color MaterialColor, Layer Layer, bool CastsShadow);
}
