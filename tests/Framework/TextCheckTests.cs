/*
 * Exercises TextCheck from both sides: ReadTable has to name the faults of a CSV text table, and
 * ReadCode has to find the keys that compiled code asks for but that no table read before holds.
 * The second test therefore reads a table first and the assembly after it. Speaker and SpeakerKeys
 * are the material for that; their bodies are inspected, not run.
 */
namespace Tests.Framework;

public class TextCheckTests
{
    readonly TextCheck check = new();

    [TestCase("KEY,English,中文\nmine,{0} of {1},{1}里的{0}\nnot mine,Hi,嗨\n", "")]
    [TestCase("KEY,中文,English\n", "first line")]
    [TestCase("KEY,English,中文\r\n", "CR LF")]
    [TestCase("KEY,English,中文\nmine,,我的\n", "mine, English: is empty")]
    [TestCase("KEY,English,中文\nmine,Mine\n", "mine: 2 fields")]
    [TestCase("KEY,English,中文\nmine,Mine, all mine,我的\n", "mine: 4 fields")]
    [TestCase("KEY,English,中文\nmine,{0} of {1},{0}\n", "mine, 中文: has places")]
    [TestCase("KEY,English,中文\nhello,Hi,嗨\n", "hello: is in first too")]
    public void Faults_in_a_table_are_named(string table, string fault)
    {
        // Both tables must go through the same check in this order, since the last case expects
        // hello to be reported as a key that first already has.
        Assert.That(check.ReadTable("first", "KEY,English,中文\nhello,Hello,你好\n"), Is.Empty);
        var faults = check.ReadTable("second", table).ToList();
        // Comparing the list with its own first entry passes only if there is exactly one fault,
        // so a single mistake may not set off a second message.
        Assert.That(faults, fault == "" ? Is.Empty : Is.EqualTo(new[] { faults[0] }));
        if (fault != "")
            Assert.That(faults[0], Does.StartWith("second").And.Contain(fault));
    }

    [Test]
    public void Keys_in_the_code_are_found()
    {
        _ = check.ReadTable("table", "KEY,English\nknown,Hello\nformat,{0} of {1}\n").ToList();
        var found = check.ReadCode(typeof(Speaker).Assembly).Where(fault => fault.Contains(nameof(Speaker))).Select(fault => fault.Split('"')[1]);
        // Order is free here but repetition counts: format is due twice, from Nested with one
        // argument and from Forgotten with none, while Plain fills both places. The keys named
        // known are in the table and so stay out.
        Assert.That(found, Is.EquivalentTo(new[] { "get", "label", "left", "right", "one", "two", "three", "query", "lambda", "inner", "format", "format", "constant" }));
    }

#pragma warning disable IDE0051 // the check reads what nobody calls
    static class Speaker
    {
        static string Plain() => Localization.Get("get") + Localization.Get("known") + Localization.Get("format", 1, "two") + "no key";

        static Label Written() => new("no key") { Key = "label" };

        static string Chosen(bool isLeft) => Localization.Get(isLeft ? "left" : "right");

        static void Switched(int number)
        {
            var key = number switch { 1 => "one", 2 => "two", 3 => "three", _ => "known" };
            Log.Info("no key");
            AlertView.ShowAlertViewByLocalizeKey(key);
        }

        static void Asked(string name) => AlertView.ShowQueryViewByLocalizeKey("query", isYes => Log.Info(Localization.Get("lambda") + name + isYes));

        static string Nested() => Localization.Get("format", Localization.Get("inner"));

        static string Forgotten() => string.Format(Localization.Get("format"), 1, 2);

        static string Elsewhere(Dictionary<string, string> names) => Localization.Get(names["no key"]);
    }

    [TextKey]
    static class SpeakerKeys
    {
        public const string Constant = "constant", Known = "known";
    }
}
