using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Gives out maps to be played, and pays for those that are finished. Of what a game tells, it believes what the clock allows.</summary>
sealed class MapRunDesk : Desk
{
    const int Hardest = 4;

    /// <summary>The difficulties from which a challenge takes one map each.</summary>
    static readonly (int Easiest, int Hardest)[] Steps = [(0, 0), (1, 1), (2, Hardest)];

    MapLibrary Maps => field ??= Object.Get<MapDesk>().Maps;

    public override void Init()
    {
        Answer<RqCMapCondition>(Msg.CMAP_PL_REQUEST_BATTLE_TASK, (player, _) => Challenge(player));
        Answer<string>(Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE, ByCode);
        Answer<CMapBattleTotalReport>(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, Finish);
        Answer<CMapBattleTotalReport>(Msg.CMAP_PL_REQUEST_FINISH_BATTLE_MAP_CODE, Finish);
        Answer(Msg.CMAP_PL_REQUEST_GET_GIFT_TASK, GiveGift);
        Answer<List<int>>(Msg.CMAP_PL_REQUEST_GET_FAVORITE, (player, ids) => new(ids.Take(CMapCommon.FAVO_LIMIT).Select(Maps.Store.Find).OfType<BuiltMap>()
            .Where(map => Maps.MayPlay(player.Id, map)).Select(Maps.Describe).ToList()));
        Answer<int>(Msg.CMAP_PL_REQUEST_REMOVE_FAVORITE, (player, id) => Forget(player, id));
    }

    static Reply Tell(CMap_ErrorCode error, params IEnumerable<CMapContent> maps) =>
        new() { Whole = JsonValue.From(new CMapBattleResponse { err = error, dicMaps = new(maps.Select(static map => KeyValuePair.Create(map.map_id, map))) }) };

    /// <summary>An easy map, a harder one and a hard one; none twice, as long as there are others.</summary>
    Reply Challenge(Player player)
    {
        if (!CMapCommon.HasBattlePermission(player))
            return Tell(CMap_ErrorCode.NoCmapPermission);
        if (player.MainData!.cmap_daily_request_count >= CMapCommon.DAILY_SA_BATTLE_LIMIT[0])
            return Tell(CMap_ErrorCode.AboveLimit);
        player.MainData.cmap_daily_request_count++;
        return Tell(CMap_ErrorCode.Success, Begin(player, from step in Steps select Maps.Store.Find(Maps.Store.Draw(player.Id, step.Easiest, step.Hardest))));
    }

    Reply ByCode(Player player, string code)
    {
        if (!player.MayToday("maps_by_code", CMapCommon.DAILY_PLAY_MAP_BY_CODE_LIMIT))
            return Tell(CMap_ErrorCode.AboveLimit);
        if (Maps.Find(code) is not { } map || !Maps.MayPlay(player.Id, map))
            return Tell(CMap_ErrorCode.NoMap);
        if (map.Info.map_mode != (int)CMapGameMode.SinglePlay)
            return Tell(CMap_ErrorCode.Success); // it is there, but nobody plays it alone: without a map, the game tells him so
        var maps = Begin(player, [map]);
        return Tell(maps.Length > 0 ? CMap_ErrorCode.Success : CMap_ErrorCode.NoMap, maps);
    }

    CMapContent[] Begin(Player player, IEnumerable<BuiltMap?> maps)
    {
        CMapContent[] open = [.. from map in maps where map != null let content = Maps.Open(map) where content != null select content];
        Maps.Store.KeepRun(player.Id, open.ToDictionary(static map => map.map_id, static _ => MapStore.Progress.Untried));
        new LevelWatch(player).LetIn();
        return open;
    }

    /// <summary>
    /// Somebody has reached the end of his run, or died before. Only the maps count that he was given for it, each once, and as many as fit into the time. Where he
    /// has failed, he may start over. What has been counted may be told again: the answer was lost, or he has found on the way that he likes a map.
    /// </summary>
    Reply Finish(Player player, CMapBattleTotalReport report)
    {
        var (run, watch) = (Maps.Store.RunOf(player.Id).ToDictionary(), new LevelWatch(player));
        var (left, isKnown) = (watch.Seconds, false);
        foreach (var (id, played) in report.dicMaps)
        {
            if (!run.TryGetValue(id, out var before) || Maps.Store.Find(id) is not { } map)
                continue;
            var isNew = before != MapStore.Progress.Finished;
            if (isNew && played.passed && !(played.finishTime > 0 && played.finishTime <= left))
                continue;
            if (isNew && (played.passed || left >= VictoryPay.ShortestLevel)) // who has only had a look has not failed
            {
                run[id] = played.passed ? MapStore.Progress.Finished : MapStore.Progress.Failed;
                watch.Pay(); // a failed try has taken its time, too
                Count(map, played, isTried: before == MapStore.Progress.Failed);
            }
            if (isNew && played.passed)
            {
                left -= (long)played.finishTime;
                Pay(player, map, played.finishTime, watch);
            }
            isKnown = true;
            if (map.Maker == player.Id)
                continue; // what he makes of his own map tells others nothing: it is not kept
            Judge(player, map, played);
            Maps.Keep(map);
        }
        if (!isKnown)
            return ErrorCode.Failed;
        Maps.Store.KeepRun(player.Id, run);
        return ErrorCode.Success;
    }

    void Pay(Player player, BuiltMap map, float seconds, LevelWatch watch)
    {
        Maps.Store.Note(player.Id, map.Info.map_id, MapStore.Deed.Finished);
        if (seconds >= VictoryPay.ShortestLevel && Maps.Store.Note(player.Id, map.Info.map_id, MapStore.Deed.Known) && map.Maker != player.Id)
            Object.Get<ReviewDesk>().Learn(player);
        player.MainData!.cmap_play_count_today += map.Maker == player.Id ? 0 : 1;
        var (coins, exp) = watch.WorthOfReplay((long)seconds);
        if (coins == 0)
            return;
        player.Give(S.currency, S.coin, coins);
        player.Give(S.currency, S.exp, exp);
        DailySpoils.GiveTo(player);
    }

    /// <param name="isTried">Whether he has failed there before, in the same run: that is one play, unless the map has been changed since.</param>
    static void Count(BuiltMap map, CMapBattleMapReport played, bool isTried)
    {
        map.Info.play_count += isTried && map.Info.play_count > map.Info.finish_count ? 0 : 1;
        if (played.passed)
            map.Info.ave_compelet_time += (played.finishTime - map.Info.ave_compelet_time) / ++map.Info.finish_count;
        map.Info.difficulty = map.Difficulty;
    }

    void Judge(Player player, BuiltMap map, CMapBattleMapReport played)
    {
        var id = map.Info.map_id;
        if (played.like && Maps.Store.Note(player.Id, id, MapStore.Deed.Liked))
            map.Info.like_count++;
        if (!played.favo || player.GetAllCmap_favosData() is var favourites && (favourites.Count >= CMapCommon.FAVO_LIMIT || favourites.ContainsKey(id)))
            return;
        player.FindOrAdd<Cmap_favosDataClass>(id);
        map.Info.favos_count++;
    }

    static Reply GiveGift(Player player)
    {
        if (!CMapCommon.CanGetDailyGiftAfterFinishTask(player))
            return new(ErrorCode.Failed, new JsonValue());
        player.MainData!.cmap_daily_gift_count++;
        foreach (var (kind, content, count) in CMapCommon.DailyGift)
            player.Give(kind, content, count);
        return new(ErrorCode.Success, CMapCommon.TellDailyGift());
    }

    ErrorCode Forget(Player player, int id)
    {
        if (!player.Remove<Cmap_favosDataClass>(id))
            return ErrorCode.Failed;
        if (Maps.Store.Find(id) is { } map)
        {
            map.Info.favos_count--;
            Maps.Keep(map);
        }
        return ErrorCode.Success;
    }
}
