using Game.Battle.Proving;
using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>The whole proving ground from high above, as those see it who build maps, in each country: "Gallery/Map/Winter".</summary>
[Resource("Gallery/Map")]
public sealed class MapGallery : TemplateTable<Theme>
{
    protected override IReadOnlyDictionary<string, Theme> Rows { get; } = new Dictionary<string, Theme>
    {
        ["Summer"] = Theme.Summer,
        ["Desert"] = Theme.Desert,
        ["Winter"] = Theme.Winter,
    };

    protected override SceneObject Build(string name, Theme theme) => new(name)
    {
        new("camera", at: new(0, 68, -46), turn: new(56, 0, 0)) { new Camera { FieldOfView = 33 } },
        new Daylight { HazeStart = 100 },
        new BattleMap([.. ProvingGround.Map.Pictures]) { Theme = theme, Things = ProvingGround.Map.Things }.Build(),
    };
}
