namespace Game.Combat.Paints;

/// <summary>The paints that hulls can wear, by the name of their icon in the paint table. They go over the team's colour, which the turret keeps.</summary>
public static class TankPaints
{
    /// <summary>Tin is the toy as it came out of its box.</summary>
    static readonly IReadOnlyDictionary<string, Coat?> Coats = new Dictionary<string, Coat?>
    {
        ["tin"] = null,
        ["meadow"] = new(Color.Hex(0x6E8F3C), Pattern.Blotches, Size: 0.4f, Gloss: 0.03f),
        ["candy"] = new(Color.Hex(0xFFF6EC), Pattern.Stripes, Size: 0.36f, Gloss: 0.25f),
        ["chequers"] = new(Color.Hex(0x26262C), Pattern.Chequers, Size: 0.34f, Gloss: 0.04f),
        ["brass"] = new(Color.Hex(0xC07A16), Gloss: 0.9f),
    };

    public static IEnumerable<string> Names => Coats.Keys;

    /// <summary>What its tin looks like.</summary>
    public static Color ColorOf(string? name) => Coats.GetValueOrDefault(name ?? "")?.Color ?? Color.Hex(0xB9C4D0);

    /// <summary>A pot of it for one tank. What does not exist is tin.</summary>
    public static Material Make(string? name) => new("TankPaint") { Coat = Coats.GetValueOrDefault(name ?? "") };
}
