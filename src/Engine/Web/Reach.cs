namespace Engine.Web;

/// <summary>How the game can reach its server.</summary>
public enum Reach { None = 0, Carrier = 1, LocalNetwork = 2 }
