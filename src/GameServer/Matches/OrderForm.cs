using Game.Data.Battles;
using Game.Data.Scenes;

namespace GameServer.Matches;

/// <summary>Says what battle it is to be for those who have found each other.</summary>
static class OrderForm
{
    /// <exception cref="ArgumentException">There is no such map.</exception>
    public static BattleOrder Fill(Match match, PlayersMaps maps)
    {
        var (fighters, party, limit) = (match.Fighters.ToList(), match.Companies[0].Party, match.LevelLimit);
        var turn = maps.OwnTurns;
        var (arena, built) = PlaceFor(match, party, maps);
        return new(arena)
        {
            Built = built,
            Turn = turn,
            RoomType = match.Kind.Type,
            Players = [.. fighters.Select(static fighter => fighter.Id)],
            HasComputerPlayers = !IsOwnMission(match, built) && (!party.Setting.dontAddBot || ArenaNames.IsForTeams(arena) && AreOnOneSide(fighters)),
            IsMatched = true,
            Number = match.Number,
            ComputerLevel = (int)Math.Round(fighters.Average(fighter => Loadout.Within(limit, fighter.Level))),
            ComputerMind = fighters.Exists(static fighter => fighter.Experience == 0) ? BTAILevel.CasualPVPAI : null,
        };
    }

    /// <summary>Friends who have chosen a mission want to win it by themselves. Its enemies are a part of the map.</summary>
    static bool IsOwnMission(Match match, CMapContent? built) => match.Kind.Type == FightServerRoomType.PVE && built != null
        && CMapCommon.MapCode_IntToCode(built.map_id) == match.Companies[0].Party.Setting.cmapCode;

    /// <summary>Then they would have nobody to fight without the computer.</summary>
    static bool AreOnOneSide(List<Fighter> fighters) => fighters.Select(static fighter => SeatPlan.TeamOf(fighter.Member.Seat ?? 0)).Distinct().Count() == 1;

    /// <summary>Where they fight, and on whose map if it is a player's. What a host has chosen comes as it is.</summary>
    static (string Arena, CMapContent? Built) PlaceFor(Match match, MatchParty party, PlayersMaps maps)
    {
        var setting = party.Setting;
        if (match.Kind.IsExclusive && maps.Find(setting.cmapCode, party.Members[0].Player, party.Type).Map is { } typed)
            return (Find(ArenaNames.For(typed.data)), typed);
        if (match.Kind.Type == FightServerRoomType.Customize && setting.pvpMapIndex > 0)
            return (Find(setting.pvpMapIndex), null);
        var isForTeams = match.Kind.Type == FightServerRoomType.Customize || match.Companies.Exists(static company => company.IsTeam);
        var drawn = match.Kind.Type == FightServerRoomType.PVE ? Find(ArenaNames.PveMap) : Draw(isForTeams);
        return (drawn, maps.Draw(drawn));
    }

    /// <summary>Designers say in content/Tables/Config.json how often each map comes.</summary>
    /// <param name="isForTeams">Whether friends have sat down in teams: they do not become enemies unasked.</param>
    static string Draw(bool isForTeams)
    {
        var maps = TankBaseSceneController.OnlineScenes.Where(map => !isForTeams || ArenaNames.IsForTeams(map)).ToList();
        var lots = maps.SelectMany(static map => Enumerable.Repeat(map, RateOf(map))).ToList();
        return Chance.Of(lots.Count > 0 ? lots : maps);
    }

    static string Find(int number) => ArenaNames.SceneOf(number) ?? throw new ArgumentException($"There is no map {number}.");

    static int RateOf(string map) => TableReader.DefaultConfig.pvp_map_rate?.ElementAtOrDefault(ArenaNames.NumberOf(map) - 1) ?? 0;
}
