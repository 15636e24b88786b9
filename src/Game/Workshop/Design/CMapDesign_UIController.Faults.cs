namespace Game.Workshop.Design;

// The way onto the map, and all that is in it.
sealed partial class CMapDesign_UIController
{
    /// <summary>He has once driven on a map of his own, and need not be shown how.</summary>
    const string KnowsDrive = "CMapKnowsDrive";

    /// <summary>Units in a second: how hard the key shakes.</summary>
    const float Jolt = 260;

    Spring shake = new(900, 9);

    public required FaultFlags Faults { get; init; }
    public required FaultNote Note { get; init; }

    public Button TestKey { get; } = new(Tone.Yellow) { Icon = "arrow" };

    /// <summary>Calls him onto his first map at the very moment when he has built something there.</summary>
    public CallingKey Call { get; } = new();

    /// <summary>How much is wrong.</summary>
    public Dot FaultCount { get; } = new("");

    /// <summary>Drives on the map. If it lacks something, the key shakes, and he has that in hand.</summary>
    public void ButtonAPI_TestMap()
    {
        if (Map.EnterTestScene(refused: ButtonAPI_TestMap))
        {
            LocalDBCtrl.SetBool(KnowsDrive, true);
            return;
        }
        shake.Push(Jolt);
        Faults.BeginAnew();
        TellNextFault();
    }

    /// <summary>Leads to the next fault, and says what it is. What is missing he then has in hand: a click on the map, and it is there.</summary>
    public void TellNextFault()
    {
        if (Faults.GoToNext() is not var (fault, flag))
            return;
        if (flag == null)
            TakeInHand($"{fault.Thing}");
        Note.Say(LineFor(fault), flag ?? uibuttons.Find(key => key.rawTypeID == fault.Thing)?.Object ?? FaultCount.Object);
    }

    void MoveTestKey()
    {
        TestKey.IsUsable = !Map.Spectator.HasLeapt;
        Call.IsCalling = FirstStep.Place == null && Map.HasSteps && Faults.All.Count == 0 && !LocalDBCtrl.GetBool(KnowsDrive);
        shake.Follow(0, Time.RealDelta);
        Call.Rect.Shift = new(shake.Value, 0);
    }

    void OnFaultsFound()
    {
        SaveKey.IsUsable = Map.IfSceneModified();
        FaultCount.Text = $"{Faults.All.Count}";
        FaultCount.Object.SetActive(Faults.All.Count > 0);
        Note.Hide();
        ShowMissing();
    }

    /// <summary>Lets hop in the drawer what the map lacks.</summary>
    void ShowMissing()
    {
        var missing = Faults.Missing.ToHashSet();
        foreach (var key in uibuttons)
            key.IsMissing = missing.Contains(key.rawTypeID);
        foreach (var key in uiGroupButtons)
            key.IsMissing = dic_grpid_tbdata[key.groupID].Exists(missing.Contains);
    }

    string LineFor(MapFault fault) => fault.Error switch
    {
        CMapCheckErr.OBJECT_ABOVE_LIMIT => Localization.Get("cmap_thing_limit", CMapCommon.NameOf(fault.Thing), CMapCommon.GetObjLimitCount(fault.Thing, CMapCenter.CurrentDesignMapGameMode)),
        _ => CMapCommon.LineFor(fault.Error, CMapCenter.CurrentDesignMapGameMode, TankCount) ?? "",
    };

    int TankCount => Map.targetRoot.Things.Count(static thing => CMapCommon.IsTank(new MapThing(thing.TypeID, default).RawID));
}
