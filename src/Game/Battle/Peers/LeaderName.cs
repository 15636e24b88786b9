namespace Game.Battle.Peers;

/// <summary>Server to a player who has come: whose machine leads the battle.</summary>
/// <param name="name">Empty if nobody plays there.</param>
[Message]
[Wire]
public partial record struct LeaderName(string name);
