using Game.Ai.Navigation;
using Game.Battlefield.Scenery;
using Game.Presentation.Cameras;

namespace Game.Battle;

/// <summary>A battle scene whose ground designers have drawn as text.</summary>
public abstract class DrawnScene : BattleScene
{
    protected abstract BattleMap Ground { get; }

    /// <summary>The characters of the map for whom this scene itself finds somebody.</summary>
    protected virtual IEnumerable<char> Signs => [];

    /// <summary>How much of the edge behind the player the camera shows more than usual, in metres; less if it is below 0.</summary>
    protected virtual float Foreground => Ground.Theme.Foreground;

    protected sealed override SceneObject BuildGround()
    {
        Ground.Check(Signs);
        var ground = Ground.Build();
        ground.Add(new NavGround { Shape = new DrawnShape(Ground) });
        if (Ground.Plants.Any(static plant => plant.Kind == PlantKind.Thicket) || Ground.Things.Values.Contains("Devices/Mousetrap/Tempting")) // others cross those
            ground.Add(new NavGround { Shape = new DrawnShape(Ground) { HasHideouts = true }, IsForPlayers = true });
        return ground;
    }

    protected sealed override SceneObject BuildCamera()
    {
        var camera = base.BuildCamera();
        var lean = camera.FindBelow<CameraLean>()!;
        (lean.Map, lean.Foreground) = (Ground.Size, Foreground);
        camera.FindBelow<CameraZoom>()!.Width = Ground.Theme.Width;
        return camera;
    }
}
