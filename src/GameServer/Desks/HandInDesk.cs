using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Takes maps that are ready for others, and gives them back to be built on. Only a map without faults gets in.</summary>
sealed class HandInDesk : Desk
{
    MapLibrary Maps => field ??= Object.Get<MapDesk>().Maps;
    ReviewDesk Reviews => field ??= Object.Get<ReviewDesk>();

    public override void Init() => Answer<int, CMapReviewControl>(Msg.CMAP_STATE_CONTROL, (player, id, action) =>
    {
        var code = Do(player, id, action, out var faults);
        return new(code, id, (int)action, faults); // whatever he has called it
    });

    /// <param name="faults">Why the map can't become public, as a <see cref="CheckMapResult"/>; empty if it can, or if that is not what keeps it.</param>
    CMap_ErrorCode Do(Player player, int id, CMapReviewControl action, out string faults)
    {
        faults = "";
        if (Maps.Of(player, id) is not { } map)
            return CMap_ErrorCode.NoMap;
        var needed = action switch
        {
            CMapReviewControl.RequestReview => CMapCommon.MAP_STATE_IN_DESIGN_0,
            CMapReviewControl.CancelReview => CMapCommon.MAP_STATE_IN_REVIEW_1,
            CMapReviewControl.ModifyAfterReject => CMapCommon.MAP_STATE_REVIEW_REJECT_2,
            _ => CMapCommon.MAP_STATE_REVIEW_PASSED_3,
        };
        var mode = (CMapGameMode)map.Info.map_mode;
        if (map.Info.open_state != needed)
            return CMap_ErrorCode.Error;
        if (map.IsPublic && !CMapCommon.CanReopen(player, mode))
            return CMap_ErrorCode.NoCmapPermission;
        if (action == CMapReviewControl.RequestReview && FaultOf(player, map, out faults) is not CMap_ErrorCode.Success and var fault)
            return fault;
        if (!CMapCommon.CanCostCountByReviewMode(player, mode, action, out var currency, out var cost)
            || cost < 0 && !CMapCommon.HasSuperManagerPermission(player) || !player.Take(S.currency, $"{currency}", Math.Max(cost, 0)))
            return CMap_ErrorCode.Review_NoEnoughCoin;
        if (action == CMapReviewControl.RequestReview)
        {
            Reviews.Begin(map);
            return CMap_ErrorCode.Success;
        }
        if (action == CMapReviewControl.CancelReview && Reviews.Cancel(id))
            GiveFeeBack(player, map);
        map.Info.open_state = CMapCommon.MAP_STATE_IN_DESIGN_0;
        Maps.Keep(map);
        return CMap_ErrorCode.Success;
    }

    static void GiveFeeBack(Player player, BuiltMap map)
    {
        CMapCommon.CanCostCountByReviewMode(player, (CMapGameMode)map.Info.map_mode, CMapReviewControl.RequestReview, out var currency, out var fee);
        player.Give(S.currency, $"{currency}", fee);
    }

    CMap_ErrorCode FaultOf(Player player, BuiltMap map, out string faults)
    {
        faults = "";
        if (Maps.Store.ContentOf(map.Info.map_id) is not { Length: > 0 } text)
            return CMap_ErrorCode.NoCmapData;
        if (map.Info.map_title == "")
            return CMap_ErrorCode.Error;
        var check = CMapCommon.CheckMapIfLegal(player, text);
        if (check.errs.Count == 0)
            check = CheckMore(check, CMapData.Read(text));
        if (check.errs.Count == 0)
            return CMap_ErrorCode.Success;
        faults = JsonValue.From(check).ToJson();
        return CMap_ErrorCode.Machine_ReviewError;
    }

    /// <summary>Finds what the editor lets nobody do: an entrance to which no bridge leads, and words on a billboard that others may not read.</summary>
    static CheckMapResult CheckMore(CheckMapResult check, CMapData map)
    {
        if (map.FindEntrance() is { x: > 0 })
            return check with { errs = [CMapCheckErr.SA_PVE_NoEntranceOrExit] };
        foreach (var thing in map.Things().Where(static thing => thing.RawID == CMapCommon.BILL_BOARD))
            if (MapDesk.FaultOf(thing.Info, out _) is { } fault)
                return check with { errs = [fault], illegalContent = thing.Info };
        return check;
    }
}
