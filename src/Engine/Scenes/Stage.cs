namespace Engine.Scenes;

/// <summary>Holds the scenes of one application, and changes them between frames.</summary>
sealed class Stage(Application application)
{
    readonly List<SceneObject> scenes = [application.Root.Add(new SceneObject("no scene"))];
    readonly List<SceneLoad> wanted = [];

    public SceneObject Active => scenes[0];

    public SceneLoad Load(string path, bool isAdditive)
    {
        var load = new SceneLoad(path, isAdditive);
        wanted.Add(load);
        return load;
    }

    public void Change()
    {
        for (var left = wanted.Count; left > 0; left--)
        {
            var load = wanted[0];
            wanted.RemoveAt(0);
            try
            {
                Enter(load, Template.Draft(load.Path)); // if the recipe fails, the old scene still stands
            }
            catch (Exception error)
            {
                load.Error = error;
                Log.Error($"Scene \"{load.Path}\" failed to load.", error);
            }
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

    void Enter(SceneLoad load, SceneObject scene)
    {
        if (!load.IsAdditive)
        {
            Clear();
            scenes.Clear();
        }
        scenes.Add(scene);
        application.Root.Add(scene);
        load.IsDone = true;
        Scene.Report(load);
    }
}
