namespace Game.Battle.Peers;

/// <summary>Client to server: a player wants to fight.</summary>
/// <param name="playerControl">Always true: the computer does not ask.</param>
/// <param name="id">His account.</param>
/// <param name="ppw">What proves to this server alone that he is who he says.</param>
/// <param name="seatID">The place that he would like; 0 if he does not mind.</param>
[Message]
[Wire]
public partial record struct AddTankMessage(bool playerControl, int id, string? ppw, string? nickName, TankType tankType, int shellID, int seatID);
