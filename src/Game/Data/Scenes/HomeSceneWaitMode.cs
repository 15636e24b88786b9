namespace Game.Data.Scenes;

/// <summary>What the player finds open when he comes home.</summary>
public enum HomeSceneWaitMode { None, StandAloneLevelMode, SelectGameMode, Workshop }
