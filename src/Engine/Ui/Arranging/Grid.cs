namespace Engine.Ui.Arranging;

/// <summary>Puts the children in rows of equal cells, from left to right and from top to bottom.</summary>
public sealed class Grid : Arranger
{
    public Vector2 Cell { get; set; } = new(100);

    /// <summary>Between two cells.</summary>
    public Vector2 Gap { get; set; } = new(12);

    /// <summary>Around all of them.</summary>
    public float Margin { get; set; }

    /// <summary>Cells in a row; as many as fit, unless set.</summary>
    public int Columns { get; set; }

    /// <summary>Whether the grid gets as high as its children need.</summary>
    public bool Hugs { get; set; }

    protected override void Arrange()
    {
        var (children, step) = (Children(), Cell + Gap);
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((Rect.Width - Margin * 2 + Gap.X + 0.01f) / step.X));
        var rows = (children.Count + columns - 1) / columns;
        if (Hugs)
            Rect.Height = Margin * 2 + rows * step.Y - (rows > 0 ? Gap.Y : 0);
        var corner = new Vector2(Rect.Area.Min.X + Margin, Rect.Area.Max.Y - Margin - Cell.Y);
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].Size != Cell)
                children[i].Size = Cell;
            children[i].MoveCorner(corner + new Vector2(i % columns * step.X, -(i / columns) * step.Y));
        }
    }
}
