namespace Game.Battle.Peers;

/// <summary>Server to somebody who wants to fight: others were faster.</summary>
/// <param name="seats">So many can; 0 if the battle is over, and the next one begins in a moment.</param>
[Message]
[Wire]
public partial record struct NoSeatInfo(int seats);
