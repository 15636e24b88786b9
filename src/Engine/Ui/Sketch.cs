namespace Engine.Ui;

/// <summary>Draws whatever it is told to, such as a map or a curve: <c>new Sketch((brush, area) => brush.Line(…))</c>.</summary>
public sealed class Sketch(Action<Brush, Area> draw) : Graphic
{
    protected internal override void Paint(Brush brush) => draw(brush, Rect.Area);
}
