/*
 * Pins down the STool helpers by exact results: number bases, texts, hashes, dates, files under
 * STool.DataPath, XML, tab-separated sheets and deep copies. The date tests use At to read a date
 * and ItIs to set Time.Date, the clock against which STool compares. Garage and Door refer to each
 * other and so give the deep copy a circle to follow.
 */
using System.Text;

namespace Tests.Framework.Tools;

public class SToolTests
{
    static DateTime At(string date) => STool.ToDateTime(date);

    /// <summary>
    /// The clock is set in UTC, so the time zones in the tests are hours to be added to it.
    /// </summary>
    static void ItIs(string date) => Time.Date = new(At(date), TimeSpan.Zero);

    /// <summary>
    /// The lowest digit comes first: 62 is 0 + 1 * 62 and becomes 01, 3844 is 62² and becomes 001.
    /// The digits run 0-9, A-Z, a-z, which makes z 61.
    /// </summary>
    [TestCase(0, "0"), TestCase(61, "z"), TestCase(62, "01"), TestCase(3843, "zz"), TestCase(3844, "001"), TestCase(int.MaxValue, "1bcKL2")]
    public void Base_62_begins_with_the_last_digit(int number, string digits)
    {
        Assert.That(STool.DecimalToBase62(number), Is.EqualTo(digits));
        Assert.That(STool.Base62ToDecimal(digits), Is.EqualTo(number));
    }

    [Test]
    public void Numbers_are_read_as_far_as_they_are_numbers()
    {
        string?[] versions = ["1.2.3", "2", "1.x.3", "", null, "1.9.10.7"];
        // Each part takes two decimal places, so 1.2.3 is 1 * 10000 + 2 * 100 + 3. A part that is
        // missing or no number counts as 0, and a fourth part is ignored.
        Assert.That(versions.Select(STool.VersionToInt), Is.EqualTo(new[] { 10203, 20000, 10003, 0, 0, 10910 }));
        // Only capitals count as hex digits, and the minus sign is passed over.
        Assert.That(new[] { "ff", "FF", "-1" }.Select(STool.HexToDecimal), Is.EqualTo(new[] { 0, 255, 1 }));
        Assert.That((STool.DecimalToHex(-1), STool.DecimalToBase62(-1)), Is.EqualTo(("FFFFFFFF", "")));
        // A text without a colon is tried as a port: 80 is one, nowhere is not and gives 0. The
        // address stays empty in both cases.
        Assert.That(new[] { "10.0.0.1:3000", "nowhere", "80", "a:b" }.Select(text => (STool.GetIP(text), STool.GetPort(text))),
            Is.EqualTo(new[] { ("10.0.0.1", 3000), ("", 0), ("", 80), ("a", 0) }));
    }

    [Test]
    public void Texts_are_joined_and_hashed()
    {
        Assert.That(STool.AddArrStrings(null, "a", "b"), Is.EqualTo("a b"));
        Assert.That((STool.AddValue("", "a"), STool.AddValue("a", "b"), STool.AddValueWin("a", "b")), Is.EqualTo(("a", "a\nb", "a\r\nb")));
        // Only one line break is taken off the end, however many there are.
        Assert.That((STool.StringRemoveLastEnter("a\n\n"), STool.StringRemoveLastEnter("a")), Is.EqualTo(("a\n", "a")));
        Assert.That(STool.SurroundWith("x", "t"), Is.EqualTo("----t----\nx\n----t结束----"));
        // There is no result for an empty list, so a caller has to check for that first.
        Assert.That(() => STool.ConnectStringBy([], ","), Throws.InstanceOf<ArgumentOutOfRangeException>());
        Assert.That(STool.GetMD5("abc"), Is.EqualTo("900150983CD24FB0D6963F7D28E17F72"));
        Assert.That(STool.GetSHA1("abc"), Is.EqualTo("A9993E364706816ABA3E25717850C26C9CD0D89D"));
        Assert.That(STool.BytesToJson(STool.StringToBytes("{\"坦\":1}"))["坦"]!.Content, Is.EqualTo(1));
    }

    [GameTest]
    public void A_signature_covers_the_entries_in_order_and_the_secret()
    {
        // The entries are given as b, a and signed as a, b: sorting makes the signature
        // independent of the order of insertion. The secret goes into the hash only; the file gets
        // the text without it.
        var sign = STool.GetSign(new() { ["b"] = "2", ["a"] = "1" }, "secret", "signed.txt");
        Assert.That(sign, Is.EqualTo(STool.GetMD5("a=1&b=2&key=secret")));
        Assert.That(STool.ReadTextFile("signed.txt"), Is.EqualTo("a=1&b=2"));
    }

    [GameTest]
    public void Random_texts_use_every_sign_of_their_set()
    {
        // The seed makes the run repeatable, and with 5000 draws it is practically impossible that
        // one of 62 signs is missing.
        Chance.Source = new Random(7).NextDouble;
        Assert.That(STool.RandomStr(5000).Distinct().Count(), Is.EqualTo(62));
        Assert.That(STool.RandomStr(5000, onlyUpcase: true).Distinct().Order(), Is.EqualTo("0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ"));
        Assert.That(STool.RandomStr(-1), Is.Empty);
        // Random.NextDouble stays below 1, so this source is the extreme case: the result must
        // still lie below the exclusive bound 5, and an empty range gives its lower bound.
        Chance.Source = () => 1;
        Assert.That((STool.RandomInt(3, 5), STool.RandomInt(3, 3)), Is.EqualTo((4, 3)));
    }

    /// <summary>
    /// The time zone is added before the days are compared: 15:00 and 17:00 plus 8 hours are 23:00
    /// and 01:00 of the next day. A change of month or year answers NewMonth rather than NewDay,
    /// and a clock that went backwards answers None. The earliest date with -5 hours would leave
    /// the range of DateTime and must not throw.
    /// </summary>
    [GameTest]
    [TestCase("2024-01-31", "2024-02-01", 0, DateDifState.NewMonth)]
    [TestCase("2024-02-01 10:00", "2024-02-01 23:00", 0, DateDifState.None)]
    [TestCase("2024-02-01 15:00", "2024-02-01 17:00", 8, DateDifState.NewDay)]
    [TestCase("2024-12-31", "2025-01-01", 0, DateDifState.NewMonth)]
    [TestCase("2024-03-02", "2024-03-01", 0, DateDifState.None)]
    [TestCase("0001-01-01", "2024-02-01", -5, DateDifState.NewMonth)]
    public void A_new_day_begins_at_the_players_midnight(string last, string now, int timeZone, DateDifState expected)
    {
        ItIs(now);
        Assert.That(STool.IsNewDate(At(last), timeZone), Is.EqualTo(expected));
    }

    /// <summary>
    /// 2024-02-05 is a Monday. The step from Sunday to Monday begins a week that starts on Monday,
    /// but not one that starts on Sunday, and the 11th at 23:59 still belongs to the week of the
    /// 5th.
    /// </summary>
    [GameTest]
    [TestCase("2024-02-04", "2024-02-05", DayOfWeek.Monday, true)]
    [TestCase("2024-02-04", "2024-02-05", DayOfWeek.Sunday, false)]
    [TestCase("2024-02-05", "2024-02-11 23:59", DayOfWeek.Monday, false)]
    [TestCase("2024-02-05", "2024-02-12", DayOfWeek.Monday, true)]
    [TestCase("0001-01-01", "2024-02-05", DayOfWeek.Sunday, true)]
    public void A_week_begins_on_the_day_one_says(string last, string now, DayOfWeek start, bool expected)
    {
        ItIs(now);
        Assert.That(STool.IsNewWeek(At(last), 0, start), Is.EqualTo(expected));
    }

    [GameTest]
    public void The_calendar_knows_its_months_and_counts_days()
    {
        (int Month, int Year)[] months = [(2, 1900), (2, 2000), (2, 2023), (13, 2020), (12, 2020), (4, 2020)];
        // 1900 is divisible by 100 but not by 400 and so no leap year, unlike 2000. A month 13
        // gets 30 days instead of an exception.
        Assert.That(months.Select(month => STool.GetMonthDaysByYear(month.Month, month.Year)), Is.EqualTo(new[] { 28, 29, 28, 30, 31, 30 }));
        ItIs("2024-02-01 17:00");
        // Midnights are counted, not spans of 24 hours: two hours make a day if they cross
        // midnight in the player's time zone.
        Assert.That((STool.RegistrationDays(At("2024-02-01 15:00"), 8), STool.RegistrationDays(At("2024-02-01 15:00"), 0)), Is.EqualTo((1, 0)));
        Assert.That((STool.GetTimeStamp(), STool.ToMysqlTimeStr(At("2024-02-01 15:04:05"))), Is.EqualTo((1706806800, "2024-02-01 15:04:05")));
    }

    [GameTest]
    public void Files_begin_with_their_mark_when_written_whole_and_without_when_appended()
    {
        // Reading a missing file gives an empty text and also creates the file. The tuple is
        // evaluated from left to right, so the two FileExist calls show before and after.
        Assert.That((STool.FileExist("new.txt"), STool.ReadTextFile("new.txt"), STool.FileExist("new.txt")), Is.EqualTo((false, "", true)));
        STool.AppendTextFile("new.txt", "a");
        STool.WriteTextFile("whole.txt", "坦");
        // The file came into being empty and was only appended to, so it has no byte order mark.
        // ReadTextFile has to cope with files of both kinds.
        Assert.That(File.ReadAllBytes(STool.DataPath + "new.txt"), Is.EqualTo("a"u8.ToArray()));
        Assert.That(File.ReadAllBytes(STool.DataPath + "whole.txt"), Is.EqualTo((byte[])[.. Encoding.UTF8.Preamble, .. "坦"u8]));
        STool.AppendTextFile("whole.txt", "克");
        Assert.That(STool.ReadTextFile("whole.txt"), Is.EqualTo("坦克"));
        STool.WriteTextFile(STool.NoticeFileName("English"), "Hello!");
        Assert.That((STool.ReadTextFile("Notice/Notice_English.txt"), STool.ReadTextFile("Notes/new.txt")), Is.EqualTo(("Hello!", "")));
        Assert.That(STool.PreviousDirectory(@"C:\a\b"), Is.EqualTo(@"C:\a"));
    }

    [Test]
    public void A_map_travels_as_xml()
    {
        // The elements come in the order in which the dictionary lists them, so a sorted one keeps
        // the expected text stable.
        var xml = STool.DicToXMLString(new SortedDictionary<string, string> { ["b"] = "<2>", ["a"] = "1" });
        Assert.That(xml.ReplaceLineEndings("\n"), Is.EqualTo("<xml>\n  <a>1</a>\n  <b>&lt;2&gt;</b>\n</xml>"));
        Assert.That(STool.XMLToDic(xml), Is.EqualTo(new Dictionary<string, string> { ["a"] = "1", ["b"] = "<2>" }));
        // A repeated element must throw, since a map could keep only one of the two values.
        Assert.That(() => STool.XMLToDic("<xml><a/><a/></xml>"), Throws.ArgumentException);
    }

    [GameTest]
    public void A_sheet_becomes_one_flat_object()
    {
        // Everything before the row that starts with id is skipped, and columns after END are
        // ignored. Each filled cell becomes an entry named by row key plus column, such as hi +
        // zh; empty cells leave no entry.
        STool.WriteTextFile("sheet.txt", "notes\r\n\r\nid\tzh\ten\tEND\tjunk\r\nhi\t你好\tHello\t\t\r\nno\t\tNo\tx\ty\r\n");
        Assert.That(STool.ReadTableFromTextFile("sheet.txt", "id", "END").ToJson(), Is.EqualTo("""{"hizh":"你好","hien":"Hello","noen":"No","noEND":"x"}"""));
        // The last argument lists columns to leave out, and END can be among them although it also
        // marks the last column.
        Assert.That(STool.ReadTableFromTextFile("sheet.txt", "id", "END", ["zh", "END"]).ToJson(), Is.EqualTo("""{"hien":"Hello","noen":"No"}"""));
    }

    [Test]
    public void A_deep_copy_holds_copies_of_lists_arrays_and_circles_and_leaves_statics_alone()
    {
        var tanks = Garage.Shared;
        var original = new Garage { Names = ["a", "b"], Sizes = [1, 2], Doors = [new() { Width = 3 }], Neighbour = null };
        original.Doors[0].House = original;
        var copy = STool.DeepCopy(original);
        original.Names.Clear();
        original.Sizes[0] = 9;
        original.Doors[0].Width = 9;
        // The original was changed after the copy was made, so a shared list, array or door would
        // show up here as a wrong value.
        Assert.That((copy.Names.Count, copy.Names[1], copy.Sizes[0], copy.Doors[0].Width, copy.Neighbour), Is.EqualTo((2, "b", 1, 3, default(Garage))));
        // The circle has to close within the copy; a reference back to the original would tie the
        // two together.
        Assert.That(copy.Doors[0].House, Is.SameAs(copy));
        Assert.That(Garage.Shared, Is.SameAs(tanks));
    }

    sealed class Garage
    {
        public static readonly object Shared = new();
        public List<string> Names = [];
        public int[] Sizes = [];
        public Door[] Doors = [];
        public Garage? Neighbour;
        /// <summary>
        /// A delegate among the fields, which the copy has to get past without failing.
        /// </summary>
        public Action Listener = () => { };
    }

    sealed class Door
    {
        public int Width;
        public Garage? House;
    }
}
