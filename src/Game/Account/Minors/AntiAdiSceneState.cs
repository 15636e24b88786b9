namespace Game.Account.Minors;

/// <summary>Whether the player has been let in.</summary>
public enum AntiAdiSceneState { LoginScene = 0, EnterGame = 1 }
