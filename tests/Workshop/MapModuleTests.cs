/*
 * Checks what the map module sends, which dialogs it shows and what it does with answers, without
 * a real server. Begin makes a player and places the module with a MemoryClient in the scene, so
 * it must run before any request. A test then calls the module or the text editor, confirms the
 * alert if one asks, and reads Sent or feeds an answer through client.Line.Receive. Answers are
 * handled by the same despatcher as in the game, and their effects are read from the alert,
 * CMapCenter or the billboard.
 */
using Game.Data.Workshop;
using Game.Net;
using Game.Net.Despatch;
using Game.Workshop.Talk;
using Game.Workshop.Things;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Workshop;

public class MapModuleTests
{
    /// <summary>
    /// Client and module become parts of the network object in Begin, but stay in reach here so
    /// that tests can call the one and read or feed the line of the other.
    /// </summary>
    readonly MemoryClient client = new();
    readonly NetCMapModule maps = new();

    /// <summary>
    /// Null also when an alert exists but is hidden, so Alert! fails in a test whose dialog never
    /// opened or has been closed.
    /// </summary>
    static AlertView? Alert => AlertView.instance is { Object.IsActive: true } alert ? alert : null;

    /// <summary>What has been sent, without what home asks by itself.</summary>
    IEnumerable<string> Sent => client.Line.Sent.Where(static text => !text.StartsWith("2275", StringComparison.Ordinal));

    /// <summary>
    /// Exp, coins and points are written after the welcome data has been read, which would
    /// otherwise overwrite them. The network is placed last, when the player it works for is
    /// complete.
    /// </summary>
    void Begin(int exp = 0, int coins = 0, int points = 0)
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        var player = PlayerData.Singleton;
        player.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        (player.MainData!.exp, player.MainData.coin, player.MainData.point) = (exp, coins, points);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), maps });
    }

    /// <summary>
    /// The first request is confirmed and sent, the second is only asked about. So Sent holds a
    /// single 2200, which also proves that nothing is bought before the player agrees.
    /// </summary>
    [GameTest]
    public void Who_has_no_room_for_one_more_map_may_buy_it()
    {
        var price = Price.Of("p_cmap_extra_sa");
        Begin(exp: 10_000_000, points: price);
        maps.RequestCreateNewMap(CMapGameMode.SinglePlay);
        Alert!.OnConfirmButtonClick();
        // Uses up all the places that are free of charge, so the next request has to offer one for
        // points.
        for (var i = 1; i <= CMapCommon.CMAP_BASE_BUILD_MAP_COUNT_SA; i++)
            PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(i);
        maps.RequestCreateNewMap(CMapGameMode.SinglePlay);
        Assert.That(Alert!.alertText.Text, Does.Contain($"for {price} points? You have {price}."));
        Assert.That(Sent, Is.EqualTo(new[] { """2200{"0":0}""" }));
    }

    [GameTest]
    [TestCase(0, false, "This is free the first time")]
    [TestCase(1, false, "and you don't have that many")]
    [TestCase(1, true, "Change it for {0} coins?")]
    public void The_first_change_of_what_is_said_about_a_map_is_free(int changes, bool isRich, string question)
    {
        var price = CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: true);
        // One coin short is the closest miss. In the free case he is short as well, which shows
        // that his purse is not looked at the first time.
        Begin(coins: isRich ? price : price - 1);
        PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(1000).modify_count = changes;
        maps.RequestUpdateMapBaseInfo(1000, new() { ["map_title"] = "Away" });
        Assert.That(Alert!.alertText.Text, Does.Contain(string.Format(question, price)));
        Alert.OnConfirmButtonClick();
        // Confirming sends nothing only where a price is due and he can't pay it. The new title
        // travels as JSON inside a JSON string, hence the escaped quotes.
        Assert.That(Sent, Is.EqualTo(changes > 0 && !isRich ? [] : new[] { """2206{"0":1000,"1":"{\"map_title\":\"Away\"}"}""" }));
    }

    /// <summary>One with faults may be kept: there the server looks into his purse first.</summary>
    [GameTest]
    [TestCase(32, "upload_map_insufficient_coins"), TestCase(1, "map_upload_error")]
    public void Who_cannot_pay_for_a_map_with_faults_reads_what_it_costs(int code, string key)
    {
        Begin(coins: 1);
        maps.RequestUploadMap(1000, JsonValue.From(new CMapContent { map_id = 1000, data = MapDrawing.Read("SinglePlay\nE#X").data }).ToJson());
        Alert!.OnConfirmButtonClick();
        // The doubled braces put the code in, so 32 arrives as {"0":32}. The alert is read anew
        // afterwards, since the answer replaces the question that was just confirmed.
        client.Line.Receive(Msg.CMAP_UPLOAD_MAP_DATA, $$"""{"0":{{code}}}""");
        Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get(key, CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false))));
    }

    [GameTest]
    public void On_a_friends_server_his_favourites_are_other_maps()
    {
        // Put into the static store before Begin, as if left over from home. Map 1000 must still
        // be asked for, though an entry with that number was known.
        NetCMapModule.dicFavosMapInfo[1000] = new() { map_id = 1000, map_title = "At home" };
        Begin();
        PlayerData.Singleton.FindOrAdd<Cmap_favosDataClass>(1000);
        NetCMapModule.CheckAndRequestFavoeInfo();
        Assert.That(Sent, Is.EqualTo(new[] { """2270{"0":"[1000]"}""" }));
    }

    /// <summary>
    /// The answers fail one stage after another: an error code, no maps, null for the list, for the
    /// whole answer or for the one map, bounds far too large, and at last a map that can be read
    /// but has a fault at its entrance. In each case the player gets a message and no run is set.
    /// </summary>
    [GameTest]
    [TestCase("""{"err":60,"saMode":0,"dicMaps":{}}""", "daily_request_limit_exceeded")]
    [TestCase("""{"err":0,"saMode":0,"dicMaps":{}}""", "failed_to_get_map")]
    [TestCase("""{"err":0,"dicMaps":null}""", "failed_to_get_map")]
    [TestCase("null", "failed_to_get_map")]
    [TestCase("""{"err":0,"dicMaps":{"7":null}}""", "failed_to_get_map")]
    [TestCase("""{"err":0,"dicMaps":{"7":{"map_id":7,"data":{"boundXY":{"x":9000,"z":9000}}}}}""", "failed_to_get_map")]
    [TestCase("""{"err":0,"dicMaps":{"7":{"data":{"boundXY":{"x":3,"z":1},"data":{"2":"0"}}}}}""", "cmap_fault_entrance", TestName = "Nobody_could_come_onto_it")]
    public void Without_a_map_nobody_leaves_home(string answer, string key)
    {
        Begin();
        maps.RequestPlaySAMapTask();
        client.Line.Receive(Msg.CMAP_PL_REQUEST_BATTLE_TASK, answer);
        Assert.That((Alert!.alertText.Text, CMapCenter.CurrentSAMapDic), Is.EqualTo((Localization.Get(key), (object?)null)));
    }

    [GameTest]
    public void The_maps_of_a_run_come_in_the_order_of_the_answer()
    {
        Begin();
        maps.RequestPlayByMapCode(" jqg ");
        // Deliberately unsorted: by size they would be 3, 1002, 1007, so a store that sorts its
        // keys would fail here.
        int[] numbers = [1007, 3, 1002];
        var response = new CMapBattleResponse
        {
            dicMaps = new(from id in numbers
                          select KeyValuePair.Create(id, new CMapContent { map_id = id, data = MapDrawing.Read("SinglePlay\nE#X").data })),
        };
        client.Line.Receive(Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE, JsonValue.From(response).ToJson());
        Assert.That((CMapCenter.CurrentSAMapDic!.Keys, CMapCenter.SABattleMode, CMapCenter.CurrentGameSceneMode),
            Is.EqualTo((numbers, false, CMapGameSceneMode.BattleMode)).UsingPropertiesComparer());
    }

    /// <summary>He builds meanwhile, and would find himself on a run at his own exit.</summary>
    [GameTest]
    public void A_run_that_comes_when_he_has_left_home_changes_nothing()
    {
        Begin();
        maps.RequestPlayByMapCode("JQG");
        Scene.Load("ConstructDesignScene");
        // Gives the design scene time to start, so that the answer finds the player there and not
        // at home.
        Frames(2);
        var response = new CMapBattleResponse { dicMaps = new([KeyValuePair.Create(7, new CMapContent { map_id = 7, data = MapDrawing.Read("SinglePlay\nE#X").data })]) };
        client.Line.Receive(Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE, JsonValue.From(response).ToJson());
        Assert.That((CMapCenter.CurrentGameSceneMode, CMapCenter.CurrentSAMapDic), Is.EqualTo((CMapGameSceneMode.DesignMode, (object?)null)));
    }

    /// <summary>Who writes a long line does not want to write it again because of one word.</summary>
    [GameTest]
    [TestCase("""{"0":61,"1":false,"2":"Mind the ***"}""")]
    [TestCase("""{"0":3,"1":false,"2":""}""")]
    public void Words_that_cannot_stand_on_a_billboard_can_be_changed(string answer)
    {
        var board = OpenBoard();
        Write("Mind the gap");
        client.Line.Receive(Msg.CMAP_BUILD_CHECK_STRING_LEGAL, answer);
        Alert!.OnConfirmButtonClick();
        // After the refusal the editor is open with the words as he typed them, not with the
        // server's version, and the billboard is still empty.
        Assert.That((TextModifyView.Instance!.Object.IsActive, TextModifyView.Instance.textInput.Text, board.content), Is.EqualTo((true, "Mind the gap", "")));
        Write("Mind the step");
        client.Line.Receive(Msg.CMAP_BUILD_CHECK_STRING_LEGAL, """{"0":0,"1":true,"2":"Mind the step"}""");
        Assert.That(board.content, Is.EqualTo("Mind the step"));
    }

    [GameTest]
    public void Without_a_line_a_billboard_says_the_same_as_with_one()
    {
        var board = OpenBoard();
        Write("Mind the gap ");
        // Cut while the check is still under way. The words are then taken without an answer, and
        // the blank at the end is dropped all the same.
        client.Line.Disconnect();
        Frames(2);
        Assert.That(board.content, Is.EqualTo("Mind the gap"));
    }

    /// <summary>
    /// Begin comes before the scene is loaded, and the network object goes on working in it:
    /// answers still reach the board. The editor is open on return, which Write needs.
    /// </summary>
    Construct_BulletinBoard OpenBoard()
    {
        Begin();
        Scene.Load("ConstructDesignScene");
        Frames(2);
        var board = Template.Make("Construct/4").Get<Construct_BulletinBoard>();
        board.OpenEdit();
        return board;
    }

    static void Write(string text)
    {
        TextModifyView.Instance!.textInput.Text = text;
        TextModifyView.Instance.OnConfirmButtonClick();
    }

    /// <summary>Somebody waits for it at the end of his run.</summary>
    [GameTest]
    public void A_report_hears_whether_it_counts_also_when_the_line_breaks()
    {
        Begin();
        // The first report is answered before the second is sent, so the journal "True False" also
        // shows that the broken line calls only the one still waiting and not the first again.
        maps.RequestFinishPlaySAMapTask(new(), static counts => Probe.Write($"{counts}"));
        client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, """{"0":0}""");
        maps.RequestFinishPlaySAMapTask(new(), static counts => Probe.Write($"{counts}"));
        client.Line.Disconnect();
        Frames(2);
        AssertJournal("True False");
    }
}
