namespace Engine.Effects;

/// <summary>A value between two others: each particle has its own.</summary>
public readonly record struct Between(float From, float To)
{
    /// <param name="part">0 gives the first value, 1 the second.</param>
    public float At(float part) => From + (To - From) * part;

    public static implicit operator Between(float value) => new(value, value);
}
