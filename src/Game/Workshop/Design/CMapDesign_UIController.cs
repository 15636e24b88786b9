using Game.Battle.Screens;
using Game.Presentation.Cameras;

namespace Game.Workshop.Design;

/// <summary>
/// Leads the interface of the editor: what each key does, and what it looks like now. It knows nothing of the map that it does not ask the editor.
/// <see cref="DesignScreen"/> puts all of it in its place.
/// </summary>
sealed partial class CMapDesign_UIController : VComponent
{
    /// <summary>Seconds in which the drawer appears after the first step.</summary>
    const float Unveiling = 1.2f;

    /// <summary>Whether the disk has last taken nothing, and he knows it: he may have been away to try his map out.</summary>
    [ThreadStatic] static bool isRefused;

    [field: ThreadStatic] public static CMapDesign_UIController? Instance { get => field.Alive(); private set; }

    public required CMapDesignSceneModule Map { get; init; }

    public Button UndoKey { get; } = new() { Icon = "undo" };
    public Button RedoKey { get; } = new() { Icon = "redo" };
    public Button SaveKey { get; } = new() { Icon = "save" };

    /// <summary>Tells the level on which he builds alone. A click shows all again.</summary>
    public Button levelText { get; } = new();

    /// <summary>Escape shows all levels, before it leaves.</summary>
    public KeyMark LevelMark { get; } = new("");

    /// <inheritdoc cref="LevelMark"/>
    public KeyMark LeaveMark { get; } = new("");

    /// <summary>What a finger does. A mouse has a button for each.</summary>
    public Button ModeKey { get; } = new();

    /// <summary>Whether a finger does it to a whole box.</summary>
    public Button BatchKey { get; } = new();

    /// <summary>All that he needs only when he has understood what one click does.</summary>
    public UiGroup Tools { get; } = new();

    public Label mapInfoText { get; } = new("", TextStyles.Caption) { Shrinks = true, IsPlain = true };

    public void ButtonAPI_ChangeMode() => Map.ChangeMode();
    public void ButtonAPI_SetBatchMode() => Map.ChangeBatchMode();
    public void ButtonAPI_Undo() => Map.UnDo();
    public void ButtonAPI_Redo() => Map.ReDo();
    public void ButtonAPI_ViewTurnLeft() => CameraController.instance?.ViewTurnLeft90();
    public void ButtonAPI_ViewTurnRight() => CameraController.instance?.ViewTurnRight90();
    public void ShowAllLevels() => Map.Floor = null;
    public void ButtonAPI_QuitConstructScene() => Map.Quit();

    public void ButtonAPI_ResetMap() => AlertView.ShowQueryViewByLocalizeKey("reset_map_confirmation", AlertView.IfYes(() => Map.ResetMap()), isCostly: true);

    public void ButtonAPI_SaveCurrentMap()
    {
        Map.SaveMapByID();
        SaveKey.IsUsable = Map.IfSceneModified();
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        CMapDesignSceneModule.onBuildModeChanged += OnModeChanged;
        CMapDesignSceneModule.onYLevelChanged += OnYIndexChanged;
        CMapDesignSceneModule.onBuildOrDeleteFinished += OnBuildOrDeleteFinished;
        CMapDesignSceneModule.onCurrentTypeIDChanged += OnCurrentTypeIDChanged;
        Faults.Changed = OnFaultsFound;
        OnModeChanged(Map.CurrentMode);
        OnYIndexChanged();
        InitButtons();
        ShowMapInfo();
        OnBuildOrDeleteFinished(batchMode: true);
        Tools.Alpha = FirstStep.Place == null ? 1 : UiGroup.Unseen;
    }

    protected override void OnDestroy()
    {
        CMapDesignSceneModule.onBuildModeChanged -= OnModeChanged;
        CMapDesignSceneModule.onYLevelChanged -= OnYIndexChanged;
        CMapDesignSceneModule.onBuildOrDeleteFinished -= OnBuildOrDeleteFinished;
        CMapDesignSceneModule.onCurrentTypeIDChanged -= OnCurrentTypeIDChanged;
    }

    protected override void OnUpdate()
    {
        MoveDrawer();
        MoveTestKey();
        WatchDisk();
        Tools.Alpha = FirstStep.Place == null ? Math.Min(1, Tools.Alpha + Time.RealDelta / Unveiling) : UiGroup.Unseen;
    }

    /// <summary>A disk that takes nothing loses what he builds. He hears of it once, and the key to save stays until there is room again.</summary>
    void WatchDisk()
    {
        if (Preferences.AreRefused == isRefused)
            return;
        isRefused = !isRefused;
        SaveKey.IsUsable = Map.IfSceneModified();
        if (isRefused)
            AlertView.ShowAlertViewByLocalizeKey("map_not_on_disk", null);
    }

    void OnModeChanged(CMapBuildMode mode)
    {
        (ModeKey.Key, ModeKey.Icon, ModeKey.Tone) = mode is CMapBuildMode.BuildMode or CMapBuildMode.BuildMode_Batch
            ? ("build_or_delete", "bricks", Tone.Green) : ("build_delete_swap", "eraser", Tone.Red);
        (BatchKey.Key, BatchKey.Icon, BatchKey.Tone) = mode is CMapBuildMode.BuildMode or CMapBuildMode.DeleteMode
            ? ("batch_mode", "cmap_group_icon_0", Tone.Slate) : ("batch_mode_highlight", "box", Tone.Blue);
    }

    void OnYIndexChanged()
    {
        levelText.Text = Map.Floor is { } floor ? $"{floor + 1}/{CMapCommon.MAX_Y_COUNT}" : Localization.Get("all_levels");
        levelText.IsUsable = Map.Floor != null;
        (LevelMark.Name, LeaveMark.Name) = Map.Floor != null ? ("Esc", "") : ("", "Esc");
    }

    void OnBuildOrDeleteFinished(bool batchMode)
    {
        (UndoKey.IsUsable, RedoKey.IsUsable, SaveKey.IsUsable) = (Map.CanUnDo, Map.CanReDo, true);
        ShowCounts();
    }

    /// <summary>What the map is called, by which code friends find it, and what it is for.</summary>
    void ShowMapInfo()
    {
        var id = CMapCenter.CurrentDesignMapID;
        if (id == CMapCenter.PracticeMap)
        {
            mapInfoText.Key = "practice_table";
            return;
        }
        var info = Localization.Get("map_code_info", CMapCommon.MapCode_IntToCode(id), CMapCenter.CurrentDesignMapGameMode switch
        {
            CMapGameMode.PVP => Localization.Get("online_battle"),
            CMapGameMode.PVE => Localization.Get("cooperative_team"),
            CMapGameMode.SinglePlay => Localization.Get("single_player_mode"),
            _ => "",
        });
        mapInfoText.Text = PlayerData.Singleton.TryGetOneCmap_infoData(id, out var map) && map.map_title.Length > 0 ? $"{map.map_title} · {info}" : info;
    }
}
