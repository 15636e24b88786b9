namespace Game.Data.Scenes;

/// <summary>The base of all scene controllers of the game: it knows where the player is.</summary>
public abstract partial class TankBaseSceneController : BaseSceneController
{
    /// <summary>What the player finds open at home. Set it before he is sent there.</summary>
    [field: ThreadStatic] public static HomeSceneWaitMode waitMode { get; set; }

    /// <summary>The chapter whose levels he sees there first; null if it is that in which he has something to win.</summary>
    [field: ThreadStatic] public static TankType? WaitChapter { get; set; }

    /// <summary>The online maps of this version, by their numbers.</summary>
    [field: ThreadStatic]
    public static IReadOnlyList<string> OnlineScenes => field ??= [.. Template.PathsFrom(SceneFacts.OnlineMap)
        .Where(static path => !path.EndsWith("_0", StringComparison.Ordinal)).OrderBy(static path => path.Length).ThenBy(static path => path)];

    /// <summary>The kind of the active scene. Mostly one wants to know what holds there: see <see cref="SceneFacts"/>.</summary>
    public static TankSceneType GetTankSceneType() => SceneFacts.Here.Type;

    /// <param name="scenePath">Such as Game_OL_3, with folders or without.</param>
    public static TankSceneType GetTankSceneType(string scenePath) => SceneFacts.Of(scenePath).Type;

    public static GameSceneType GetGameSceneType() => GetTankSceneType() switch
    {
        TankSceneType.GameOnLine => GameSceneType.OnLine,
        TankSceneType.GameStandAlone or TankSceneType.Training => GameSceneType.StandAlone,
        _ => GameSceneType.NotGameScene,
    };

    public static bool IsSceneType(params ReadOnlySpan<TankSceneType> sceneTypes) => sceneTypes.Contains(GetTankSceneType());

    /// <summary>Whether the player may be told now of something that he is not busy with here.</summary>
    public virtual bool HasTimeForNews => true;

    /// <summary>The player has pressed Escape. False if there is nothing to close or to stop here: then he is asked whether he wants to quit.</summary>
    public virtual bool OnEscape() => false;
}
