namespace Engine.Effects;

/// <summary>Lights up its surroundings for a moment, each time it becomes active.</summary>
public sealed class Flash : Component, IPassing
{
    PointLight? light;
    double start;

    public Color Color { get; set; } = Color.White;

    /// <summary>At its brightest, as that of a <see cref="PointLight"/>.</summary>
    public float Strength { get; set; } = 3;

    /// <summary>Metres.</summary>
    public float Radius { get; set; } = 5;

    public float Seconds { get; set; } = 0.2f;

    public bool IsOver => !IsActive || Time.Now >= start + Seconds;

    protected override void OnEnable()
    {
        start = Time.Now;
        if (!Screen.IsWatched)
            return;
        light ??= Object.Add(new PointLight { Color = Color, Radius = Radius * Object.Scale.Y });
        light.IsEnabled = true;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (light == null)
            return;
        var left = Math.Max(0, 1 - (float)(Time.Now - start) / Seconds);
        light.Strength = Strength * left * left;
        light.IsEnabled = left > 0;
    }

    protected override void OnDisable() => light?.IsEnabled = false;
}
