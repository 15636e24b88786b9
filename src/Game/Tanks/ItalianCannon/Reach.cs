namespace Game.Tanks.ItalianCannon;

/// <summary>The order to drive somebody off.</summary>
/// <param name="metres">How far from the tank its player points.</param>
[Wire]
public partial record struct Reach(float metres);
