namespace Game.Data.Records;

/// <summary>A paint that the player has: it is there, and that is all.</summary>
public sealed class PaintDataClass : SubDataFlager
{
    /// <summary>The tank's type × 1000, and the number of the paint.</summary>
    public int paint_id { get; set => Keep(ref field, value); }
}
