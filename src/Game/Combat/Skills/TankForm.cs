namespace Game.Combat.Skills;

/// <summary>
/// All that differs in a form of a tank: <c>tank.Form = new() { Speed = 1.5f }</c>. What it leaves out is as in the table, so nothing need be saved and put back.
/// </summary>
public sealed record TankForm
{
    public static TankForm Usual { get; } = new();

    /// <summary>How many times as fast as usual it drives.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>The share of its turning that is left to it.</summary>
    public float Turn { get; init; } = 1;

    /// <summary>The most degrees that it turns in one step.</summary>
    public float? TurnLimit { get; init; }

    /// <summary>Seconds between two shots.</summary>
    public float? FirePause { get; init; }

    /// <summary>Whether it can fire. If not, its turret looks ahead.</summary>
    public bool HasGun { get; init; } = true;
}
