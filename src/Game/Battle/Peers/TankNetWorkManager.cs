using Game.Battle.Frames;
using Game.Combat;
using Game.Garage.Showcase;

namespace Game.Battle.Peers;

/// <summary>
/// What part this program takes in a battle, and how it begins and ends: single-player battles have a server without clients, online
/// ones one of the two, and a host is both.
/// </summary>
public sealed partial class TankNetWorkManager : VComponent
{
    /// <summary>Where single-player battles listen, or on the next free port.</summary>
    const int StandAlonePort = 2077;

    /// <summary>Server: a client has come.</summary>
    [field: ThreadStatic] public static event Action<Connection>? onServerConnect;

    /// <summary>Server: a client has gone.</summary>
    [field: ThreadStatic] public static event Action<Connection>? onServerDisconnet;

    /// <summary>Client: the server has gone in the middle of a battle.</summary>
    [field: ThreadStatic] public static event Action? onClientDisconnect;

    /// <summary>There is one, made when somebody first asks for it.</summary>
    public static TankNetWorkManager SharedManager => Current.Alive() ?? Template.Make("System/TankNetworkManager").Get<TankNetWorkManager>();

    /// <summary>The tanks that the computer drives in online battles.</summary>
    public static IReadOnlyList<TankType> AITankTypes { get; } =
        [.. TankEnumTool.AllTankTypes.Where(static tank => (int)tank <= 1000 && tank is not (TankType.E7 or TankType.E9 or TankType.E11))];

    [field: ThreadStatic] static TankNetWorkManager? Current { get; set; }

    /// <summary>Leads the battle in a scene, for the player at this device alone. Goes on to that scene if it leads one already.</summary>
    public void ApiStartClient_Standalone(string sceneName)
    {
        if (Network.Role is Role.Server or Role.Host)
        {
            Network.ChangeScene(sceneName);
            return;
        }
        (Network.Port, Network.OnlineScene) = (StandAlonePort, sceneName);
        if (IsFree())
            Network.StartServer();
    }

    /// <summary>Joins the battle at <see cref="Network.Address"/>.</summary>
    public void ApiStartClient_Online()
    {
        DLog.L(static () => "TankNetworkManager 开始AI");
        if (IsFree())
            Network.StartClient();
    }

    /// <summary>Leads a battle that the player at this device takes part in.</summary>
    /// <param name="isPublic">Whether others can join from their machines.</param>
    public void ApiStartHost(bool isPublic = false)
    {
        if (IsFree())
            Network.StartHost(isPublic);
    }

    /// <summary>Leads a battle of others.</summary>
    public void ApiStartDedicateServer()
    {
        if (!IsFree())
            return;
        Network.StartServer(isPublic: true);
        DLog.L(static () => $"战斗服务器已监听：{Network.Port}");
    }

    protected override void OnCreate()
    {
        Current = this;
        Scene.Keep(Object);
        Network.Started += OnStarted;
        Network.ClientConnected += OnServerConnect;
        Network.ClientDisconnected += OnServerDisconnect;
        Network.Disconnected += OnClientDisconnect;
        Network.ServerSceneChanged += StartPlayerOnClient;
        Network.ClientSceneChanged += OnClientSceneChanged;
    }

    protected override void OnDestroy()
    {
        Network.Started -= OnStarted;
        Network.ClientConnected -= OnServerConnect;
        Network.ClientDisconnected -= OnServerDisconnect;
        Network.Disconnected -= OnClientDisconnect;
        Network.ServerSceneChanged -= StartPlayerOnClient;
        Network.ClientSceneChanged -= OnClientSceneChanged;
    }

    static bool IsFree()
    {
        if (Network.Role == Role.Offline)
            return true;
        DLogError.L(static () => "当前已开启服务器或客户端");
        return false;
    }

    static void OnStarted(Role role)
    {
        if (Network.IsServer)
        {
            Network.FromClients<NetFrameInfo>(static (client, info) => NetFrame.OnGotClientSyncMsg(client, info.frame));
            Network.FromClients<AddTankMessage>(static (client, wish) => PlayerEntrance.Admit(client, wish));
        }
        if (Network.IsClient)
            Network.FromServer<ReviveNetWorkInfo>(static info => Hud.GameInfoText.Instance?.SetPopUpTextLastTime("GMIT_WillRevive", info.reviveInSeconds));
    }

    static void OnServerConnect(Connection client) => onServerConnect.Tell(client);
    static void OnServerDisconnect(Connection client) => onServerDisconnet.Tell(client);

    /// <summary>A host has been told as a server already.</summary>
    static void OnClientSceneChanged()
    {
        if (!Network.IsServer)
            StartPlayerOnClient();
    }

    /// <summary>The battle scene stands: the player asks for his tank or, alone, the battle begins.</summary>
    public static void StartPlayerOnClient()
    {
        if (AppController.Type != ApplicationType.Client)
            return;
        if (TankBaseSceneController.GetGameSceneType() == GameSceneType.OnLine)
            ClientAddPlayer(PlayerData.Singleton.playerData?.nickname);
        else if (NetGameController.instance is { } game)
            game.StartGamePlayMode(game.WantGamePlayMode);
    }

    /// <summary>Client: wants to fight in this tank. Who has one already gets another if the rules allow it.</summary>
    public static void AskForTank(TankType tank, string? nickName) => Network.SendToServer(
        new AddTankMessage(true, PlayerData.Singleton.playerData?.id ?? 0, null, nickName, tank, (int)BaseTankBody.GetTankSelectedShell(tank), 0));

    static void ClientAddPlayer(string? nickName) => AskForTank(ShowSingleTankController.GetSelectedOwnedTankType(), nickName);

    static void OnClientDisconnect()
    {
        if (NetGameController.instance is { state: not GameState.GameOver })
        {
            onClientDisconnect.Tell();
            return;
        }
        var hasEnded = NetGameController.instance != null;
        foreach (var steered in Scene.FindAll<Combat.Deaths.IEndsWithTank>())
            steered.IsEnabled = false; // the last picture stands still behind the results
        var home = Network.OfflineScene;
        Network.OfflineScene = null;
        Network.Stop(keepObjects: true);
        Network.OfflineScene = home;
        if (hasEnded)
            return;
        BlackImageController.instance.Alive()?.ShowBlackImage(false, null);
        AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed);
    }
}
