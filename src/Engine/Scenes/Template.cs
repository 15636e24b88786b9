namespace Engine.Scenes;

/// <summary>A recipe for a tree of scene objects: a tank, a screen or a whole scene.</summary>
public abstract class Template
{
    /// <summary>All paths under which templates are registered, as far as they begin so.</summary>
    public static IReadOnlyList<string> PathsFrom(string start) => [.. Application.Current.Templates.PathsFrom(start)];

    /// <summary>Whether a template is registered under a path.</summary>
    public static bool Has(string path) => Application.Current.Templates.Has(path);

    /// <summary>Writes the tree anew each time. Nothing of it lives yet.</summary>
    /// <param name="name">The end of the path.</param>
    protected abstract SceneObject Build(string name);

    internal Func<SceneObject> Recipe(string name) => () => Build(name);

    /// <summary>Makes the tree that is registered under a path, and brings it to life.</summary>
    /// <param name="at">The place in the parent; the recipe's own, unless given.</param>
    /// <param name="parent">The active scene, unless given.</param>
    public static SceneObject Make(string path, Vector3? at = null, Vector3? turn = null, SceneObject? parent = null)
    {
        var made = Draft(path);
        made.LocalPosition = at ?? made.LocalPosition;
        made.LocalRotation = turn is { } degrees ? Space.Turn(degrees) : made.LocalRotation;
        return (parent ?? Scene.Active).Add(made);
    }

    /// <summary>Makes the tree, but leaves it to the caller to set it up and to add it to the scene.</summary>
    public static SceneObject Draft(string path)
    {
        var recipe = Application.Current.Templates.Find(path);
        return SceneObject.From(() => NetObject.Mark(recipe(), path));
    }
}
