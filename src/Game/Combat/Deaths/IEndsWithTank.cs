namespace Game.Combat.Deaths;

/// <summary>What works no more once its tank is dead: its body, its turrets, and all that steers and aims them.</summary>
public interface IEndsWithTank : IMortal
{
    /// <summary>See <see cref="Component.IsEnabled"/>.</summary>
    bool IsEnabled { get; set; }
}
