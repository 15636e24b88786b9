/*
 * Tests NetTankInfoModule from both of its ends. Requests are called as the game's screens would
 * call them, and the lines they leave in client.Line.Sent are compared; answers are fed in through
 * client.Line.Receive, and the text of the alert is read. Several requests first look at the
 * player's data and show an alert instead of sending, so Begin must load a player, and AskForAll
 * gives him what those requests demand.
 */
using Game.Data.Tanks;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Data;

public class TankInfoModuleTests
{
    readonly MemoryClient client = new();
    readonly NetTankInfoModule tanks = new();

    /// <summary>
    /// Empty when there is no view or a hidden one, so an empty text in a test means that the
    /// player was told nothing.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    void Begin()
    {
        // The expected alerts below are English sentences, so they hold for this language alone.
        Localization.language = "English";
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), tanks });
    }

    /// <summary>By a player who may have everything.</summary>
    void AskForAll()
    {
        var player = PlayerData.Singleton;
        // Paint 1001 and component 1034001 belong to the tanks 1 and 1034, their numbers divided
        // by 1000, and the wish for the royal box needs tank 1200. The rows are texts that hold
        // JSON, not objects.
        player.ReceiveAddJdata(new() { ["tank"] = new() { ["1"] = """{"tank_id":1}""", ["1034"] = """{"tank_id":1034}""", ["1200"] = """{"tank_id":1200}""" } });
        player.playerData!.coin = 10000;
        tanks.RequestUpgradeTankProperty(TankType.E1, TankProperty.Damage);
        tanks.RequestUnlockTankOnCondition(TankType.T1);
        tanks.RequestExchangeTargetTankComponent(TankType.E1, 7);
        tanks.RequestSellTankExtraComponents(TankType.E1, 8);
        tanks.RequestUnlockTankPaint(1001);
        tanks.RequestUnlockTankComponent(1034001);
        tanks.RequestSelectRoyalGiftBoxDesiredTank(TankType.E1);
        // A request that was refused would be missing here, so this catches a player who has too
        // little before an answer is judged.
        Assert.That(client.Line.Sent, Has.Count.EqualTo(7));
    }

    [GameTest]
    public void It_asks_in_the_server_s_words()
    {
        Begin();
        tanks.RequestUpgradeTankProperty(TankType.E1, TankProperty.Damage);
        tanks.RequestUpgradeTankLevelByComponent(TankType.E1);
        tanks.RequestUnlockTankOnCondition(TankType.T1);
        tanks.RequestExchangeTargetTankComponent(TankType.E1, 7);
        tanks.RequestSellTankExtraComponents(TankType.E1, 8);
        // Arguments travel under their position, and enums as numbers: E1 is 1, T1 is 1001 and
        // Damage is 3. These five go out for the player as Begin leaves him.
        Assert.That(client.Line.Sent, Is.EqualTo(new[]
        {
            """900{"0":1,"1":3}""", """920{"0":1}""", """910{"0":1001}""", """930{"0":1,"1":7}""", """931{"0":1,"1":8}""",
        }));
    }

    [GameTest]
    public void What_the_player_can_t_have_is_not_asked_for()
    {
        Begin();
        tanks.RequestUnlockTankPaint(1003);
        Assert.That(Alert, Is.EqualTo(Localization.Get("坦克未解锁")));
        tanks.RequestUnlockTankComponent(7);
        Assert.That(Alert, Is.EqualTo(Localization.Get("没有这个组件")));
        tanks.RequestSelectRoyalGiftBoxDesiredTank(TankType.E1);
        // The count is taken after the three refusals, so none of them may have sent anything.
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("do_not_have_clover_cannon"), 0)));
    }

    /// <summary>
    /// Field "0" is the outcome, with 0 for success, except in 940, where it is the chosen tank and
    /// 0 means none. In 931 field "1" is the coins earned. A successful upgrade (900) shows no
    /// alert.
    /// </summary>
    [GameTest]
    [TestCase(910, """{"0":0}""", "It's yours!")]
    [TestCase(910, """{"0":10}""", "You can't have it yet.")]
    [TestCase(930, """{"0":0}""", "Exchanged!")]
    [TestCase(931, """{"0":0,"1":0}""", "Sold! You get 0 coins.")]
    [TestCase(931, """{"0":10,"1":0}""", "That exchange did not work. Please check it again.")]
    [TestCase(932, """{"0":0}""", "A new paint is yours!")]
    [TestCase(932, """{"0":1}""", "You can't have this paint (Error).")]
    [TestCase(933, """{"0":16}""", "You don't have enough blueprints.")]
    [TestCase(940, """{"0":1200}""", "Your wish: T200 Clover")]
    [TestCase(940, """{"0":0}""", "Your wish: None")]
    [TestCase(900, """{"0":0}""", "")]
    public void The_player_hears_what_has_come_of_it(int message, string answer, string alert)
    {
        Begin();
        // The requests go first, so that each answer meets the state that a request leaves behind.
        AskForAll();
        client.Line.Receive((ushort)message, answer);
        Assert.That(Alert, Is.EqualTo(alert));
    }

    [GameTest]
    public void A_refused_upgrade_is_only_logged()
    {
        Begin();
        tanks.RequestUpgradeTankProperty(TankType.E1, TankProperty.Damage);
        client.Line.Receive(900, """{"0":12}""");
        // The log gives code 12 by its name. Other refusals above reach the player as an alert;
        // this one must not.
        AssertError("坦克升级属性失败:PropertyLevelReachMax");
        Assert.That(Alert, Is.Empty);
    }
}
