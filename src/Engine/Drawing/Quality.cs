namespace Engine.Drawing;

/// <summary>How much the picture may cost.</summary>
public enum Quality
{
    /// <summary>Simple surfaces and still shadows.</summary>
    Low,

    /// <summary>Everything casts shadows.</summary>
    Medium,

    /// <summary>Smooth edges, glow and contrast too.</summary>
    High,
}
