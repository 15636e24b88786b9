namespace Engine.Ui;

/// <summary>A box that fills its rectangle: the ground of panels and bars, or a mere patch of colour.</summary>
public class Box : Image
{
    public Box() { }

    public Box(BoxLook look, float radius = 0) => (Look, Radius) = (look, radius);

    public BoxLook Look { get; set; } = Looks.Plain;

    /// <summary>The rounding of the corners. Half the height makes a pill, and more does no harm.</summary>
    public float Radius { get; set; }

    protected internal override void Paint(Brush brush) => brush.Box(Rect.Area, Look, Radius, Portion);
}
