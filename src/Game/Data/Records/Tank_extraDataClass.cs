namespace Game.Data.Records;

/// <summary>What the player has gathered for a tank, also before he has it.</summary>
public sealed class Tank_extraDataClass : SubDataFlager
{
    /// <summary>A <see cref="TankType"/>.</summary>
    public int tank_id { get; set => Keep(ref field, value); }

    /// <summary>Parts pay for its next level, and for some of its paints and components.</summary>
    public int part { get; set => Keep(ref field, value); }
}
