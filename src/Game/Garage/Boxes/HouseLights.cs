namespace Game.Garage.Boxes;

/// <summary>Turns the daylight down while something exciting is about to happen, as in a theatre.</summary>
sealed class HouseLights : VComponent
{
    /// <summary>The share of the light that is left, and seconds until it has gone, and until it is back.</summary>
    const float Least = 0.26f, Going = 0.5f, Coming = 0.09f;

    Daylight light = null!;
    float level = 1, sun, sky, bounce;

    /// <summary>It is dark as long as one of them is active.</summary>
    public required SceneObject[] Dark { get; init; }

    protected override void OnEnable()
    {
        light = Daylight.Current;
        (sun, sky, bounce) = (light.SunStrength, light.SkyStrength, light.BounceStrength);
    }

    protected override void OnDisable() => Shine(1);

    protected override void OnUpdate()
    {
        var isDark = Array.Exists(Dark, static dark => dark.IsActive);
        if (level != (isDark ? Least : 1))
            Shine(Math.Clamp(level + Time.RealDelta * (1 - Least) / (isDark ? -Going : Coming), Least, 1));
    }

    void Shine(float share)
    {
        level = share;
        (light.SunStrength, light.SkyStrength, light.BounceStrength) = (sun * share, sky * share, bounce * share);
    }
}
