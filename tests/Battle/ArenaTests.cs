using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Tests.Net;

namespace Tests.Battle;

/// <summary>Battles of six, people and computers.</summary>
public sealed class ArenaTests
{
    const string Arena = "Game_OL_0";

    static IEnumerable<(int Seat, bool IsPerson)> Seated =>
        Scene.FindAll<NetTankBody>().Where(static tank => !tank.Object.IsDestroyed).OrderBy(static tank => tank.seatID).Select(static tank => (tank.seatID, tank.controledByPlayer));

    [GameTest]
    public void The_computer_fills_all_seats_and_gives_one_up_for_who_comes()
    {
        using var battle = Begin(out _);
        Assert.That(Seated, Is.EqualTo(new[] { (0, true), (1, false), (2, false), (3, false), (4, false), (5, false) }));
        Join(battle, "Ann");
        Assert.That(Seated, Is.EqualTo(new[] { (0, true), (1, false), (2, false), (3, true), (4, false), (5, false) }));
        var names = Scene.FindAll<NetTankBody>().Select(static tank => tank.nickName).ToList();
        Assert.That(names, Is.Unique.And.Contains("Ann").And.Contains("Ann 2"));
        Assert.That(NetGameController.instance!.GetAllReports().Select(static report => report.nickname), Is.EquivalentTo(names));
    }

    [GameTest]
    public void Who_comes_back_has_his_seat_and_score_again()
    {
        using var battle = Begin(out var ann);
        battle.Until(static () => NetGameController.instance!.state == GameState.InGame);
        Join(battle, "Bob");
        Own("Ann").Score = 7;
        ann.Do(static () => Network.Stop());
        battle.Frames(30);
        Assert.That(Seated.First(), Is.EqualTo((0, false)), "the computer drives on");
        ann.Do(Network.StartClient);
        battle.Until(() => NetGameController.playersObjectPool.Exists(static player => player.seatID == 0));
        battle.Frames(5);
        Assert.That((Own("Ann").Score, Seated.Count()), Is.EqualTo((7, 6)));
    }

    static BaseLifeObject Own(string name) => NetGameController.playersObjectPool.Find(player => player.nickName == name)!;

    static TestBattle Begin(out Peer first)
    {
        AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager;
        var battle = new TestBattle(Arena);
        first = Join(battle, "Ann");
        battle.Until(static () => NetGameController.aiObjectPool.Count >= 5);
        battle.Frames(5);
        return battle;
    }

    static Peer Join(TestBattle battle, string name)
    {
        var count = NetGameController.playersObjectPool.Count;
        var peer = battle.Join(() =>
        {
            PlayerData.Singleton.playerData = new() { nickname = name };
            _ = TankNetWorkManager.SharedManager;
            Network.StartClient();
        });
        battle.Until(() => NetGameController.playersObjectPool.Count > count);
        battle.Frames(5);
        return peer;
    }
}
