using Game.Battlefield;

namespace Game.DevTools.Gallery;

/// <summary>The whole proving ground from high above, as those see it who build maps.</summary>
[Resource("Gallery/Map")]
public sealed class MapGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 88, -62), turn: new(56, 0, 0)) { new Camera { FieldOfView = 33 } },
        new Daylight { HazeStart = 120 },
        ProvingGround.Map.Build(),
    };
}
