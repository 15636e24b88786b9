using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Workshop;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

// What the two keys do.
sealed partial class CMapHome_UIController
{
    public void OnButtonClick_Edit() => KeysNow?.Edit();

    public void OnButtonClick_Upload() => KeysNow?.Upload?.Invoke();

    Keys? KeysNow => CurrentSelectedCell is { myDataClass: { } map } cell ? KeysFor(cell, map) : null;

    /// <summary>It depends on how far a map is on its way to other players.</summary>
    Keys KeysFor(CMapHome_UICell cell, Cmap_infoDataClass map)
    {
        var mayReopen = CMapCommon.CanReopen(PlayerData.Singleton, cell.gameMode);
        return map.open_state switch
        {
            _ when cell.IsForPractice => new("edit", Build, "upload", null),
            CMapCommon.MAP_STATE_IN_DESIGN_0 when CMapCenter.GetMapModifyState(map) == MapModifyState.Synced => new("edit", Build, "submit_for_review", () => Fetch(map, () => HandIn(cell, map))),
            CMapCommon.MAP_STATE_IN_DESIGN_0 => new("edit", Build, "upload", () => Upload(map)),
            CMapCommon.MAP_STATE_IN_REVIEW_1 => new("edit", Refuse("map_submitted_cannot_modify"), "cancel_review", Review(CMapReviewControl.CancelReview)),
            CMapCommon.MAP_STATE_REVIEW_REJECT_2 => new("edit", Refuse("map_rejected_confirm_modify"), "continue_editing", Review(CMapReviewControl.ModifyAfterReject)),
            CMapCommon.MAP_STATE_REVIEW_PASSED_3 => new("playtest", Try, cell.gameMode == CMapGameMode.PVP ? "edit_again" : mayReopen ? "continue_editing_or_live" : "live_online",
                mayReopen ? Review(CMapReviewControl.ModifyAfterPassReview) : null),
            _ => new("playtest", Try, "published_and_locked", null),
        };

        void Build() => LoadMapEnterDesignScene(map);
        void Try() => LoadMapAndTryGameScene(map, CMapGameSceneMode.TryMode);
        Action Review(CMapReviewControl step) => () => RequestReviewControl(map.map_id, step);
        static Action Refuse([TextKey] string why) => () => AlertView.ShowAlertViewByLocalizeKey(why, null);
    }

    /// <summary>What nobody could play he need not win on first: he reads at once what is wrong.</summary>
    void HandIn(CMapHome_UICell cell, Cmap_infoDataClass map)
    {
        if (CMapCenter.LoadNetMap(map.map_id, out var text) && CMapCommon.CheckMapIfLegal(PlayerData.Singleton, text) is { errs.Count: > 0 } faults)
            AlertView.ShowAlertView(NetCMapModule.RefusalFor(faults), null);
        else if (map.map_title.Length == 0)
            AskForName(cell, map, goOn: OnButtonClick_Upload);
        else
            RequestReviewControl(map.map_id, CMapReviewControl.RequestReview);
    }

    /// <summary>Asks whether he is ready to pay for a step of the review, and takes it.</summary>
    public static void RequestReviewControl(int mapID, CMapReviewControl step)
    {
        if (!PlayerData.Singleton.TryGetOneCmap_infoData(mapID, out var map))
        {
            AlertView.ShowAlertViewByLocalizeKey("map_does_not_exist", null);
            return;
        }
        var (player, mode) = (PlayerData.Singleton, (CMapGameMode)map.map_mode);
        var canPay = CMapCommon.CanCostCountByReviewMode(player, mode, step, out var currency, out var cost);
        var (name, isPassed) = (Localization.Countable($"{currency}"), MapCopies.IsPassed(map));
        var testsFirst = step == CMapReviewControl.RequestReview && mode == CMapGameMode.SinglePlay && !isPassed;
        if (!canPay)
            AlertView.ShowAlertView(Localization.Get("insufficient_currency_for_operation", cost, name, player.GetCurrencyCount(currency), name), null);
        else if (step == CMapReviewControl.ModifyAfterPassReview && cost < 0 && !CMapCommon.HasSuperManagerPermission(player))
            AlertView.ShowAlertViewByLocalizeKey("cannot_operate", null);
        else
            AlertView.ShowQueryView(string.Join('\n', [Localization.Get("operation_cost_note", cost, name, player.GetCurrencyCount(currency), name), .. NotesOn(step, map, isPassed)]),
                AlertView.IfYes(TakeStep), isCostly: cost > 0);

        void TakeStep()
        {
            if (testsFirst)
                LoadMapAndTryGameScene(map, CMapGameSceneMode.SelfReviewMode);
            else
                NetCMapModule.Singleton?.RequestReviewControl(mapID, step);
        }
    }

    /// <summary>What he should know before he takes a step.</summary>
    /// <param name="isPassed">See <see cref="MapCopies.IsPassed"/>.</param>
    static IEnumerable<string> NotesOn(CMapReviewControl step, Cmap_infoDataClass map, bool isPassed) => (step switch
    {
        CMapReviewControl.RequestReview when map.map_mode == (int)CMapGameMode.PVP => ["join_qq_group_for_map_design", "submit_review_warning_and_confirmation"],
        CMapReviewControl.RequestReview when map.map_mode == (int)CMapGameMode.SinglePlay => ["map_stays_as_it_is", isPassed ? "test_completed_submit_review" : "test_with_limited_tank_before_submit"],
        CMapReviewControl.RequestReview => ["map_stays_as_it_is", "submit_review_warning_and_confirmation"],
        CMapReviewControl.CancelReview => ["cancel_review_prompt"],
        CMapReviewControl.ModifyAfterReject => ["map_review_rejected_edit_again"],
        CMapReviewControl.ModifyAfterPassReview => ["map_published_continue_editing"],
        _ => Array.Empty<string>(),
    }).Select(key => Localization.Get(key, Localization.Get($"{CMapGameSceneModule.TankFor(map.limit_type, CMapGameSceneMode.SelfReviewMode)}")));

    static void LoadMapEnterDesignScene(Cmap_infoDataClass map) => Fetch(map, () => MoveIn(map, () =>
    {
        SetOut(map);
        BaseSceneController.GoToScene(SceneFacts.DesignScene);
    }));

    /// <summary>Drives on what the game server has.</summary>
    static void LoadMapAndTryGameScene(Cmap_infoDataClass map, CMapGameSceneMode mode) => Fetch(map, () =>
    {
        SetOut(map);
        CMapCenter.CurrentGameSceneMode = mode;
        TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
    });

    /// <summary>This is the map that he builds or drives on now: while it was fetched, he may have looked at another one.</summary>
    static void SetOut(Cmap_infoDataClass map) => (CMapCenter.CurrentDesignMapID, CMapCenter.CurrentDesignMapGameMode) = (map.map_id, (CMapGameMode)map.map_mode);

    /// <summary>
    /// Goes on as soon as the device has what the game server has, unless the player has left by then. If he has built here and on another device, he chooses
    /// before anything comes: nobody could tell afterwards which of the two he has seen.
    /// </summary>
    static void Fetch(Cmap_infoDataClass map, Action fetched)
    {
        if (MapCopies.IsFetched(map))
            fetched();
        else if (MapCopies.IsChanged(map))
            AlertView.ShowQueryView(Localization.Get("map_changed_on_both"), Download, yes: "map_take_other", no: "map_keep_mine", mayBeLeft: true);
        else
            Download(takesOther: true);

        void Download(bool takesOther)
        {
            CMapCenter.LoadLocalMap(map.map_id, out var known);
            NetCMapModule.Singleton?.RequestDownLoadMap(map.map_id, id =>
            {
                CMapCenter.LoadLocalMap(id, out var now);
                if (takesOther && now == known) // after two quick clicks he builds already when the second answer comes
                    MapCopies.TakeFetched(id);
                if (SceneFacts.Here.IsHome) // he may have gone while he waited
                    fetched();
            });
        }
    }

    static void Upload(Cmap_infoDataClass map)
    {
        if (!CMapCenter.HasLocalMap(map.map_id))
        {
            AlertView.ShowAlertViewByLocalizeKey("map_empty_design_before_upload", null);
            return;
        }
        Fetch(map, () =>
        {
            if (MapCopies.IsChanged(map) && CMapCenter.LoadLocalMap(map.map_id, out var text))
                NetCMapModule.Singleton?.RequestUploadMap(map.map_id, text);
            else
                Singleton?.OnDataChanged(new()); // he has taken the other one
        });
    }

    /// <summary>Before a map begins, what he has built on the practice table may move in. Once he has answered, he is asked again only when he has built on there.</summary>
    static void MoveIn(Cmap_infoDataClass map, Action goOn)
    {
        var isNew = map.map_id != CMapCenter.PracticeMap && map.map_mode == (int)CMapGameMode.SinglePlay && CMapCenter.GetMapModifyState(map) == MapModifyState.Empty;
        var key = $"PracticeMoved_{LocalDBCtrl.Owner}";
        if (!isNew || !CMapCenter.LoadLocalMap(CMapCenter.PracticeMap, out var practice) || LocalDBCtrl.GetString(key) == practice)
            goOn();
        else
            AlertView.ShowQueryView(Localization.Get("practice_move_in"), isWanted =>
            {
                LocalDBCtrl.SetString(key, practice);
                if (isWanted)
                    LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(map.map_id, local: true), (CMapData.Read(practice) with { mapID = map.map_id }).ToJson());
                goOn();
            }, mayBeLeft: true);
    }

    /// <summary>What the two keys say, and what they do. The second one may have nothing to do: then it only tells.</summary>
    sealed record Keys([TextKey] string EditKey, Action Edit, [TextKey] string UploadKey, Action? Upload);
}
