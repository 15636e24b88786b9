namespace Game.Battle.Peers;

/// <summary>Server to the owner of a wreck: when he gets a new tank.</summary>
[Message]
[Wire]
public partial record struct ReviveNetWorkInfo(int reviveInSeconds);
