namespace Engine.Desktop.Drawing;

/// <summary>What moves in a view, sorted by how it is lit: with lamps or without, and by the simple shaders for what is far away at low quality.</summary>
sealed class MoverBatches : IDisposable
{
    public Batches Plain { get; } = new();
    public Batches Lit { get; } = new();
    public Batches Far { get; } = new();
    public Batches LitFar { get; } = new();

    /// <summary>What wears more than colours, such as soot.</summary>
    public Batches Special { get; } = new();

    public void Dispose()
    {
        foreach (var batches in new[] { Plain, Lit, Far, LitFar, Special })
            batches.Dispose();
    }
}
