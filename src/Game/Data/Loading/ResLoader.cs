namespace Game.Data.Loading;

/// <summary>
/// Gets anything by its path: a template as a <see cref="SceneObject"/> that does not live but can be copied, or as a component on top of it;
/// a text as a <see cref="string"/>; a <see cref="Sound"/>; an image as bytes. Set another loader to get them from elsewhere.
/// </summary>
public abstract class ResLoader
{
    [field: ThreadStatic] public static ResLoader CurrentLoader { get => field ??= new ResourcesLoader(); private set; }

    /// <summary>Runs what is loading, whatever scene is shown.</summary>
    public static Component go => ModuleRoot.Singleton;

    public static void SetLoadMode(ResLoader customLoader) => CurrentLoader = customLoader;

    /// <summary>Null, with an error in the log, if it is not there.</summary>
    public static T? Load<T>(string path) where T : class => CurrentLoader.LoadRes<T>(path);

    /// <summary>Gets it some frames later. Null if it is not there.</summary>
    public static void LoadAsync<T>(string path, Action<T?>? callBack) where T : class => CurrentLoader.LoadResAsync(path, callBack);

    /// <inheritdoc cref="LoadAsync{T}(string, Action{T})"/>
    public static Task<T?> LoadAsync<T>(string path) where T : class
    {
        var result = new TaskCompletionSource<T?>();
        LoadAsync<T>(path, result.SetResult);
        return result.Task;
    }

    /// <summary>Makes what a template describes. Null, with an error in the log, if there is none.</summary>
    /// <param name="parent">The active scene, unless given.</param>
    public static T? LoadAndInstantiate<T>(string path, SceneObject? parent = null) where T : class =>
        Load<SceneObject>(path)?.Copy(parent ?? Scene.Active) is { } made ? made as T ?? made.Find<T>() : null;

    public abstract T? LoadRes<T>(string path) where T : class;
    public abstract void LoadResAsync<T>(string path, Action<T?>? callBack) where T : class;
}
