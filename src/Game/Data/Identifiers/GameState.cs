namespace Game.Data.Identifiers;

/// <summary>How far a battle is. Its server decides.</summary>
public enum GameState { Idle, Init, InGame, GameOver }
