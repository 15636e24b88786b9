using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Battles;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle;

/// <summary>An arena on a server without a player of its own, and those who join it by its address.</summary>
sealed class ArenaBattle : IDisposable
{
    readonly TestBattle battle;

    /// <param name="order">With computer players, unless given.</param>
    public ArenaBattle(string arena, BattleOrder? order = null)
    {
        AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager;
        NetGameControllerBase.Order = order ?? new(arena);
        battle = new(arena);
    }

    public MemoryNet Net => battle.Net;
    public static NetGameController Match => NetGameController.instance!;

    /// <summary>An arena by its rules alone: nobody drives there but who is put there.</summary>
    public static ArenaBattle Empty(string arena, FightServerRoomType room = FightServerRoomType.FightWithBots) =>
        new(arena, new(arena) { HasComputerPlayers = false, RoomType = room });

    public static BaseLifeObject Player(string name) => NetGameController.playersObjectPool.Find(player => player.nickName == name)!;

    /// <summary>A tank that stands where it is put, and has a line in the results.</summary>
    public static NetTankBody Put(Vector3 at, int team)
    {
        var tank = TankField.Put("E1", at, team);
        tank.seatID = NetGameController.playersObjectPool.Count;
        tank.serReport = new() { nickname = tank.nickName = $"{team} {NetGameController.playersObjectPool.Count}", team_id = team };
        NetGameController.playersObjectPool.Add(tank);
        return tank;
    }

    /// <summary>Lets the battle begin in earnest, without a countdown.</summary>
    public void Begin()
    {
        Match.StartGamePlayMode(Match.WantGamePlayMode);
        battle.Until(static () => Match.state == GameState.InGame);
    }

    /// <summary>Somebody sets out, and has his tank.</summary>
    public Peer Join(string name, int id = 0)
    {
        var count = NetGameController.playersObjectPool.Count;
        var peer = Start(name, id);
        battle.Until(() => NetGameController.playersObjectPool.Count > count);
        battle.Frames(Net.Delay + Net.Jitter + 5);
        return peer;
    }

    public Peer Start(string name, int id = 0) => battle.Start(() =>
    {
        PlayerData.Singleton.playerData = new() { id = id, nickname = name };
        _ = TankNetWorkManager.SharedManager;
        Network.StartClient();
    });

    /// <summary>Somebody says that the game server has sent him here.</summary>
    public Peer Send(int id, string password, MatchedBattle? matched = null) => battle.Start(() =>
    {
        PlayerData.Singleton.playerData = new() { id = id, ppw = password, nickname = "whoever" };
        TankNetWorkManager.SharedManager.ApiStartClient_Online(matched ?? new());
    });

    /// <summary>Somebody connects who does not want to fight.</summary>
    public Peer Watch() => battle.Start(static () =>
    {
        AppController.Type = ApplicationType.FightServer;
        Network.StartClient();
    });

    public void Frames(int count = 1) => battle.Frames(count);
    public void Until(Func<bool> condition) => battle.Until(condition);
    public void Dispose() => battle.Dispose();
}
