namespace Engine.Ui;

/// <summary>Lifts the graphics of its object off their plane, with a dark copy behind them. On a canvas in the scene that gives them thickness.</summary>
public class Relief : PaintEffect
{
    /// <summary>How far they stand out, in units.</summary>
    public float Depth { get; set; }

    /// <summary>Of the copy in the plane.</summary>
    public Color Color { get; set; } = Color.Black;

    protected internal override void Paint(Graphic graphic, Brush brush)
    {
        brush.Stain(Color);
        graphic.Paint(brush);
        brush.Stain(null);
        brush.Lift(Depth);
        graphic.Paint(brush);
        brush.Lift(0);
    }
}
