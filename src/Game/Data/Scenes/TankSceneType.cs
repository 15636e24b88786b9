namespace Game.Data.Scenes;

/// <summary>What happens in a scene.</summary>
public enum TankSceneType { StartScene, HomeScene, GameOnLine, GameStandAlone, CMap_Design, CMap_Game, Training, ShowSkill }
