namespace Game.Data.Records;

/// <summary>Something that the player has bought in the store.</summary>
public sealed class StoreDataClass : SubDataFlager
{
    /// <summary>A row of <see cref="TableReader.StoreItemsTable"/>.</summary>
    public int item_id { get; set => Keep(ref field, value); }

    /// <summary>How often.</summary>
    public int count { get; set => Keep(ref field, value); }
}
