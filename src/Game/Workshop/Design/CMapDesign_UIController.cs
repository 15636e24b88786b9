using Game.Battle.Screens;
using Game.Presentation.Cameras;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Leads the interface of the editor: what lies in the drawer, and what each key does. It knows nothing of the map that it does not ask the editor.</summary>
sealed class CMapDesign_UIController : VComponent
{
    /// <summary>So many compartments are seen at once, each with a digit.</summary>
    public const int Shown = 10;

    /// <summary>What there is to build with, by its groups.</summary>
    readonly SortedDictionary<int, List<int>> dic_grpid_tbdata = [];
    readonly List<CMapDesign_Obj2DButton> uibuttons = [];
    readonly List<CMapDesign_Group2DButton> uiGroupButtons = [];

    Spring shake = new(900, 9), slide = new(300, 22);

    [field: ThreadStatic] public static CMapDesign_UIController? Instance { get => field.Alive(); private set; }

    public required CMapDesignSceneModule Map { get; init; }
    public required FaultFlags Faults { get; init; }

    /// <summary>What a finger does: it has no second button.</summary>
    public Button ModeKey { get; } = new();
    public Button BatchKey { get; } = new();

    public Label levelText { get; } = new("", TextStyles.Caption);
    public Label mapInfoText { get; } = new("", TextStyles.Caption) { Shrinks = true };

    /// <summary>What the thing in hand is called, or that below the pointer.</summary>
    public Label ThingText { get; } = new("", new() { Size = 19, Color = Palette.Ink }) { Shrinks = true };

    public UiObject GroupRow { get; } = new("groups", Anchor.TopLeft, at: new(14, 34), size: new(500, 44)) { new Row { Gap = 6 } };
    public UiObject Compartments { get; } = new("compartments", Anchor.Left, size: new(0, CMapDesign_Obj2DButton.Side)) { new Row { Gap = DesignScreen.Gap, Hugs = true } };
    public ScrollView Scroll { get; } = new() { IsVertical = false, IsHorizontal = true };

    /// <summary>At the ends of the drawer, if there is more than one sees.</summary>
    public UiObject Before { get; } = new("before", Anchor.Left with { Pivot = new(0.5f) }, size: new(34, 54), turn: 180);
    public UiObject Beyond { get; } = new("beyond", Anchor.Right with { Pivot = new(0.5f) }, size: new(34, 54));

    public required FaultNote Note { get; init; }

    public Button UndoKey { get; } = new() { Icon = "undo" };
    public Button RedoKey { get; } = new() { Icon = "redo" };
    public Button SaveKey { get; } = new() { Icon = "save" };
    public Button TurnKey { get; } = new() { Icon = "again" };
    public Button TestKey { get; } = new(Tone.Yellow) { Icon = "arrow" };

    /// <summary>On the key for the test drive: how much is wrong.</summary>
    public Dot FaultCount { get; } = new("");

    /// <summary>Whether he has heard that his map holds too many of something. Once is enough.</summary>
    public bool AboveLimitAlertShowed { get; private set; }

    /// <summary>That in the drawer.</summary>
    public int groupID { get; private set; } = -1;

    public void ButtonAPI_ChangeMode() => Map.ChangeMode();
    public void ButtonAPI_SetBatchMode() => Map.ChangeBatchMode();
    public void ButtonAPI_Undo() => Map.UnDo();
    public void ButtonAPI_Redo() => Map.ReDo();
    public void ButtonAPI_ViewTurnLeft() => CameraController.instance?.ViewTurnLeft90();
    public void ButtonAPI_ViewTurnRight() => CameraController.instance?.ViewTurnRight90();
    public void ButtonAPI_QuitConstructScene() => Map.Quit();

    public void ButtonAPI_ResetMap() => AlertView.ShowQueryViewByLocalizeKey("reset_map_confirmation", isSure =>
    {
        if (isSure)
            Map.ResetMap();
    }, isCostly: true);

    public void ButtonAPI_SaveCurrentMap()
    {
        Map.SaveMapByID();
        SaveKey.IsUsable = false;
    }

    /// <summary>Drives on the map. If it lacks something, the key shakes.</summary>
    public void ButtonAPI_TestMap()
    {
        if (Map.EnterTestScene())
        {
            TestKey.IsUsable = false; // he is on his way
            return;
        }
        shake.Push(260);
        Faults.BeginAnew();
        TellNextFault();
    }

    public void ButtonAPI_OnSelectGroupButtonClick(int grpID) => SelectGroup(grpID);

    /// <summary>Leads to the next fault, and says what it is. What is missing he then has in hand.</summary>
    public void TellNextFault()
    {
        if (Faults.GoToNext() is not var (fault, flag))
            return;
        if (flag == null && TableReader.ConstructItemsTable.GetValueOrDefault(fault.Thing) is { } row)
        {
            SelectGroup(row.group);
            Map.Current_IDWithRot = $"{fault.Thing}"; // a click on the map, and it is there
        }
        Note.Say(LineFor(fault), flag ?? uibuttons.Find(key => key.rawTypeID == fault.Thing)?.Object ?? FaultCount.Object);
    }

    /// <summary>Opens the drawer with another group of things, and takes the first one in hand that he may use.</summary>
    public void SelectGroup(int grpID)
    {
        if (grpID == groupID || !dic_grpid_tbdata.TryGetValue(grpID, out var things))
            return;
        groupID = grpID;
        foreach (var old in Compartments.Children.ToArray())
            old.DestroyNow();
        uibuttons.Clear();
        foreach (var (place, thing) in things.Index())
        {
            var compartment = CMapDesign_Obj2DButton.Build(thing, place < Shown ? $"{(place + 1) % 10}" : "");
            uibuttons.Add(compartment.Get<CMapDesign_Obj2DButton>());
            Compartments.Add(compartment);
        }
        for (var place = things.Count; place < Shown; place++)
            Compartments.Add(DesignScreen.EmptyCompartment());
        Scroll.Part = default;
        slide.Jump(1);
        if (uibuttons.Find(static key => key.Unlocked()) is { } first)
            Map.Current_IDWithRot = first.IDWithRot;
        ShowCounts();
        ShowMissing();
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        CMapDesignSceneModule.onBuildModeChanged += OnModeChanged;
        CMapDesignSceneModule.onYLevelChanged += OnYIndexChanged;
        CMapDesignSceneModule.onBuildOrDeleteFinished += OnBuildOrDeleteFinished;
        Faults.Changed = OnFaultsFound;
        OnModeChanged(Map.CurrentMode);
        OnYIndexChanged();
        InitButtons();
        ShowMapInfo();
        OnBuildOrDeleteFinished(batchMode: true);
    }

    protected override void OnDestroy()
    {
        CMapDesignSceneModule.onBuildModeChanged -= OnModeChanged;
        CMapDesignSceneModule.onYLevelChanged -= OnYIndexChanged;
        CMapDesignSceneModule.onBuildOrDeleteFinished -= OnBuildOrDeleteFinished;
    }

    protected override void OnUpdate()
    {
        if (!GameKeys.IsHeld(Key.Control) && GameKeys.Pressed.Length > 0 && Focus.IsOnTop((UiObject)Compartments.Parent!))
            foreach (var key in GameKeys.Pressed)
                Hear(key);
        ThingText.Text = uiGroupButtons.Find(static key => key.IsHovered) is { } group ? Localization.Get($"cmap_group_title_{group.groupID}")
            : CMapCommon.NameOf(uibuttons.Find(static key => key.IsHovered)?.rawTypeID ?? InHand.RawID);
        TurnKey.IsUsable = CMapDesignSceneModule.CanRotate(Map.Current_IDWithRot);
        var hidden = Compartments.Width - Scroll.Rect.Width;
        Before.SetActive(hidden > 0 && Scroll.Part.X > 0.02f);
        Beyond.SetActive(hidden > 0 && Scroll.Part.X < 0.98f);
        slide.Follow(0, Time.RealDelta);
        Compartments.Shift = new(0, -slide.Value * CMapDesign_Obj2DButton.Side);
        shake.Follow(0, Time.RealDelta);
        ((UiObject)TestKey.Object.Parent!).Shift = new(shake.Value, 0);
    }

    MapThing InHand => new(Map.Current_IDWithRot, default);

    void Hear(Key key)
    {
        if (key is >= Key.Digit0 and <= Key.Digit9 && (key - Key.Digit0 + 9) % 10 is var place && place < uibuttons.Count)
        {
            Scroll.Reveal(uibuttons[place].Rect);
            uibuttons[place].Click();
        }
        else if (key == Key.F)
            SelectGroup(uiGroupButtons[(uiGroupButtons.FindIndex(group => group.groupID == groupID) + 1) % uiGroupButtons.Count].groupID);
    }

    /// <summary>A quarter to the right.</summary>
    public void TurnInHand()
    {
        if (CMapDesignSceneModule.CanRotate(Map.Current_IDWithRot))
            Map.Current_IDWithRot = new Block(InHand.RawID, (InHand.Rotation + 1) % 4).TypeID;
    }

    /// <summary>Finds what such a map may hold.</summary>
    void InitButtons()
    {
        // First in a group is what everybody has: it tells whether the group is open.
        foreach (var (id, row) in TableReader.ConstructItemsTable.OrderBy(static entry => entry.Value.need_unlock))
            if (Template.Has($"Construct/{id}") && CMapCommon.GetObjLimitCount(id, CMapCenter.CurrentDesignMapGameMode) >= 0)
            {
                if (!dic_grpid_tbdata.TryGetValue(row.group, out var group))
                    dic_grpid_tbdata.Add(row.group, group = []);
                group.Add(id);
            }
        foreach (var (group, things) in dic_grpid_tbdata)
        {
            var isUnlocked = TableReader.ConstructItemsTable[things[0]] is not { need_unlock: > 0 and var item } || PlayerData.Singleton.IfStoreContainsData(item);
            var card = CMapDesign_Group2DButton.Build(this, group, isUnlocked);
            uiGroupButtons.Add(card.Get<CMapDesign_Group2DButton>());
            GroupRow.Add(card);
        }
        GroupRow.Add(new UiObject("next", size: new(30, 27)) { new KeyMark("F") });
        SelectGroup(0);
    }

    void OnModeChanged(CMapBuildMode mode)
    {
        (ModeKey.Key, ModeKey.Icon, ModeKey.Tone) = mode is CMapBuildMode.BuildMode or CMapBuildMode.BuildMode_Batch
            ? ("build_or_delete", "bricks", Tone.Green) : ("build_delete_swap", "eraser", Tone.Red);
        (BatchKey.Key, BatchKey.Icon, BatchKey.Tone) = mode is CMapBuildMode.BuildMode or CMapBuildMode.DeleteMode
            ? ("batch_mode", "cmap_group_icon_0", Tone.Slate) : ("batch_mode_highlight", "box", Tone.Blue);
    }

    void OnYIndexChanged() => levelText.Text = Map.Floor is { } floor ? $"{floor + 1}/{CMapCommon.MAX_Y_COUNT}" : Localization.Get("all_levels");

    void OnBuildOrDeleteFinished(bool batchMode)
    {
        (UndoKey.IsUsable, RedoKey.IsUsable, SaveKey.IsUsable) = (Map.CanUnDo, Map.CanReDo, true);
        ShowCounts();
    }

    /// <summary>Shows what lies further along in the drawer.</summary>
    /// <param name="way">Compartments.</param>
    public void Slide(int way) => Scroll.Part = new(Math.Clamp(Scroll.Part.X + way * (CMapDesign_Obj2DButton.Side + DesignScreen.Gap) / (Compartments.Width - Scroll.Rect.Width), 0, 1), 0);

    void ShowCounts()
    {
        var hasTooMany = false;
        foreach (var key in uibuttons)
            hasTooMany |= key.CheckIfAboveCount();
        if (!hasTooMany || AboveLimitAlertShowed)
            return;
        AboveLimitAlertShowed = true;
        Toast.Show(Localization.Get("object_exceeds_limit_local_only"));
    }

    void OnFaultsFound()
    {
        SaveKey.IsUsable = Map.IfSceneModified();
        FaultCount.Text = $"{Faults.All.Count}";
        FaultCount.Object.SetActive(Faults.All.Count > 0);
        Note.Hide();
        ShowMissing();
    }

    void ShowMissing()
    {
        var missing = Faults.Missing.ToHashSet();
        foreach (var key in uibuttons)
            key.IsMissing = missing.Contains(key.rawTypeID);
        foreach (var key in uiGroupButtons)
            key.IsMissing = dic_grpid_tbdata[key.groupID].Exists(missing.Contains);
    }

    string LineFor(MapFault fault)
    {
        var mode = CMapCenter.CurrentDesignMapGameMode;
        return fault.Error == CMapCheckErr.OBJECT_ABOVE_LIMIT
            ? Localization.Get("cmap_thing_limit", CMapCommon.NameOf(fault.Thing), CMapCommon.GetObjLimitCount(fault.Thing, mode))
            : CMapCommon.LineFor(fault.Error, mode, Map.targetRoot.Things.Count(static thing => CMapCommon.IsTank(new MapThing(thing.TypeID, default).RawID))) ?? "";
    }

    /// <summary>By which name friends find the map, and what it is for.</summary>
    void ShowMapInfo() => mapInfoText.Text = CMapCenter.CurrentDesignMapID == CMapCenter.PracticeMap ? Localization.Get("practice_table") : Localization.Get("map_code_info", CMapCommon.MapCode_IntToCode(CMapCenter.CurrentDesignMapID), CMapCenter.CurrentDesignMapGameMode switch
    {
        CMapGameMode.PVP => Localization.Get("online_battle"),
        CMapGameMode.PVE => Localization.Get("cooperative_team"),
        CMapGameMode.SinglePlay => Localization.Get("single_player_mode"),
        _ => "",
    });
}
