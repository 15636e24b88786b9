namespace Game.Data.Records;

/// <summary>What the player has gathered for a paint.</summary>
public sealed class Paint_extraDataClass : SubDataFlager
{
    /// <summary>The tank's type × 1000, and the number of the paint.</summary>
    public int paint_id { get; set => Keep(ref field, value); }
    public int token { get; set => Keep(ref field, value); }
}
