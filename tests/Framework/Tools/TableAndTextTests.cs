/*
 * Checks CsvUtil in memory and on disk, and beside it a few helpers for texts, JSON and timing.
 * Escape and ReadFromString are tested as a pair: whatever one writes, the other has to give back
 * unchanged.
 */
namespace Tests.Framework.Tools;

public class TableAndTextTests
{
    [Test]
    public void Quotes_hold_commas_breaks_and_quotes()
    {
        var rows = CsvUtil.ReadFromString("a,\"b,\n\"\"c\"\"\"\r\n\n\\n,last,");
        // A doubled quote stands for one, a blank line is a row with one empty field, an unquoted
        // backslash and n become a line break, and a comma at the end opens another empty field.
        Assert.That(rows, Is.EqualTo(new[] { (string[])["a", "b,\n\"c\""], [""], ["\n", "last", ""] }));
        Assert.That(CsvUtil.ReadFromString(""), Is.Empty);
    }

    /// <summary>
    /// The x after the field shows that the reader finds its end; a quote or comma left unescaped
    /// would swallow or shift it.
    /// </summary>
    [TestCase("C:\\new"), TestCase("\\\\n"), TestCase("a\nb"), TestCase("\"a\",b\\"), TestCase(""), TestCase("\\\n"), TestCase("\\\\server\\nas\\\\")]
    public void A_field_is_read_as_it_was_written(string field) =>
        Assert.That(CsvUtil.ReadFromString(CsvUtil.Escape(field) + ",x"), Is.EqualTo(new[] { (string[])[field, "x"] }));

    [Test]
    public void Backslashes_are_as_others_write_them() =>
        Assert.That((CsvUtil.Unescape(@"\\server\x\"), CsvUtil.Escape(@"\\server\x\")), Is.EqualTo((@"\\server\x\", @"\\server\x\")));

    [GameTest]
    public void Rows_are_added_to_a_table_and_found_by_their_key()
    {
        var path = STool.DataPath + "scores.csv";
        Directory.CreateDirectory(STool.DataPath);
        Assert.That((CsvUtil.Read(path), CsvUtil.ReadKeyTable(path).Count), Is.EqualTo((default(List<List<string>>), 0)));
        CsvUtil.Write(path, [["id", "name"], [""], ["1", "x"]]);
        CsvUtil.AppendRow(path, ["7", "Tim\r\nTom"]);
        CsvUtil.AppendRow(path, ["7", "Ann"]);
        Assert.That(CsvUtil.Read(path)![3], Is.EqualTo(new[] { "7", "Tim\nTom" }));
        // The heading and the row with an empty key are left out, and of two rows with the key 7
        // the later one wins.
        Assert.That(CsvUtil.ReadKeyTable(path), Is.EqualTo(new Dictionary<string, List<string>> { ["1"] = ["1", "x"], ["7"] = ["7", "Ann"] }));
        Assert.That(File.ReadAllText(path), Does.EndWith("7,Ann"));
    }

    [Test]
    public void Small_additions()
    {
        Assert.That(("tank".FirstUpper(), "T34".FirstLower(), "".FirstUpper()), Is.EqualTo(("Tank", "t34", "")));
        // Only keys with whole numbers are listed: the text "1" and the number 1.0 both drop out.
        Assert.That(JsonValue.Parse("{\"a\":1,\"b\":\"1\",\"c\":2,\"d\":1.0}").AllKeys().ToJson(), Is.EqualTo("[\"a\",\"c\"]"));
    }

    [GameTest]
    public void A_stopwatch_tells_milliseconds_and_starts_again()
    {
        var watch = new StopWatcher();
        Time.Date = Time.Date;
        watch.Start();
        Application.Current.Frame(1.25f);
        // After 1.25 s only the milliseconds within the second are told, 250. The first Stop
        // starts the watch afresh, so the second gives 0.
        Assert.That((watch.Stop(), watch.Stop()), Is.EqualTo((250, 0)));
    }
}
