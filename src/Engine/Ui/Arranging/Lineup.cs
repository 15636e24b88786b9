namespace Engine.Ui.Arranging;

/// <summary>Puts the children side by side, in their order.</summary>
public abstract class Lineup : Arranger
{
    /// <summary>Between two children.</summary>
    public float Gap { get; set; } = 12;

    /// <summary>Around all of them.</summary>
    public float Margin { get; set; }

    /// <summary>Where they stand if there is room left: 0 at the beginning, 1 at the end.</summary>
    public float Align { get; set; }

    /// <summary>Where each stands across the line: 0 to the left or at the top, 1 to the right or at the bottom.</summary>
    public float Across { get; set; } = 0.5f;

    /// <summary>Whether the line gets as long as its children need.</summary>
    public bool Hugs { get; set; }

    private protected abstract float LengthOf(Vector2 size);
    private protected abstract float BreadthOf(Vector2 size);
    private protected abstract void Lengthen(float length);

    /// <param name="along">From the beginning of the line.</param>
    /// <param name="across">From its left or upper side.</param>
    private protected abstract void Put(UiObject child, float along, float across);

    protected override void Arrange()
    {
        var children = Children();
        var length = Margin * 2 + Gap * Math.Max(0, children.Count - 1);
        foreach (var child in children)
            length += LengthOf(child.Size);
        if (Hugs && LengthOf(Rect.Size) != length)
            Lengthen(length);
        var (along, breadth) = (Margin + (LengthOf(Rect.Size) - length) * Align, BreadthOf(Rect.Size) - Margin * 2);
        foreach (var child in children)
        {
            Put(child, along, Margin + (breadth - BreadthOf(child.Size)) * Across);
            along += LengthOf(child.Size) + Gap;
        }
    }
}
