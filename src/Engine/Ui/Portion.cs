namespace Engine.Ui;

/// <summary>A part of a shape: it fills up from one side, or round its centre.</summary>
public readonly record struct Portion(float Amount, FillFrom From = FillFrom.Left)
{
    public static readonly Portion All = new(1);

    public bool IsNothing => Amount <= 0;

    /// <summary>How much of the full turn is shown.</summary>
    public float Turn => From == FillFrom.Round ? Amount : 1;

    /// <summary>The straight part, in parts of the whole.</summary>
    public Area Area => From switch
    {
        FillFrom.Left => new(Vector2.Zero, new(Amount, 1)),
        FillFrom.Right => new(new(1 - Amount, 0), Vector2.One),
        FillFrom.Bottom => new(Vector2.Zero, new(1, Amount)),
        FillFrom.Top => new(new(0, 1 - Amount), Vector2.One),
        _ => Area.Whole,
    };
}
