namespace Game.Data.Scenes;

/// <summary>The base of all scene controllers of the game: it knows the kinds of scenes by their names.</summary>
public abstract partial class TankBaseSceneController : BaseSceneController
{
    /// <summary>Part of the names of the online maps, before their numbers.</summary>
    const string OnlineMap = "Game_OL";

    /// <summary>The longer names come before those that they contain.</summary>
    static readonly (string Part, TankSceneType Type)[] Names =
    [
        ("Start", TankSceneType.StartScene),
        ("Home", TankSceneType.HomeScene),
        (OnlineMap, TankSceneType.GameOnLine),
        ("ProvingGround", TankSceneType.GameOnLine),
        ("Game_SA_Training", TankSceneType.Training),
        ("ConstructDesignScene", TankSceneType.CMap_Design),
        ("ConstructGameScene", TankSceneType.CMap_Game),
        ("Game_SA", TankSceneType.GameStandAlone),
        ("Game_SHOW", TankSceneType.ShowSkill),
    ];

    /// <summary>What the player finds open at home. Set it before he is sent there.</summary>
    [field: ThreadStatic] public static HomeSceneWaitMode waitMode { get; set; }

    [ThreadStatic] static string? cachedSceneName;
    [ThreadStatic] static TankSceneType cachedSceneType;

    /// <summary>The online maps of this version, by their numbers.</summary>
    [field: ThreadStatic]
    public static IReadOnlyList<string> OnlineScenes => field ??= [.. Template.PathsFrom(OnlineMap)
        .Where(static path => !path.EndsWith("_0", StringComparison.Ordinal)).OrderBy(static path => path.Length).ThenBy(static path => path)];

    /// <summary>The kind of the active scene. May be asked for every frame.</summary>
    public static TankSceneType GetTankSceneType()
    {
        var name = GetCurrentSceneName();
        if (name != cachedSceneName)
            (cachedSceneName, cachedSceneType) = (name, GetTankSceneType(name));
        return cachedSceneType;
    }

    /// <param name="scenePath">Such as Game_OL_3, with folders or without.</param>
    public static TankSceneType GetTankSceneType(string scenePath)
    {
        var name = scenePath[(scenePath.LastIndexOf('/') + 1)..];
        return Array.Find(Names, entry => name.Contains(entry.Part, StringComparison.Ordinal)).Type;
    }

    public static GameSceneType GetGameSceneType() => GetTankSceneType() switch
    {
        TankSceneType.GameOnLine => GameSceneType.OnLine,
        TankSceneType.GameStandAlone or TankSceneType.Training => GameSceneType.StandAlone,
        _ => GameSceneType.NotGameScene,
    };

    /// <summary>Whether the active scene is one of the <see cref="OnlineScenes"/>.</summary>
    protected static bool IsOnlineMap => GetCurrentSceneName().Contains(OnlineMap, StringComparison.Ordinal);

    public static bool IsSceneType(params ReadOnlySpan<TankSceneType> sceneTypes) => sceneTypes.Contains(GetTankSceneType());

    /// <summary>Whether the player may be told now of something that he is not busy with here.</summary>
    public virtual bool HasTimeForNews => true;

    /// <summary>The player has pressed Escape. False if there is nothing to close or to stop here: then he is asked whether he wants to quit.</summary>
    public virtual bool OnEscape() => false;
}
