using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>The tray of <see cref="LightGallery"/> in other weather: a theme is only other values of its daylight.</summary>
[Resource("Gallery/Sky")]
public sealed class SkyGallery : TemplateTable<Func<Daylight>>
{
    protected override IReadOnlyDictionary<string, Func<Daylight>> Rows { get; } = new Dictionary<string, Func<Daylight>>
    {
        ["Snow"] = Weather.Snow,
        ["Dusk"] = Weather.Dusk,
        ["Night"] = Weather.Night,
    };

    protected override SceneObject Build(string name, Func<Daylight> row) => LightGallery.Tray(name, row());
}
