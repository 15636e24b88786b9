namespace Game.Data;

/// <summary>What the game server knows of the player who is logged in.</summary>
public sealed class PlayerData
{
    [field: ThreadStatic] public static PlayerData Singleton => field ??= new();

    /// <summary>Null until the first login.</summary>
    public PlayerDataClass? playerData { get; set; }
}
