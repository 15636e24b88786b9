namespace Engine.Scenes;

/// <summary>The scenes of the application on this thread. A scene is a template whose tree fills the stage.</summary>
public static class Scene
{
    /// <summary>The top of the scene that replaced the others; what is made without a parent goes below it.</summary>
    public static SceneObject Active => Application.Current.Stage.Active;

    /// <summary>A scene stands, its creation and enable hooks have run, and its first updates are to come.</summary>
    [field: ThreadStatic] public static event Action<SceneLoad>? Loaded;

    /// <summary>Replaces all scenes at the end of this frame, or adds one to them.</summary>
    public static SceneLoad Load(string path, bool additive = false) => Application.Current.Stage.Load(path, additive);

    /// <summary>Lets an object survive all scenes. To bind it to one again, use <see cref="SceneObject.SetParent"/>.</summary>
    public static void Keep(SceneObject thing) => thing.SetParent(Application.Current.Root);

    /// <summary>The first such component of all scenes and of what survives them, or null.</summary>
    public static T? Find<T>(bool inactive = false) where T : class => Application.Current.Root.FindBelow<T>(inactive);

    internal static void Report(SceneLoad load) => Loaded?.Invoke(load);
}
