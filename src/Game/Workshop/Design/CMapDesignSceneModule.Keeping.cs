using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Workshop.Design;

// Where the map comes from, and where it stays.
public sealed partial class CMapDesignSceneModule
{
    /// <summary>The steps of the map on which the player has worked last: he may have been away to try it out.</summary>
    [ThreadStatic] static (string Map, MapHistory Steps) last;

    /// <summary>Whether the player's map stands here yet.</summary>
    bool isHis;

    /// <summary>The map that he has built and does not want to keep.</summary>
    string? thrownAway;

    public static string LocalMapKey => CMapCenter.GetMapKeyName(CMapCenter.CurrentDesignMapID, local: true);
    public static string NetMapKey => CMapCenter.GetMapKeyName(CMapCenter.CurrentDesignMapID, local: false);

    static CMapData Empty => new() { boundXY = new(1, 1) };

    string Text => GetMapJson(CMapCenter.CurrentDesignMapID, CMapCenter.CurrentDesignMapGameMode);

    public bool IfSceneModified() => history.Current != LocalDBCtrl.GetString(LocalMapKey);

    public void SaveMapByID() => LocalDBCtrl.SetString(LocalMapKey, Text);

    /// <summary>Builds the player's own copy or, without one, what the game server has.</summary>
    public void BuildByCurrentMapID()
    {
        var id = CMapCenter.CurrentDesignMapID;
        Turn(CMapCenter.LoadLocalMap(id, out var map) || CMapCenter.LoadNetMap(id, out map) ? CMapData.Read(map) : Empty);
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
        onBuildOrDeleteFinished?.Invoke(true);
    }

    /// <summary>Saves the map and drives on it.</summary>
    /// <returns>False if it lacks something without which nobody could.</returns>
    public bool EnterTestScene()
    {
        SaveMapByID();
        var (map, faults) = (CMapData.Read(Text), new List<MapFault>());
        CMapCommon.Tool_CheckModeProblems(map, faults);
        if (faults.Count > 0)
            return false;
        CMapCenter.CurrentGameSceneMode = CMapGameSceneMode.DesignMode;
        Spectator.LeapTo(map.FindEntrance() ?? default);
        AfterReal(Spectator.LeapTime, () =>
        {
            if (BlackImageController.IsLeaving)
                return; // he has thought better of it
            SaveMapByID(); // he may have gone on building meanwhile
            TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
        });
        return true;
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
                    thrownAway = history.Current;
                BaseSceneController.GoToScene("1Home");
            }, mayBeLeft: true);
    }

    /// <summary>When the scene is seen again, and no other one has come, he goes on building here.</summary>
    void GoOn(bool isDark)
    {
        if (isDark)
            return;
        thrownAway = null;
        Spectator.SitDown();
    }

    /// <summary>Who closes the window, or is called away to a battle, loses only what he wants to lose.</summary>
    void KeepAtEnd()
    {
        if (history.Current != thrownAway)
            LocalDBCtrl.SetString(LocalMapKey, history.Current);
    }
}
