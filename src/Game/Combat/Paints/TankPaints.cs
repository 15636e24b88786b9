namespace Game.Combat.Paints;

/// <summary>The paints that hulls can wear, by the name of their icon in the paint table. They go over the team's colour, which the turret keeps.</summary>
public static class TankPaints
{
    /// <summary>What "tin" is: the toy as it came out of its box.</summary>
    const string Bare = "tin";

    static readonly Dictionary<string, Coat> Coats = new()
    {
        ["meadow"] = new(Color.Hex(0x6E8F3C), Pattern.Blotches, Size: 0.4f, Gloss: 0.03f),
        ["candy"] = new(Color.Hex(0xFFF6EC), Pattern.Stripes, Size: 0.36f, Gloss: 0.25f),
        ["chequers"] = new(Color.Hex(0x26262C), Pattern.Chequers, Size: 0.34f, Gloss: 0.04f),
        ["brass"] = new(Color.Hex(0xC07A16), Gloss: 0.9f),
    };

    /// <summary>Whether there is such a paint.</summary>
    public static bool Has(string? name) => name == Bare || name != null && Coats.ContainsKey(name);

    /// <summary>Bare tin for a name that does not exist.</summary>
    public static Material Find(string? name) =>
        name != null && Coats.TryGetValue(name, out var coat) ? new($"TankPaint/{name}") { Coat = coat } : Material.Plain;
}
