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

    /// <summary>Whether the game server has made this battle. Then only those whom it has named get a place, and all is over after the results.</summary>
    public bool IsMatched { get; init; }

    /// <inheritdoc cref="MatchedBattle.Number"/>
    public int Number { get; init; }

    /// <summary>The map of a player on which it is fought, in a scene for such maps; null for one of the game's own.</summary>
    public CMapContent? Built { get; init; }

    /// <summary>How many battles the game server has had on the game's own maps before: where there are several, they come in turn.</summary>
    public int Turn { get; init; }

    /// <summary>The level of the computer's tanks, from 0.</summary>
    public int ComputerLevel { get; init; }

    /// <summary>How the computer drives; null for what suits the room.</summary>
    public BTAILevel? ComputerMind { get; init; }
}
