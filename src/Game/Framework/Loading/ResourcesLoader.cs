/*
 * Chooses the source of a resource by the type asked for and by its path. LoadRes answers at once,
 * and turns a miss or an exception into a log line and null. LoadResAsync runs a coroutine that
 * waits a frame, looks in the same sources through Find, and hands the result to the callback,
 * null included.
 */
namespace Game.Framework.Loading;

/// <summary>Gets what comes with the program: its templates and sounds, and the files in <c>content</c>.</summary>
public sealed class ResourcesLoader : ResLoader
{
    public override T? LoadRes<T>(string path) where T : class
    {
        try
        {
            if (Find<T>(path) is { } found)
                return found;
            DLogError.L(() => $"资源加载内容出错：{path}");
        }
        catch (Exception error)
        {
            DLogError.L(() => $"{error.Message} 加载内容出错：{path}");
        }
        return null;
    }

    public override void LoadResAsync<T>(string path, Action<T?>? callBack) where T : class => go.Run(LoadDataAsync(path, callBack));

    static IEnumerator<Wait> LoadDataAsync<T>(string path, Action<T?>? callBack) where T : class
    {
        yield return Wait.Frame;
        var found = Find<T>(path);
        // Without a mixer the sound is handed over without waiting for Prepare.
        if (found is Sound sound && Mixer.Current != null)
            yield return Wait.For(sound.Prepare());
        callBack?.Invoke(found);
    }

    /// <summary>
    /// The first match wins, so the order matters when T is as wide as object: a template goes
    /// before a text of the same path.
    /// </summary>
    static T? Find<T>(string path) where T : class =>
        Wants<T, SceneObject>() && Template.Has(path) ? Template.Draft(path) as T
        : typeof(T).IsAssignableTo(typeof(Component)) && Template.Has(path) ? Template.Draft(path).Find<T>()
        : Wants<T, string>() && Resources.HasText(path) ? Resources.ReadText(path) as T
        : Wants<T, Sound>() && Sound.All.FirstOrDefault(sound => sound.Path == path) is T sound ? sound
        : Wants<T, byte[]>() && Resources.HasImage(path) ? Resources.ReadImage(path) as T
        : null;

    /// <summary>
    /// True if T is the kind itself or a base of it.
    /// </summary>
    static bool Wants<T, TKind>() => typeof(TKind).IsAssignableTo(typeof(T));
}
