namespace Engine.Ui;

/// <summary>An upright rectangle in units of the user interface; y runs up.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Max)
{
    /// <summary>All of a picture, where parts of one are meant.</summary>
    public static readonly Area Whole = new(Vector2.Zero, Vector2.One);

    public Vector2 Size => Max - Min;
    public Vector2 Centre => (Min + Max) / 2;

    public static Area Around(Vector2 centre, Vector2 size) => new(centre - size / 2, centre + size / 2);

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    public Area Grow(float margin) => new(Min - new Vector2(margin), Max + new Vector2(margin));

    public Area Shift(Vector2 way) => new(Min + way, Max + way);

    /// <summary>The point at a part of the way from the lower left to the upper right corner.</summary>
    public Vector2 At(Vector2 part) => Min + Size * part;

    /// <summary>The area that a part of this one covers.</summary>
    public Area Cut(Area part) => new(At(part.Min), At(part.Max));
}
