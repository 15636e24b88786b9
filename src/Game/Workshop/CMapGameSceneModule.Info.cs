using Game.Battle.Hud;
using Game.Combat;
using Game.Workshop.Guards;
using Game.Workshop.Things;

namespace Game.Workshop;

// What the player reads about a map on which he is alone.
public sealed partial class CMapGameSceneModule
{
    /// <summary>How hard a map is, from 0.</summary>
    static readonly IReadOnlyList<string> Difficulties = ["difficulty_easy", "difficulty_medium", "difficulty_hard", "difficulty_harder", "difficulty_extreme"];

    /// <summary>Those who guard the map.</summary>
    public IEnumerable<Construct_Tank> Guards => targetRoot.Things.OfType<Construct_Tank>();

    /// <summary>How many there were at the beginning.</summary>
    public int TotalEnemyTankCount => Guards.Count();

    /// <summary>Those who fight, and those who have yet to stand up.</summary>
    public int EnemiesLeft => Guards.Count(static guard => !guard.IsBeaten);

    /// <summary>So near he has found what he looks for, in metres.</summary>
    const float Meeting = 7;

    /// <summary>What the player has to go to next, from where he is: the nearest enemy, and when there is none left, the exit. On a bridge there is only one way.</summary>
    public static Vector3? FindGoal(Vector3 here)
    {
        if (Instance?.targetRoot is not { Brige.HasTank: false } map)
            return null;
        var enemies = from guard in Instance.Guards where !guard.IsBeaten let tank = guard.SubNetObject where tank != null select tank.Position;
        var exits = from exit in map.Things.OfType<Construct_Exit>() select map.TopOf(exit.pos);
        return (enemies.Any() ? enemies : exits).OrderBy(place => Vector3.DistanceSquared(here, place)).Select(static place => (Vector3?)place).FirstOrDefault();
    }

    /// <summary>Where he has to drive for that: if no way leads there, to what takes him across. Null if he has nearly found it.</summary>
    public static Vector3? FindWay(Vector3 here) => FindGoal(here) is { } goal && Vector3.Distance(here, goal) > Meeting
        ? Crossing.FindFirst(Crossing.AllOf(Instance!.targetRoot), here, goal)?.From ?? goal
        : null;

    /// <summary>The name of the map, and how many enemies are left or, when there are none, what to do.</summary>
    void ShowInfo()
    {
        if (Content is not { data.mode: CMapGameMode.SinglePlay } map || !Network.IsServer || GameInfoText.Instance is not { } line)
            return;
        var (left, player) = (EnemiesLeft, PlayerData.Singleton.playerData);
        line.SetInfoText(Localization.Get(left > 0 ? "challenge_info_line_full" : "challenge_info_line_open",
            Localization.Get("challenge_map"), OwnMaps.WordsOf(map.map_id, map.mapTitle), map.owner_name, CMapCommon.GetSubModeString_SA(map.subMode),
            Difficulties.ElementAtOrDefault(map.difficulty) is { } difficulty ? Localization.Get(difficulty) : "",
            map.limit_type > 0 ? Localization.Get("limit_tank_type_content", Localization.Get($"{(TankType)map.limit_type}")) : "",
            CMapCommon.MapCode_IntToCode(map.map_id), player?.nickname, CMapCommon.MapCode_IntToCode(player?.id ?? 0), left, TotalEnemyTankCount));
    }

    void CountLoss(BaseLifeObject life)
    {
        if (Guards.Any(guard => guard.SubNetObject == life.Object))
            ShowInfo();
    }
}
