namespace Game.DevTools.Gallery;

/// <summary>The tray of <see cref="LightGallery"/> in other weather: a theme is only other values of its daylight.</summary>
[Resource("Gallery/Sky")]
public sealed class SkyGallery : TemplateTable<Func<Daylight>>
{
    protected override IReadOnlyDictionary<string, Func<Daylight>> Rows { get; } = new Dictionary<string, Func<Daylight>>
    {
        ["Snow"] = () => new()
        {
            Sun = Color.Hex(0xFFF3E2),
            SunStrength = 2.7f,
            Sky = Color.Hex(0xC4DCFF),
            SkyStrength = 1.25f,
            Bounce = Color.Hex(0xD8E6FF),
            BounceStrength = 0.8f,
            Haze = Color.Hex(0xE4ECF4),
        },
        ["Desert"] = () => new()
        {
            Sun = Color.Hex(0xFFE3B8),
            SunStrength = 3.6f,
            Sky = Color.Hex(0xE8D8C0),
            Bounce = Color.Hex(0xFFCF96),
            BounceStrength = 0.6f,
            Haze = Color.Hex(0xF0D0A0),
        },
        ["Night"] = () => new()
        {
            Sun = Color.Hex(0xA8C4FF),
            SunStrength = 0.55f,
            Sky = Color.Hex(0x7090E0),
            SkyStrength = 0.30f,
            Bounce = Color.Hex(0x6070B0),
            BounceStrength = 0.10f,
            Haze = Color.Hex(0x1C2440),
            Zenith = Color.Hex(0x0C1230),
            Clouds = Color.Hex(0x2A3560),
        },
    };

    protected override SceneObject Build(string name, Func<Daylight> row) => LightGallery.Tray(name, row());
}
