namespace Game.Combat;

/// <summary>How a tank is seen.</summary>
public sealed class HealthColor : VComponent, IStaysOnModel
{
    /// <summary>Whether it hides in a bush.</summary>
    public bool inBushState { get; set; }
}
