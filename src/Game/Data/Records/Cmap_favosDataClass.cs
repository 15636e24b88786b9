namespace Game.Data.Records;

/// <summary>A workshop map that the player likes best: it is there, and that is all.</summary>
public sealed class Cmap_favosDataClass : SubDataFlager
{
    public int map_id { get; set => Keep(ref field, value); }
}
