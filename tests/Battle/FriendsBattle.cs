using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Data.Scenes;
using Tests.Net;

namespace Tests.Battle;

/// <summary>The proving ground with friends who have joined it over a line that delays by a tenth of a second and loses a twentieth.</summary>
sealed class FriendsBattle : IDisposable
{
    readonly TestBattle battle;

    /// <param name="isHost">Whether the server's machine has a player too.</param>
    public FriendsBattle(bool isHost = false, int friends = 2, bool hasEnemies = true)
    {
        if (!isHost)
            AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager;
        battle = new("ProvingGround", isHost);
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, 1);
        battle.Frames(5);
        if (!hasEnemies)
            Scene.Active.Find("enemies")!.Destroy();
        Friends = [.. Enumerable.Range(0, friends).Select(_ => Join())];
        battle.Until(() => NetGameController.instance!.state == GameState.InGame);
        battle.Frames(50);
    }

    public IReadOnlyList<Peer> Friends { get; }
    public MemoryNet Net => battle.Net;

    /// <summary>The tank of the player at this thread.</summary>
    public static NetTankBody Own => (NetTankBody)BaseCampObject.localCampObject!;

    /// <summary>All tanks that this peer sees, by their ids.</summary>
    public static NetTankBody[] Tanks => [.. Scene.FindAll<NetTankBody>().OrderBy(tank => tank.Net.Id)];

    public Peer Join()
    {
        var players = NetGameController.playersObjectPool.Count;
        var friend = battle.Join(static () => TankBaseSceneController.GoToOnlineSceneOf("friend"));
        battle.Until(() => NetGameController.playersObjectPool.Count > players);
        battle.Frames(20);
        return friend;
    }

    public void Frames(int count = 1) => battle.Frames(count);
    public void Until(Func<bool> condition) => battle.Until(condition);

    /// <summary>The same tank on the server.</summary>
    public static NetTankBody OfServer(Peer friend)
    {
        var id = friend.Do(static () => Own.Net.Id);
        return Tanks.Single(tank => tank.Net.Id == id);
    }

    /// <summary>Lets a friend fire at a tank, as he would with a press on it.</summary>
    public static void Fire(Peer friend, uint target) =>
        friend.Do(() => Own.Object.FindBelow<BaseTurret>()!.RequestFireAt(Network.Find(target)!.Object.Position + new Vector3(0, 0.5f, 0)));

    public void Dispose() => battle.Dispose();
}
