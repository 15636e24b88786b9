namespace Game.Framework.Widgets;

/// <summary>An icon with a rim: tilted in the scene, it looks cut from thick card.</summary>
public sealed class ThickImage : Icon
{
    /// <summary>How far its face stands before its back, in units.</summary>
    public float thickness { get; set; } = 0.2f;

    public Color shadowColor { get; set; } = Color.Black;

    protected override void Paint(Brush brush)
    {
        brush.Stain(shadowColor);
        base.Paint(brush);
        brush.Stain(null);
        brush.Lift(thickness);
        base.Paint(brush);
        brush.Lift(0);
    }
}
