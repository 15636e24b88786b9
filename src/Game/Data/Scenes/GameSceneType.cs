namespace Game.Data.Scenes;

/// <summary>How a battle is fought.</summary>
public enum GameSceneType { OnLine, StandAlone, NotGameScene }
