using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>The floor of a bathroom in the evening, where all levels of this chapter are.</summary>
static class Bathroom
{
    /// <summary>Towards the sun. It is so low that a duck throws its shadow across the room.</summary>
    public static readonly Vector3 ToSun = Vector3.Normalize(new(0.8f, 0.72f, -0.42f));

    public static readonly Theme Theme = new() { Draw = static map => new BathroomModel(map), Softness = 0 };

    /// <summary>What is left of the sun behind frosted glass.</summary>
    public static Daylight Evening() => new()
    {
        ToSun = ToSun,
        Sun = Color.Hex(0xFFDCAE),
        SunStrength = 3.1f,
        Sky = Color.Hex(0xCFE6EE),
        SkyStrength = 1.05f,
        Bounce = Color.Hex(0xFFE6DA),
        BounceStrength = 0.7f,
        Haze = Color.Hex(0xE4E2D6),
        CloudShade = 0,
    };
}
