namespace Engine.Ui;

/// <summary>Something to be seen on a canvas. It is drawn before the objects below its own, so they lie upon it.</summary>
public abstract class Graphic : UiComponent
{
    /// <summary>Multiplies all its colours; its alpha lets the graphic fade.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>How it is drawn if not plainly. Many graphics may share one.</summary>
    public Finish? Finish { get; set; }

    /// <summary>Whether it stops the pointer, even if nobody listens there. Else the pointer reaches what lies below.</summary>
    public bool IsSolid { get; set; }

    /// <summary>Draws it with a brush that knows its place, its colour and its finish.</summary>
    protected internal abstract void Paint(Brush brush);
}
