namespace Game.Tanks.E11;

/// <summary>The drum turns on.</summary>
/// <param name="shot">The place of the shot in its round, counted from 0.</param>
[Wire]
public partial record struct RoundFired(int shot);
