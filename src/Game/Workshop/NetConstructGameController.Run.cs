using Game.Ai;
using Game.Battle;
using Game.Combat;
using Game.Combat.Buffs;
using Game.Workshop.Bridge;
using Game.Workshop.Things;

namespace Game.Workshop;

// A run of somebody who is alone: over the bridge onto a map, out at its exit, on to the next, and at last onto the podium.
public sealed partial class NetConstructGameController
{
    /// <summary>Seconds for which he looks at his stamps before anything lies over them.</summary>
    const float Joy = 2.5f;

    /// <summary>Seconds in which the player gets onto a map.</summary>
    const float Arrival = 6;

    /// <summary>Seconds for which one sees that the player is mended.</summary>
    const float Mending = 1;

    /// <summary>Chooses what one plays, in a scene that is about just that. Null if it is whatever one has set out for.</summary>
    internal Action? SetOut { get; set; }

    /// <summary>Whether the player has got onto the map: before, the camera stays with him, whatever happens there.</summary>
    public static bool HasArrived => Scene.Find<NetConstructGameController>() is not { } run || Time.Now > run.startTime + Arrival;

    /// <summary>How it goes.</summary>
    public CMapBattleTotalReport saReport { get; } = new();

    /// <summary>The number of the map on which he is, and of the one that he has finished last.</summary>
    int mapID, finishedMapID;

    bool hasNextMap;
    double startTime;

    /// <summary>How many maps have been loaded here, less one.</summary>
    public int LoadIndex { get; private set; } = -1;

    static CMapGameSceneModule Module => CMapGameSceneModule.Instance!;
    static Construct_Bridge Bridge => Module.targetRoot.Brige!;

    /// <summary>Goes on to the next map of what the player has set out for.</summary>
    /// <returns>False if there is none.</returns>
    public bool TryLoadMapOnClient()
    {
        LoadIndex++;
        var next = CMapCenter.CurrentGameSceneMode is CMapGameSceneMode.BattleMode or CMapGameSceneMode.ReviewMode ? CMapCenter.CurrentSAMapDic?.ElementAtOrDefault(LoadIndex).Value
            : LoadIndex == 0 ? CMapCenter.FindOwnMap() : null;
        if (next == null)
            return false;
        (mapID, currentMapData) = (next.map_id, next);
        if (CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.BattleMode)
            saReport.dicMaps[mapID] = new();
        return true;
    }

    /// <summary>Chooses the first map. Who has not set out for any gets some of the game's own.</summary>
    void BeginRun()
    {
        if (SetOut != null)
            SetOut();
        else if (!CMapCenter.HasSetOut)
            CMapCenter.BeginRun(OwnMaps.AnyRun());
        if (!TryLoadMapOnClient())
            return;
        Construct_Bridge.OnTankLeft += OnTankLeftBridge;
        Construct_Bridge.OnTankEnter += OnTankEnterBridge;
        Construct_Bridge.OnTankArrivedEndPoint += OnTankArrivedEndPoint;
        Construct_Bridge.onLikePressed += OnPlayerHitLikeButton;
        Construct_Bridge.onFavoPressed += OnPlayerHitFavoButton;
        Construct_Exit.onTankEnterExit += OnTankArriveExit;
        CMapRoot.onRootAnimateFinished += OnPlatform_AnimateIn;
        NetGameController.onShowPauseView += OnShowPauseView;
    }

    void EnterRun()
    {
        if (currentMapData == null)
        {
            AlertView.ShowAlertViewByLocalizeKey("failed_to_get_map", static _ => NetGameController.instance?.QuitStandAlone(), confirm: "leave_battle");
            return;
        }
        if (currentMapData.data.mode == CMapGameMode.SinglePlay)
            Bridge.Begin(HeightOf(currentMapData));
        else
            Bridge.Object.Destroy(); // maps for battles have places to start on, and nobody is ever on his way to them
        Build();
    }

    /// <summary>He goes, wherever he is: what he has finished until now counts all the same.</summary>
    void EndRun()
    {
        Construct_Bridge.OnTankLeft -= OnTankLeftBridge;
        Construct_Bridge.OnTankEnter -= OnTankEnterBridge;
        Construct_Bridge.OnTankArrivedEndPoint -= OnTankArrivedEndPoint;
        Construct_Bridge.onLikePressed -= OnPlayerHitLikeButton;
        Construct_Bridge.onFavoPressed -= OnPlayerHitFavoButton;
        Construct_Exit.onTankEnterExit -= OnTankArriveExit;
        CMapRoot.onRootAnimateFinished -= OnPlatform_AnimateIn;
        NetGameController.onShowPauseView -= OnShowPauseView;
        if (saReport.dicMaps.Count > 0 && !isReported)
            Report(null);
    }

    void OnPlatform_AnimateIn(bool isIn)
    {
        if (!isIn)
            return;
        startTime = Time.Now;
        Bridge.Open();
    }

    void OnTankLeftBridge()
    {
        Bridge.AnimateOut();
        foreach (var guard in Module.Guards)
            guard.SubNetObject?.Get<BTTankController>().SetOut();
    }

    /// <summary>All enemies are gone, and he stands at the exit: a bridge comes for him, if he is on a run.</summary>
    void OnTankArriveExit()
    {
        finishedMapID = mapID;
        hasNextMap = TryLoadMapOnClient();
        if (CMapCenter.CurrentGameSceneMode != CMapGameSceneMode.BattleMode)
        {
            FinishTrial();
            return;
        }
        var exit = Construct_Exit.current!;
        exit.Bar.Stop.IsEnabled = false;
        Bridge.SetModeAndAnimateIn(hasNextMap ? CMapBridgeMode.EntranceAndExit : CMapBridgeMode.End, exit.ExitBridgeShouldRotation(), exit.Object.Position);
    }

    /// <summary>The map that he has finished leaves, the bridge goes to the height of the next one, and that comes.</summary>
    void OnTankEnterBridge()
    {
        var map = saReport.dicMaps[finishedMapID];
        (map.passed, map.finishTime) = (true, (float)(Time.Now - startTime));
        saReport.allPassed = !hasNextMap;
        if (hasNextMap && BaseCampObject.localCampObject is NetTankBody { HPPercent: < 1 } tank)
        {
            tank.SendAddBuff(new(tank.RequestBuffID(), BuffName.BuffHealth, Mending, positive: true));
            tank.SerAPI_AddHP(tank.maxHp); // nobody begins a map with what the last one has left of him
        }
        Module.targetRoot.AnimateOut(() =>
        {
            Module.DeleteAllSceneObj();
            if (!hasNextMap)
                return;
            var isBeside = currentMapData!.data.FindEntrance() is not { x: > 0 }; // else it would come down on the player
            Bridge.Lift.GoTo(HeightOf(currentMapData), isBeside ? null : Build);
            if (isBeside)
                Build();
        });
    }

    /// <summary>Each map gets its stamp, and then the game server hears of them.</summary>
    void OnTankArrivedEndPoint()
    {
        (BaseCampObject.localCampObject as BaseLifeObject)?.SerSetInvincible = true;
        Run(Celebrate(Bridge.Podium.Honour(saReport.dicMaps.Values.Select(static map => map.finishTime))));
    }

    IEnumerator<Wait> Celebrate(Routine honours)
    {
        yield return Wait.Until(() => !honours.IsRunning);
        yield return Wait.Seconds(Joy);
        Run(Settle());
    }

    void OnPlayerHitLikeButton(bool isPressed) => Say(static map => map.like = true);
    void OnPlayerHitFavoButton(bool isPressed) => Say(static map => map.favo = true);

    void Say(Action<CMapBattleMapReport> word)
    {
        word(saReport.dicMaps[finishedMapID]);
        if (isReported)
            Report(null); // he has driven back while the answer was on its way
    }

    /// <summary>The foot of its way in.</summary>
    static float HeightOf(CMapContent map) => CMapCommon.RECT_HEIGHT * (map.data.FindEntrance()?.y ?? 0);
}
