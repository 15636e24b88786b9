namespace Tests.Framework;

/// <summary>Scenes with nothing in them but their controller.</summary>
[Resource("Tests/Scenes")]
public sealed class TestScenes : TemplateTable<bool>
{
    /// <summary>Whether the scene has more to build after it was loaded.</summary>
    protected override IReadOnlyDictionary<string, bool> Rows => new Dictionary<string, bool>
    {
        ["Start"] = false, ["Home"] = false, ["ConstructGameScene"] = true, ["Game_OL_3"] = false,
    };

    protected override SceneObject Build(string name, bool row) => new(name) { new BaseSceneController { dontCloseBlackTransitionViewAfterLoad = row } };
}
