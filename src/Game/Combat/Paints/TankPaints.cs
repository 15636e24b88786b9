namespace Game.Combat.Paints;

/// <summary>The paints that tanks can wear, by the name of their icon in the paint table.</summary>
public static class TankPaints
{
    public static Material Find(string? name) => Material.Plain;
}
