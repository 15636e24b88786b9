using Game.Data.Scenes;

namespace Game.Account;

/// <summary>The controller of the player's own program.</summary>
public sealed class AppController : BaseAppController
{
    /// <summary>Tells the new state.</summary>
    [field: ThreadStatic] public static event Action<ClientState>? onClientStateChanged;

    /// <summary>What this program is. A battle server says so when it starts.</summary>
    [field: ThreadStatic] public static ApplicationType Type { get; set; }

    /// <summary>Whether this is the first login of this account.</summary>
    public static bool FirstTimeLogin => PlayerData.Singleton.playerData is { login_times: 1 };

    /// <summary>Whether the player has left a level during that first login.</summary>
    [field: ThreadStatic] public static bool FirstTimeLevelQuit { get; set; }

    /// <summary>Whether he has never been at home: his first level leads there, and nowhere else.</summary>
    public static bool HasNotSeenHome => FirstTimeLogin && !FirstTimeLevelQuit;

    [field: ThreadStatic]
    public static ClientState State
    {
        get;
        set
        {
            field = value;
            onClientStateChanged.Tell(value);
        }
    }

    public override bool InLoginScene => TankBaseSceneController.IsSceneType(TankSceneType.StartScene);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (InputDevices.WasPressed(Key.F11))
            LocalDBCtrl.SetFullScreen(!Screen.IsFull);
    }

    protected override bool OnEscape() => BaseSceneController.currentSceneController is TankBaseSceneController scene && scene.OnEscape();

    /// <summary>A battle is not to be disturbed.</summary>
    protected override bool ShouldShowNetInfoViewInternal() =>
        SceneFacts.Here.IsBetweenBattles;
}
