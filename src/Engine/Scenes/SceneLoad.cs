namespace Engine.Scenes;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    readonly List<(Task Work, Func<float>? Progress)> preparations = [];

    internal SceneLoad(string path, bool isAdditive) => (Path, IsAdditive) = (path, isAdditive);

    public string Path { get; }
    public bool IsAdditive { get; }

    /// <summary>The top of the scene: written when its turn comes, and alive when the load is done.</summary>
    public SceneObject? Scene { get; internal set; }

    public bool IsDone { get; internal set; }

    /// <summary>Why there will be no scene.</summary>
    public Exception? Error { get; internal set; }

    /// <summary>From 0 to 1, for loading screens.</summary>
    public float Progress
    {
        get
        {
            if (IsDone)
                return 1;
            var done = 0f;
            foreach (var (work, progress) in preparations)
                done += work.IsCompleted ? 1 : Math.Clamp(progress?.Invoke() ?? 0, 0, 1);
            return done / (preparations.Count + 1);
        }
    }

    /// <summary>Nobody wants the scene any longer: there will be none, unless it stands already.</summary>
    public void GiveUp()
    {
        if (!IsDone)
            Error ??= new OperationCanceledException($"Nobody waits for the scene \"{Path}\".");
    }

    internal bool IsOver => IsDone || Error != null;

    /// <summary>Answers false while something is being prepared, and throws what that has thrown.</summary>
    internal bool IsPrepared
    {
        get
        {
            foreach (var (work, _) in preparations)
            {
                if (!work.IsCompleted)
                    return false;
                work.GetAwaiter().GetResult();
            }
            return true;
        }
    }

    /// <summary>Holds the scene back until some work is done; the old one goes on. Ask for it when <see cref="Scenes.Scene.Loading"/> comes.</summary>
    /// <param name="work">If it fails, there will be no scene.</param>
    /// <param name="progress">Tells how far it is, from 0 to 1.</param>
    public void WaitFor(Task work, Func<float>? progress = null) => preparations.Add((work, progress));
}
