namespace Engine.Drawing;

/// <summary>Sun, sky and haze of a scene. Its first values are a warm summer morning; a theme such as snow or night is other values.</summary>
public sealed class Daylight : Visual<Daylight>
{
    /// <summary>From the left and from behind the usual camera, so that what the player sees is lit. Baked sunlight comes from here.</summary>
    public static readonly Vector3 UsualToSun = Vector3.Normalize(new(-0.55f, 1, -0.38f));

    /// <summary>The one of the scene, or the usual morning.</summary>
    public static Daylight Current => All.Count > 0 ? All[0] : Morning;

    [field: ThreadStatic] static Daylight Morning => field ??= new();

    /// <summary>The direction towards the sun.</summary>
    public Vector3 ToSun { get; set; } = UsualToSun;

    public Color Sun { get; set; } = Color.Hex(0xFFEED6);
    public float SunStrength { get; set; } = 3.05f;

    /// <summary>What lights surfaces that look up.</summary>
    public Color Sky { get; set; } = Color.Hex(0xBFD7FF);
    public float SkyStrength { get; set; } = 0.90f;

    /// <summary>What the ground throws back at surfaces that look down.</summary>
    public Color Bounce { get; set; } = Color.Hex(0xFFE3C2);
    public float BounceStrength { get; set; } = 0.385f;

    /// <summary>What far things fade into, and the backdrop at the horizon.</summary>
    public Color Haze { get; set; } = Color.Hex(0xEEDABC);

    /// <summary>The backdrop high above, and the clouds in it.</summary>
    public Color Zenith { get; set; } = Color.Hex(0x8CC4EA);
    public Color Clouds { get; set; } = Color.Hex(0xFFF8EA);

    /// <summary>The share of the sun that the clouds take away where their shadows drift by.</summary>
    public float CloudShade { get; set; } = 0.35f;

    /// <summary>Metres from the camera.</summary>
    public float HazeStart { get; set; } = 24;

    /// <summary>The share of a far thing that each metre more takes away.</summary>
    public float HazeDensity { get; set; } = 0.016f;

    /// <summary>Makes it a mixture of two others.</summary>
    /// <param name="share">0 is the first, 1 the second.</param>
    public void Mix(Daylight first, Daylight second, float share)
    {
        (Sun, SunStrength) = (Color.Lerp(first.Sun, second.Sun, share), float.Lerp(first.SunStrength, second.SunStrength, share));
        (Sky, SkyStrength) = (Color.Lerp(first.Sky, second.Sky, share), float.Lerp(first.SkyStrength, second.SkyStrength, share));
        (Bounce, BounceStrength) = (Color.Lerp(first.Bounce, second.Bounce, share), float.Lerp(first.BounceStrength, second.BounceStrength, share));
        (Haze, Zenith, Clouds) = (Color.Lerp(first.Haze, second.Haze, share), Color.Lerp(first.Zenith, second.Zenith, share), Color.Lerp(first.Clouds, second.Clouds, share));
    }
}
