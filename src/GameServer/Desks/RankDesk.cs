using Game.Data.Storage;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Tells who is the best: by honour, by tanks and by shells.</summary>
sealed class RankDesk : Desk
{
    const int Places = 50;

    /// <summary>For so long a board stays as it is, however many ask for it.</summary>
    static readonly TimeSpan Age = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, (string Hash, List<DBData_Rank> Places)> boards = [];
    DateTimeOffset renewed;

    RankStore Ranks => field ??= Accounts.StoreOf<RankStore>();

    public override void Init()
    {
        Answer<Dictionary<string, string>>(Msg.RANKING_UPDATE, Show);
        Accounts.Left += Keep;
    }

    /// <summary>The place of a player on the board of honour, from 0, or -1.</summary>
    public int PlaceOf(int player) => boards.TryGetValue($"{(int)RankType.Honor}", out var board) ? board.Places.FindIndex(place => place.id == player) : -1;

    /// <param name="known">The hashes of the boards that he has already, by their numbers. He needs only the others.</param>
    Reply Show(Player player, Dictionary<string, string> known)
    {
        if ((Time.Date - renewed).Duration() >= Age)
            Renew();
        return new(boards.Where(board => known.GetValueOrDefault(board.Key) != board.Value.Hash).ToDictionary(static board => board.Key, static board => board.Value.Places));
    }

    void Renew()
    {
        renewed = Time.Date;
        foreach (var player in Accounts.Online.Values)
            Keep(player);
        foreach (var type in Enum.GetValues<RankType>())
        {
            var places = Ranks.Best(type, Places)
                .Select((place, i) => new DBData_Rank { rankid = i + 1, id = place.Player, nickname = Accounts.Store.NameOf(place.Player) ?? "", score = place.Score }).ToList();
            boards[$"{(int)type}"] = (DBData_Rank.GetListHash(places), places);
        }
    }

    void Keep(Player player) => Ranks.Keep(player.Id, player.MainData!.honor, CommonTool.GetPlayerTankScore(player), CommonTool.GetPlayerShellScore(player));
}
