namespace Game.Battlefield.Scenery;

/// <summary>Daylight for other places than a summer morning.</summary>
public static class Weather
{
    public static Daylight Snow() => new()
    {
        Sun = Color.Hex(0xFFF3E2),
        SunStrength = 2.7f,
        Sky = Color.Hex(0xC4DCFF),
        SkyStrength = 1.25f,
        Bounce = Color.Hex(0xD8E6FF),
        BounceStrength = 0.8f,
        Haze = Color.Hex(0xE4ECF4),
    };

    /// <summary>The sun goes down behind the snow, and lamps are lit.</summary>
    public static Daylight Dusk() => new()
    {
        Sun = Color.Hex(0xFFC9A0),
        SunStrength = 1.45f,
        Sky = Color.Hex(0x94ACF0),
        SkyStrength = 1.25f,
        Bounce = Color.Hex(0xA0A8E0),
        BounceStrength = 0.4f,
        Haze = Color.Hex(0x9C98C8),
        Zenith = Color.Hex(0x4A5AA0),
        Clouds = Color.Hex(0xE0A8B0),
    };

    /// <summary>The last light on snow: it is so blue that one sees each lamp and each fire from afar.</summary>
    public static Daylight Nightfall() => new()
    {
        Sun = Color.Hex(0xD4D8FF),
        SunStrength = 1.2f,
        Sky = Color.Hex(0x80B0F4),
        SkyStrength = 0.9f,
        Bounce = Color.Hex(0x88A8E0),
        BounceStrength = 0.4f,
        Haze = Color.Hex(0x6C74B8),
        Zenith = Color.Hex(0x34428A),
        Clouds = Color.Hex(0xB07C9C),
    };

    /// <summary>Moonlight that still shows red tanks: it is blue only in the shadows.</summary>
    public static Daylight Night() => new()
    {
        Sun = Color.Hex(0xC8D6FF),
        SunStrength = 1.25f,
        Sky = Color.Hex(0x7C90E0),
        SkyStrength = 0.62f,
        Bounce = Color.Hex(0x7868A8),
        BounceStrength = 0.3f,
        Haze = Color.Hex(0x1C2440),
        Zenith = Color.Hex(0x0C1230),
        Clouds = Color.Hex(0x2A3560),
    };

    /// <summary>Indoors, when somebody has switched the light on.</summary>
    public static Daylight Lamplight() => new()
    {
        Sun = Color.Hex(0xFFE9C8),
        SunStrength = 2.6f,
        Sky = Color.Hex(0xDCD0DC),
        SkyStrength = 0.9f,
        Bounce = Color.Hex(0xFFD2A4),
        BounceStrength = 0.5f,
        Haze = Color.Hex(0x7A5C44),
        Zenith = Color.Hex(0x0C1230),
        Clouds = Color.Hex(0x2A3560),
    };

    /// <summary>In a workshop where one lamp has been forgotten: what it does not reach is violet and dim, but red tanks are still red.</summary>
    public static Daylight AfterWork() => new()
    {
        Sun = Color.Hex(0xFFF0DC),
        SunStrength = 2.1f,
        Sky = Color.Hex(0xB0B4E4),
        SkyStrength = 1.35f,
        Bounce = Color.Hex(0xC8B890),
        BounceStrength = 0.35f,
        Haze = Color.Hex(0x2E2A44),
        Zenith = Color.Hex(0x181424),
        Clouds = Color.Hex(0x2A2640),
    };

    /// <summary>Candles on a table, and a blue evening beyond it.</summary>
    public static Daylight Candlelight() => new()
    {
        Sun = Color.Hex(0xFFD9A6),
        SunStrength = 2.5f,
        Sky = Color.Hex(0xB4AAEC),
        SkyStrength = 0.95f,
        Bounce = Color.Hex(0xFFC0A0),
        BounceStrength = 0.45f,
        Haze = Color.Hex(0x3A3468),
        Zenith = Color.Hex(0x1E1C44),
        Clouds = Color.Hex(0x3A3468),
        CloudShade = 0,
    };
}
