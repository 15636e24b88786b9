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
        var host = party.Setting;
        var built = match.Kind.IsExclusive ? maps.Find(host.cmapCode, party.Members[0].Player, party.Type) : null;
        var arena = built != null ? Find(ArenaNames.ForBuilt[(built.data.mode, built.data.mode == CMapGameMode.PVP ? built.data.GetPVPModeType() : default)]) : MapFor(match, host.pvpMapIndex);
        return new(arena)
        {
            Built = built ?? maps.Draw(arena),
            RoomType = match.Kind.Type,
            Players = [.. fighters.Select(static fighter => fighter.Id)],
            HasComputerPlayers = !host.dontAddBot,
            IsMatched = true,
            Number = match.Number,
            ComputerLevel = (int)Math.Round(fighters.Average(fighter => Loadout.Within(limit, fighter.Level))),
            ComputerMind = fighters.Exists(static fighter => fighter.Experience == 0) ? BTAILevel.CasualPVPAI : null,
        };
    }

    /// <param name="wanted">The number that a host has chosen; 0 for any.</param>
    static string MapFor(Match match, int wanted) => match.Kind.Type switch
    {
        FightServerRoomType.PVE => Find(ArenaNames.PveMap),
        FightServerRoomType.Customize when wanted > 0 => Find(wanted),
        _ => Draw(match.Companies.Exists(static company => company.IsTeam && company.Party.Type == MatchTeamType.Team)),
    };

    /// <summary>Designers say in content/Tables/Config.json how often each map comes.</summary>
    static string Draw(bool isForTeams)
    {
        var maps = TankBaseSceneController.OnlineScenes.Where(map => !isForTeams || ArenaNames.IsForTeams(map)).ToList();
        var lots = maps.SelectMany(static map => Enumerable.Repeat(map, RateOf(map))).ToList();
        return Chance.Of(lots.Count > 0 ? lots : maps);
    }

    static string Find(int number) => TankBaseSceneController.OnlineScenes.FirstOrDefault(map => ArenaNames.NumberOf(map) == number)
        ?? throw new ArgumentException($"There is no map {number}.");

    static int RateOf(string map) => TableReader.DefaultConfig.pvp_map_rate?.ElementAtOrDefault(ArenaNames.NumberOf(map) - 1) ?? 0;
}
