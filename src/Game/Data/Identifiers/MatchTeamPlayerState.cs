namespace Game.Data.Identifiers;

/// <summary>How far a player in a team room is.</summary>
public enum MatchTeamPlayerState { Idle = 0, JoinedRoom = 10, JoinedRoomConfig = 11, JoinedRoomReady = 12, Matching = 20, InGame = 30 }
