using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Combat;
using Game.Workshop.Guards;
using Game.Workshop.Things;

namespace Game.Workshop;

// What the player reads about a map on which he is alone.
public sealed partial class CMapGameSceneModule
{
    /// <summary>Why one plays, in the order of <see cref="CMapGameSceneMode"/>.</summary>
    static readonly IReadOnlyList<string> Occasions = ["design_map", "try_map", "self_review_map", "review_map", "challenge_map"];

    /// <summary>The tanks that guard the map.</summary>
    public IEnumerable<Construct_Tank> Guards => targetRoot.Things.OfType<Construct_Tank>();

    /// <summary>How many there were at the beginning.</summary>
    public int TotalEnemyTankCount => Guards.Count();

    /// <summary>Those who fight, and those who have yet to stand up.</summary>
    public int EnemiesLeft => Guards.Count(static guard => !guard.IsBeaten);

    /// <summary>Between the name of a map and the tank for which it was built.</summary>
    const string Separator = " · ";

    /// <summary>So near he has found what he looks for, in metres.</summary>
    const float Meeting = 7;

    /// <summary>What the player has to go to next, from where he is: the nearest enemy, and when there is none left, the exit. On a bridge there is only one way.</summary>
    public static Vector3? FindGoal(Vector3 here)
    {
        if (Instance?.targetRoot is not { } map || map.Brige is { HasTank: true })
            return null;
        var enemies = (from guard in Instance.Guards where !guard.IsBeaten let tank = guard.SubNetObject where tank != null select tank.Position)
            .Concat(GameOverDetector.Instance?.Enemies.Select(static enemy => enemy.Object.Position) ?? []);
        var exits = from exit in map.Things.OfType<Construct_Exit>() select map.TopOf(exit.pos);
        return (enemies.Any() ? enemies : exits).OrderBy(place => Vector3.DistanceSquared(here, place)).Select(static place => (Vector3?)place).FirstOrDefault();
    }

    /// <summary>Where he has to drive for that: if no way leads there, to what takes him across, or to a brick that he can shoot away. Null if he has nearly found it.</summary>
    public static Vector3? FindWay(Vector3 here) => FindGoal(here) is { } goal && Vector3.Distance(here, goal) > Meeting
        ? Crossing.FindFirst(Instance!.targetRoot, here, goal)?.EntryFrom(here) ?? goal
        : null;

    /// <summary>The name of the map, and how many enemies are left or, when there are none, what to do.</summary>
    void ShowInfo()
    {
        if (Content is not { } map || !IsAlone)
            return;
        var (left, player, occasion) = (EnemiesLeft, PlayerData.Singleton.playerData, Localization.Get(Occasions[(int)CMapCenter.CurrentGameSceneMode]));
        var (code, own) = (CMapCommon.MapCode_IntToCode(map.map_id), CMapCommon.MapCode_IntToCode(player?.id ?? 0));
        var title = map.mapTitle == "" ? code : OwnMaps.WordsOf(map.map_id, map.mapTitle);
        if (map.data.mode == CMapGameMode.PVE)
            Show(Localization.Get("coop_battle_info_line", occasion, title, map.owner_name, code, player?.nickname, own, left, TotalEnemyTankCount));
        else if (map.data.mode == CMapGameMode.PVP)
            Show(Localization.Get("map_info_line_challenger", occasion, title, map.owner_name,
                CMapCommon.GetSubModeString_PVP(map.data.GetPVPModeType()), code, player?.nickname, own, left, TotalEnemyTankCount));
        if (map.data.mode != CMapGameMode.SinglePlay)
            return;
        var isHis = CMapCenter.CurrentGameSceneMode is not (CMapGameSceneMode.ReviewMode or CMapGameSceneMode.BattleMode);
        Show(Localization.Get(left > 0 ? "challenge_info_line_full" : "challenge_info_line_open",
            occasion, title, map.owner_name, CMapCommon.GetSubModeString_SA(map.subMode),
            CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.BattleMode && CMapCommon.Difficulties.ElementAtOrDefault(map.difficulty) is { } difficulty ? Localization.Get(difficulty) : occasion,
            map.limit_type > 0 ? Separator + Localization.Get(isHis ? "limit_tank_type" : "limit_tank_type_content", Localization.Get($"{(TankType)map.limit_type}")) : "",
            code, player?.nickname, own, left, TotalEnemyTankCount));

        static void Show(string text)
        {
            GameInfoText.Instance?.SetInfoText(text);
            NetGameController.instance?.WantGamePlayMode.CMapInGameInfo = text; // whoever comes back reads it again
        }
    }

    /// <summary>What kind of a test drive it is: the key of a text.</summary>
    static string WordsFor(CMapData map) => map.mode switch
    {
        CMapGameMode.PVE => "team_challenge_test",
        CMapGameMode.PVP => map.GetPVPModeType() switch
        {
            PVPMode.Occupied => "online_battle_control_point_mode",
            PVPMode.TeamFight => "online_battle_team_mode",
            _ => "online_battle_brawl_mode",
        },
        _ => "single_player_challenge_test",
    };

    /// <summary>Says what he has to do to who tries out what he builds, as soon as he can see it. The name of the map comes into the same place.</summary>
    IEnumerator<Wait> InstructBuilder(CMapData map)
    {
        yield return Wait.Until(static () => !BlackImageController.IsDark);
        Toast.Show(Localization.Get(WordsFor(map)), ShowInfo);
    }

    /// <summary>Says what he has to do, and what stands on the billboards: he need not look for each of them.</summary>
    IEnumerator<Wait> InstructReviewer(CMapContent map)
    {
        yield return Wait.Until(() => BaseCampObject.localCampObject != null && !isRollingIn);
        var boards = map.data.Things().Where(static thing => thing.RawID == CMapCommon.BILL_BOARD && thing.Info != "").Select(thing => OwnMaps.WordsOf(map.map_id, thing.Info)).ToList();
        string[] lines = [Localization.Get("review_tip_pause_to_complete"), .. boards.Count == 0 ? Array.Empty<string>()
            : ["", Localization.Get("check_bulletin_board_content"), "", .. boards, "", Localization.Get("if_sensitive_content_review_early")]];
        Run(ReadInPeace.Show(string.Join('\n', lines), isPlain: true));
    }

    void CountLoss(BaseLifeObject life)
    {
        if (Content is { data.mode: not CMapGameMode.PVP } && Guards.Any(guard => guard.SubNetObject == life.Object))
            ShowInfo();
    }
}
