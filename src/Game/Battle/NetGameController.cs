using Game.Battle.Hud;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Data.Scenes;

namespace Game.Battle;

/// <summary>
/// Leads a battle, from the countdown to the results, by the rules of the scene's <see cref="BaseGamePlayMode"/>. The server's decides,
/// those of the clients follow.
/// </summary>
public partial class NetGameController : NetGameControllerBase
{
    /// <summary>Seconds until a battle begins.</summary>
    const float StartCountDown = 3;

    /// <summary>Seconds of real time after which a battle begins, even if not all have come.</summary>
    const float LongestWait = 13;

    /// <summary>Seconds after which the players' clocks are set again: a busy server is slower than they.</summary>
    const float ClockInterval = 10;

    float checkPlayModeTime, toldCountDown;

    /// <summary>The battle has gone on to its next part.</summary>
    [field: ThreadStatic] public static event Action<GameState>? onGameStateChanged;

    /// <summary>That of the scene; null outside battles.</summary>
    public static new NetGameController? instance => NetGameControllerBase.instance as NetGameController;

    /// <summary>For routines: goes on once everybody may drive.</summary>
    public static Wait Beginning => Wait.Until(static () => instance is { state: GameState.InGame });

    [Sync] public partial GameState state { get; private set; }
    /// <summary>Whether one only warms up, until enough people have come.</summary>
    [Sync] public partial bool IsWarmUp { get; private set; }
    partial void OnIsWarmUpChanged(bool old, bool now) => ShowModeInfo();

    [Sync] public partial int teamAScore { get; set; }
    [Sync] public partial int teamBScore { get; set; }

    /// <summary>The rules that the scene is for: its first.</summary>
    public BaseGamePlayMode WantGamePlayMode => field.Alive() ?? (field = Scene.Find<BaseGamePlayMode>()
        ?? throw new InvalidOperationException($"{GetType().Name}: the scene has no {nameof(BaseGamePlayMode)}."));

    /// <summary>Server: the rules by which one plays now.</summary>
    public BaseGamePlayMode? CurrentPlayMode { get; private set; }

    /// <summary>Server: the rules with which a battle begins. Without computer players, teams warm up until enough people have come, unless all who can come are known.</summary>
    public BaseGamePlayMode FirstPlayMode =>
        Order is { HasComputerPlayers: false, IsMatched: false } && WantGamePlayMode.IsTeamMode && Scene.Find<TempChaosFightMode>() is { } warmUp ? warmUp : WantGamePlayMode;

    /// <summary>Server: the rules for those who come now.</summary>
    public BaseGamePlayMode PlayMode => CurrentPlayMode ?? FirstPlayMode;

    /// <summary>A player's score, as one reads it by the rules of now.</summary>
    public string TextOf(int score) => IsWarmUp ? Numerals.Of(score) : WantGamePlayMode.TextOf(score);

    /// <summary>Server: seconds that the battle has been going on.</summary>
    public float GameTime { get; private set; }

    /// <summary>Server: begins a battle.</summary>
    public void StartGamePlayMode(BaseGamePlayMode modeObject)
    {
        if (!Network.RequireServer())
            return;
        if (CurrentPlayMode != null)
            ForgetScores();
        (CurrentPlayMode, CurrentScoreType, IsWarmUp) = (modeObject, modeObject.GetScoreType, modeObject is TempChaosFightMode);
        SetState(GameState.Init);
        countDown = SceneFacts.Here.IsShow || SceneFacts.Here.IsTrial ? 0 : StartCountDown;
        if (countDown > 0)
        {
            SetLastTime(countDown);
            SetPopUpTextLastTime("GMIT_WillStart", countDown);
        }
        (teamAScore, teamBScore, GameTime) = (0, 0, 0);
        modeObject.InitMode();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (teamAObjectPool, teamBObjectPool) = (new(Config.teamSize), new(Config.teamSize));
    }

    protected override void OnServerStart()
    {
        TankNetWorkManager.onServerDisconnect += OnServerDisconnect;
        BaseLifeObject.onDeadGlobal += OnLifeObjectDead;
        OnSetState(state);
    }

    /// <summary>The player asks for his tank when the server stands in the scene too. A host has been told as a server already.</summary>
    protected override void OnClientStart()
    {
        if (Network.IsServer)
            return;
        if (state == GameState.Idle)
            OnSetState(state); // it is told of all others
        if (SceneFacts.Here.IsOnline)
            TankNetWorkManager.StartPlayerOnClient();
    }

    protected override void OnStart()
    {
        GameInfoText.Instance?.SetScoreA(teamAScore);
        GameInfoText.Instance?.SetScoreB(teamBScore);
        ShowModeInfo();
    }

    protected override void OnDestroy()
    {
        TankNetWorkManager.onServerDisconnect -= OnServerDisconnect;
        BaseLifeObject.onDeadGlobal -= OnLifeObjectDead;
    }

    protected override void OnUpdate()
    {
        if (!Network.IsServer)
            return;
        if (state is GameState.Init or GameState.InGame)
        {
            countDown -= Time.Delta;
            if (state == GameState.InGame)
                GameTime += Time.Delta;
            if (state == GameState.InGame && toldCountDown - countDown > ClockInterval)
                SetLastTime(toldCountDown = countDown);
            if (countDown < 0 && state == GameState.InGame)
                CurrentPlayMode?.TimeOverAndProcessBattleReport();
            else if (countDown < 0)
                OnInitFinished();
        }
        CurrentPlayMode?.UpdateMode();
        CheckAndUpdatePlayMode();
    }

    void OnInitFinished()
    {
        countDown = toldCountDown = CurrentPlayMode!.GameDuration();
        SetState(GameState.InGame);
        SetLastTime(countDown);
    }

    /// <summary>After the warm-up, the battle begins in earnest when enough have come, or after a while.</summary>
    void CheckAndUpdatePlayMode()
    {
        if (!IsWarmUp)
            return;
        checkPlayModeTime += Time.RealDelta;
        if (playersObjectPool.Count + aiObjectPool.Count >= Config.teamModeMinPlayerCount || checkPlayModeTime > LongestWait)
            StartGamePlayMode(WantGamePlayMode);
    }

    void SetState(GameState now)
    {
        state = now;
        if (!Network.IsClient)
            OnSetState(now);
    }

    partial void OnstateChanged(GameState old, GameState now) => OnSetState(now);
    partial void OnteamAScoreChanged(int old, int now) => GameInfoText.Instance?.SetScoreA(now);
    partial void OnteamBScoreChanged(int old, int now) => GameInfoText.Instance?.SetScoreB(now);

    void OnSetState(GameState now)
    {
        BaseTankController.tankControllerTrigger = BaseTurretController.turretControllerTrigger = now == GameState.InGame;
        ShowModeInfo();
        onGameStateChanged.Tell(now);
    }

    void ShowModeInfo()
    {
        if (SceneFacts.Here is { IsBuilt: true, IsOnline: false } || GameInfoText.Instance is not { } text)
            return;
        if (IsWarmUp)
            text.SetInfoText(Localization.Get("AR_WarmUp"));
        else if (state == GameState.InGame)
            text.SetInfoText(WantGamePlayMode.InGameModeInfo());
        else if (state == GameState.Init)
            text.SetInfoText(WantGamePlayMode.InitModeInfo());
    }
}
