namespace Game.Data.Battles;

/// <summary>The battle that a server is to lead.</summary>
/// <param name="Map">Its scene.</param>
public sealed record BattleOrder(string Map)
{
    /// <summary>What the room is for. In those that friends find by an address, the computer's tanks count like people's.</summary>
    public FightServerRoomType RoomType { get; init; } = FightServerRoomType.FightWithBots;

    /// <summary>The accounts of those who are to come: the battle waits for them, though not for long.</summary>
    public IReadOnlyList<int> Players { get; init; } = [];

    /// <summary>Whether the computer drives on all places that no person has. If not, one warms up until enough have come.</summary>
    public bool HasComputerPlayers { get; init; } = true;
}
