namespace Game.Framework;

/// <summary>Whether the player is there, as the game server is told.</summary>
public enum ClientState { OnLine, BackGround, OffLine, InBattle }
