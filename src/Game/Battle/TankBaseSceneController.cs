namespace Game.Battle;

/// <summary>The base of all scene controllers of the game: it knows the kinds of scenes by their names.</summary>
public abstract class TankBaseSceneController : BaseSceneController
{
    /// <summary>The longer names come before those that they contain.</summary>
    static readonly (string Part, TankSceneType Type)[] Names =
    [
        ("Start", TankSceneType.StartScene),
        ("Home", TankSceneType.HomeScene),
        ("Game_OL", TankSceneType.GameOnLine),
        ("Game_SA_Training", TankSceneType.Training),
        ("ConstructDesignScene", TankSceneType.CMap_Design),
        ("ConstructGameScene", TankSceneType.CMap_Game),
        ("Game_SA", TankSceneType.GameStandAlone),
        ("Game_SHOW", TankSceneType.ShowSkill),
    ];

    [ThreadStatic] static string? cachedSceneName;
    [ThreadStatic] static TankSceneType cachedSceneType;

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
}
