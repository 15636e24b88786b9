/*
 * Covers the workshop page with its ranked maps and favourites, the run of the day and the entry
 * of map codes. Open loads the page with the gallery's own data and no network; tests that need a
 * server then place a memory client with the map module, feed it answers through
 * client.Line.Receive and read requests from client.Line.Sent. Ranks and the chosen rank type are
 * static and outlive a scene, which one test relies on when it opens the page twice.
 */
using Game.Data.Workshop;
using Game.Garage.Maps;
using Game.Net;
using Game.Net.Despatch;
using Game.Workshop.Talk;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>Where the player finds the maps of others.</summary>
public sealed class RankFavoTests
{
    /// <summary>
    /// Sorted by DataIndex, because the order in which the scene finds the cells need not be the
    /// order in which the list shows them.
    /// </summary>
    static T[] Cells<T>() where T : BaseCMapFavoRankCell => [.. Scene.FindAll<T>().OrderBy(static cell => cell.DataIndex)];

    static string Count => ((UiObject)Scene.FindNamed("favourites")!.Find("count")!).Get<Label>().Text;

    static void Open()
    {
        Scene.Load("Gallery/Home/CMapHome_UIRankFavoController");
        Frames(60);
    }

    /// <summary>
    /// The share is cut, not rounded: 2 of 3 is 66.7 and gives 66. A map that nobody has played
    /// gives 100, so there is no division by zero.
    /// </summary>
    [GameTest]
    [TestCase(3, 1, 33), TestCase(0, 0, 100), TestCase(7, 7, 100), TestCase(3, 2, 66)]
    public void The_pass_rate_is_whole_percent(int plays, int finishes, int rate) =>
        Assert.That(CMapHome_UIRankCell.PassRateOf(new() { play_count = plays, finish_count = finishes }), Is.EqualTo(rate));

    [GameTest]
    public void Ranks_show_what_the_server_has_sent_and_the_first_three_wear_ribbons()
    {
        Open();
        // Keeps hold of the dictionary that the page has started with, as the static field is
        // replaced further down.
        var maps = NetCMapModule.dicRankInfo;
        string First() => Cells<CMapHome_UIRankCell>()[0].mapTitle.Text;
        Assert.That(Cells<CMapHome_UIRankCell>().Take(4).Select(static cell => (cell.rankID.Text, cell.Ribbon.IsEnabled)),
            Is.EqualTo(new[] { ("#1", true), ("#2", true), ("#3", true), ("#4", false) }));
        Assert.That(First(), Is.EqualTo(maps[CMapRankType.NewMap][0].map_title));
        UiPlay.Click(Scene.FindAll<CmapHome_UIRankTypeButton>().Find(static key => key.rankType == CMapRankType.MostPlayed)!);
        Frames(2);
        Assert.That(First(), Is.EqualTo(maps[CMapRankType.MostPlayed][0].map_title));
        // Loads the scene anew. The chosen type must survive this, so the list opens with the most
        // played maps and not with the new ones it showed at first.
        Open();
        Assert.That((First(), CmapHome_UIRankTypeButton.SelectedButton!.rankType),
            Is.EqualTo((maps[CMapRankType.MostPlayed][0].map_title, CMapRankType.MostPlayed)), "he looks at these, wherever he has been");
        // A dictionary without any entry: a rank type that is missing must be taken as an empty
        // list and bring up the "nothing" note.
        NetCMapModule.dicRankInfo = new Dictionary<CMapRankType, List<CmapRankAndFavoData>>();
        CMapHome_UIRankFavoController.Singleton!.OnClickRankType(CMapRankType.NewMap);
        Frames(2);
        Assert.That((Cells<CMapHome_UIRankCell>().Length, Scene.FindNamed("ranks")!.Find("list/nothing")!.IsActive), Is.EqualTo((0, true)));
    }

    /// <summary>A friend says that he has just built one, and that another one has a name now.</summary>
    [GameTest]
    public void Who_looks_at_the_maps_of_others_sees_the_newest()
    {
        Open();
        var client = new MemoryClient();
        Place(new("network") { client, new Actor(), new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        var screen = CMapHome_UIRankFavoController.Singleton!.Object;
        // The page opened before there was a network. Switching it off and on opens it again with
        // the module in place.
        screen.SetActive(false);
        screen.SetActive(true);
        // The ranks come as JSON inside a string. Single below also proves that the gallery's
        // cells have gone and were not merely joined by the new one.
        client.Line.Receive(Msg.CMAP_PL_REQUEST_RANK, """{"0":"{\"NewMap\":[{\"map_id\":2000,\"map_title\":\"Attic\"}]}"}""");
        Frames(2);
        Assert.That(Cells<CMapHome_UIRankCell>().Single().mapTitle.Text, Is.EqualTo("Attic"));

        var kept = Cells<CMapHome_UIFavoCell>()[0];
        // The answer carries the id of a cell already on the page, so that very cell has to take
        // the new title.
        client.Line.Receive(Msg.CMAP_PL_REQUEST_GET_FAVORITE, JsonValue.Parse($$"""{"0":"[{\"map_id\":{{kept.mapID}},\"map_title\":\"Bridge\"}]"}""").ToJson());
        Frames(2);
        Assert.That(kept.mapTitle.Text, Is.EqualTo("Bridge"));
    }

    [GameTest]
    public void A_click_on_a_map_offers_to_play_it_in_the_words_of_who_has_built_it()
    {
        Open();
        UiPlay.Click(Cells<CMapHome_UIRankCell>()[3].Key);
        var alert = AlertView.instance!;
        // The title of this fourth map holds a colour tag and a placeholder. Both must come
        // through as they were written, so the alert shows its text as plain.
        Assert.That((alert.alertText.Text, alert.alertText.IsPlain), Is.EqualTo((Localization.Get("challenge_map_prompt", "<color=red>{0}"), true)));
        AlertView.ShowAlertView("<color=red>!</color>");
        // The same alert object serves the next message, so plainness has to be taken back or the
        // program's own colours would show as tags.
        Assert.That(alert.alertText.IsPlain, Is.False);
    }

    [GameTest]
    public void The_run_of_the_day_counts_to_three_and_then_has_a_gift()
    {
        Scene.Load("Gallery/Home/CMapHome_UIRankFavoController-Champion");
        Frames(60);
        var key = Scene.Find<CMapSABattleButton>()!;
        // Below three plays the key shows the count and a dot, as in "(2/3)". At three it offers
        // the gift, and once one gift is counted it says that the mission is complete; the dot is
        // off in both cases.
        foreach (var (plays, gifts, words, hasDot) in new[] { (0, 0, "(0/3)", true), (2, 0, "(2/3)", true), (3, 0, Localization.Get("click_to_claim"), false),
            (3, 1, Localization.Get("mission_complete"), false) })
        {
            PlayerData.Singleton.ReceiveChangeJdata(new() { [nameof(PlayerDataClass.cmap_play_count_today)] = plays, [nameof(PlayerDataClass.cmap_daily_gift_count)] = gifts });
            Assert.That((key.Words.Text, key.redDot.IsSwitchedOn), Is.EqualTo((plays < 3 ? $"{Localization.Get("workshop_run_words")} {words}" : words, hasDot)));
            Assert.That(Scene.FindAll<GiftJump>(), Has.Count.EqualTo(gifts), "he sees it come when he takes it");
        }
        AlertView.ShowAlertView("Coins");
        key.OnClick();
        Frames(150);
        // The click came right after the gift was taken, so it must be dropped; otherwise the
        // challenge prompt would replace the text about the gift. After the 150 frames the same
        // click counts again.
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo("Coins"), "he has clicked twice for the gift, and reads what was in it");
        key.OnClick();
        Assert.That(AlertView.instance.alertText.Text, Does.StartWith(Localization.Get("build_workshop_note_and_challenge_prompt")));
        Assert.That(AlertView.instance.alertText.Text, Does.EndWith(Localization.Get("workshop_run_not_counted")), "there is no game server that could pay him");
    }

    /// <summary>They are orders of those who look after all maps.</summary>
    [GameTest]
    public void Nobody_else_may_write_spaces_where_a_code_belongs()
    {
        Open();
        // A lone space raises no alert, while a space within other text is answered with the rule
        // about codes.
        foreach (var (text, answer) in new[] { (" ", ""), ("lock JQG", Localization.Get("map_code_no_spaces")) })
        {
            UiPlay.Click(Scene.Find<CMapPlayMapCodeButton>()!);
            TextModifyView.Instance!.textInput.Text = text;
            TextModifyView.Instance.OnConfirmButtonClick();
            Assert.That(AlertView.IsShown ? AlertView.instance!.alertText.Text : "", Is.EqualTo(answer));
            Frames(40);
        }
    }

    [GameTest]
    public void Whoever_mistypes_a_code_reads_so_and_goes_on_writing()
    {
        Open();
        var client = new MemoryClient();
        Place(new("network") { client, new Actor(), new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        UiPlay.Click(Scene.Find<CMapPlayMapCodeButton>()!);
        Frames(60);
        TextModifyView.Instance!.textInput.Text = "JQH";
        TextModifyView.Instance.OnConfirmButtonClick();
        // The server knows no such map: an error and an empty list. The text must outlast the
        // alert, so that one letter can be mended instead of all being typed again.
        client.Line.Receive(Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE, """{"err":60,"dicMaps":{}}""");
        Frames(60);
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("map_not_found")));
        AlertView.instance.OnConfirmButtonClick();
        Frames(60);
        Assert.That((TextModifyView.Instance.textInput.IsFocused, TextModifyView.Instance.textInput.Text), Is.EqualTo((true, "JQH")));
    }

    [GameTest]
    public void A_favourite_that_is_not_public_any_more_has_its_code_and_can_be_removed()
    {
        Open();
        // This favourite has no map data to go with it, so its code, worked out from the id,
        // stands in for the title and the author stays empty.
        var lost = Cells<CMapHome_UIFavoCell>().Single(static cell => cell.mapID == 99999);
        Assert.That((lost.mapTitle.Text, lost.mapAuthor.Text, lost.mapCode.Text, Count), Is.EqualTo((lost.mapCode.Text, "", CMapCommon.MapCode_IntToCode(99999), "4/20")));
        lost.OnPointerClick();
        Assert.That(AlertView.instance!.alertText.Text, Does.Contain(lost.mapCode.Text));
        // The keys are copied to an array first, because each removal changes the favourites while
        // the loop is still running.
        foreach (var id in PlayerData.Singleton.GetAllCmap_favosData().Keys.ToArray())
            PlayerData.Singleton.ReceiveRemoveJdata(JsonValue.Parse($"{{\"cmap_favos\":[{id}]}}"));
        Frames(2);
        Assert.That((Cells<CMapHome_UIFavoCell>().Length, Count), Is.EqualTo((0, "0/20")));
    }

    [GameTest]
    public void A_double_click_on_the_bin_takes_away_one_favourite([Values] bool isAnswered)
    {
        Open();
        var client = new MemoryClient();
        Place(new("network") { client, new Actor(), new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        var first = Cells<CMapHome_UIFavoCell>()[0];
        var (bin, map) = (first.Object.FindNamed("remove")!.Get<Button>(), first.mapID);
        // A function and not a stored list, so each call reads the line as it is by then. The
        // filter leaves out whatever else the page may request.
        IEnumerable<string> Sent() => client.Line.Sent.Where(static text => text.StartsWith("2272", StringComparison.Ordinal));
        UiPlay.Click(bin);
        // When the answer comes between the two clicks, the favourite has gone and the same bin
        // may already belong to the next one. The second click must be dropped in this case too,
        // or it would remove a map he never chose.
        if (isAnswered)
        {
            PlayerData.Singleton.ReceiveRemoveJdata(JsonValue.Parse($$"""{"cmap_favos":[{{map}}]}"""));
            client.Line.Receive(Msg.CMAP_PL_REQUEST_REMOVE_FAVORITE, """{"0":0}""");
            Frames(2);
        }
        UiPlay.Click(bin);
        Assert.That(Sent(), Is.EqualTo(new[] { $$"""2272{"0":{{map}}}""" }));
        Frames(Second);
        if (isAnswered)
            UiPlay.Click(bin);
        // The unanswered case makes no third click, so its count stays at 1. In the answered case
        // the click after the pause adds the second request.
        Assert.That(Sent().Count(), Is.EqualTo(isAnswered ? 2 : 1), "a moment later he means the next one");
    }
}
