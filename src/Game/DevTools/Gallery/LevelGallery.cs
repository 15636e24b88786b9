using System.Reflection;
using Game.Battle;
using Game.Presentation.Cameras;

namespace Game.DevTools.Gallery;

/// <summary>A whole level or arena from above, as those see it who build it: "Gallery/Level/Game_SA_E1_1".</summary>
[Resource("Gallery/Level")]
public sealed class LevelGallery : TemplateTable<string>
{
    protected override IReadOnlyDictionary<string, string> Rows =>
        (from type in typeof(BattleScene).Assembly.GetTypes()
         where type.IsSubclassOf(typeof(BattleScene)) && !type.IsAbstract
         select type.GetCustomAttribute<ResourceAttribute>()!.Path).ToDictionary(static path => path);

    protected override SceneObject Build(string name, string path)
    {
        var level = Template.Draft(path);
        level.Remove(level.Get<GameSceneController>()); // nobody fights
        level.Find("interface")!.SetActive(false);
        level.FindBelow<SmoothFollow>()!.Object.SetActive(false);
        (level.Find<Daylight>() ?? level.Add(new Daylight())).HazeStart = 300;
        level.Add(new SceneObject("camera", at: new(0, 120, -62), turn: new(64, 0, 0)) { new Camera { FieldOfView = 41 } });
        return level;
    }
}
