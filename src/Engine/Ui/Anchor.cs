namespace Engine.Ui;

/// <summary>Where a rectangle holds on to its parent, in parts of the parent's width and height from its lower left corner.
/// Where <see cref="Min"/> and <see cref="Max"/> differ, it stretches with the parent.</summary>
/// <param name="Pivot">The point of the rectangle itself that is placed, and that it turns and scales about.</param>
public readonly record struct Anchor(Vector2 Min, Vector2 Max, Vector2 Pivot)
{
    public static readonly Anchor
        TopLeft = To(0, 1), Top = To(0.5f, 1), TopRight = To(1, 1),
        Left = To(0, 0.5f), Centre = To(0.5f, 0.5f), Right = To(1, 0.5f),
        BottomLeft = To(0, 0), Bottom = To(0.5f, 0), BottomRight = To(1, 0),
        AlongTop = new(new(0, 1), new(1, 1), new(0.5f, 1)),
        AlongBottom = new(new(0, 0), new(1, 0), new(0.5f, 0)),
        AlongLeft = new(new(0, 0), new(0, 1), new(0, 0.5f)),
        AlongRight = new(new(1, 0), new(1, 1), new(1, 0.5f)),
        Fill = new(Vector2.Zero, Vector2.One, new(0.5f));

    /// <summary>One point of the parent, to which the same point of the rectangle goes.</summary>
    public static Anchor To(float x, float y) => new(new(x, y), new(x, y), new(x, y));
}
