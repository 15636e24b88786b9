using Game.Battle.Arenas;
using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>All that lies about in arenas, side by side.</summary>
[Resource("Gallery/Devices")]
sealed class DeviceGallery : Template
{
    const int Columns = 6;

    static readonly BattleMap Map = new("......................\n......................\n......................\n......................\n......................\n......................");

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 11.5f, -12), turn: new(48, 0, 0)) { new Camera { FieldOfView = 42 } },
        Map.Build(),
        Paths.Where(static path => path.StartsWith("Pickups/") || path.StartsWith("Devices/")).Order().Select(static (path, i) =>
        {
            var thing = Draft(path);
            thing.LocalPosition += new Vector3((i % Columns - 2.5f) * 3.2f, 0, 3 - i / Columns * 3.4f);
            return thing;
        }),
        new("zone", at: new(0, 0, -5)) { new ZoneMat { Holder = static () => (int)(Time.Now / 2) % 3 } },
    };
}
