namespace Game.Data.Records;

/// <summary>One of the many records of a kind that a player has. Its first column is its number among them.</summary>
public abstract class SubDataFlager : DataFlager
{
    /// <summary>Whose it is. That is no column: a player is only ever told of his own.</summary>
    public int player_id { get; set; }
}
