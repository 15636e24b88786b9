namespace Game.Data.Identifiers;

/// <summary>How far a team room is.</summary>
public enum MatchTeamState { Idle, Matching, InGame }
