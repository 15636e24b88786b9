/*
 * Tests the store module from request to alert: what it sends for purchases, the monthly card and
 * gift boxes, and how it reacts to the answers. Begin logs a player in and places the module with
 * an in-memory client; a test then calls a request method and feeds the reply through client.Line.
 * Results are seen in the alert text, in the callbacks noted by Probe, or in the list of sent
 * messages. The events used are static, so they belong to the module class and not to one
 * instance.
 */
using Game.Data.Store;
using Game.Net;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Data;

public class StoreModuleTests
{
    readonly MemoryClient client = new();
    readonly NetStoreModule store = new();

    /// <summary>
    /// A missing alert and a hidden one both read as an empty string, which lets a case expect that
    /// nothing is shown.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    void Begin()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), store });
    }

    /// <summary>
    /// The old purchase sends one argument that is itself JSON text, naming the tank by its enum
    /// name; the new one sends item and amount as separate arguments. A request without arguments
    /// is just its number.
    /// </summary>
    [GameTest]
    public void It_asks_in_the_server_s_words()
    {
        Begin();
        store.RequestPurchaseTank(TankType.T200);
        store.RequestPurchaseNew("p_cmap_extra_sa", 1);
        store.RequestGetMonthlyCardContent();
        Assert.That(client.Line.Sent, Is.EqualTo(new[]
        {
            """1300{"0":"{\"type\":\"tank\",\"tank_type\":\"T200\"}"}""", """1321{"0":"p_cmap_extra_sa","1":1}""", "1360",
        }));
    }

    /// <summary>
    /// Message 1300 answers with a state and perhaps an error code: no code gives the general
    /// failure, a known one its own text, and an unknown one no alert. Message 1321 answers with a
    /// number, where 0 is success.
    /// </summary>
    [GameTest]
    [TestCase(1300, """{"state":"success"}""", "Alt_PurchaseSucceeded")]
    [TestCase(1300, """{"state":"failed"}""", "Alt_PurchaseFailed")]
    [TestCase(1300, """{"state":"failed","error_code":"NoEnoughCoin"}""", "Alt_NoEnoughCoin")]
    [TestCase(1300, """{"state":"failed","error_code":"NoEnoughCube"}""", "Alt_NoEnoughCube")]
    [TestCase(1300, """{"state":"failed","error_code":"Whatever"}""", "")]
    [TestCase(1321, "0", "Alt_PurchaseSucceeded")]
    [TestCase(1321, "10", "Alt_PurchaseFailed")]
    public void The_player_hears_what_has_come_of_it(int message, string answer, string key)
    {
        Begin();
        // Both purchases are under way in each case, so either kind of answer finds a request
        // waiting.
        store.RequestPurchaseTank(TankType.T200);
        store.RequestPurchaseNew("p_cmap_extra_sa", 1);
        // The answer to 1300 is wrapped as text, while that to 1321 has to be a real number, hence
        // the parsing.
        client.Line.Receive((ushort)message, new JsonValue { ["0"] = message == 1321 ? JsonValue.Parse(answer) : answer }.ToJson());
        Assert.That(Alert, Is.EqualTo(key == "" ? "" : Localization.Get(key)));
    }

    /// <summary>As when he buys from two shelves, one after the other.</summary>
    [GameTest]
    public void Each_purchase_hears_its_own_answer()
    {
        Begin();
        NetStoreModule.onPurchased += static () => Probe.Write("till");
        foreach (var item in new[] { "first", "second", "third" })
            store.RequestPurchaseNew(item, 1, () => Probe.Write(item));
        // Answers carry no item and are matched to requests in the order sent. Code 10 uses up
        // "first" without calling it; if it stayed in line, the next success would call "first"
        // instead of "second". The purchase's own callback runs before onPurchased.
        foreach (var code in new[] { 10, 0, 0 })
            client.Line.Receive(Msg.STORE_PURCHASE_NEW_1_1_34, $$"""{"0":{{code}}}""");
        AssertJournal("second till third till");
    }

    /// <summary>
    /// The count and the kind of bonus are joined to "3 Cubes" and put into the alert's text.
    /// </summary>
    [GameTest]
    public void The_cube_card_says_what_it_brings()
    {
        Begin();
        store.RequestGetMonthlyCardContent();
        client.Line.Receive(Msg.STORE_GET_MCARD_CONTENT, """{"0":"{\"count\":3,\"bonus_type\":\"cube\"}"}""");
        Assert.That(Alert, Is.EqualTo(Localization.Get("Alt_HaveGot", "3 Cubes")));
    }

    [GameTest]
    public void A_box_is_opened_if_there_is_one_and_the_day_allows_it()
    {
        Begin();
        var (player, limit) = (PlayerData.Singleton.playerData!, TableReader.DefaultConfig.gift_box_daily_limit);
        // Both obstacles hold at once, no box and the limit reached. The alert asks to buy a box,
        // so the missing box is checked first.
        player.open_box_total_times = limit;
        store.RequestOpenANormalGiftBox();
        Assert.That(Alert, Is.EqualTo(Localization.Get("Alt_PleaseBuyGiftBox")));
        player.normal_gift_box = player.battle_gift_box = player.royal_gift_box = 1;
        store.RequestOpenARoyalGiftBox();
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("daily_gift_box_limit_reached"), 0)));
        // One below the limit is enough for all three requests: asking does not raise the counter.
        player.open_box_total_times--;
        store.RequestOpenANormalGiftBox();
        store.RequestOpenABattleGiftBox();
        store.RequestOpenARoyalGiftBox();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "1330", "1340", "1350" }));

        NetStoreModule.onReceiveBattleGiftBoxCB += static gift => Probe.Write($"battle {gift["count"]}");
        NetStoreModule.onReceiveRoyalGiftBoxCB += static gift => Probe.Write($"royal {gift["count"]}");
        // The callback gets the gift only on success: the battle box reports 5, while the failed
        // royal box stays silent. The normal box is answered too, though no handler is set for it
        // here.
        foreach (var (box, state) in new[] { (1330, "success"), (1340, "success"), (1350, "failed") })
            client.Line.Receive((ushort)box, $$$"""{"0":"{\"state\":\"{{{state}}}\",\"count\":5}"}""");
        AssertJournal("battle 5");
    }
}
