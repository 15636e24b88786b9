namespace Game.Data.Loading;

/// <summary>
/// Templates and songs that are at hand, so that a battle need not wait for them. Whoever needs them all looks at the flag of their kind,
/// and waits for its event if it is not set yet.
/// </summary>
public abstract class SourcesLoader : VComponent
{
    [field: ThreadStatic] public static event Action? onAllTanksLoaded;
    [field: ThreadStatic] public static event Action? onAllShellsLoaded;
    [field: ThreadStatic] public static event Action? onAllFXesLoaded;
    [field: ThreadStatic] public static event Action? onAllBGSoundsLoaded;
    [field: ThreadStatic] public static event Action<SceneObject>? onTankLoaded;
    [field: ThreadStatic] public static event Action<Sound>? onAudioClipLoaded;

    [field: ThreadStatic] public static Dictionary<TankType, SceneObject> dicTanks => field ??= [];
    [field: ThreadStatic] public static Dictionary<ExplosionObjectType, SceneObject> dicShells => field ??= [];

    /// <summary>Effects by their names.</summary>
    [field: ThreadStatic] public static Dictionary<string, SceneObject> dicFX => field ??= [];

    /// <summary>The song of the home screen first, then those of battles.</summary>
    [field: ThreadStatic] public static List<Sound> audioClips => field ??= [];

    [field: ThreadStatic] public static bool AllTanksLoaded { get; set; }
    [field: ThreadStatic] public static bool AllShellsLoaded { get; set; }
    [field: ThreadStatic] public static bool AllFXesLoaded { get; set; }
    [field: ThreadStatic] public static bool AllBGSoundsLoaded { get; set; }

    /// <summary>Starts to load all that a player needs.</summary>
    public abstract void LoadOnClient();

    /// <summary>Loads all that a battle server needs, before it returns.</summary>
    public void LoadOnServer()
    {
        foreach (var tank in TankEnumTool.AllTankTypes)
            AddTank(tank, ResLoader.Load<SceneObject>(ResourcePath.TankRoot + tank));
        EndTanks();
        foreach (var path in ShellPaths)
            AddShell(ResLoader.Load<SceneObject>(path));
        EndShells();
    }

    /// <summary>The template of a shell, loaded now if it is not at hand. Null if there is none.</summary>
    public static SceneObject? FetchTemplate(ExplosionObjectType shellType) =>
        dicShells.GetValueOrDefault(shellType) ?? ResLoader.Load<SceneObject>(ResourcePath.GetShellPath(shellType));

    /// <summary>The same for an effect, by its name: who is in a battle before all are loaded wants to see it too.</summary>
    public static SceneObject? FetchEffect(string name) => dicFX.GetValueOrDefault(name)
        ?? (Template.Has(ResourcePath.FXRoot + name) ? Template.Draft(ResourcePath.FXRoot + name)
        : Template.Has(ResourcePath.OtherFXRoot + name) ? Template.Draft(ResourcePath.OtherFXRoot + name) : null);

    protected override void OnStart() => LoadOnClient();

    /// <summary>The paths of all shells, family by family.</summary>
    protected static IEnumerable<string> ShellPaths => Enum.GetValues<WeaponType>().SelectMany(ResourcePath.GetWeaponTypePathes);

    protected static void AddTank(TankType tank, SceneObject? template)
    {
        if (template == null)
            return;
        dicTanks[tank] = template;
        onTankLoaded.Tell(template);
    }

    protected static void AddShell(SceneObject? template)
    {
        if (Enum.TryParse<ExplosionObjectType>(template?.Name, out var shell))
            dicShells[shell] = template!;
    }

    protected static void AddSong(Sound? song)
    {
        if (song == null)
            return;
        audioClips.Add(song);
        onAudioClipLoaded.Tell(song);
    }

    protected static void EndTanks()
    {
        AllTanksLoaded = true;
        onAllTanksLoaded.Tell();
    }

    protected static void EndShells()
    {
        AllShellsLoaded = true;
        onAllShellsLoaded.Tell();
    }

    protected static void EndEffects()
    {
        AllFXesLoaded = true;
        onAllFXesLoaded.Tell();
    }

    protected static void EndSongs()
    {
        AllBGSoundsLoaded = true;
        onAllBGSoundsLoaded.Tell();
    }
}
