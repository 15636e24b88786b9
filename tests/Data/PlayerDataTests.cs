/*
 * Exercises the PlayerData singleton through JSON messages: a login fills it, and add, change and
 * remove messages then alter it. Most tests build login content with Login or LogIn, send one
 * message and compare three views of the same state: the typed records, the JSON document in
 * MainJData and the calls that reach listeners. Listeners write to Probe, and AssertJournal
 * compares what was written since the last look. The last tests check how levels, currencies and
 * tank values are looked up by enum. State lives in the singleton and its static listeners, so the
 * order of calls within a test matters.
 */
namespace Tests.Data;

public class PlayerDataTests
{
    static PlayerData Player => PlayerData.Singleton;

    static JsonValue Json(string text) => JsonValue.Parse(text);

    /// <summary>A login as the server tells it: texts that hold JSON, the player's own first.</summary>
    static JsonValue Login(string player, params (string Table, string Records)[] things)
    {
        // Both the player and each table are stored as text, not as nested JSON, because
        // InitByJsonString parses them itself.
        var content = new JsonValue { ["player"] = player };
        // These are the tables a login carries. Leaving one out is not the same as sending an
        // empty one: without task_record the login is refused.
        string[] tables = ["tank", "tank_extra", "shell", "paint", "paint_extra", "component", "component_extra", "friend", "cmap_info", "cmap_favos",
            "player_extra", "store", "task", "task_record"];
        // For a table that was not given, FirstOrDefault returns a tuple of nulls, so Records is
        // null and the table becomes an empty object.
        foreach (var table in tables)
            content[table] = things.FirstOrDefault(thing => thing.Table == table).Records ?? "{}";
        return content;
    }

    /// <summary>
    /// The shared starting state holds details that later tests rely on: the columns "news" and
    /// "new_column", a tank 1 without levels, and paints whose records are empty so that their ids
    /// can come only from the keys.
    /// </summary>
    static void LogIn() => Player.InitByJsonString(Login("""{"id":7,"coin":100,"nickname":"Otto","news":1}""",
        ("tank", """{"1001":{"tank_id":1001,"tank_level":4,"health":12,"new_column":1},"1":{"tank_id":1}}"""), ("paint", """{"1001000":{},"1001001":{}}""")));

    static void Listen(string key) => PlayerData.AddListener(key, value => Probe.Write($"{key}={value}"));

    /// <summary>
    /// Needs a singleton that no earlier login has filled. Lookups then answer null, false or 0
    /// instead of throwing, and messages that arrive early still build up the document.
    /// </summary>
    [GameTest]
    public void Before_the_first_login_there_is_nothing()
    {
        Assert.That(new object?[] { Player.MainData, PlayerData.GetValueByKey("coin"), Player.MainJData.ToJson() }, Is.EqualTo(new[] { null, null, "{}" }));
        Assert.That((Player.IfHasTank(TankType.E1), Player.GetCurrencyCount(CurrencyType.coin), Player.GetInt("coin")), Is.EqualTo((false, 0, 0)));
        // An added record arrives as JSON text inside JSON. It is stored parsed, which is why the
        // document below shows an object and not an escaped string.
        Player.ReceiveAddJdata(Json("""{"shell":{"3001":"{\"shell_id\":3001}"}}"""));
        Player.ReceiveChangeJdata(Json("""{"coin":5}"""));
        Assert.That(Player.IfHasShell((ExplosionObjectType)3001));
        Assert.That(Player.MainJData.ToJson(), Is.EqualTo("""{"shell":{"3001":{"shell_id":3001}},"coin":5}"""));
    }

    [GameTest]
    public void A_login_replaces_everything_and_calls_no_listener()
    {
        Listen("coin");
        LogIn();
        var before = Player.GetTankData(TankType.T1);
        // The tank's player_id is 7 although its JSON has no such column: it is taken over from
        // the player's id.
        Assert.That((Player.MainData!.id, Player.MainData.nickname, before.tank_level, before.player_id), Is.EqualTo((7, "Otto", 4, 7)));
        Assert.That(Player.GetAllPaintData().Values.Select(paint => paint.paint_id), Is.EqualTo(new[] { 1001000, 1001001 }));
        // The player's columns come first, then the tables in the order of Login. Columns unknown
        // to the records, such as "news", are kept in the document.
        Assert.That(Player.MainJData.ToJson(),
            Does.StartWith("""{"id":7,"coin":100,"nickname":"Otto","news":1,"tank":{"1001":{"tank_id":1001,""").And.EndsWith("""
            "task":{},"task_record":{}}
            """));

        // The second login has no tanks, yet the record fetched before still says level 4: a login
        // puts new records in place and leaves old ones as they were for whoever holds them.
        Player.InitByJsonString(Login("""{"id":8}"""));
        Assert.That((Player.MainData.id, Player.IfHasTank(TankType.T1), before.tank_level), Is.EqualTo((8, false, 4)));
        AssertJournal("");
        // The listener added before both logins is still registered; only the logins themselves
        // were silent.
        Player.ReceiveChangeJdata(Json("""{"coin":1}"""));
        AssertJournal("coin=1");
    }

    /// <summary>
    /// The check for missing tables has to come before the first write. Otherwise the id would
    /// already be 8, or the tanks gone, when the exception is thrown.
    /// </summary>
    [GameTest]
    public void An_incomplete_login_changes_nothing()
    {
        LogIn();
        var content = Login("""{"id":8}""");
        content.Remove("task_record");
        Assert.That(() => Player.InitByJsonString(content), Throws.TypeOf<InvalidDataException>().With.Message.Contains("task_record"));
        Assert.That((Player.MainData!.id, Player.IfHasTank(TankType.T1), PlayerData.GetValueByKey("id")?.Content), Is.EqualTo((7, true, 7)));
    }

    [GameTest]
    public void Changes_reach_the_record_the_document_and_the_listeners_once()
    {
        LogIn();
        // This listener reads the tank level as well as the coins. It sees level 5 although "tank"
        // comes after "coin" in the message, so the whole message must be applied before anyone is
        // called.
        PlayerData.AddListener("coin", value => Probe.Write($"coin={value}:{Player.MainData!.coin}:{Player.GetTankData(TankType.T1).tank_level}"));
        Listen("tank");
        Listen("exp");
        Listen("season");
        Player.ReceiveChangeJdata(Json("""{"coin":120,"season":"winter","tank":{"1001":{"tank_level":5}}}"""));
        // Calls follow the order of the message, one for each key, and "exp" stays silent because
        // it was not sent. The tank is merged: only tank_level changes, while health and
        // new_column remain.
        AssertJournal("""coin=120:120:5 season=winter tank={"1001":{"tank_id":1001,"tank_level":5,"health":12,"new_column":1},"1":{"tank_id":1}}""");
        Assert.That((Player.MainData!.coin, PlayerData.GetValueByKey("coin")?.Content, Player.GetTankData(TankType.T1).health), Is.EqualTo((120, 120, 12)));
        // A change message calls its listeners even if the value is the same as before.
        Player.ReceiveChangeJdata(Json("""{"coin":120}"""));
        AssertJournal("coin=120:120:5");
    }

    /// <summary>
    /// A change never creates a record: tank 1002 and the table "unheard_of" appear neither in the
    /// records nor in the document. Tank 1 in the same table and the coins after it are still
    /// updated.
    /// </summary>
    [GameTest]
    public void A_change_of_what_the_player_does_not_have_hinders_no_other()
    {
        LogIn();
        Listen("tank");
        Listen("coin");
        Player.ReceiveChangeJdata(Json("""{"tank":{"1002":{"tank_level":5},"1":{"tank_level":2}},"unheard_of":{"1":{"a":1}},"coin":120}"""));
        Assert.That((Player.IfTankContainsData(1002), Player.GetTankData(TankType.E1).tank_level, Player.MainData!.coin), Is.EqualTo((false, 2, 120)));
        Assert.That((PlayerData.GetValueByKey("tank")!["1002"], PlayerData.GetValueByKey("unheard_of")), Is.EqualTo(((JsonValue?)null, (JsonValue?)null)));
        Assert.That(Probe.Read(), Does.StartWith("tank=").And.EndsWith("coin=120"));
    }

    /// <summary>
    /// Unlike a change, an addition replaces the whole record: tank 1001 had health 12 and now has
    /// 0, because the new text does not name it.
    /// </summary>
    [GameTest]
    public void New_things_are_added_and_replace_what_was_there()
    {
        LogIn();
        PlayerData.AddListener("tank", value => Probe.Write($"{value["1001"]}"));
        Player.ReceiveAddJdata(Json("""{"tank":{"1001":"{\"tank_id\":1001,\"tank_level\":1}","1002":"{\"tank_id\":1002}"}}"""));
        AssertJournal("""{"tank_id":1001,"tank_level":1}""");
        Assert.That((Player.GetTankData(TankType.T1).tank_level, Player.GetTankData(TankType.T1).health), Is.EqualTo((1, 0)));
        Assert.That(Player.GetOneTankData(1002).player_id, Is.EqualTo(7));
    }

    /// <summary>
    /// A removal names ids in an array for each table. Id 5 and the table "nothing" do not exist
    /// and are passed over; the second message removes nothing, but the paint listener is called
    /// again.
    /// </summary>
    [GameTest]
    public void Lost_things_are_gone_and_their_listeners_are_called_even_for_nothing()
    {
        LogIn();
        Listen("paint");
        Player.ReceiveRemoveJdata(Json("""{"paint":[1001001,5],"nothing":[1]}"""));
        AssertJournal("""paint={"1001000":{}}""");
        Assert.That((Player.IfPaintContainsData(1001000), Player.IfPaintContainsData(1001001)), Is.EqualTo((true, false)));
        Player.ReceiveRemoveJdata(Json("""{"paint":[1001001]}"""));
        AssertJournal("""paint={"1001000":{}}""");
    }

    /// <summary>
    /// Heard is registered twice and so is called twice, the second time after a listener that
    /// threw. The exception is reported as an error and does not stop the round.
    /// </summary>
    [GameTest]
    public void Listeners_are_known_by_receiver_and_method_and_one_that_fails_hinders_no_other()
    {
        LogIn();
        PlayerData.AddListener("coin", Heard);
        PlayerData.AddListener("coin", _ => throw new InvalidOperationException("broken"));
        PlayerData.AddListener("coin", Heard);
        Player.ReceiveChangeJdata(Json("""{"coin":1}"""));
        AssertJournal("heard heard");
        AssertError("broken");
        // A newly made delegate equals the registered one, since delegates compare by target and
        // method. One removal takes away one of the two registrations, and removing from "exp",
        // where nobody listens, does no harm.
        PlayerData.RemoveListener("coin", new Action<JsonValue>(Heard));
        PlayerData.RemoveListener("exp", Heard);
        Player.ReceiveChangeJdata(Json("""{"coin":1}"""));
        AssertJournal("heard");
        // The throwing listener is still registered during the second change, so the errors
        // gathered since AssertError are emptied here.
        GameTestAttribute.Errors.Clear();

        static void Heard(JsonValue value) => Probe.Write("heard");
    }

    /// <summary>It would keep its whole scene in memory: what was never active has no last hook in which it could let go.</summary>
    [GameTest]
    public void Who_listens_before_he_is_there_hears_nothing_once_his_scene_is_gone()
    {
        LogIn();
        var early = new Early();
        // The object is inactive from the start, yet its listener is called as long as its scene
        // is loaded.
        Place(new("a closed tab", active: false) { early });
        PlayerData.AddListener("coin", early.Hear);
        Player.ReceiveChangeJdata(Json("""{"coin":1}"""));
        AssertJournal("heard");
        Scene.Load("Gallery/Light");
        Frames();
        // Loading another scene drops the forgotten listener and reports it by object, component
        // and method, so the next change finds nobody.
        AssertError("a closed tab (Early): Hear still listens to PlayerData.dicEvent");
        Player.ReceiveChangeJdata(Json("""{"coin":2}"""));
        AssertJournal("");
    }

    sealed class Early : Component
    {
        public void Hear(JsonValue value) => Probe.Write("heard");
    }

    [GameTest]
    public void Improvements_raise_a_tank_s_values_as_far_as_the_room_allows()
    {
        LogIn();
        TableReader.ReloadTable("TankProperties", """{"1001":{"id":1001,"base_hp":1000,"base_hp_d":50,"speed":40,"cd":2.5,"bouncing_rate":7}}""");
        // Health is at level 12, which gives 1000 + 12 * 50 = 1600 with limit 0, meaning no cap.
        // Limit 2 lets only 10 levels count, giving 1500, and limit 3 leaves room for all 12.
        var health = new[] { 0, 2, 3 }.Select(limit => Player.GetTankPropertyValue(TankType.T1, TankProperty.Health, limit));
        Assert.That(health, Is.EqualTo(new[] { 1600, 1500, 1600 }));
        // The tank level is returned as it is: the limit of 2 does not cut the 4.
        Assert.That(Player.GetTankPropertyValue(TankType.T1, TankProperty.TankLevel, 2), Is.EqualTo(4));
        var others = Enum.GetValues<TankFixedProperty>().Select(property => Player.GetTankFixedPropertyValue(TankType.T1, property));
        Assert.That(others, Is.EqualTo(new[] { 40, 2.5f, 7 }));
    }

    /// <summary>
    /// Each column holds a different number, in the order of the enum, so two swapped columns would
    /// show. A value outside the enum and a tank the player does not own both give 0.
    /// </summary>
    [GameTest]
    public void Each_tank_property_has_its_column()
    {
        Player.InitByJsonString(Login("""{"e3_levels":"210"}""", ("tank_extra", """{"5":{"part":30}}"""),
            ("tank", """{"1":{"tank_level":1,"health":2,"armor":3,"damage":4,"inner_defence":5,"skill1":6,"skill2":7}}""")));
        var levels = Enum.GetValues<TankProperty>().Append((TankProperty)7).Select(property => Player.GetTankPropertyLevel(TankType.E1, property));
        Assert.That(levels, Is.EqualTo(new[] { 1, 2, 3, 4, 5, 6, 7, 0 }));
        Assert.That(Player.GetTankPropertyLevel(TankType.E2, TankProperty.Health), Is.Zero);
        Assert.That((Player.GetTankComponents(TankType.E5), Player.GetTankComponents(TankType.E1)), Is.EqualTo((30, 0)));
        // E3 reads its text from the player's column e3_levels; the other two tanks here give an
        // empty string, not null.
        Assert.That((Player.GetTankLevels(TankType.E3), Player.GetTankLevels(TankType.E9), Player.GetTankLevels(TankType.T1)), Is.EqualTo(("210", "", "")));
    }

    [GameTest]
    public void Each_currency_has_its_column()
    {
        Player.InitByJsonString(Login("""{"coin":1,"cube":2,"diamond":3,"point":4}""", ("player_extra", """{"0":{"cmap_review_weight":1}}""")));
        Assert.That(Enum.GetValues<CurrencyType>().Select(currency => Player.GetCurrencyCount(currency)), Is.EqualTo(new[] { 1, 2, 3, 4 }));
        // An unknown currency counts as 0 but is also reported as an error, unlike an unknown tank
        // property.
        Assert.That(Player.GetCurrencyCount((CurrencyType)7), Is.Zero);
        AssertError("获得货币数量，但未处理货币类型7");
        Assert.That((Player.HasReviewPermission, Player.TryGetExtraData(out var extra), extra?.cmap_review_weight), Is.EqualTo((true, true, 1)));
    }
}
