namespace Game.Data.Identifiers;

/// <summary>How far the player's own matchmaking is.</summary>
public enum MatchState { Idle, JoinedRoom, JoinedRoomReady, IsMatching, InGame }
