namespace Game.Data.Records;

/// <summary>What the player has gathered for a component.</summary>
public sealed class Component_extraDataClass : SubDataFlager
{
    /// <summary>The tank's type × 1000, and the number of the component.</summary>
    public int component_id { get; set => Keep(ref field, value); }
    public int blueprint { get; set => Keep(ref field, value); }
}
