namespace Game.Data.Identifiers;

/// <summary>How far the player is in a level.</summary>
public enum StandAloneState { Playing, DelayingTryRevive, GameOverVictory, GameOverDefeated }
