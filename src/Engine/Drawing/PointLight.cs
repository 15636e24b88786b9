namespace Engine.Drawing;

/// <summary>Light from one place, such as a muzzle flash. Only the strongest few near the camera count.</summary>
public sealed class PointLight : Visual<PointLight>
{
    public Color Color { get; set; } = Color.White;

    /// <summary>1 is as bright as a lamp by day; a blast begins near 4.</summary>
    public float Strength { get; set; } = 1;

    /// <summary>Metres; nothing is lit beyond.</summary>
    public float Radius { get; set; } = 5;
}
