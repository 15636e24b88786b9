namespace Game.Data.Records;

/// <summary>One of the many things of a kind that a player has.</summary>
public abstract class SubDataFlager : DataFlager
{
    /// <summary>Whose it is. That is no column: a player is only ever told of his own.</summary>
    public int player_id { get; set; }

    /// <summary>Its number among the player's things of its kind: the first column.</summary>
    internal int Key
    {
        get => KeyColumn[this];
        set => KeyColumn[this] = value;
    }

    RecordColumn<int> KeyColumn => (RecordColumn<int>)Columns.All[0];
}
