/*
 * Checks the rules shared by the record classes derived from DataFlager: how columns take JSON
 * values, how they are read by name, how changes are noted, and how a record is written out. The
 * single tests use a few records with known values. The last test finds the record classes by
 * reflection and sends each through a round trip, so a newly added class is covered without
 * further work here.
 */
namespace Tests.Data;

public class RecordTests
{
    /// <summary>
    /// Values are not converted between kinds. The text "120", the fraction 1.5 and 5000000000,
    /// which overflows an int, all leave 0, and the number 1 is not true. Null and objects leave a
    /// text column empty. Names are case-sensitive, so "Coin" does not overwrite the 120, and
    /// "Sync" is a property but not a column.
    /// </summary>
    [GameTest]
    public void Columns_take_what_is_of_their_kind()
    {
        var player = new PlayerDataClass();
        player.Set(JsonValue.Parse("""
            {"coin":120,"cube":"120","diamond":1.5,"exp":5000000000,"remove_ad":true,"task_daily_bonus_got":1,"nickname":"Kit","ppw":null,"Coin":7,
            "sign_month_date":"2026-02-03 04:05:06","np_gift_date":"soon","e1_levels":{"a":1},"Sync":true}
            """));
        Assert.That((player.coin, player.cube, player.diamond, player.exp), Is.EqualTo((120, 0, 0, 0)));
        Assert.That((player.remove_ad, player.task_daily_bonus_got, player.Sync), Is.EqualTo((true, false, false)));
        Assert.That((player.nickname, player.ppw, player.e1_levels), Is.EqualTo(("Kit", "", "")));
        Assert.That(player.sign_month_date, Is.EqualTo(new DateTime(2026, 2, 3, 4, 5, 6)));

        // A date with an offset is turned into UTC: 04:05:06 at +08:00 is 20:05:06 of the day
        // before. One without an offset is taken as written.
        player.Set("sign_month_date", "2026-02-03T04:05:06+08:00");
        Assert.That(player.sign_month_date, Is.EqualTo(new DateTime(2026, 2, 2, 20, 5, 6)));
        // An unreadable date does not keep the earlier value but resets the column to
        // DateTime.MinValue.
        player.Set("sign_month_date", "no date");
        Assert.That(player.sign_month_date, Is.EqualTo(DateTime.MinValue));
    }

    [GameTest]
    public void Columns_are_read_by_name_and_kind()
    {
        Time.Date = new(2030, 1, 2, 3, 4, 5, TimeSpan.Zero);
        var map = new Cmap_infoDataClass { player_id = 7, map_id = 3, map_title = "Hill", ave_compelet_time = 2.5f, public_date = new(2026, 1, 1) };
        // Reading by name gives 0 for a column of another kind and for an unknown one. It also
        // gives 0 for player_id, which is set to 7 but does not count as a column.
        Assert.That((map.GetInt("map_id"), map.GetInt("map_title"), map.GetInt("player_id"), map.GetInt("none")), Is.EqualTo((3, 0, 0, 0)));
        Assert.That((map.GetString("map_title"), map.GetString("map_hash"), map.GetString("map_id")), Is.EqualTo(("Hill", "", "")));
        Assert.That((map.GetFloat("ave_compelet_time"), map.GetFloat("map_id"), map.GetBool("map_id")), Is.EqualTo((2.5f, 0f, false)));
        // The fallback for a date is the present local time, not MinValue, which is why the clock
        // is fixed above.
        Assert.That((map.GetDate("public_date"), map.GetDate("map_id")), Is.EqualTo((new DateTime(2026, 1, 1), Time.Date.LocalDateTime)));
    }

    /// <summary>
    /// This is the one widening allowed: an int goes into a float column, but 12.5 does not go into
    /// the int column play_count and leaves it at 0.
    /// </summary>
    [GameTest]
    public void A_whole_number_reaches_a_column_of_fractions()
    {
        var map = new Cmap_infoDataClass();
        map.Set("ave_compelet_time", JsonValue.Parse("12"));
        Assert.That(map.ave_compelet_time, Is.EqualTo(12));
        map.Set("ave_compelet_time", JsonValue.Parse("12.5"));
        map.Set("play_count", JsonValue.Parse("12.5"));
        Assert.That((map.ave_compelet_time, map.play_count), Is.EqualTo((12.5f, 0)));
    }

    [GameTest]
    public void Changes_are_noted_once_asked_for_and_told_once()
    {
        var player = new PlayerDataClass { coin = 5 };
        // Only what is set after StartSync is noted, so the first 5 is not a change of its own.
        player.StartSync();
        player.coin = 6;
        player.sign_month_date = new(2026, 2, 3, 4, 5, 6);
        player.Set("coin", 7);
        player.reg_days = 3;
        // Two settings of coin make one entry with the last value, in the place of the first.
        Assert.That(player.GetChangeJdata().ToJson(), Is.EqualTo("""{"coin":7,"sign_month_date":"2026-02-03 04:05:06"}"""));
        // reg_days is not for the database, so it is told to the client alone and is missing from
        // the list above.
        Assert.That(player.GetChangeJdataToClientOnly().ToJson(), Is.EqualTo("""{"reg_days":3}"""));
        // Reading the changes empties them, so a caller must use what it gets: a second call
        // returns nothing.
        Assert.That((player.GetChangeJdata().ToJson(), player.GetChangeJdataToDBOnly().ToJson()), Is.EqualTo(("{}", "{}")));

        player.coin = 8;
        // The copy is made while a change is pending. It starts without syncing and without
        // pending changes, and neither its own changes nor its making disturbs those of the
        // source.
        var copy = (PlayerDataClass)player.Copy();
        copy.coin = 9;
        Assert.That((copy.Sync, copy.GetChangeJdata().ToJson()), Is.EqualTo((false, "{}")));
        Assert.That((player.coin, player.GetChangeJdata().ToJson()), Is.EqualTo((8, """{"coin":8}""")));
    }

    [GameTest]
    public void The_database_gets_all_columns_in_their_order_but_those_that_are_only_told()
    {
        var friend = new FriendDataClass { player_id = 1, friend_id = 2, friend_nickname = "Ann", friend_clientstate = 1 };
        // friend_clientstate is left out for the database but kept in ToJson. The player_id
        // appears in neither.
        Assert.That(friend.GetAddJson(), Is.EqualTo("""{"friend_id":2,"friend_nickname":"Ann"}"""));
        Assert.That(friend.ToJson().ToJson(), Is.EqualTo("""{"friend_id":2,"friend_nickname":"Ann","friend_clientstate":1}"""));

        var columns = JsonValue.Parse(new PlayerDataClass().GetAddJson()).Members.Keys.ToList();
        // First and last name and the count pin the column order; adding a column means changing
        // these numbers.
        Assert.That((columns[0], columns[^1], columns.Count), Is.EqualTo(("id", "feed_back_reply", 98)));
        Assert.That(columns.IndexOf("e8_levels") - columns.IndexOf("e1_levels"), Is.EqualTo(7));
        var map = new Cmap_infoDataClass { ave_compelet_time = 0.1f };
        // A float is written in its short form, 0.1, without the digits that widening to double
        // would bring, and an unset date is still written out.
        Assert.That(map.GetAddJson(), Does.Contain("""
            "public_date":"0001-01-01 00:00:00","review_score":0,
            """).And.EndsWith("""
            "ave_compelet_time":0.1}
            """));
    }

    static IEnumerable<Type> Records => typeof(DataFlager).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(DataFlager)) && !type.IsAbstract);

    [TestCaseSource(nameof(Records))]
    public void Every_record_is_written_and_read_without_loss(Type type)
    {
        // Only properties declared by the class itself are columns; those of the base, such as
        // Sync, must not be compared.
        var columns = type.GetProperties().Where(column => column.DeclaringType == type).ToList();
        var (record, twin) = ((DataFlager)Activator.CreateInstance(type)!, (DataFlager)Activator.CreateInstance(type)!);
        // A fresh record must hold no null, so text columns need a starting value.
        Assert.That(columns.Select(column => column.GetValue(record)), Has.None.Null);
        // Each value depends on its index and differs from the default, since i + 1 is never 0, so
        // a column that is skipped or mixed up with another shows. A property of a sixth type
        // would fall through to the DateTime and SetValue would throw.
        foreach (var (i, column) in columns.Index())
            column.SetValue(record, column.PropertyType == typeof(int) ? i + 1 : column.PropertyType == typeof(string) ? $"{i}"
                : column.PropertyType == typeof(bool) ? true : column.PropertyType == typeof(float) ? i + 0.5f : new DateTime(2000 + i, 1, 1));
        // Syncing starts before Set, so each column written has to show up in one of the two
        // change lists joined below.
        twin.StartSync();
        twin.Set(JsonValue.Parse(record.ToJson().ToJson()));
        Assert.That(columns.Select(column => column.GetValue(twin)), Is.EqualTo(columns.Select(column => column.GetValue(record))));

        var changed = twin.GetChangeJdata().Members.Keys.Concat(twin.GetChangeJdataToClientOnly().Members.Keys);
        Assert.That(changed, Is.EquivalentTo(columns.Select(column => column.Name)), "a setter that forgets to note the change");
    }
}
