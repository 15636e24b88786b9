using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle;

/// <summary>Leads a battle scene: how heavy things are there, and that the battle begins even if the scene was simply opened.</summary>
public sealed class GameSceneController : TankBaseSceneController
{
    /// <summary>Seconds of real time until a battle begins that nobody has prepared.</summary>
    const float StartDelay = 1;

    [field: ThreadStatic] public static GameSceneController? Instance { get => field.Alive(); private set; }

    public BattleSceneType battleSceneType { get; init; }

    /// <summary>If there are any, whoever leaps across the map by a skill lands only where one can drive.</summary>
    public Collider[] limitExchangeSpaces { get; init; } = [];

    /// <summary>After a battle. Who has won enjoys that first.</summary>
    public override bool HasTimeForNews => NetGameController.instance?.HasEnjoyedVictory ?? true;

    public override bool OnEscape() => PauseButton.TryToggle();

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
        TimeSpeedController.Pause(false);
        if (battleSceneType == BattleSceneType.Moon)
            Object.Add(new Gravity { Pull = World.MoonGravity });
        if (SceneFacts.Here.CanPause)
            BaseCampObject.localTeamID = 0;
    }

    /// <summary>Who tries out what he builds gets back to it by the key that led here, also if he has just died, or reads that he has won.</summary>
    protected override void OnUpdate()
    {
        if (SceneFacts.Here.IsTrial && InputDevices.WasPressed(Key.F5) && !BlackImageController.IsDark)
            NetGameController.instance?.QuitStandAlone();
    }

    protected override void OnStart()
    {
        if (BlackImageController.IsDark && SceneFacts.Here.CanPause)
            TimeSpeedController.Pause(true); // nobody fights in the dark: it ends with the black image
        if (Object != Scene.Active || Network.SceneLoad != null || loadState is { IsDone: false })
            return; // the player is on his way out
        if (Network.Role == Role.Offline)
            Open();
        if (Network.IsServer)
            AfterReal(SceneFacts.Here.IsTrial ? 0 : StartDelay, Begin);
    }

    /// <summary>In arenas a battle waits until somebody comes, and then for the others that it has been ordered for.</summary>
    void Begin()
    {
        if (NetGameController.instance is not { CurrentPlayMode: null } game)
            return;
        if (SceneFacts.Here.WaitsForPlayers && !game.HasAllPlayers)
            AfterReal(StartDelay, Begin);
        else
            game.StartGamePlayMode(game.FirstPlayMode);
    }

    /// <summary>Nobody has prepared a battle: the player is alone.</summary>
    static void Open()
    {
        if (SceneFacts.Here.IsOnline)
        {
            TankNetWorkManager.SharedManager.ApiStartHost(new(GetCurrentSceneName()));
            TankNetWorkManager.StartPlayerOnClient(); // the scene stands: nobody else will ask for his tank
            if (SceneFacts.Here.WaitsForPlayers && Scene.Find<ComputerPlayers>() == null)
                AlertView.ShowAlertViewByLocalizeKey("start_host_single_player_only", null);
        }
        else
            TankNetWorkManager.SharedManager.ApiStartClient_Standalone(GetCurrentSceneName());
    }
}
