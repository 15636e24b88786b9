using System.Runtime.InteropServices;

namespace Engine.Desktop.Drawing;

/// <summary>Merges what stands still into squares of the ground, each of which is drawn at once or not at all. What lies far below them has squares of its own:
/// a <see cref="Lid"/> may hide it.</summary>
sealed class Scenery : IDisposable
{
    /// <summary>Metres.</summary>
    const float SquareSize = 9;

    /// <summary>Metres from the middle of one floor to that of the next.</summary>
    const float FloorHeight = 27;

    /// <summary>What has changed is drawn by itself for so long: it may go on changing, as a map that slides in.</summary>
    const int FramesToSettle = 5;

    /// <summary>When squares with so many corners have been merged anew in a frame, no other one grows that has been shown before: somebody who builds must not feel it.
    /// The rest of his work is drawn by itself until then.</summary>
    const int MostToGrow = 2000;

    /// <summary>Pixels of a metre, below which the leaves of plants are coarser.</summary>
    const float Far = 20;

    readonly Dictionary<ModelView, SceneryPiece> pieces = [];
    readonly Dictionary<(Cell Cell, Layer Layer, bool CastsShadow), ScenerySquare> squares = [];
    readonly List<ModelView> gone = [];
    readonly List<(float Distance, ScenerySquare Square)> seen = [];
    readonly SeenTriangles seenTriangles = new();
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [], places = [];
    int frame, grown;

    /// <summary>Another one after each change.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>Takes note of a view that is there in this frame.</summary>
    /// <returns>Whether it is merged; else somebody else has to draw it.</returns>
    public bool Take(ModelView view, Mesh mesh)
    {
        if (!pieces.TryGetValue(view, out var piece))
            pieces[view] = piece = new() { ChangedAt = -FramesToSettle };
        var look = new SceneryPiece.Look(mesh, mesh.Version, view.Object.ToWorld, view.Color, view.Material.Color, view.Object.Layer, view.CastsShadow);
        piece.LastSeen = frame;
        if (piece.Looks != look)
        {
            var isRebuilt = piece.IsMerged && frame - piece.ChangedAt >= FramesToSettle && piece.Looks with { Version = look.Version } == look;
            Leave(piece);
            piece.ChangedAt = piece.Looks.Mesh == null ? piece.ChangedAt : frame;
            piece.Looks = look;
            if (isRebuilt)
                Merge(piece); // it stays where it is, and its square has to be merged anew in any case
        }
        if (!piece.IsMerged && frame - piece.ChangedAt >= FramesToSettle)
            Merge(piece);
        return piece.IsMerged;
    }

    /// <summary>Forgets what has not been taken since the last call, and brings the squares up to date.</summary>
    public void Advance()
    {
        foreach (var (view, piece) in pieces)
            if (piece.LastSeen < frame)
                gone.Add(view);
        foreach (var view in gone)
        {
            Leave(pieces[view]);
            pieces.Remove(view);
        }
        gone.Clear();
        foreach (var square in squares.Values)
            if (square.Refresh(vertices, indices, places))
                Version++;
        frame++;
        grown = 0;
    }

    /// <summary>Draws all squares that cast shadows, with the shader in use.</summary>
    public void DrawShadows(in Frustum frustum, Layers layers)
    {
        foreach (var (key, square) in squares)
            if (key.CastsShadow && layers.Has(key.Layer) && frustum.Sees(square.Bounds))
                square.Draw();
    }

    /// <summary>Finds all that a view can show. The nearest comes first, and what lies below all else last: what is hidden then costs little.</summary>
    public void Sift(in View view)
    {
        var frustum = new Frustum(view.ToClip);
        seen.Clear();
        seenTriangles.Clear();
        foreach (var (key, square) in squares)
            if (view.Layers.Has(key.Layer) && frustum.Sees(square.Bounds) && !IsCovered(frustum.Cut(square.Bounds), frustum.Eye))
            {
                var nearest = Vector3.Clamp(view.Eye, square.Bounds.Min, square.Bounds.Max);
                square.Sift(frustum, seenTriangles, isFar: view.PixelsPerMetre(nearest) < Far);
                seen.Add((key.Cell.IsWide ? float.MaxValue : Vector3.DistanceSquared(view.Eye, nearest), square));
            }
        seen.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));
        seenTriangles.Send();
    }

    /// <summary>Draws those of the squares found last that are lit by lamps, or the others, with the shader in use.</summary>
    public void Draw(LampChoice lamps, bool areLit)
    {
        for (var i = 0; i < seen.Count; i++)
            if ((i == 0 || lamps.Reach(seen[i].Square.Bounds)) == areLit) // one always counts as lit, so that its shader is ready when a shell bursts
                seen[i].Square.DrawSeen(seenTriangles);
    }

    public void Dispose()
    {
        foreach (var square in squares.Values)
            square.Dispose();
        seenTriangles.Dispose();
    }

    static bool IsCovered(in Bounds box, Vector4 eye)
    {
        foreach (var lid in Lid.All)
            if (lid.Hides(eye, box))
                return true;
        return false;
    }

    static void Leave(SceneryPiece piece)
    {
        foreach (var square in piece.Squares)
            square.Remove(piece);
        piece.Squares.Clear();
    }

    void Merge(SceneryPiece piece)
    {
        var (mesh, place) = (piece.Looks.Mesh!, piece.Looks.Place);
        var bounds = mesh.Bounds.In(place);
        if (Math.Max(bounds.Size.X, bounds.Size.Z) <= SquareSize * 1.5f)
        {
            var square = SquareAt(CellOf(bounds.Center), piece.Looks);
            if (square.IsShown && grown >= MostToGrow)
                return;
            grown += mesh.Vertices.Length + (square.IsShown ? square.Size : 0);
            square.Add(piece, mesh.Indices);
            return;
        }
        var shares = new Dictionary<ScenerySquare, List<int>>(); // a large one, such as the ground, is cut up
        var (last, lastShare) = (default(Cell?), new List<int>()); // neighbours mostly follow each other
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var corners = mesh.Indices.AsSpan(i, 3);
            var middle = (mesh.Vertices[corners[0]].Position + mesh.Vertices[corners[1]].Position + mesh.Vertices[corners[2]].Position) / 3;
            var reach = Vector3.Distance(middle, mesh.Vertices[corners[0]].Position);
            var cell = CellOf(Vector3.Transform(middle, place)) with { IsWide = reach > SquareSize };
            if (last != cell)
            {
                last = cell;
                lastShare = CollectionsMarshal.GetValueRefOrAddDefault(shares, SquareAt(cell, piece.Looks), out _) ??= [];
            }
            lastShare.AddRange(corners);
        }
        foreach (var (square, share) in shares)
            square.Add(piece, [.. share]);
    }

    ScenerySquare SquareAt(Cell cell, in SceneryPiece.Look look)
    {
        var key = (cell, look.Layer, look.CastsShadow);
        return squares.TryGetValue(key, out var square) ? square : squares[key] = new();
    }

    static Cell CellOf(Vector3 place) => new((int)MathF.Floor(place.X / SquareSize), (int)MathF.Round(place.Y / FloorHeight), (int)MathF.Floor(place.Z / SquareSize));

    /// <param name="IsWide">Whether it holds triangles that are larger than a square, such as the board below a whole map.</param>
    readonly record struct Cell(int X, int Floor, int Z, bool IsWide = false);
}
