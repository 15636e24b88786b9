namespace GameServer.Accounts;

/// <summary>All that one request does. Until it is on disk, nobody hears of it.</summary>
/// <param name="Refuse">Says no to whoever has asked, if the disk refuses.</param>
sealed record Deed(Action<Exception>? Refuse)
{
    /// <summary>Whom it may have changed, by their numbers.</summary>
    public Dictionary<int, Player> Players { get; } = [];

    /// <summary>What the players are told of their own data. It comes before anything else: screens that hear more look it up there.</summary>
    public List<Action> News { get; } = [];

    public List<Action> Words { get; } = [];

    /// <summary>Those whose connections have closed in the middle of it: they leave when it is done.</summary>
    public List<Player> Gone { get; } = [];
}
