using Game.Data.Store;
using Game.Net;

namespace Game.Workshop.Talk;

/// <content>The player's own maps.</content>
public sealed partial class NetCMapModule
{
    /// <summary>Asks the player, and makes an empty map; if he has no room for one more, he may buy it.</summary>
    /// <param name="created">Called when it is there.</param>
    public void RequestCreateNewMap(CMapGameMode mode, Action? created = null)
    {
        var player = PlayerData.Singleton;
        if (!CMapCommon.CMap_HasPermissionBuildMapType(player, mode, out var reason))
            AlertView.ShowAlertView(reason, null);
        else if (CMapCommon.CMap_MapCount(player, mode) < CMapCommon.CMap_ModeMapMaxCount(player, mode))
            AlertView.ShowQueryView(Localization.Get("confirm_create_empty_map"), AlertView.IfYes(
                () => Ask<CMap_ErrorCode>(Msg.CMAP_CREATE_NEW_MAP, [mode], code => OnMapCreated(code, created))));
        else
            OfferRoom(PointProductID.p_cmap_extra_sa + (int)mode);
    }

    static void OfferRoom(PointProductID item)
    {
        var (offer, points) = (TableReader.StoreItemsTable[(int)item], PlayerData.Singleton.GetInt(S.point));
        AlertView.ShowQueryView(Localization.Get("insufficient_creation_space_purchase_extra", offer.cost_count, offer.get_count, points), AlertView.IfYes(() =>
        {
            if (points < offer.cost_count)
                AlertView.ShowAlertViewByLocalizeKey("not_enough_tokens", null);
            else
                NetStoreModule.Singleton?.RequestPurchaseNew($"{item}", 1);
        }), isCostly: true);
    }

    static void OnMapCreated(CMap_ErrorCode code, Action? created)
    {
        if (code == CMap_ErrorCode.Success)
            created?.Invoke();
        else
            AlertView.ShowAlertViewByLocalizeKey(code switch
            {
                CMap_ErrorCode.NoCmapPermission => "no_creation_permission",
                CMap_ErrorCode.MapCountLimit => "insufficient_creation_space",
                _ => "unknown_error",
            }, null);
    }

    /// <summary>Fetches the copy of an own map that the game server has.</summary>
    /// <param name="loaded">Called with the map's number as soon as it is on this device.</param>
    public void RequestDownLoadMap(int map, Action<int>? loaded = null) => Ask(Msg.CMAP_DOWNLOAD_MAP, [map], (CMap_ErrorCode code, int id, string mapJson) =>
    {
        if (code != CMap_ErrorCode.Success)
        {
            AlertView.ShowAlertViewByLocalizeKey("map_data_not_found", null);
            return;
        }
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(id, local: false), mapJson);
        loaded?.Invoke(id);
    });

    /// <summary>Changes what is said about an own map. The first time costs nothing.</summary>
    /// <param name="changes">By the names of <see cref="Cmap_infoDataClass"/>.</param>
    /// <param name="answered">Called once the player has read what has come of it.</param>
    /// <param name="refused">Called instead if he does not want it so, or if nobody may write what he has written.</param>
    public void RequestUpdateMapBaseInfo(int map, JsonValue changes, Action? answered = null, Action? refused = null)
    {
        var (player, cost) = (PlayerData.Singleton, CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: true));
        var isFree = player.TryGetOneCmap_infoData(map, out var info) && info.modify_count == 0;
        if (!isFree && !CMapCommon.CanCostAction(player, CurrencyType.coin, cost))
            AlertView.ShowAlertView(Localization.Get("not_enough_coins_for_modification", cost), null);
        else
            AlertView.ShowQueryView(Localization.Get(isFree ? "this_modification_free_subsequent_cost" : "confirm_cost_for_modifying_map_info", cost), AlertView.IfYes(
                () => Ask<CMap_ErrorCode, string>(Msg.CMAP_UPDATE_MAP_BASE_INFO, [map, changes], (code, word) =>
                    OnInfoChanged(code, word, code is CMap_ErrorCode.UpdateErr_IllegalWord or CMap_ErrorCode.UpdateErr_WordsTooLong ? refused : answered)), refused), isCostly: !isFree);
    }

    static void OnInfoChanged(CMap_ErrorCode code, string word, Action? answered) => Tell(code, "editing_complete", code switch
    {
        CMap_ErrorCode.UpdateErr_IllegalWord => Localization.Get("content_contains_sensitive_words", word),
        CMap_ErrorCode.UpdateErr_WordsTooLong => Localization.Get("content_too_long_16_chars"),
        CMap_ErrorCode.Modify_BaseInfo_NoEnoughCoin => Localization.Get("not_enough_coins"),
        _ => Localization.Get("error_modifying_cannot_modify"),
    }, answered);

    /// <summary>Brings an own map to the game server. One that has faults may be kept there, too.</summary>
    public void RequestUploadMap(int map, string mapJson)
    {
        var (player, cost) = (PlayerData.Singleton, CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false));
        var check = CMapCommon.CheckMapIfLegal(player, mapJson);
        var version = player.TryGetOneCmap_infoData(map, out var info) ? info.map_version : 0; // that he knows: another device may send a newer one while he is asked
        if (check.errs.Count > 0)
            AlertView.ShowQueryView(Localization.Get("upload_save_recommend_improve_first", CMapCommon.GetCheckProblemsContentString(check), cost), AlertView.IfYes(Upload), isCostly: true);
        else if (!CMapCommon.CanCostAction(player, CurrencyType.coin, cost))
            AlertView.ShowAlertView(Localization.Get("upload_map_insufficient_coins", cost), null);
        else
            AlertView.ShowQueryView(Localization.Get("confirm_upload_map_with_cost", cost), AlertView.IfYes(Upload), isCostly: true);

        void Upload() => Ask(Msg.CMAP_UPLOAD_MAP_DATA, [map, mapJson, version], (CMap_ErrorCode code) =>
        {
            if (code == CMap_ErrorCode.Success)
                LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(map, local: false), mapJson);
            Tell(code, "map_upload_success", Localization.Get(code switch
            {
                CMap_ErrorCode.NoCmapData => "no_map_data",
                CMap_ErrorCode.UpdateMapErr_MapNotChanged => "map_upload_error_not_modified",
                CMap_ErrorCode.Upload_Map_NoEnoughCoin => "upload_map_insufficient_coins",
                _ => "map_upload_error",
            }, cost));
        });
    }

    /// <summary>Hands an own map in, or takes it back.</summary>
    /// <param name="done">Called once the player has read what has come of it.</param>
    /// <param name="unanswered">Called instead if no answer comes.</param>
    public void RequestReviewControl(int map, CMapReviewControl action, Action? done = null, Action? unanswered = null) =>
        Ask(Msg.CMAP_STATE_CONTROL, [map, action], (CMap_ErrorCode code, int _, CMapReviewControl _, string faults) =>
        {
            if (code == CMap_ErrorCode.Success && action == CMapReviewControl.RequestReview)
                AlertView.ShowNews(WhatComesOf(map), _ => done?.Invoke(), icon: "trophy"); // he may see it drive off
            else
                Tell(code, "operation_completed",
                    code == CMap_ErrorCode.Machine_ReviewError ? RefusalFor(JsonValue.Parse(faults).To<CheckMapResult>()) : Localization.Get("operation_error"), done);
        }, unanswered);

    /// <summary>Why others can't play a map yet.</summary>
    public static string RefusalFor(CheckMapResult faults) =>
        $"{Localization.Get("cannot_submit_map_issues")}\n{CMapCommon.GetCheckProblemsContentString(faults)}";

    /// <summary>For this moment he has built: he has handed his map in.</summary>
    static string WhatComesOf(int map) =>
        PlayerData.Singleton.TryGetOneCmap_infoData(map, out var info) && info.open_state == CMapCommon.MAP_STATE_REVIEW_PASSED_3
            ? Localization.Get(info.map_mode == (int)CMapGameMode.SinglePlay ? "map_is_public" : "battle_map_is_public", CMapCommon.MapCode_IntToCode(map))
            : Localization.Get("map_is_judged", CMapCommon.REVIEW_LIMIT_TIME);

    /// <summary>Asks whether others may read what the player has written.</summary>
    /// <param name="checkedText">Called with whether they may, and with what stands there then.</param>
    /// <param name="unanswered">Called if nobody can say: there is no line.</param>
    /// <param name="refused">Called if they may not, or not yet, and he has read why.</param>
    public void RequestCheckStringIfLegal(string text, Action<bool, string>? checkedText, Action? unanswered = null, Action? refused = null) =>
        Ask(Msg.CMAP_BUILD_CHECK_STRING_LEGAL, [text], (CMap_ErrorCode code, bool isLegal, string answer) =>
        {
            if (code == CMap_ErrorCode.StringTooLong)
                AlertView.ShowAlertViewByLocalizeKey("content_too_long", _ => refused?.Invoke());
            else if (code == CMap_ErrorCode.StringIllegal)
                AlertView.ShowAlertView(Localization.Get("content_contains_illegal_chars", answer), _ => refused?.Invoke());
            else if (code == CMap_ErrorCode.CallTooMuch)
                AlertView.ShowAlertViewByLocalizeKey("requests_too_frequent", _ => refused?.Invoke());
            else
                checkedText?.Invoke(isLegal, answer);
        }, unanswered);

    /// <summary>What has worked is gone by itself; why something has not he may read as long as he likes.</summary>
    /// <param name="read">Called when he need not read on.</param>
    static void Tell(CMap_ErrorCode code, [TextKey] string success, string refusal, Action? read = null)
    {
        if (code != CMap_ErrorCode.Success)
        {
            AlertView.ShowAlertView(refusal, _ => read?.Invoke());
            return;
        }
        Toast.Show(Localization.Get(success));
        read?.Invoke();
    }
}
