namespace Game.Workshop.Blocks;

/// <summary>How the blocks of a map are painted, and where light falls on them. All maps have the usual one, but for the game's own arenas.</summary>
public sealed record BlockDress
{
    public static readonly BlockDress Usual = new();

    /// <summary>What wooden blocks are painted in on top, by their height: felt, cream, honey and terracotta.</summary>
    public IReadOnlyList<Color> Tops { get; init; } = [Color.Hex(0x74A05A), Color.Hex(0xEADBB4), Color.Hex(0xE2B257), Color.Hex(0xCB7650)];

    /// <summary>What is laid on the lowest of them, by its cell. Null if that is painted as the others are.</summary>
    public Func<XYZPos, Color>? Floor { get; init; }

    /// <summary>Whether one sees of which boards the wooden blocks are joined. Else they are all of a piece.</summary>
    public bool HasJoints { get; init; } = true;

    /// <summary>Of the sides of wooden blocks, and of slopes.</summary>
    public Color Wood { get; init; } = WoodLook.Wood;

    /// <summary>Of the bars across a slope, from its foot up: it is a xylophone then. Null if it has ribs of rubber.</summary>
    public IReadOnlyList<Color>? Bars { get; init; }

    /// <summary>Of large diamonds on the floor, each of which lies on four cells. Null if there are none.</summary>
    public Color? FloorDiamond { get; init; }

    /// <summary>Bricks, and what one sees where they have burst, by their cell.</summary>
    public Func<XYZPos, (Color Skin, Color Heart)> Clay { get; init; } = static _ => (Color.Hex(0xC2603F), Color.Hex(0xE39A72));

    /// <summary>Over which side of a brick a ribbon leads, by the blocks around it and its cell; null for a brick without one. Null if bricks are of clay.</summary>
    public Func<MapBlocks, XYZPos, BlockSide?>? Ribbon { get; init; }

    /// <summary>Whether all bricks are parcels.</summary>
    public bool HasParcels => Ribbon != null;

    /// <summary>Of the stones that lie along the edge of a wall.</summary>
    public Color Rim { get; init; } = Color.Hex(0xF0DFC0);

    /// <summary>Of tins, where nothing is painted on them.</summary>
    public Color Tin { get; init; } = Color.Hex(0xAFC0CA);

    /// <summary>What is painted on tins, and of ribbons.</summary>
    public Color Label { get; init; } = Color.Hex(0xC4473F);

    /// <summary>Null if it looks as it does everywhere.</summary>
    public Color? Water { get; init; }

    /// <summary>Whether letters and stars are printed on some of the blocks.</summary>
    public bool HasPrints { get; init; } = true;

    /// <summary>How much of the light falls on a place of the map, from 0 to 1. Null if it is as light everywhere.</summary>
    public Func<Vector3, float>? Light { get; init; }

    /// <summary>What is left of red, green and blue where none of it falls.</summary>
    public Vector3 Shade { get; init; } = new(0.6f, 0.65f, 0.73f);

    /// <summary>What a wooden block is painted in on top.</summary>
    public Color TopOf(XYZPos cell) => cell.y == 0 && Floor != null ? Floor(cell) : Tops[cell.y % Tops.Count];

    /// <summary>By how much a place is darker than it was painted.</summary>
    public Vector3 DimAt(Vector3 place) => Light == null ? Vector3.One : Vector3.Lerp(Shade, Vector3.One, Light(place));
}
