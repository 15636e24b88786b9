namespace GameServer.Desks;

/// <summary>Shows the maps that most would like to see: the newest, some of the best, and those that are played most.</summary>
sealed class MapRankDesk : Desk
{
    /// <summary>Maps of each kind.</summary>
    const int Length = 50;

    /// <summary>Seconds. Who has just finished a map, or made one public, finds that in the lists. However many ask, they are drawn up once for all.</summary>
    const double DrawnUpEvery = 1;

    /// <summary>Seconds. So long, the same ones of many good maps are shown: who looks again finds what he has seen.</summary>
    const double ChosenEvery = 60;

    string ranks = "";
    double drawnUpAt, chosenAt;
    int choice;

    public override void Init() => Answer<bool>(Msg.CMAP_PL_REQUEST_RANK, (_, _) =>
    {
        if (ranks == "" || Time.RealNow >= drawnUpAt + DrawnUpEvery)
            (ranks, drawnUpAt) = (DrawUp(), Time.RealNow);
        return ranks;
    });

    string DrawUp()
    {
        if (choice == 0 || Time.RealNow >= chosenAt + ChosenEvery)
            (choice, chosenAt) = (Chance.Between(1, int.MaxValue), Time.RealNow);
        var maps = Object.Get<MapDesk>().Maps;
        return JsonValue.From(Enum.GetValues<CMapRankType>().ToDictionary(static type => type, type => maps.Store.Best(type, Length, choice).Select(maps.Describe).ToList())).ToJson();
    }
}
