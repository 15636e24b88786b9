namespace Engine.Drawing;

/// <summary>Where a <see cref="Coat"/> covers what is below.</summary>
public enum Pattern
{
    /// <summary>Everywhere.</summary>
    Plain = 1,
    Stripes,
    Chequers,

    /// <summary>As on a cow, or a soldier.</summary>
    Blotches,

    /// <summary>All that is higher in the world than its size says: it runs down.</summary>
    Running,
}
