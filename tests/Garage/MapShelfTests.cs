/*
 * Plays the shelf of own maps with clicks, keys and drags, while a MemoryClient stands in for the
 * line to the server. Begin loads the scene, sets up the network objects and the player, and
 * empties the list of sent messages, so it has to run before the helpers that look for the shelf.
 * After that Tell plays the server's changes to the player's data, client.Line.Receive plays its
 * answers, and Sent shows what has gone out. The copies in LocalDBCtrl and the server's map_hash
 * decide together which map is opened, so many tests set these first.
 */
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.DevTools.Gallery;
using Game.Garage.Days.Calendar;
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Garage.Store;
using Game.Net;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Workshop.Talk;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The shelf with the maps that the player builds, and all that can be done with them there.</summary>
public sealed class MapShelfTests
{
    /// <summary>
    /// Tests that need several maps count on from here, up to 1007.
    /// </summary>
    const int Id = 1000;

    /// <summary>
    /// The test holds the client and the entrance itself, so that it can read what was sent, put
    /// answers in and play a new login.
    /// </summary>
    readonly MemoryClient client = new();
    readonly Entrance entrance = new();

    static CMapHome_UIController Shelf => CMapHome_UIController.Singleton!;
    /// <summary>
    /// An alert that is hidden counts as none, so an empty string means that no question is open.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";
    static Button Edit => Key("edit");
    static Button Upload => Key("upload");

    /// <summary>What has been sent about own maps.</summary>
    IEnumerable<string> Sent => client.Line.Sent.Where(static text => text.StartsWith("220", StringComparison.Ordinal) || text.StartsWith("223", StringComparison.Ordinal));

    /// <summary>
    /// A test that expects a key to be absent asks FindNamed itself, as a missing name is not
    /// provided for here.
    /// </summary>
    static Button Key(string name) => Shelf.Object.FindNamed(name)!.FindBelow<Button>()!;

    /// <summary>
    /// Looks the box up anew at each call. Single throws if the map has no box or more than one.
    /// </summary>
    static CMapHome_UICell CellOf(int map) => Shelf.Object.FindAllBelow<CMapHome_UICell>().Single(cell => cell.mapId == map);

    /// <summary>
    /// With local: true this is the copy he builds on, with local: false the one that this device
    /// has last sent or fetched. The tests take an empty string for no copy.
    /// </summary>
    static string Copy(int map, bool local) => LocalDBCtrl.GetString(CMapCenter.GetMapKeyName(map, local));

    /// <summary>
    /// Writes only the stored copy. A test in which the server knows the same map has to give its
    /// hash through Begin or Tell as well.
    /// </summary>
    static void Keep(string text, bool local) => LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(Id, local), text);

    /// <summary>
    /// Turns a drawing such as "SinglePlay\nE#X", with the game mode in its first line, into the
    /// JSON of a map with the given id. Hashes and stored copies are compared with this text as a
    /// whole, so two drawings that differ by one # stand for two versions of a map.
    /// </summary>
    static string MapOf(string drawing, int id = Id) => (MapDrawing.Read(drawing).data with { mapID = id }).ToJson();

    /// <param name="map">What the game server says about the player's only map, such as <c>"open_state":1</c>; nothing if he has none.</param>
    void Begin(string map = "", int coins = 5000)
    {
        // The tests compare English words, such as "Price: ", so the language is set before
        // anything is shown.
        Localization.language = "English";
        Scene.Load("Gallery/Home/CMapHome_UIController");
        Frames(40);
        Place(new("network")
        {
            new VNetworkManager { client = client, loginModule = entrance },
            new Actor(),
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            new NetCMapModule(),
            new NetCMapReviewModule(),
        });
        // The coins come back in what the alerts say, such as "You have 5000.", and one test sets
        // them just below a price.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = coins, ["exp"] = 10_000_000 });
        // No text means no map. Tell would add one even so, and its JSON would end in a comma with
        // nothing after it.
        if (map != "")
            Tell(map);
        // What setting up may have sent is dropped, because the tests compare Sent with exact
        // lists.
        client.Line.Sent.Clear();
    }

    /// <summary>
    /// Gives map 1000 new columns as the server would. The first call adds the record and later
    /// ones change it: the text "like_count":7 becomes {"map_id":1000, "like_count":7}, and a test
    /// names only the columns that it cares about.
    /// </summary>
    static void Tell(string map)
    {
        var (player, columns) = (PlayerData.Singleton, JsonValue.Parse($$"""{"map_id":{{Id}}, {{map}} }"""));
        // A new record goes in with its columns as JSON text, a change to a known one with its
        // columns as an object.
        if (player.IfCmap_infoContainsData(Id))
            player.ReceiveChangeJdata(new() { [S.cmap_info] = new JsonValue { [$"{Id}"] = columns } });
        else
            player.ReceiveAddJdata(new() { [S.cmap_info] = new JsonValue { [$"{Id}"] = columns.ToJson() } });
        // The shelf gets two frames to take the change in before a test looks at it.
        Frames(2);
    }

    /// <summary>
    /// Makes a map the current one. A click on the map that is current already would open its
    /// settings, so in that case it does not click.
    /// </summary>
    static void Choose(int map)
    {
        if (CMapCenter.CurrentDesignMapID != map)
            UiPlay.Click(CellOf(map));
        Frames(2);
    }

    /// <summary>A second click on his map.</summary>
    static void OpenSettings()
    {
        // After this the map is surely the current one, so the next click counts as the second,
        // whichever map was chosen before.
        Choose(Id);
        UiPlay.Click(CellOf(Id));
        Frames(30);
    }

    /// <summary>
    /// Calls the alert's own handlers instead of clicking at its keys. Then it waits, so that Alert
    /// shows what follows the answer and not the question before it.
    /// </summary>
    static void Answer(bool isYes)
    {
        if (isYes)
            AlertView.instance!.OnConfirmButtonClick();
        else
            AlertView.instance!.OnCancelButtonClick();
        Frames(30);
    }

    /// <summary>
    /// Each case gives map_mode, open_state, the names of both keys and whether the second one can
    /// be used. In state 3 the mode decides: with 0 the map is live and the key is dead, with 2 it
    /// can be edited again.
    /// </summary>
    [GameTest]
    [TestCase(0, 0, "edit", "submit_for_review", true)]
    [TestCase(0, 1, "edit", "cancel_review", true)]
    [TestCase(0, 2, "edit", "continue_editing", true)]
    [TestCase(0, 3, "playtest", "live_online", false)]
    [TestCase(2, 3, "playtest", "edit_again", true)]
    [TestCase(0, 4, "playtest", "published_and_locked", false)]
    public void Two_keys_say_what_can_be_done_with_a_map(int mode, int state, string edit, string upload, bool isUsable)
    {
        Begin($$""" "map_mode":{{mode}},"map_hash":"x","open_state":{{state}} """);
        Choose(Id);
        Assert.That((Edit.Key, Upload.Key, Upload.IsUsable), Is.EqualTo((edit, upload, isUsable)));
    }

    [GameTest]
    public void Who_begins_a_new_map_builds_there_at_once()
    {
        Begin();
        UiPlay.Click(Shelf.Object.FindAllBelow<CMapHome_UICell>().First(static cell => cell.isAddBtn));
        Frames(30);
        Answer(isYes: true);
        // After his yes one order has gone out, but the map is not there yet, so the practice map
        // is still the current one.
        Assert.That((Sent.Single(), CMapCenter.CurrentDesignMapID), Is.EqualTo(("""2200{"0":0}""", CMapCenter.PracticeMap)));
        // Map 1000 is unknown until now, so Tell adds it, and the shelf has to choose it without a
        // click.
        Tell(""" "map_mode":0 """);
        Assert.That(Shelf.CurrentSelectedCell!.mapId, Is.EqualTo(Id));
        Choose(CMapCenter.PracticeMap);
        // The same map only changes this time, which must not pull him away from the practice map.
        Tell(""" "like_count":1 """);
        Assert.That(CMapCenter.CurrentDesignMapID, Is.EqualTo(CMapCenter.PracticeMap), "it is new only once");
        Choose(Id);
        // The map's data has come already. The answer to the order itself comes last and leads
        // into the editor.
        client.Line.Receive(Msg.CMAP_CREATE_NEW_MAP, """{"0":0}""");
        Visitor.Until(static () => Scene.Active.Name == "ConstructDesignScene", "the editor");
        Assert.That(CMapCenter.CurrentDesignMapID, Is.EqualTo(Id));
    }

    [GameTest]
    public void Who_takes_a_maps_name_away_writes_another_one()
    {
        Begin(""" "map_title":"Attic" """);
        OpenSettings();
        // The name field takes the keys as soon as the window is open, and what is written
        // replaces "Attic". A single blank counts as no name, so Enter must neither close the
        // window nor send anything.
        UiPlay.Write(" ");
        UiPlay.Strike(Engine.Input.Key.Enter);
        Frames(30);
        Assert.That((Scene.Find<PropertyEditView>()?.Object.IsActive, Toast.instance!.contentText!.Text, Sent.Count()),
            Is.EqualTo((true, Localization.Get("map_name_empty"), 0)));
    }

    [GameTest]
    public void Who_thinks_better_of_a_change_finds_what_he_has_typed()
    {
        Begin(""" "map_title":"Attic" """);
        OpenSettings();
        UiPlay.Write("Cellar");
        // After the first Enter he says no, after the second yes. Nothing is typed in between, so
        // "Cellar" can only be sent if the window has kept it.
        foreach (var isYes in new[] { false, true })
        {
            UiPlay.Strike(Engine.Input.Key.Enter);
            Frames(30);
            Answer(isYes);
        }
        Assert.That(Sent, Is.EqualTo(new[] { """2206{"0":1000,"1":"{\"map_title\":\"Cellar\"}"}""" }));
    }

    [GameTest]
    public void Whose_name_for_a_map_is_refused_finds_what_he_has_typed()
    {
        Begin(""" "map_title":"Attic" """);
        OpenSettings();
        UiPlay.Write("Cellar");
        UiPlay.Strike(Engine.Input.Key.Enter);
        Frames(30);
        Answer(isYes: true);
        // The answer carries the code 21 and another spelling, "C*r". The window has to come back
        // with "Cellar" and not with that.
        client.Line.Receive(Msg.CMAP_UPDATE_MAP_BASE_INFO, """{"0":21,"1":"C*r"}""");
        Frames(30);
        // Confirms the alert about the refusal, after which the editor must be in view again.
        Answer(isYes: true);
        var editor = Scene.Find<PropertyEditView>();
        Assert.That((editor?.Object.IsActive, editor?.cells[0].inputField_string.Text), Is.EqualTo((true, "Cellar")));
    }

    [GameTest]
    public void A_click_beside_the_window_does_not_take_away_the_name_that_he_writes()
    {
        Begin(""" "map_title":"Attic" """);
        OpenSettings();
        UiPlay.Write("Cellar");
        // With a single point the drag is a press and a release at the same place, here in a
        // corner beside the window.
        UiPlay.Drag(new Vector2(20, 20));
        Frames(30);
        var editor = Scene.Find<PropertyEditView>();
        Assert.That((editor?.Object.IsActive, editor?.cells[0].inputField_string.Text), Is.EqualTo((true, "Cellar")));
    }

    [GameTest]
    public void A_second_click_opens_what_is_said_about_a_map_and_only_changes_are_sent()
    {
        Begin(""" "map_title":"Attic" """);
        Choose(Id);
        // The first click has only chosen the map.
        Assert.That(Scene.FindAll<PropertyEditView>(), Is.Empty);
        UiPlay.Click(CellOf(Id));
        Frames(30);
        var editor = Scene.Find<PropertyEditView>()!;
        Assert.That(editor.cells.Select(static cell => cell.title.Text), Is.EqualTo(new[] { "Name", "Kind", "Made for this tank" }));
        // Nothing was changed, so there must be neither a question nor a message.
        editor.OnConfirmButtonClick();
        Frames(30);
        Assert.That((Alert, Sent), Is.EqualTo(("", Array.Empty<string>())).UsingPropertiesComparer());
        // Opens the same window once more, so the editor found above can still be used.
        UiPlay.Click(CellOf(Id));
        Frames(30);
        // Index 1 in the third list becomes "limit_type":1. The name and the kind are as before
        // and stay out of the message.
        editor.cells[2].dropDown_list.Index = 1;
        editor.OnConfirmButtonClick();
        Frames(30);
        Answer(isYes: true);
        Assert.That(Sent, Is.EqualTo(new[] { """2206{"0":1000,"1":"{\"limit_type\":1}"}""" }));
    }

    [GameTest]
    public void Who_clicks_at_his_map_again_writes_a_name_that_the_server_takes_and_Enter_is_enough()
    {
        Begin(""" "map_title":"Attic" """);
        OpenSettings();
        // These are 24 characters and 20 of them arrive, as "Cellar with a longer": the name is
        // cut before it is sent.
        UiPlay.Write("Cellar with a longer one");
        UiPlay.Strike(Engine.Input.Key.Enter);
        Frames(30);
        Answer(isYes: true);
        Assert.That(Sent, Is.EqualTo(new[] { """2206{"0":1000,"1":"{\"map_title\":\"Cellar with a longer\"}"}""" }));
    }

    [GameTest]
    public void A_map_under_review_has_no_settings()
    {
        Begin(""" "open_state":1 """);
        OpenSettings();
        Assert.That(Scene.FindAll<PropertyEditView>(), Is.Empty);
        // The key can still be pressed, but it explains why instead of opening the editor.
        Edit.Click();
        Assert.That(Alert, Is.EqualTo(Localization.Get("map_submitted_cannot_modify")));
    }

    [GameTest]
    public void Whoever_hands_a_map_in_drives_on_it_first_and_on_another_device_that_is_fetched_before()
    {
        // The way has five steps, each begun by the one before: 2205 fetches the map, the missing
        // name is asked for, 2206 sends it, the price is confirmed, and the run through the map
        // begins.
        var map = MapOf("SinglePlay\nE#X");
        // The server's hash stands for a map of which this device has no copy, so it has to be
        // fetched before he can drive on it.
        Begin($$""" "map_title":"","map_hash":"{{STool.GetMD5(map)}}" """);
        Choose(Id);
        Upload.Click();
        Assert.That(Sent, Is.EqualTo(new[] { """2205{"0":1000}""" }));
        client.Line.Sent.Clear();
        client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, new JsonValue { ["0"] = 0, ["1"] = Id, ["2"] = map }.ToJson());
        Frames(30);
        // The settings have opened by themselves with the reason, so the next lines can type the
        // name without a click.
        Assert.That(Toast.instance!.contentText!.Text, Is.EqualTo(Localization.Get("map_name_empty")));
        UiPlay.Write("Attic");
        UiPlay.Strike(Engine.Input.Key.Enter);
        Frames(30);
        Answer(isYes: true);
        Assert.That(Sent, Is.EqualTo(new[] { """2206{"0":1000,"1":"{\"map_title\":\"Attic\"}"}""" }));
        // The data with the new name comes before the answer to 2206. At that answer the handing
        // in goes on by itself to the question about the price.
        Tell(""" "map_title":"Attic" """);
        client.Line.Receive(Msg.CMAP_UPDATE_MAP_BASE_INFO, """{"0":0,"1":""}""");
        Frames(2);
        Assert.That(Alert, Does.StartWith($"Price: {Price.OfMaps.cost_request_review} Coins. You have 5000."));
        Answer(isYes: true);
        // The fetched map is now the copy for local: false, and the run uses the mode for his own
        // review.
        Assert.That((CMapCenter.CurrentGameSceneMode, Copy(Id, local: false)), Is.EqualTo((CMapGameSceneMode.SelfReviewMode, map)));
        Visitor.Until(static () => Scene.Active.Name == "ConstructGameScene", "the map");
    }

    /// <summary>He has said no at the end of his run, or the line broke. What others would play now he has to win on anew.</summary>
    [GameTest]
    public void Who_has_finished_his_map_hands_it_in_without_another_run_until_he_changes_it([Values("", "map", "tank")] string change)
    {
        // Of the three cases one changes nothing, one the map itself and one only the tank that it
        // is made for.
        var (map, newer) = (MapOf("SinglePlay\nE#X"), MapOf("SinglePlay\nE##X"));
        Begin($$""" "map_title":"Attic","map_hash":"{{STool.GetMD5(map)}}" """);
        Keep(map, local: false);
        // Notes that he has got through the map as its record is now. Each change below alters
        // that record afterwards, and the note must no longer count.
        MapCopies.Pass(PlayerData.Singleton.GetOneCmap_infoData(Id));
        if (change == "map")
        {
            // The copy and the server's hash change together, so there is nothing to fetch or to
            // ask, and only the finished run is out of date.
            Keep(newer, local: false);
            Tell($""" "map_hash":"{STool.GetMD5(newer)}" """);
        }
        else if (change == "tank")
            Tell($""" "limit_type":{(int)TankType.E5} """);
        Choose(Id);
        Upload.Click();
        Assert.That(Alert, Does.StartWith("Price: ").And.EndWith(Localization.Get(change == "" ? "test_completed_submit_review" : "test_with_limited_tank_before_submit", "E1 Pip")));
        Answer(isYes: true);
        // With the note still good, his yes sends 2208 at once. After a change nothing may be sent
        // yet, as he has to drive first.
        Assert.That(Sent, Is.EqualTo(change == "" ? new[] { """2208{"0":1000,"1":0}""" } : []));
    }

    /// <summary>He would stand before a bar that never opens.</summary>
    [GameTest]
    public void Who_hands_in_a_map_on_which_nobody_could_play_reads_why()
    {
        // The drawing has no E and so no entrance, which is the fault that the alert has to name.
        var map = MapOf("SinglePlay\n##X");
        Begin($$""" "map_title":"Attic","map_hash":"{{STool.GetMD5(map)}}" """);
        Keep(map, local: false);
        Choose(Id);
        Upload.Click();
        Assert.That(Alert, Does.StartWith(Localization.Get("cannot_submit_map_issues")).And.Contain(Localization.Get("cmap_fault_entrance")));
        // His yes only closes the alert: no price and no message may follow.
        Answer(isYes: true);
        Assert.That((Alert, Sent), Is.EqualTo(("", Array.Empty<string>())).UsingPropertiesComparer());
    }

    /// <summary>
    /// A map under review and a refused one are taken back by the same message 2208, with 1 or 2 as
    /// its second value, and each has its own price. Handing in sends 0 there.
    /// </summary>
    [GameTest]
    [TestCase(1, """2208{"0":1000,"1":1}""")]
    [TestCase(2, """2208{"0":1000,"1":2}""")]
    public void A_map_can_be_taken_back(int state, string sent)
    {
        Begin($$""" "open_state":{{state}} """);
        Choose(Id);
        Upload.Click();
        Assert.That(Alert, Does.StartWith($"Price: {(state == 1 ? Price.OfMaps.cost_cancel_review : Price.OfMaps.cost_modify_after_reject)} Coins"));
        Answer(isYes: true);
        Assert.That(Sent, Is.EqualTo(new[] { sent }));
    }

    [GameTest]
    public void Who_cannot_pay_reads_what_he_lacks()
    {
        var price = Price.OfMaps.cost_modify_after_reject;
        // One coin too few is the closest case. The alert names both sums in place of the question
        // whether he wants to pay.
        Begin(""" "open_state":2 """, coins: price - 1);
        Choose(Id);
        Upload.Click();
        Assert.That(Alert, Is.EqualTo($"This costs {price} Coins, and you have {price - 1}."));
    }

    /// <param name="own">What the player builds on here.</param>
    /// <param name="known">What this device has last sent or fetched.</param>
    /// <param name="takesOther">His answer, if he is asked. Before he has given it, nothing comes: it would look as if he had seen it.</param>
    [GameTest]
    [TestCase("E#X", "E#X", null, "E##X", TestName = "Another device has built on, and this one has not")]
    [TestCase("", "", null, "E##X", TestName = "It was never opened here")]
    [TestCase("E###X", "E#X", true, "E##X", TestName = "Both have: he takes the other one")]
    [TestCase("E###X", "E#X", false, "E###X", TestName = "Both have: he keeps his own")]
    public void The_newest_map_is_opened(string own, string known, bool? takesOther, string opened)
    {
        // Three versions are compared. If the known copy differs from the server's hash, another
        // device has sent something; if his own differs from the known one, he has built here.
        // Only when both are so, as with E###X here, E#X known and E##X on the server, is he
        // asked.
        var other = MapOf("SinglePlay\nE##X");
        Begin($$""" "map_hash":"{{STool.GetMD5(other)}}" """);
        foreach (var (text, local) in new[] { (own, true), (known, false) })
            if (text != "")
                Keep(MapOf($"SinglePlay\n{text}"), local);
        Choose(Id);
        Edit.Click();
        // Without a question the request goes out at the click. With one nothing is sent before
        // his answer.
        Assert.That((Alert, Sent.Count()), Is.EqualTo(takesOther == null ? ("", 1) : (Localization.Get("map_changed_on_both"), 0)));
        if (takesOther is { } answer)
            Answer(answer);
        // This comes in each case, even after he has chosen to keep his own map, which must then
        // survive it.
        client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, new JsonValue { ["0"] = 0, ["1"] = Id, ["2"] = other }.ToJson());
        Assert.That(Copy(Id, local: true), Is.EqualTo(MapOf($"SinglePlay\n{opened}")));
        Visitor.Until(static () => Scene.Active.Name == "ConstructDesignScene", "the editor");
    }

    /// <summary>The second answer comes late, and he builds already.</summary>
    [GameTest]
    public void Two_clicks_on_Build_do_not_undo_what_he_builds()
    {
        var (other, built) = (MapOf("SinglePlay\nE##X"), MapOf("SinglePlay\nE####X"));
        Begin($$""" "map_hash":"{{STool.GetMD5(other)}}" """);
        Choose(Id);
        Edit.Click();
        Edit.Click();
        var answer = new JsonValue { ["0"] = 0, ["1"] = Id, ["2"] = other }.ToJson();
        client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, answer);
        Assert.That(Copy(Id, local: true), Is.EqualTo(other));
        Keep(built, local: true);
        // The same answer once more. His copy has changed since the first one, so it must stay as
        // he has built it.
        client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, answer);
        Assert.That(Copy(Id, local: true), Is.EqualTo(built));
    }

    /// <summary>Only what he has not built on takes the place of his own.</summary>
    [GameTest]
    public void On_another_device_the_boxes_get_their_photos_by_themselves([Values] bool hasBuilt)
    {
        var (other, own) = (MapOf("SinglePlay\nE##X"), MapOf("SinglePlay\nE####X"));
        Begin($$""" "map_hash":"{{STool.GetMD5(other)}}" """);
        if (hasBuilt)
            Keep(own, local: true);
        Assert.That(CellOf(Id).Photo, Is.Null);
        Shelf.PresentView(false);
        Frames(Second);
        // No key is pressed: coming back to the view is enough to make the shelf send for the map
        // that it lacks.
        Shelf.PresentView(true);
        Frames(2 * Second);
        // If he has built here, his own copy serves for the photo and nothing is asked for, though
        // the server's hash is another one.
        Assert.That(Sent, Is.EqualTo(hasBuilt ? [] : new[] { """2205{"0":1000}""" }));
        if (!hasBuilt)
            client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, new JsonValue { ["0"] = 0, ["1"] = Id, ["2"] = other }.ToJson());
        Assert.That((CellOf(Id).Photo != null, Copy(Id, local: true)), Is.EqualTo((true, hasBuilt ? own : other)));
    }

    /// <summary>He has built on another device meanwhile: else he would send an old map in place of that one.</summary>
    [GameTest]
    public void When_the_line_was_broken_the_shelf_shows_what_the_next_login_brings()
    {
        var (first, newer) = (MapOf("SinglePlay\nE#X"), MapOf("SinglePlay\nE##X"));
        Begin($$""" "map_hash":"{{STool.GetMD5(first)}}" """);
        Keep(first, local: false);
        Keep(MapOf("SinglePlay\nE###X"), local: true);
        Choose(Id);
        // Takes the player's data as they are and exchanges only the maps, so that the next login
        // differs in nothing but the newer hash.
        var content = PlayerData.Singleton.ToContent();
        content[S.cmap_info] = new JsonValue { [$"{Id}"] = new JsonValue { ["map_id"] = Id, ["map_hash"] = STool.GetMD5(newer) } }.ToJson();
        // The data are replaced before the login is reported. If the shelf went on with the record
        // from before, it would see only his own changes and miss that the server has a newer map.
        PlayerData.Singleton.InitByJsonString(content);
        entrance.LogIn();
        Upload.Click();
        Assert.That(Alert, Is.EqualTo(Localization.Get("map_changed_on_both")));
    }

    /// <summary>He need not wait for an answer that takes its time.</summary>
    [GameTest]
    public void The_map_that_he_has_opened_comes_though_he_looks_at_another_one_meanwhile()
    {
        var map = MapOf("PVE\n###");
        Begin($$""" "map_mode":1,"map_hash":"{{STool.GetMD5(map)}}" """);
        Choose(Id);
        Edit.Click();
        Choose(CMapCenter.PracticeMap);
        // The answer names map 1000, so that map becomes the current one again, together with its
        // mode, although he has chosen the practice map since.
        client.Line.Receive(Msg.CMAP_DOWNLOAD_MAP, new JsonValue { ["0"] = 0, ["1"] = Id, ["2"] = map }.ToJson());
        Assert.That((CMapCenter.CurrentDesignMapID, CMapCenter.CurrentDesignMapGameMode), Is.EqualTo((Id, CMapGameMode.PVE)));
    }

    [GameTest]
    public void Everybody_has_a_table_to_practise_on_and_he_is_asked_once_whether_its_things_move_into_a_new_map([Values] bool isWanted)
    {
        var practice = MapOf("SinglePlay\nE#####X", CMapCenter.PracticeMap);
        Begin();
        // Without a map of his own the practice map is chosen. It can be built on, but there is no
        // key to hand it in.
        Assert.That((Edit.IsUsable, Shelf.Object.FindNamed("upload"), CellOf(CMapCenter.PracticeMap).IsChosen), Is.EqualTo((true, (SceneObject?)null, true)));
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(CMapCenter.PracticeMap, local: true), practice);
        Tell(""" "map_title":"" """);
        Choose(Id);
        // The new map has neither a hash nor a copy here, and something stands on the practice
        // table, so he is asked whether it moves over.
        Edit.Click();
        Assert.That(Alert, Is.EqualTo(Localization.Get("practice_move_in")));
        Answer(isWanted);
        // After a no there is no copy at all, and the new map begins empty.
        Assert.That(Copy(Id, local: true), Is.EqualTo(isWanted ? MapOf("SinglePlay\nE#####X") : ""));

        LocalDBCtrl.DeleteKey(CMapCenter.GetMapKeyName(Id, local: true)); // another new one
        Scene.Load("Gallery/Home/CMapHome_UIController");
        Frames(40);
        Tell(""" "map_title":"" """);
        Choose(Id);
        // The table with six # is new to him, so the question comes. The one with five he has
        // answered for above, and that answer has to outlast both the loading of the scene and the
        // other table in between.
        foreach (var (table, question) in new[] { (MapOf("SinglePlay\nE######X", CMapCenter.PracticeMap), Localization.Get("practice_move_in")), (practice, "") })
        {
            LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(CMapCenter.PracticeMap, local: true), table);
            Edit.Click();
            Assert.That(Alert, Is.EqualTo(question), "of what he has answered he is not asked again");
            AlertView.instance!.Dismiss();
            Frames(30);
        }
    }

    [GameTest]
    public void A_map_that_was_handed_in_drives_off_once([Values(1, 3)] int state)
    {
        // The shelf has to see state 0 first, because it is the change from it that sends the
        // lorry off.
        Begin(""" "open_state":0 """);
        Tell($""" "open_state":{state} """);
        Assert.That(Scene.Find<Sending>(), Is.Not.Null);
        // He presses a key while it drives, and after six seconds it has to be gone all the same.
        Edit.Click();
        Frames((int)(6 * Second));
        Assert.That(Scene.Find<Sending>(), Is.Null);
        // The state stays as it was and only another column comes, so there must be no second
        // drive.
        Tell(""" "like_count":0 """);
        Assert.That(Scene.Find<Sending>(), Is.Null);
    }

    /// <summary>He comes from his own run through it, and has not been at home today.</summary>
    [GameTest]
    public void The_calendar_waits_until_the_lorry_has_gone_and_he_is_on_the_first_screen()
    {
        // This test needs the real home scene and not the gallery's shelf, so it logs in here and
        // does without Begin.
        HomeGallery.LogIn();
        var (player, map) = (PlayerData.Singleton.playerData!, PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(Id));
        (player.sign_month_date, player.np_gift_date) = (default, Time.Date.UtcDateTime);
        // Keeps state 0 as what he has last seen of the map. The record then goes on to review,
        // and that difference is what starts the lorry once the scene is loaded.
        new SeenMap(CMapCommon.MAP_STATE_IN_DESIGN_0, 0).Keep(map);
        map.open_state = CMapCommon.MAP_STATE_IN_REVIEW_1;
        (TankBaseSceneController.waitMode, CMapCenter.CurrentGameSceneMode) = (HomeSceneWaitMode.Workshop, CMapGameSceneMode.SelfReviewMode);
        Scene.Load("1Home");
        Visitor.Until(static () => Scene.Find<Sending>() != null, "the lorry");
        // Looks at each frame, so that a calendar that shows up only briefly is noticed as well.
        while (Scene.Find<Sending>() != null)
        {
            Assert.That(Scene.Find<CalendarView>(), Is.Null);
            Frames(1);
        }
        var screens = HomeSceneController.instance!.canvas3D;
        // He arrives on a screen behind the first one. On each screen the calendar gets a second
        // in which it must not come, and only then does he go back.
        while (screens.currentView != screens.defaultView)
        {
            Frames(Second);
            Assert.That(Scene.Find<CalendarView>(), Is.Null);
            screens.Back(closeImmediatly: false);
        }
        Visitor.Until(static () => Scene.Find<CalendarView>() != null, "the calendar");
    }

    [GameTest]
    public void A_note_says_why_a_map_was_refused([Values("", "Mind the gap!")] string words)
    {
        Begin(""" "open_state":2,"review_score":17 """);
        UiPlay.Click(CellOf(Id).Object.FindNamed("reason")!.FindBelow<Button>()!);
        Assert.That(Sent, Is.EqualTo(new[] { """2235{"0":1000}""" }));
        client.Line.Receive(Msg.CMAP_RV_GET_REJECT_EXTRA_INFO, new JsonValue { ["0"] = words }.ToJson());
        // With no words from the reviewer the second half holds for any text, so that case checks
        // only the reason made from 17.
        Assert.That(Alert, Does.StartWith(CMapCommon.RejectReasonOf(17)).And.Contain(words));
        Assert.That(AlertView.instance!.alertText.IsPlain, "he could hide some of it by signs that colour a text");
    }

    [GameTest]
    public void A_box_stands_over_its_label_whatever_shape_the_window_gets()
    {
        Begin(""" "open_state":0 """);
        foreach (var size in new Vector2[] { new(1280, 720), new(640, 480), new(1720, 720) })
        {
            Screen.Size = size;
            // Four seconds let everything come to rest in the new shape before it is measured.
            Frames(4 * Second);
            foreach (var box in Scene.FindAll<MapBox>())
            {
                // The box stands in the scene and its label on the shelf's canvas. The first is
                // projected to the screen and the second taken from its own rectangle, so that
                // both can be compared as points.
                var (foot, label) = (Camera.Main!.ToScreen(box.Object.Position), box.Cell.Rect.PointToWorld(new(0, CMapHome_UICell.Foot, 0)));
                // The gap may be one hundredth of the height: 7.2 at a height of 720, and 4.8 at
                // 480.
                Assert.That(new Vector2(foot.X - label.X, foot.Y - label.Y).Length(), Is.LessThan(size.Y / 100), $"{size}");
            }
        }
    }

    [GameTest]
    public void A_board_is_pushed_aside_and_no_box_takes_that_for_a_click()
    {
        Begin();
        // Tell knows only map 1000, so the eight records are added directly. They are more than
        // the shelf can show at once, which leaves something to push.
        foreach (var id in Enumerable.Range(Id, 8))
            PlayerData.Singleton.ReceiveAddJdata(new() { [S.cmap_info] = new JsonValue { [$"{id}"] = $$"""{"map_id":{{id}} }""" } });
        Frames(2);
        var from = UiPlay.CentreOf(CellOf(Id + 2));
        // The press begins on the box of map 1002 and ends 300 further left, so it could be
        // mistaken for a click on that box.
        UiPlay.Drag(from, from - new Vector2(60, 0), from - new Vector2(300, 0));
        // Puts the pointer into a corner, where no box should count as hovered.
        InputDevices.PointAt(new(1270, 10));
        Frames(30);
        // Less than the full 300 is asked for, since the board need not follow the pointer
        // exactly.
        Assert.That(CellOf(Id + 2).Rect.Position.X, Is.LessThan(from.X - 200));
        Assert.That((CMapCenter.CurrentDesignMapID, Scene.FindAll<CMapHome_UICell>().Count(static cell => cell.IsHovered)), Is.EqualTo((CMapCenter.PracticeMap, 0)));
    }

    [GameTest]
    public void An_arrow_leads_to_the_boxes_that_do_not_fit()
    {
        Begin();
        Assert.That(Shelf.Object.FindNamed("after"), Is.Null, "all fit");
        // Five maps are two boxes more than fit, which is where the two clicks below come from.
        foreach (var id in Enumerable.Range(Id, 5))
            PlayerData.Singleton.ReceiveAddJdata(new() { [S.cmap_info] = new JsonValue { [$"{id}"] = $$"""{"map_id":{{id}} }""" } });
        Frames(2);
        var before = CellOf(Id).Rect.Position.X;
        // Each click moves the shelf by the width of one box. After the second nothing is hidden,
        // and the arrow must be gone.
        for (var hidden = 2; hidden > 0; hidden--)
        {
            UiPlay.Click(Key("after"));
            Frames(2);
        }
        Assert.That((MathF.Round(before - CellOf(Id).Rect.Position.X), Shelf.Object.FindNamed("after")), Is.EqualTo((2 * CMapHome_UICell.Width, (SceneObject?)null)));
        PlayerData.Singleton.ReceiveAddJdata(new() { [S.cmap_info] = new JsonValue { [$"{Id + 5}"] = $$"""{"map_id":{{Id + 5}} }""" } });
        Frames(2);
        Assert.That(Shelf.Object.FindNamed("after"), Is.Not.Null, "he has begun one more");
    }

    [GameTest]
    public void Who_comes_back_from_building_sees_the_box_of_that_map()
    {
        Begin();
        foreach (var id in Enumerable.Range(Id, 8))
            PlayerData.Singleton.ReceiveAddJdata(new() { [S.cmap_info] = new JsonValue { [$"{id}"] = $$"""{"map_id":{{id}} }""" } });
        Frames(2);
        // Building takes place elsewhere, so the shelf is switched off, map 1007 made the current
        // one, and the shelf switched on again. That box lies beyond the edge at first, and the
        // shelf has to move to it.
        Shelf.Object.SetActive(false);
        CMapCenter.CurrentDesignMapID = Id + 7;
        Shelf.Object.SetActive(true);
        Frames(5);
        Assert.That(UiPlay.CentreOf(CellOf(Id + 7)).X, Is.InRange(0, Screen.Size.X));
    }

    [GameTest]
    public void Who_starts_the_game_again_finds_the_map_chosen_on_which_he_was_building()
    {
        Begin(""" "map_mode":0 """);
        Choose(Id);
        CMapCenter.CurrentDesignMapID = CMapCenter.PracticeMap; // a new program knows nothing else
        // The field above has lost his choice, so the shelf has to bring it back from what it has
        // kept when the data come.
        Shelf.OnDataChanged(JsonValue.Null);
        Assert.That(Shelf.CurrentSelectedCell!.mapId, Is.EqualTo(Id));
        // The practice map has to be remembered like any other choice, or each change of the data
        // would lead back to map 1000.
        Choose(CMapCenter.PracticeMap);
        Shelf.OnDataChanged(JsonValue.Null);
        Assert.That(Shelf.CurrentSelectedCell!.mapId, Is.EqualTo(CMapCenter.PracticeMap), "he has gone back to practise");
    }

    /// <summary>They lie far down on a shelf of the shop.</summary>
    [GameTest]
    public void Who_has_to_buy_a_kind_of_maps_first_is_led_to_it()
    {
        Begin();
        UiPlay.Click(Shelf.Object.FindAllBelow<CMapHome_UICell>().Single(static cell => cell.gameMode == CMapGameMode.PVP));
        Frames(30);
        Assert.That(Alert, Is.EqualTo(Localization.Get("cmap_build_not_bought")));
        Answer(isYes: true);
        Frames(60);
        // His yes leads to the shop and must not order a map as well. If another view is in front,
        // the cast gives null and the comparison fails.
        Assert.That((HomeSceneController.instance!.canvas3D.currentView as StoreView, Sent), Is.EqualTo((HomeScreens.Find<StoreView>(), Array.Empty<string>())));
    }

    [GameTest]
    public void New_likes_have_a_dot_until_he_looks_at_the_map([Values(0, 3)] int state)
    {
        // One finish in five runs makes the 20% that is expected below.
        Begin($""" "open_state":{state},"play_count":5,"finish_count":1,"like_count":4 """);
        // The dot's object is there even while it is switched off, so it is searched for among the
        // inactive ones too and its state is read.
        static bool HasDot() => CellOf(Id).Object.FindNamed("likes", inactive: true)!.IsActive;
        Assert.That(HasDot(), Is.False, "he sees it for the first time here");
        foreach (var likes in new[] { 7, 9 }) // the second time it is the chosen one already
        {
            Tell($""" "like_count":{likes} """);
            Assert.That((HasDot(), SeenMap.HasNews), Is.EqualTo((true, true)));
            // Clicks directly, because Choose would do nothing in the second round, when the map
            // is the current one already.
            UiPlay.Click(CellOf(Id));
            Frames(2);
            Assert.That((HasDot(), SeenMap.HasNews), Is.EqualTo((false, false)), $"{likes}");
            Assert.That(Shelf.Object.FindNamed("what")!.FindNamed("words")!.Get<Label>().Text, Does.Contain($"5 runs · 20% get through · {likes} likes"));
        }
    }
}
