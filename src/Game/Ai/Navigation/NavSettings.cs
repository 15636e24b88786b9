namespace Game.Ai.Navigation;

/// <summary>What the ground must be like for tanks.</summary>
static class NavSettings
{
    /// <summary>The ground is looked at in squares of so many metres; walls should stand on multiples of it.</summary>
    public const float Cell = 0.5f;

    /// <summary>The distance that the middle of a tank keeps from walls and ledges.</summary>
    public const float Radius = 1;

    /// <summary>The free height that a tank needs.</summary>
    public const float Height = 1.8f;

    /// <summary>The highest kerb that it climbs.</summary>
    public const float MaxStep = 0.2f;

    /// <summary>The steepest ground, rise over run.</summary>
    public const float MaxSlope = 0.8f;
}
