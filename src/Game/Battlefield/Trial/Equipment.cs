namespace Game.Battlefield.Trial;

/// <summary>How good a tank is.</summary>
public sealed record Equipment
{
    /// <summary>Points, and those that come back in a second of peace.</summary>
    public float Health { get; init; } = 100;
    public float Healing { get; init; }

    /// <summary>Metres per second.</summary>
    public float TopSpeed { get; init; } = 8.2f;

    /// <summary>Seconds from shot to shot.</summary>
    public float ReloadTime { get; init; } = 0.8f;

    /// <summary>What a hit takes.</summary>
    public float Damage { get; init; } = 36;
}
