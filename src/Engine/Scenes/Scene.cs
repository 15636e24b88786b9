namespace Engine.Scenes;

/// <summary>The scenes of the application on this thread. A scene is a template whose tree fills the stage.</summary>
public static class Scene
{
    /// <summary>A scene is written, but does not live yet. Who has to prepare something for it says so with <see cref="SceneLoad.WaitFor"/>.</summary>
    [field: ThreadStatic] public static event Action<SceneLoad>? Loading;

    /// <summary>A scene stands, its creation and enable hooks have run, and its first updates are to come.</summary>
    [field: ThreadStatic] public static event Action<SceneLoad>? Loaded;

    /// <summary>The top of the scene that replaced the others; what is made without a parent goes below it.</summary>
    public static SceneObject Active => Application.Current.Stage.Active;

    /// <summary>Where it was loaded from; null before any was.</summary>
    public static string? ActivePath => Application.Current.Stage.ActivePath;

    /// <summary>Replaces all scenes at the end of this frame, or adds one to them. It takes longer if somebody has to prepare something.</summary>
    public static SceneLoad Load(string path, bool additive = false) => Application.Current.Stage.Load(path, additive);

    /// <summary>Lets an object survive all scenes. To bind it to one again, use <see cref="SceneObject.Detach"/>.</summary>
    public static void Keep(SceneObject thing) => thing.SetParent(Application.Current.Root);

    /// <summary>The first such component of all scenes and of what survives them, or null.</summary>
    public static T? Find<T>(bool inactive = false) where T : class => Application.Current.Root.FindBelow<T>(inactive);

    /// <summary>All such components of all scenes and of what survives them.</summary>
    /// <param name="into">A list to use again, where garbage matters.</param>
    public static List<T> FindAll<T>(bool inactive = false, List<T>? into = null) where T : class => Application.Current.Root.FindAllBelow(inactive, into);

    /// <summary>The first object with this name in all scenes and in what survives them, or null.</summary>
    public static SceneObject? FindNamed(string name, bool inactive = false) => Application.Current.Root.FindNamed(name, inactive);

    internal static void Announce(SceneLoad load) => Loading.Tell(load);

    internal static void Report(SceneLoad load) => Loaded.Tell(load);
}
