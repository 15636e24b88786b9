namespace Engine.Scenes;

/// <summary>Holds the scenes of one application, and changes them between frames.</summary>
sealed class Stage(Application application)
{
    readonly List<SceneObject> scenes = [application.Root.Add(new SceneObject("no scene"))];
    readonly List<SceneLoad> wanted = [];

    public SceneObject Active => scenes[0];

    /// <summary>Null before one has been loaded.</summary>
    public string? ActivePath { get; private set; }

    /// <summary>Whether one has been loaded.</summary>
    public bool HasScene => ActivePath != null;

    public SceneLoad Load(string path, bool isAdditive)
    {
        foreach (var older in isAdditive ? [] : wanted)
            older.GiveUp(); // it would be cleared away as soon as it stands
        var load = new SceneLoad(path, isAdditive);
        wanted.Add(load);
        return load;
    }

    /// <summary>Loads what has been asked for, one after the other. What a new scene itself asks for has to wait for the next frame.</summary>
    public void Change()
    {
        for (var left = wanted.Count; left > 0; left--)
        {
            var load = wanted[0];
            if (!IsReady(load))
                break;
            wanted.RemoveAt(0);
            if (load.Error == null)
                Enter(load);
        }
    }

    /// <summary>Destroys all scenes. What they still make while they go never comes to life.</summary>
    public void Clear()
    {
        var old = scenes.ToArray();
        scenes.Clear();
        scenes.Add(new("limbo"));
        foreach (var scene in old)
            scene.DestroyNow();
        application.Listeners.Check();
    }

    /// <summary>Writes the scene, and answers whether all stands ready for it. If something fails, the old scene goes on.</summary>
    static bool IsReady(SceneLoad load)
    {
        if (load.Error != null)
            return true; // somebody has given it up
        try
        {
            if (load.Scene == null)
            {
                load.Scene = Template.Draft(load.Path);
                Scene.Announce(load);
            }
            return load.IsPrepared;
        }
        catch (Exception error)
        {
            load.Error = error;
            Log.Error($"Scene \"{load.Path}\" failed to load.", error);
            return true;
        }
    }

    void Enter(SceneLoad load)
    {
        if (!load.IsAdditive)
        {
            Clear();
            scenes.Clear();
            ActivePath = load.Path;
            Time.SceneLoadedAt = Time.Now;
        }
        scenes.RemoveAll(static scene => scene.IsDestroyed);
        scenes.Add(load.Scene!);
        application.Root.Add(load.Scene!);
        load.IsDone = true;
        Scene.Report(load);
    }
}
