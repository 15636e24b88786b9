namespace Game.Ai.Navigation;

/// <summary>What the ground must be like for tanks.</summary>
/// <param name="Cell">The ground is looked at in squares of so many metres; walls should stand on multiples of it.</param>
/// <param name="Radius">The distance that the middle of a tank keeps from walls and ledges.</param>
/// <param name="Height">The free height that a tank needs.</param>
/// <param name="MaxStep">The highest kerb that it climbs.</param>
/// <param name="MaxSlope">The steepest ground, rise over run.</param>
public sealed record NavSettings(float Cell = 0.5f, float Radius = 1, float Height = 1.8f, float MaxStep = 0.2f, float MaxSlope = 0.8f)
{
    public static readonly NavSettings Usual = new();
}
