namespace Game.Framework.Widgets;

/// <summary>Lifts the graphics of its object off their canvas, and leaves their shadow there.</summary>
public sealed class TankUIShadow : Relief
{
    public Color effectColor { get => Color; set => Color = value; }

    /// <summary>How far they stand before the shadow, in units.</summary>
    public float offset { get => Depth; set => Depth = value; }
}
