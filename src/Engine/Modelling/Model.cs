namespace Engine.Modelling;

/// <summary>A thing drawn in code: pieces that hang on one another. There is one of each kind in the process, shared by all threads;
/// it knows its pieces from the start, and its triangles only when a window asks.</summary>
public abstract class Model
{
    /// <summary>Parents before their children.</summary>
    public abstract IReadOnlyList<ModelPiece> Pieces { get; }
}
