namespace Game.Data.Records;

/// <summary>A component that the player has: it is there, and that is all.</summary>
public sealed class ComponentDataClass : SubDataFlager
{
    /// <summary>The tank's type × 1000, and the number of the component.</summary>
    public int component_id { get; set => Keep(ref field, value); }
}
