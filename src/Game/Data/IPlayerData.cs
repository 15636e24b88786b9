namespace Game.Data;

/// <summary>What can be read of a player, be it the one who plays here or another. <see cref="PlayerQueries"/> asks the usual questions.</summary>
public interface IPlayerData
{
    /// <summary>Null until the first login.</summary>
    PlayerDataClass? MainData { get; }

    /// <summary>All his things of a kind, by their numbers. They are followed until the next login, which brings new ones.</summary>
    IReadOnlyDictionary<int, T> GetAll<T>() where T : SubDataFlager, new();
}
