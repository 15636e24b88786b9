namespace Game.Battle.Peers;

/// <summary>Server to everybody else: a player has come, or gone.</summary>
[Message]
[Wire]
public partial record struct PlayerNews(string name, bool hasCome);
