namespace Game.Data.Loading;

/// <summary>Gets what comes with the program: its templates and sounds, and the files in <c>content</c>.</summary>
public sealed class ResourcesLoader : ResLoader
{
    public override T? LoadRes<T>(string path) where T : class
    {
        if (TryFind<T>(path, out var found) && found == null)
            DLogError.L(() => $"资源加载内容出错：{path}");
        return found;
    }

    public override void LoadResAsync<T>(string path, Action<T?>? callBack) where T : class => go.Run(LoadDataAsync(path, callBack));

    static IEnumerator<Wait> LoadDataAsync<T>(string path, Action<T?>? callBack) where T : class
    {
        yield return Wait.Frame;
        TryFind<T>(path, out var found);
        if (found is Sound sound && Mixer.Current != null)
            yield return Wait.For(Task.WhenAny(sound.Prepare())); // a song that cannot be made keeps nobody waiting
        callBack?.Invoke(found);
    }

    /// <summary>False, with an error in the log, if it is there but broken.</summary>
    static bool TryFind<T>(string path, out T? found) where T : class
    {
        found = null;
        try
        {
            found = Find<T>(path);
            return true;
        }
        catch (Exception error)
        {
            DLogError.L(() => $"{error.Message} 加载内容出错：{path}");
            return false;
        }
    }

    static T? Find<T>(string path) where T : class =>
        Wants<T, SceneObject>() && Template.Has(path) ? Template.Draft(path) as T
        : typeof(T).IsAssignableTo(typeof(Component)) && Template.Has(path) ? Template.Draft(path).Find<T>()
        : Wants<T, string>() && Resources.HasText(path) ? Resources.ReadText(path) as T
        : Wants<T, Sound>() && Sound.All.FirstOrDefault(sound => sound.Path == path) is T sound ? sound
        : Wants<T, byte[]>() && Resources.HasImage(path) ? Resources.ReadImage(path) as T
        : null;

    static bool Wants<T, TKind>() => typeof(TKind).IsAssignableTo(typeof(T));
}
