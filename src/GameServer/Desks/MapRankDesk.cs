namespace GameServer.Desks;

/// <summary>Shows the maps that most would like to see: the newest, some of the best, and those that are played most.</summary>
sealed class MapRankDesk : Desk
{
    /// <summary>Maps of each kind.</summary>
    const int Length = 50;

    /// <summary>Seconds. All see the same lists so long, however often they ask.</summary>
    const double DrawnUpEvery = 60;

    string ranks = "";
    double drawnUpAt;

    public override void Init() => Answer<bool>(Msg.CMAP_PL_REQUEST_RANK, (_, _) =>
    {
        if (ranks == "" || Time.RealNow >= drawnUpAt + DrawnUpEvery)
            (ranks, drawnUpAt) = (DrawUp(), Time.RealNow);
        return ranks;
    });

    string DrawUp()
    {
        var maps = Object.Get<MapDesk>().Maps;
        return JsonValue.From(Enum.GetValues<CMapRankType>().ToDictionary(static type => type, type => maps.Store.Best(type, Length).Select(maps.Describe).ToList())).ToJson();
    }
}
