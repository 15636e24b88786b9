namespace Game.Data.Replies;

/// <summary>The answer to the wish to play a level, or to having finished it.</summary>
public enum PlayerLevelsErrorCode : ushort { Success = 0, LevelNotUnlocked = 10, DontHaveTank = 11, LevelIndexOutOfLength = 20 }
