using Game.Account;
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle;

// Server: who takes part, and the way back for those who have died.
public partial class NetGameController
{
    readonly Queue<BaseLifeObject> waitReviveTanksQueue = [];
    double firstCameAt;

    /// <summary>A player has a tank, perhaps another one than before.</summary>
    [field: ThreadStatic] public static event Action<NetTankBody?>? onPlayerTankAddOrReplaceIntoPlayerObjectPool;

    /// <summary>A player has gone, and left this seat.</summary>
    [field: ThreadStatic] public static event Action<int>? onSeatPlayerQuit;

    [field: ThreadStatic] public static LifeObjectArr teamAObjectPool { get; private set; }
    [field: ThreadStatic] public static LifeObjectArr teamBObjectPool { get; private set; }

    /// <summary>The places of a team; whoever is not in the first belongs to the second.</summary>
    public static LifeObjectArr PoolOf(int teamID) => teamID == 1 ? teamAObjectPool : teamBObjectPool;

    /// <summary>Server: whose the places are.</summary>
    public Seats Seats { get; } = new();

    /// <summary>Server: whether all are there that the battle has been ordered for, and somebody at all. Who is too late is no longer waited for.</summary>
    public bool HasAllPlayers => playersObjectPool.Count > 0
        && (Time.RealNow - firstCameAt > LongestWait
            || !Seats.AreAwaited && Order.Players.All(static id => playersObjectPool.Exists(player => player.ID == id)));

    /// <summary>A player has come, with his tank.</summary>
    public void AddPlayer(NetTankBody tank)
    {
        if (playersObjectPool.Count == 0)
            firstCameAt = Time.RealNow;
        playersObjectPool.Add(tank);
        onPlayerTankAddOrReplaceIntoPlayerObjectPool.Tell(tank);
    }

    /// <summary>Gives somebody a new tank: same name, seat and score.</summary>
    /// <param name="isRepaired">If not, he goes on with what is left of the old one: see <see cref="Wear"/>. Nor is it better protected.</param>
    public NetTankBody? ReplacePlayer(BaseLifeObject oldTank, TankType tType, Vector3 startPos, int teamID, bool isRepaired = true)
    {
        if (!Network.RequireServer())
            return null;
        var owner = oldTank.Net.Owner;
        var made = NetTemplatesController.GetATank(tType);
        var tank = made.Get<NetTankBody>();
        (made.LocalPosition, made.LocalRotation) = (startPos, isRepaired && CurrentPlayMode is { } mode ? mode.StartTurn(startPos) : made.LocalRotation);
        (tank.teamID, tank.nickName, tank.controledByPlayer, tank.seatID) = (teamID, oldTank.nickName, oldTank.controledByPlayer, oldTank.seatID);
        (tank.serPVPPlayerData, tank.serReport) = (oldTank.serPVPPlayerData, oldTank.serReport);
        tank.serReport?.team_id = teamID; // in the warm-up he had none
        (tank.Score, tank.OccupiedTime) = (oldTank.Score, oldTank.OccupiedTime);
        if (!isRepaired)
            tank.Wear = Wear.Of(oldTank);
        if (tank.controledByPlayer)
            tank.InitPVPBattleData();
        else
        {
            tank.aiLevel = oldTank.aiLevel;
            tank.InitSABattleData(oldTank.tankBattleData);
            made.Add(new BTTankController { Character = oldTank.Object.Find<BTTankController>()?.Character });
        }
        Scene.Active.Add(made);
        ReplaceObjectFromPool(oldTank, tank);
        if (owner != null)
            Network.SetPlayer(owner, made);
        else
            Network.Spawn(made);
        if (!isRepaired)
            tank.SerAPI_InvincibleDuration(oldTank.ProtectedFor);
        oldTank.Object.Destroy();
        return tank;
    }

    public override void GiveToComputer(NetTankBody tank) => tank.Object.Add(new BTTankController());

    /// <summary>Where a scene says so, and on all maps that players have built, nobody is put where he could not drive on.</summary>
    public override Vector3 LandingFor(Vector3 place) =>
        (GameSceneController.Instance is { limitExchangeSpaces.Length: > 0 } || AppController.Type == ApplicationType.FightServer && SceneFacts.Here.IsBuilt)
            && NavGround.instance is { } ground ? ground.Nearest(place) : place;

    /// <summary>Brings somebody back, in the tank that the rules allow him.</summary>
    public void ReplaceTankAtPos(BaseLifeObject oldTankBody, Vector3 pos)
    {
        if (oldTankBody is BaseTankBody tank && CurrentPlayMode is { } mode)
            ReplacePlayer(tank, mode.CheckTankType((TankType?)tank.serPVPPlayerData?.tankData.tank_id ?? tank.tankType), pos, tank.teamID);
    }

    static void ReplaceObjectFromPool(BaseLifeObject old, NetTankBody fresh)
    {
        if (playersObjectPool.IndexOf(old) is >= 0 and var place)
        {
            playersObjectPool[place] = fresh;
            onPlayerTankAddOrReplaceIntoPlayerObjectPool.Tell(fresh);
        }
        if (aiObjectPool.IndexOf(old) is >= 0 and var driven)
            aiObjectPool[driven] = fresh;
        foreach (var team in (ReadOnlySpan<LifeObjectArr>)[teamAObjectPool, teamBObjectPool])
            if (team.IndexOf(old) is >= 0 and var seat)
                team[seat] = fresh;
    }

    /// <summary>Server: somebody will not come, or not again. If he is there, he has to go.</summary>
    public void Forget(int player)
    {
        if (Seats.Forget(player) is not { } seat)
            return;
        Expel(seat);
        if (!Order.HasComputerPlayers && Seats.WinnerWithout(seat, WantGamePlayMode) is { } team)
            Run(WinUnopposed(team));
    }

    /// <summary>Server: cuts the line of whoever is in a place.</summary>
    public void Expel(int seat)
    {
        if (playersObjectPool.Find(player => player.seatID == seat) is not { Net.Owner: { } client } tank)
            return;
        OnServerDisconnect(client);
        tank.Object.Destroy();
        client.Disconnect();
    }

    void OnServerDisconnect(Connection client)
    {
        bool IsHis(BaseLifeObject life) => life.IsDestroyed || life.Net.Owner == client;
        foreach (var quitter in playersObjectPool.FindAll(IsHis))
        {
            playersObjectPool.Remove(quitter);
            PlayerEntrance.TellOthers(client, new(quitter.nickName, hasCome: false));
            Seats.Leave(quitter.seatID, client.HasLeft, Wear.Of(quitter));
            if (!quitter.IsDestroyed)
                onSeatPlayerQuit.Tell(quitter.seatID);
        }
        aiObjectPool.RemoveAll(IsHis);
        teamAObjectPool.RemoveAll(IsHis);
        teamBObjectPool.RemoveAll(IsHis);
        if (playersObjectPool.Count == 0 && !Network.IsClient && !Order.IsMatched && state is GameState.Init or GameState.InGame)
            this.DelayRealTimeAction(0, StartAnew);
    }

    /// <summary>Nobody is left: who comes next finds the scene as it was at first.</summary>
    void StartAnew()
    {
        if (Network.IsServer && playersObjectPool.Count == 0)
            Network.ChangeScene(Scene.ActivePath!);
    }

    /// <summary>What happened in the warm-up does not count.</summary>
    void ForgetScores()
    {
        Seats.ForgetDeeds();
        foreach (var player in playersObjectPool.Concat(aiObjectPool))
        {
            (player.Score, player.OccupiedTime) = (0, 0);
            player.serReport?.battleStatics = new();
        }
    }

    void OnLifeObjectDead(BaseLifeObject life)
    {
        if (!SceneFacts.Here.IsOnline || state is not (GameState.Init or GameState.InGame)
            || CurrentPlayMode is not { } mode)
            return;
        mode.OnTankDead(life);
        if (!mode.NeedReviveTank(life))
            return;
        waitReviveTanksQueue.Enqueue(life);
        this.DelayAction(Config.PVP_REVIVE_INTERVAL, ReviveTank);
        if (life.controledByPlayer && life.Net.Owner is { } owner)
            Network.SendTo(owner, new ReviveNetWorkInfo(Config.PVP_REVIVE_INTERVAL));
    }

    void ReviveTank()
    {
        if (waitReviveTanksQueue.TryDequeue(out var life) && !life.IsDestroyed && CurrentPlayMode is { } mode)
            ReplaceTankAtPos(life, mode.GetStartPosBySeatID(life.seatID));
    }
}
