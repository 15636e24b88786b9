namespace Game.Data.Workshop;

/// <summary>How the copy of an own map on this device stands to the one on the game server.</summary>
public enum MapModifyState { Empty, Modified, Synced }
