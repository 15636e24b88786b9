namespace Game.Data;

/// <summary>What can be read of a player, be it the one who plays here or another.</summary>
public interface IPlayerData
{
    /// <summary>Null until the first login.</summary>
    PlayerDataClass? MainData { get; }
}
