namespace Game.Combat.Paints;

/// <summary>Keeps <see cref="HealthColor"/> away from the part of a tank on this object.</summary>
public sealed class HealthColor_Ignore : VComponent
{
    /// <summary>It blackens and pulses all the same, if it is added to the tank later.</summary>
    public bool changeColor { get; init; }

    /// <summary>It hides in bushes all the same.</summary>
    public bool hideInBush { get; init; }
}
