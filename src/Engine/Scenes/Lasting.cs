namespace Engine.Scenes;

/// <summary>Makes sure that things which outlive scenes are there: the first scene that asks makes them.</summary>
public sealed class Lasting(params string[] templates) : Component
{
    protected override void OnCreate()
    {
        var root = Application.Current.Root;
        foreach (var path in templates)
            if (root.Find(Templates.NameOf(path)) == null)
                Template.Make(path, parent: root);
    }
}
