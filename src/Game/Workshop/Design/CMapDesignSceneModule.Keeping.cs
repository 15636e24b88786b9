using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Workshop.Design;

// Where the map comes from, and where it stays.
public sealed partial class CMapDesignSceneModule
{
    /// <summary>The steps of the map on which the player has worked last: he may have been away to try it out.</summary>
    [ThreadStatic] static (string Map, MapHistory Steps) last;

    /// <summary>The copy that he returns to if he leaves without saving, and its key: he may log in while he builds. Empty if there is none.</summary>
    (string Key, string Map) saved = ("", "");

    public static string LocalMapKey => CMapCenter.GetMapKeyName(CMapCenter.CurrentDesignMapID, local: true);
    public static string NetMapKey => CMapCenter.GetMapKeyName(CMapCenter.CurrentDesignMapID, local: false);

    static CMapData Empty => new() { boundXY = new(1, 1) };

    string Text => GetMapJson(CMapCenter.CurrentDesignMapID, CMapCenter.CurrentDesignMapGameMode);

    string Saved
    {
        get
        {
            if (saved.Key != LocalMapKey)
                saved = (LocalMapKey, LocalDBCtrl.GetString(LocalMapKey));
            return saved.Map;
        }
    }

    /// <summary>Whether there is anything to save: not in a map that he has only opened. What the disk has not taken is not saved.</summary>
    public bool IfSceneModified() => history.Current != Saved && (Saved != "" || CanUnDo) || Preferences.AreRefused;

    public void SaveMapByID()
    {
        saved = (LocalMapKey, Text);
        Keep(saved.Map);
    }

    /// <summary>Builds the player's own copy or, without one that is whole, what the game server has.</summary>
    public void BuildByCurrentMapID()
    {
        var id = CMapCenter.CurrentDesignMapID;
        Turn(CMapCenter.LoadLocalMap(id, out var own) && JsonValue.ReadOrNull(() => CMapData.Read(own)) is { } map ? map : CMapCenter.LoadNetMap(id, out var known) ? CMapData.Read(known) : Empty);
        if (last.Map != LocalMapKey || last.Steps.Current != Text)
            last = (LocalMapKey, new(Text));
        history = last.Steps;
        onBuildOrDeleteFinished?.Invoke(true);
    }

    /// <summary>The map is again what the game server has, or empty. That is a step as any other: until he saves it, he loses nothing.</summary>
    public void ResetMap()
    {
        Turn(CMapCenter.LoadNetMap(CMapCenter.CurrentDesignMapID, out var map) ? CMapData.Read(map) : Empty);
        history.Add(Text);
        KeepStep();
        onBuildOrDeleteFinished?.Invoke(true);
    }

    /// <summary>Saves the map and drives on it.</summary>
    /// <param name="refused">Called if he makes it one on which nobody can drive, while his tank leaps there.</param>
    /// <returns>False if it lacks something without which nobody could.</returns>
    public bool EnterTestScene(Action? refused = null)
    {
        if (!SaveToDrive())
            return false;
        CMapCenter.CurrentGameSceneMode = CMapGameSceneMode.DesignMode;
        Spectator.LeapTo(CMapData.Read(Text).FindEntrance() ?? default);
        AfterReal(Spectator.LeapTime, () =>
        {
            if (BlackImageController.IsLeaving)
                return; // he has thought better of it
            if (SaveToDrive()) // he may have gone on building meanwhile
                TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
            else
            {
                Spectator.SitDown();
                refused?.Invoke();
            }
        });
        return true;
    }

    /// <returns>Whether one can drive there.</returns>
    bool SaveToDrive()
    {
        SaveMapByID();
        var (map, faults) = (CMapData.Read(Text), new List<MapFault>());
        CMapCommon.Tool_CheckModeProblems(map, faults);
        return faults.Count == 0;
    }

    /// <summary>Goes home, and asks before anything is lost.</summary>
    public void Quit()
    {
        TankBaseSceneController.waitMode = HomeSceneWaitMode.Workshop;
        if (!IfSceneModified())
            BaseSceneController.GoToScene("1Home");
        else
            AlertView.ShowQueryView(Localization.Get("save_before_exit_prompt"), isWanted =>
            {
                if (isWanted)
                    SaveMapByID();
                else
                    Keep(Saved);
                BaseSceneController.GoToScene("1Home");
            }, mayBeLeft: true);
    }

    /// <summary>When the scene is seen again, and no other one has come, he goes on building here.</summary>
    void GoOn(bool isDark)
    {
        if (isDark)
            return;
        if (HasSteps)
            KeepStep();
        Spectator.SitDown();
    }

    /// <summary>However the game ends now, by a crash or a power cut too, he goes on building here the next time.</summary>
    void KeepStep()
    {
        _ = Saved; // before it is written over
        Keep(history.Current);
    }

    static void Keep(string map)
    {
        if (map == "")
            LocalDBCtrl.DeleteKey(LocalMapKey);
        else
            LocalDBCtrl.SetString(LocalMapKey, map);
    }
}
