using Game.Account;
using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Data.Battles;
using Game.Data.Scenes;
using Game.Net;
using Game.Showcase;

namespace Game.Battle.Peers;

/// <summary>
/// What part this program takes in a battle, and how it begins and ends: single-player battles have a server without clients, online
/// ones one of the two, and a host is both.
/// </summary>
public sealed partial class TankNetWorkManager : VComponent
{
    /// <summary>Where battles listen, or on the next free port.</summary>
    public const int UsualPort = 2077;

    /// <summary>Seconds that a line may be silent before one speaks of it.</summary>
    const float Patience = 1;

    /// <summary>Seconds that a battle of the game server may be silent if that is gone as well: then both are over.</summary>
    const float LongestHope = 5;

    /// <summary>Seconds that somebody has to come to his place in a battle of the game server.</summary>
    const float LongestArrival = 60;

    [ThreadStatic] static TankNetWorkManager? current;

    string leader = "";

    bool isPublic, hasArrived;

    /// <summary>By which a battle server knows this player again who has lost the line. It is made anew at each start of the game.</summary>
    [field: ThreadStatic] static string Word => field ??= Guid.NewGuid().ToString("N");

    static string OwnWord => SharedManager.Matched is { } battle && PlayerData.Singleton.playerData is { } player
        ? PlayerProof.Make(player.id, player.ppw, Network.Port, battle.Number) : Word;

    /// <summary>Server: a client has come.</summary>
    [field: ThreadStatic] public static event Action<Connection>? onServerConnect;

    /// <summary>Server: a client has gone.</summary>
    [field: ThreadStatic] public static event Action<Connection>? onServerDisconnect;

    /// <summary>Whether those who work on shells see where they hit: a <see cref="ShellBox"/>.</summary>
    [field: ThreadStatic] public static LocalDBProperty ShellDebugProperty => field ??= new("ShellDebugProperty", false);

    /// <summary>There is one, made when somebody first asks for it.</summary>
    public static TankNetWorkManager SharedManager => current.Alive() ?? Template.Make("System/TankNetworkManager").Get<TankNetWorkManager>();

    /// <summary>The tanks that the computer drives in online battles.</summary>
    public static IReadOnlyList<TankType> AITankTypes { get; } =
        [.. TankEnumTool.AllTankTypes.Where(static tank => (int)tank <= 1000 && tank is not (TankType.E7 or TankType.E9 or TankType.E11))];

    /// <summary>What friends have to enter who want to join this battle; null if it is not open to them.</summary>
    public string? Invitation
    {
        get
        {
            var host = Network.Role == Role.Client ? Network.Address : isPublic && Network.Role == Role.Host ? Machine.Address : null;
            return host == null || Network.Port == UsualPort ? host : $"{host}:{Network.Port}";
        }
    }

    /// <summary>Client: the battle, if the game server has found it for the player.</summary>
    public MatchedBattle? Matched { get; private set; }

    public bool IsMatched => Matched != null;

    /// <summary>Client: whether the game server has started anew since it found this battle, which is gone with its last run.</summary>
    public bool IsGone => Matched is { Run: > 0 } battle && battle.Run != NetPlayerLoginModule.ServerRun;

    /// <summary>For whom the battle waits: the player at the other end of a line that has been silent for a moment. Null if there is none, and empty if it is the game server itself.</summary>
    public string? Missing
    {
        get
        {
            if (Network.Silence > Patience)
                return leader == "" && !IsMatched ? Network.Address : leader;
            for (var i = 0; i < Network.Clients.Count; i++)
                if (Network.Clients[i] is { Silence: > Patience, Player: { } player })
                    return player.Object.Find<BaseCampObject>()?.nickName;
            return null;
        }
    }

    /// <summary>Takes apart what <see cref="Invitation"/> said.</summary>
    public static (string Host, int Port) ReadAddress(string invitation) =>
        invitation.Trim().Split(':') is [var host, var port] && ushort.TryParse(port, out var number) && number > 0 ? (host, number)
            : (invitation.Trim(), UsualPort);

    /// <summary>Leads the battle in a scene, for the player at this device alone. Goes on to that scene if it leads one already.</summary>
    public void ApiStartClient_Standalone(string sceneName)
    {
        if (Network.Role is Role.Server or Role.Host)
        {
            Network.ChangeScene(sceneName);
            return;
        }
        (Network.Port, Network.OnlineScene) = (UsualPort, sceneName);
        if (IsFree())
            Network.StartServer();
    }

    /// <summary>Joins the battle at <see cref="Network.Address"/>.</summary>
    /// <param name="matched">What the game server has said of it, if it has named it. Only then the player shows by his account who he is.</param>
    public void ApiStartClient_Online(MatchedBattle? matched = null)
    {
        Matched = matched;
        DLog.L(static () => "TankNetworkManager 开始AI");
        if (IsFree())
            Network.StartClient();
    }

    /// <summary>Leads a battle that the player at this device takes part in.</summary>
    /// <param name="isPublic">Whether others can join from their machines.</param>
    public void ApiStartHost(BattleOrder order, bool isPublic = false)
    {
        if (!IsFree())
            return;
        Accept(order);
        (Network.Port, this.isPublic) = (UsualPort, isPublic);
        Network.StartHost(isPublic);
    }

    /// <summary>Leads a battle of others.</summary>
    /// <param name="isPublic">Whether they can come from other machines.</param>
    public void ApiStartDedicateServer(BattleOrder order, bool isPublic = true)
    {
        if (!IsFree())
            return;
        Accept(order);
        Network.StartServer(isPublic);
        DLog.L(static () => $"战斗服务器已监听：{Network.Port}");
    }

    protected override void OnCreate()
    {
        current = this;
        Scene.Keep(Object);
        Network.Started += OnStarted;
        ExplosionObject.onSerExplode += ShellBox.Tell;
        Network.ClientConnected += OnServerConnect;
        Network.ClientDisconnected += OnServerDisconnect;
        Network.Disconnected += OnClientDisconnect;
        Network.ServerSceneChanged += StartPlayerOnClient;
        Network.ClientSceneChanged += OnArrived;
        VNetworkManager.onLogin += LeaveIfGone;
    }

    protected override void OnUpdate()
    {
        if (IsMatched && Network.Role == Role.Client && Network.Silence > LongestHope && !VNetworkManager.IsConnected)
            OnClientDisconnect();
    }

    protected override void OnDestroy()
    {
        Network.Started -= OnStarted;
        ExplosionObject.onSerExplode -= ShellBox.Tell;
        Network.ClientConnected -= OnServerConnect;
        Network.ClientDisconnected -= OnServerDisconnect;
        Network.Disconnected -= OnClientDisconnect;
        Network.ServerSceneChanged -= StartPlayerOnClient;
        Network.ClientSceneChanged -= OnArrived;
        VNetworkManager.onLogin -= LeaveIfGone;
    }

    static void Accept(BattleOrder order) => (NetGameControllerBase.Order, Network.OnlineScene) = (order, order.Map);

    static bool IsFree()
    {
        if (Network.Role == Role.Offline)
            return true;
        DLogError.L(static () => "当前已开启服务器或客户端");
        return false;
    }

    void OnStarted(Role role)
    {
        (hasArrived, leader) = (false, "");
        if (Network.IsServer)
        {
            Network.FromClients<NetFrameInfo>(static (client, info) => NetFrame.OnGotClientSyncMsg(client, info.frame));
            Network.FromClients<AddTankMessage>(static (client, wish) => PlayerEntrance.Admit(client, wish));
        }
        if (!Network.IsClient)
            return;
        Network.FromServer<ReviveNetWorkInfo>(static info => Hud.GameInfoText.Instance?.SetPopUpTextLastTime("GMIT_WillRevive", info.reviveInSeconds));
        Network.FromServer<PlayerNews>(static news =>
            Hud.GameTipsPool.ShowGameTip(Localization.Get(news.hasCome ? "PG_HasCome" : "PG_HasGone", news.name), news.hasCome));
        Network.FromServer<LeaderName>(news => leader = news.name);
        Network.FromServer<ShellDebugMessage>(ShellBox.OnRecvShellDebug);
        Network.FromServer<NoSeatInfo>(static info => TankBaseSceneController.ReturnFromOnline(info.seats == 0 ? "AR_Over" : "PG_Full"));
    }

    void OnServerConnect(Connection client)
    {
        onServerConnect.Tell(client);
        if (NetGameControllerBase.Order.IsMatched)
            AfterReal(LongestArrival, () =>
            {
                if (client.Player == null)
                    client.Disconnect(); // nobody looks on from outside
            });
    }

    static void OnServerDisconnect(Connection client) => onServerDisconnect.Tell(client);

    void OnArrived() => hasArrived = true;

    /// <summary>The line to a battle that is gone would seem to live for many seconds.</summary>
    void LeaveIfGone()
    {
        if (IsGone && Network.Role == Role.Client)
            OnClientDisconnect();
    }

    /// <summary>The battle scene stands: the player asks for his tank or, alone, the battle begins.</summary>
    public static void StartPlayerOnClient()
    {
        if (AppController.Type != ApplicationType.Client)
            return;
        if (SceneFacts.Here.IsOnline)
            ClientAddPlayer(PlayerData.Singleton.playerData?.nickname);
        else if (NetGameController.instance is { } game)
            game.StartGamePlayMode(game.WantGamePlayMode);
    }

    /// <summary>Client: wants to fight in this tank. Who has one already gets another if the rules allow it.</summary>
    public static void AskForTank(TankType tank, string? nickName) => Network.SendToServer(
        new AddTankMessage(true, PlayerData.Singleton.playerData?.id ?? 0, OwnWord, nickName, tank, (int)BaseTankBody.GetTankSelectedShell(tank), 0));

    static void ClientAddPlayer(string? nickName) => AskForTank(ShowSingleTankController.GetSelectedOwnedTankType(), nickName);

    /// <summary>The last picture stands still: behind the results or, if they have not come yet, until the player is back where he came from.</summary>
    void OnClientDisconnect()
    {
        foreach (var steered in Scene.FindAll<Combat.Deaths.IEndsWithTank>())
            steered.IsEnabled = false;
        var (home, game) = (Network.OfflineScene, hasArrived ? NetGameController.instance : null);
        Network.OfflineScene = null;
        Network.Stop(keepObjects: true);
        Network.OfflineScene = home;
        if (game is not { HasResults: true })
            TankBaseSceneController.ReturnFromOnline(game is { state: GameState.GameOver } ? "AR_Over" : hasArrived ? "PG_Lost"
                : Network.IsOtherVersion ? "friend_version_mismatch" : "PG_NobodyThere");
    }
}
