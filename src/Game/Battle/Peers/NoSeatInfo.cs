namespace Game.Battle.Peers;

/// <summary>Server to somebody who wants to fight: others were faster.</summary>
/// <param name="seats">So many can.</param>
[Message]
[Wire]
public partial record struct NoSeatInfo(int seats);
