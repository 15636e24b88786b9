namespace Game.Data.Scenes;

/// <summary>
/// What holds in all scenes of one kind, by a part of their names. Who behaves differently here and there asks for the fact, never for the kind:
/// <c>SceneFacts.Here.IsOnline</c>. So a new kind of scene is a new row of the table.
/// </summary>
public sealed record SceneFacts(string Part, TankSceneType Type)
{
    /// <summary>The numbers of the online maps that are built of blocks, so that players can bring their own.</summary>
    static IEnumerable<int> BuiltArenas => ArenaNames.ForBuilt.Values;

    /// <summary>The longer names come before those that they contain.</summary>
    static readonly SceneFacts[] Table =
    [
        new("Start", TankSceneType.StartScene) { IsBetweenBattles = true },
        new("Home", TankSceneType.HomeScene) { IsBetweenBattles = true, IsHome = true },
        .. BuiltArenas.Select(static number => new SceneFacts($"{OnlineMap}_{number}", TankSceneType.GameOnLine) { IsOnline = true, WaitsForPlayers = true, IsBuilt = true }),
        new(OnlineMap, TankSceneType.GameOnLine) { IsOnline = true, WaitsForPlayers = true },
        new("ProvingGround", TankSceneType.GameOnLine) { IsOnline = true },
        new("Game_SA_Training", TankSceneType.Training)
        {
            CanPause = true, EnemiesComeBack = true, LeadsTo = static () => HomeSceneWaitMode.SelectGameMode, Title = static () => Localization.Get("training_ground"),
        },
        new(DesignScene, TankSceneType.CMap_Design) { LeadsTo = static () => HomeSceneWaitMode.Workshop },
        new(BuiltScene, TankSceneType.CMap_Game)
        {
            CanPause = true, IsBuilt = true, Title = static () => CMapCenter.CurrentTitle, LeadsTo = static () => HomeSceneWaitMode.Workshop,
        },
        new("Game_SA", TankSceneType.GameStandAlone)
        {
            CanPause = true, LeadsTo = static () => HomeSceneWaitMode.StandAloneLevelMode, Title = static () => TankBaseSceneController.LevelName,
        },
        new("Game_SHOW", TankSceneType.ShowSkill) { IsShow = true },
    ];

    /// <summary>Where players build maps, and where one plays on them alone.</summary>
    public const string DesignScene = "ConstructDesignScene", BuiltScene = "ConstructGameScene";

    /// <summary>Part of the names of the online maps, before their numbers.</summary>
    internal const string OnlineMap = "Game_OL";

    [ThreadStatic] static string? hereName;

    /// <summary>Those of the active scene. May be asked for in every frame.</summary>
    [field: ThreadStatic]
    public static SceneFacts Here
    {
        get
        {
            var name = BaseSceneController.GetCurrentSceneName();
            return field != null && name == hereName ? field : field = Of(hereName = name);
        }
    }

    /// <summary>Whether the player is at home, or on his way there.</summary>
    public bool IsBetweenBattles { get; private init; }

    /// <summary>Whether he has come home: there he sees the garage, and hears what others answer him.</summary>
    public bool IsHome { get; private init; }

    /// <summary>Whether people fight each other here, or could: nothing stops for one of them, and each is told what he cannot see for himself.</summary>
    public bool IsOnline { get; private init; }

    /// <summary>Whether a battle begins only when somebody has come, and all that it has been ordered for.</summary>
    public bool WaitsForPlayers { get; private init; }

    /// <summary>Whether one fights alone, and may stop the time.</summary>
    public bool CanPause { get; private init; }

    /// <summary>Whether tanks act here by a script, and one looks on.</summary>
    public bool IsShow { get; private init; }

    /// <summary>Whether players have built what one plays here: the map says itself what there is to do.</summary>
    public bool IsBuilt { get; private init; }

    /// <summary>Whether the player tries out here what he builds. He can go on building at any time.</summary>
    public bool IsTrial => Type == TankSceneType.CMap_Game && CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.DesignMode;

    /// <summary>Whether a reviewer plays here what he judges.</summary>
    public bool IsReview => Type == TankSceneType.CMap_Game && CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.ReviewMode;

    /// <summary>Whether one practises here, on enemies who never run out.</summary>
    public bool EnemiesComeBack { get; private init; }

    /// <summary>What is open at home for who leaves.</summary>
    public Func<HomeSceneWaitMode> LeadsTo { get; private init; } = static () => HomeSceneWaitMode.None;

    /// <summary>What the active scene is called, in the player's language. Empty if it has no name.</summary>
    public Func<string> Title { get; private init; } = static () => "";

    /// <param name="path">That of any scene, such as Battles/Game_OL_3. What nobody knows is taken for the start.</param>
    public static SceneFacts Of(string path)
    {
        var name = path[(path.LastIndexOf('/') + 1)..];
        return Array.Find(Table, facts => name.Contains(facts.Part, StringComparison.Ordinal)) ?? Table[0];
    }
}
