namespace Game.Devices.Belts;

/// <summary>The paints of a belt: of its rails, the bolts in them, its slats, the arrows on these, and what shows between them.</summary>
public sealed record BeltPaints(Paint Rail, Paint Bolt, Paint Slat, Paint Arrow, Paint Under)
{
    static readonly Paint Blue = new(0x3C7FC4, 0.35f);

    public static readonly BeltPaints Wood = new(Blue, new(0xF4C542, 0.5f), new(0xD9A566, 0.12f), Blue, new(0xC4935A, 0.1f));
}
