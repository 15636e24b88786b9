namespace Game.Data.Battles;

/// <summary>A battle that the game server has found for the player. Older servers say neither number, and then it is 0.</summary>
/// <param name="Number">Drawn for this battle alone: what proves there who he is proves nothing in any other.</param>
/// <param name="Run">The run of the game server that leads it: with that, it ends.</param>
public sealed record MatchedBattle(int Number = 0, int Run = 0);
