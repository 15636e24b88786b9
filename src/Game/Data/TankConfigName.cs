namespace Game.Data;

/// <summary>Keys of settings that concern the choice of battles.</summary>
public static class TankConfigName
{
    /// <summary>Whether the player prefers relaxed battles.</summary>
    public const string SPVP_CasualMode = "SPVP_CasualMode";
}
