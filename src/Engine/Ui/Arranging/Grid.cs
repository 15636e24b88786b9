namespace Engine.Ui.Arranging;

/// <summary>Puts the children in rows of equal cells, from left to right and from top to bottom.</summary>
public sealed class Grid : Arranger
{
    public Vector2 Cell { get; set; } = new(100);

    /// <summary>Between two cells.</summary>
    public Vector2 Gap { get; set; } = new(12);

    /// <summary>Cells in a row; as many as fit, unless set.</summary>
    public int Columns { get; set; }

    /// <summary>Whether the grid gets as high as its children need.</summary>
    public bool Hugs { get; set; }

    protected override void Arrange()
    {
        var (children, step) = (Children(), Cell + Gap);
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((Rect.Width + Gap.X + 0.01f) / step.X));
        var rows = (children.Count + columns - 1) / columns;
        if (Hugs)
            Rect.Height = Math.Max(0, rows * step.Y - Gap.Y);
        var corner = new Vector2(Rect.Area.Min.X, Rect.Area.Max.Y - Cell.Y);
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].Size != Cell)
                children[i].Size = Cell;
            children[i].MoveCorner(corner + new Vector2(i % columns * step.X, -(i / columns) * step.Y));
        }
    }
}
