namespace Game.Battlefield.Scenery;

/// <summary>The colours of a battlefield. Another country is other values: <c>Theme.Summer with { … }</c>.</summary>
public sealed record Theme
{
    public static readonly Theme Summer = new();

    /// <summary>Lawns with the stripes of a mower, and bright paths.</summary>
    public static readonly Theme Garden = Summer with
    {
        Grass = Color.Hex(0x4E9440),
        GrassLight = Color.Hex(0x7DB552),
        Mown = 3,
        Worn = Color.Hex(0x8AB64E),
        Sand = Color.Hex(0xFFD98C),
        SandDeep = Color.Hex(0xF8C468),
    };

    /// <summary>A garden with faint stripes, which leave the eye to whoever stands on them.</summary>
    public static readonly Theme Lawn = Garden with { Grass = Color.Hex(0x5E9F46), GrassLight = Color.Hex(0x72AC4C) };

    public static readonly Theme Desert = Summer with
    {
        Grass = Color.Hex(0xCFA96C),
        GrassLight = Color.Hex(0xE3C286),
        GrassDry = Color.Hex(0xD9A066),
        Worn = Color.Hex(0xC4935A),
        Rim = Color.Hex(0xF6E2A8),
        EarthDark = Color.Hex(0xA8603C),
        EarthLight = Color.Hex(0xCF8A55),
        Leaves = [Color.Hex(0x8E9A4A), Color.Hex(0xA5AE5C)],
        LeavesTurned = [Color.Hex(0xB79A4C), Color.Hex(0xC9AE62)],
        Needles = [Color.Hex(0x6E8A50), Color.Hex(0x7D9A5C)],
        NeedleTips = Color.Hex(0xB9BC70),
        Undergrowth = 0.35f,
        Sand = Color.Hex(0xB9814E),
        IsHot = true,
    };

    public static readonly Theme Winter = Summer with
    {
        Grass = Color.Hex(0xDDE9F6),
        GrassLight = Color.Hex(0xF4F9FD),
        GrassDry = Color.Hex(0xEAF2FA),
        Worn = Color.Hex(0xD2E2F4),
        Sand = Color.Hex(0xB4CEEC),
        SandDeep = Color.Hex(0xA8C6E8),
        Rim = Color.Hex(0xFFFFFF),
        Leaves = [Color.Hex(0xC4D6DC), Color.Hex(0xE6F0F4)],
        LeavesTurned = [Color.Hex(0xB88A58), Color.Hex(0xD2B08A)],
        Needles = [Color.Hex(0x4C8270), Color.Hex(0x5A9280)],
        NeedleTips = Color.Hex(0xF4FAFC),
        Flowers = [Color.Hex(0xFFFFFF), Color.Hex(0xC8DCEC)],
        Undergrowth = 0.3f,
        IsSnowy = true,
    };

    /// <summary>Meadows. They must stay duller than the tanks.</summary>
    public Color Grass { get; init; } = Color.Hex(0x557C46);
    public Color GrassLight { get; init; } = Color.Hex(0x82A057);
    public Color GrassDry { get; init; } = Color.Hex(0xA9A765);

    /// <summary>How wide the stripes are that a mower has left, in metres; 0 where grass grows as it likes.</summary>
    public float Mown { get; init; }

    /// <summary>Where many have driven.</summary>
    public Color Worn { get; init; } = Color.Hex(0xB8925E);

    /// <summary>The light edge of a plateau, by which one sees from above that it is one.</summary>
    public Color Rim { get; init; } = Color.Hex(0xDDDD86);

    public Color EarthDark { get; init; } = Color.Hex(0x8F5F3C);
    public Color EarthLight { get; init; } = Color.Hex(0xB98552);

    /// <summary>Beaches and paths, and the ground of pools.</summary>
    public Color Sand { get; init; } = Color.Hex(0xDDC28A);
    public Color SandDeep { get; init; } = Color.Hex(0xB99A63);

    /// <summary>Where it is deep.</summary>
    public Color Water { get; init; } = Color.Hex(0x3494B0);

    public Color Ice { get; init; } = Color.Hex(0x9CC9DE);

    public Color BrickDark { get; init; } = Color.Hex(0xB5553A);
    public Color BrickLight { get; init; } = Color.Hex(0xE0906A);
    public Color Mortar { get; init; } = Color.Hex(0xC9AE88);
    public Color StoneDark { get; init; } = Color.Hex(0x9A968C);
    public Color StoneLight { get; init; } = Color.Hex(0xBDB4A2);
    public Color PlankDark { get; init; } = Color.Hex(0xC08A55);
    public Color PlankLight { get; init; } = Color.Hex(0xDDAA70);

    /// <summary>Two tones for the crowns of trees, and two for those that have turned.</summary>
    public Color[] Leaves { get; init; } = [Color.Hex(0x5F9A42), Color.Hex(0x79AE4C)];
    public Color[] LeavesTurned { get; init; } = [Color.Hex(0xDD9F45), Color.Hex(0xE8B45C)];
    public Color[] Needles { get; init; } = [Color.Hex(0x3F8A55), Color.Hex(0x4B9960)];
    public Color NeedleTips { get; init; } = Color.Hex(0x8DBB5C);

    public Color[] Flowers { get; init; } = [Color.Hex(0xFFF4DC), Color.Hex(0xF6C945), Color.Hex(0xF08A7A)];

    /// <summary>From 0 to 1: how much grows between the trees. At 0 not even pebbles lie there.</summary>
    public float Undergrowth { get; init; } = 1;

    /// <summary>Whether snow lies on the leaves.</summary>
    public bool IsSnowy { get; init; }

    /// <summary>Whether palms and cacti grow in place of trees and pines.</summary>
    public bool IsHot { get; init; }

    /// <summary>Draws the ground and all that is built on it; a landscape without an end, unless given.</summary>
    public Func<BattleMap, Model> Draw { get; init; } = static map => new GroundModel(map);

    /// <summary>From 0, hard, to 1: how deep the prints are that tracks leave in meadows.</summary>
    public float Softness { get; init; } = 0.7f;

    /// <summary>How much of the edge behind the player the camera shows more than usual, in metres.</summary>
    public float Foreground { get; init; }

    /// <summary>How many times as far off the camera is as elsewhere, where one has to see the whole of something.</summary>
    public float Width { get; init; } = 1;

    /// <summary>What toys stand on that are no landscape.</summary>
    public Color Table { get; init; } = Color.Hex(0xB98A5E);
}
