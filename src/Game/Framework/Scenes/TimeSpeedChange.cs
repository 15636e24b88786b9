namespace Game.Framework.Scenes;

/// <summary>Slow motion for a while.</summary>
/// <param name="duration">Seconds of real time.</param>
/// <param name="slowDownPercent">The speed of the game meanwhile: 0.2 for a fifth.</param>
public sealed class TimeSpeedChange(float duration, float slowDownPercent)
{
    /// <summary>Seconds of real time that are left.</summary>
    public float duration { get; set; } = duration;

    public float slowDownPercent { get; } = slowDownPercent;
}
