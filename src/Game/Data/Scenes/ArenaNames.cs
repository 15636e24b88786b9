namespace Game.Data.Scenes;

/// <summary>What players call the arenas, by their numbers.</summary>
public static class ArenaNames
{
    /// <summary>The number of the map on which all fight side by side against the computer.</summary>
    public const int PveMap = 18;

    /// <summary>The numbers of the arenas for maps that players have built, by what one fights for there.</summary>
    public static IReadOnlyDictionary<(CMapGameMode Mode, PVPMode Kind), int> ForBuilt { get; } = new Dictionary<(CMapGameMode, PVPMode), int>
    {
        [(CMapGameMode.PVP, PVPMode.TeamFight)] = 15, [(CMapGameMode.PVP, PVPMode.Occupied)] = 16, [(CMapGameMode.PVP, PVPMode.ChaosFight)] = 17, [(CMapGameMode.PVE, default)] = PveMap,
    };

    /// <summary>The numbers of the maps that have places for six. On the other one, three fight the computer.</summary>
    public static IEnumerable<int> ForSix => TankBaseSceneController.OnlineScenes.Select(NumberOf).Where(static map => map is > 0 and not PveMap);

    /// <summary>The number of the arena for such a map.</summary>
    public static int For(CMapData map) => ForBuilt[(map.mode, map.mode == CMapGameMode.PVP ? map.GetPVPModeType() : default)];

    static readonly IReadOnlyList<string> Keys =
    [
        "random_map", "map1_gravel_valley_control", "map2_industrial_container_team", "map3_ruined_desert_control", "map4_stone_reflector_control",
        "map5_valley_springboard_control", "map6_hidden_forest_team", "map7_block_space_control", "map8_moon_space_team", "map9_block_space_solo",
        "map10_industrial_field_team", "map11_moon_outpost_control", "map12_block_pyramid_solo", "map13_reservoir_team", "map14_industrial_pipeline_team",
        "map15_demolition_team", "map16_moat_control", "map17_piggy_banks_solo", "map18_after_closing_pve",
    ];

    /// <param name="scene">Such as Game_OL_3.</param>
    public static string KeyOf(string scene) => Keys.ElementAtOrDefault(NumberOf(scene)) ?? Keys[0];

    /// <summary>The scene of an arena; null if there is none of this number.</summary>
    public static string? SceneOf(int number) => TankBaseSceneController.OnlineScenes.FirstOrDefault(scene => NumberOf(scene) == number);

    /// <summary>0 if it has none.</summary>
    public static int NumberOf(string scene) => int.TryParse(scene[(scene.LastIndexOf('_') + 1)..], out var map) ? map : 0;

    /// <summary>What one calls the rules there.</summary>
    public static string ModeOf(string scene) => "arena_mode_" + RulesOf(scene);

    /// <summary>The icon of the rules there.</summary>
    public static string SignOf(string scene) => "arena_" + RulesOf(scene);

    /// <summary>Whether one fights in two teams there: friends stay together.</summary>
    public static bool IsForTeams(string scene) => RulesOf(scene) != "solo";

    /// <summary>The name of an arena ends with them.</summary>
    static string RulesOf(string scene) => KeyOf(scene)[(KeyOf(scene).LastIndexOf('_') + 1)..];
}
