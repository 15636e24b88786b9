using System.Reflection;
using Game.Battle;
using Game.Presentation.Cameras;

namespace Game.DevTools.Gallery;

/// <summary>
/// A whole level or arena from above, as those see it who build it: "Gallery/Level/Game_SA_E1_1". With "-Middle" behind it, or "-Edge", one sees as much of it as a
/// player who is there.
/// </summary>
[Resource("Gallery/Level")]
public sealed class LevelGallery : TemplateTable<(string Path, float? Place)>
{
    /// <summary>By name: where the player is, as a share of the way from the middle to the far edge.</summary>
    static readonly (string Name, float? Place)[] Views = [("", null), ("-Middle", 0), ("-Edge", 0.7f)];

    /// <summary>The names of all battle scenes.</summary>
    public static IEnumerable<string> Levels => from type in typeof(BattleScene).Assembly.GetTypes()
                                                where type.IsSubclassOf(typeof(BattleScene)) && !type.IsAbstract
                                                select type.GetCustomAttribute<ResourceAttribute>()!.Path;

    protected override IReadOnlyDictionary<string, (string Path, float? Place)> Rows =>
        (from path in Levels from view in Views select (path, view)).ToDictionary(static row => row.path + row.view.Name, static row => (row.path, row.view.Place));

    /// <summary>A battle scene in which nobody fights.</summary>
    /// <param name="camera">The rig of the camera through which players see it.</param>
    public static SceneObject DraftPeaceful(string path, out SceneObject camera)
    {
        var level = Template.Draft(path);
        level.Remove(level.Get<GameSceneController>());
        level.Find("interface")!.SetActive(false);
        camera = level.FindBelow<SmoothFollow>()!.Object;
        return level;
    }

    protected override SceneObject Build(string name, (string Path, float? Place) row)
    {
        var level = DraftPeaceful(row.Path, out var rig);
        level.Name = name;
        rig.SetActive(false);
        if (row.Place is { } place)
        {
            var player = new Vector3(0, 0, -place * level.Find("map")!.LocalPosition.Z);
            var turn = new Vector3(CameraController.ORIGION_ROTATION_X, 0, 0);
            level.Add(new SceneObject("camera", at: player - Vector3.Transform(Vector3.UnitZ, Space.Turn(turn)) * CameraZoom.Usual, turn: turn) { new Camera { FieldOfView = 60 } });
            return level;
        }
        (level.Find<Daylight>() ?? level.Add(new Daylight())).HazeStart = 300;
        level.Add(new SceneObject("camera", at: new(0, 120, -62), turn: new(64, 0, 0)) { new Camera { FieldOfView = 41 } });
        return level;
    }
}
