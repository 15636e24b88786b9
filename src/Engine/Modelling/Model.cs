namespace Engine.Modelling;

/// <summary>
/// A thing drawn in code: pieces that hang on one another. Derive from it and draw; <c>Model.Of&lt;CrateModel&gt;().Stand()</c> puts it into a tree.
/// Any thread may use a model, and a server too: it knows its pieces from the start, and its triangles are made only when a window asks.
/// </summary>
public abstract partial class Model
{
    readonly Lazy<IReadOnlyList<ModelPiece>> pieces;
    readonly Lazy<Task<Mesh[]>>[] baked;

    protected Model()
    {
        pieces = new(ReadPieces);
        baked = [.. Enumerable.Range(0, Details).Select(detail => new Lazy<Task<Mesh[]>>(() => Bakery.Order(this, detail)))];
    }

    /// <summary>How many levels of detail there are: for the closest look, for battles, and for far away.</summary>
    public const int Details = 3;

    /// <summary>Parents before their children, and the other looks of a piece after it.</summary>
    public IReadOnlyList<ModelPiece> Pieces => pieces.Value;

    /// <summary>The piece of this name, which must be there.</summary>
    public ModelPiece Piece(string name) => Pieces.FirstOrDefault(piece => piece.Name == name) ?? throw new KeyNotFoundException(
        $"{GetType().Name} has no piece \"{name}\". It has: {string.Join(", ", Pieces.Select(piece => piece.Name).Distinct())}.");

    /// <summary>Builds the pieces as scene objects that show them, ready to be added to a tree and moved by name.</summary>
    /// <param name="team">The colour of the team.</param>
    public virtual SceneObject Stand(Color? team = null)
    {
        var made = new SceneObject[Pieces.Count];
        foreach (var piece in Pieces.Where(piece => piece.IsStanding))
        {
            var thing = made[piece.Index] = new(piece.Name, piece.At) { LocalRotation = piece.Turn };
            if (!piece.IsMarker)
                thing.Add(new ModelView { Shape = piece, TeamColor = team ?? Color.White, CastsShadow = CastsShadow });
            if (piece.Parent is { } parent)
                made[parent.Index].Add(thing);
        }
        return made[0];
    }

    /// <summary>Draws everything. The pieces and their places must be the same at each detail.</summary>
    /// <param name="pen">On the first piece, which holds all others and bears the name of the model.</param>
    protected abstract void Draw(Pen pen);

    /// <summary>How light and shade are worked out, unless a piece has its own way.</summary>
    protected virtual Baking Baking => Baking.Toy;

    /// <summary>Not if it lies so flat that its shadow would be lost work.</summary>
    protected virtual bool CastsShadow => true;

    /// <summary>The finished triangles of all pieces, some time later.</summary>
    internal Task<Mesh[]> Baked(int detail) => baked[detail].Value;

    /// <summary>The finest triangles of all pieces that somebody has asked for and that are there; null before the first.</summary>
    internal Mesh[]? Finished => Array.Find(baked, static baking => baking is { IsValueCreated: true, Value.IsCompletedSuccessfully: true })?.Value.Result;

    /// <summary>Runs the recipe.</summary>
    internal Sheet[] Draft(int detail, bool isSketch = false)
    {
        var name = GetType().Name;
        var first = new Sheet(name.EndsWith("Model") ? name[..^5] : name, null, default, Quaternion.Identity, Baking, detail, isSketch);
        Draw(new(first));
        return [.. first.All];
    }

    IReadOnlyList<ModelPiece> ReadPieces()
    {
        var known = new Dictionary<Sheet, ModelPiece>();
        foreach (var sheet in Draft(detail: 0, isSketch: true))
        {
            var parent = sheet.Parent == null ? null : known[sheet.Parent];
            var piece = known[sheet] = new(this, known.Count, sheet.Name, parent, sheet.At, sheet.Turn, !sheet.HasShape);
            if (sheet.StandsInFor is { } original)
                piece.StandInFor(known[original]);
        }
        return [.. known.Values];
    }
}
