/*
 * Pins down how arguments travel in a message, in both directions. A message is a number, followed
 * by a JSON object whose keys count the arguments from 0. The first half sends through a
 * MemoryConn and compares the text to the letter. The second half gives texts to the handlers MH
 * and StrMH and looks at what arrives, or at the exception when a text does not fit.
 */
using Game.Net.Connections;
using Game.Net.Despatch;

namespace Tests.GameNet;

public class ArgumentTests
{
    static IEnumerable<TestCaseData> Written()
    {
        // T stays the type given at the call, so the overload or conversion chosen by Send is the
        // one for that type. The delegate puts off the sending until the test runs.
        static TestCaseData Case<T>(T argument, string text) => new TestCaseData((Action<BaseConn>)(conn => conn.Send(7, argument)), $"7{{\"0\":{text}}}").SetArgDisplayNames(text);

        yield return Case(5, "5");
        yield return Case(true, "true");
        yield return Case("坦克\t\"T1\"\\\u0001/", "\"坦克\\t\\\"T1\\\"\\\\\\u0001/\"");
        // Null has no form of its own on the way out: it becomes an empty text, whatever its type.
        yield return Case<string?>(null, "\"\"");
        yield return Case<JsonValue?>(null, "\"\"");
        yield return Case('A', "65");
        yield return Case(0.1f, "0.1");
        yield return Case(Reply.Far, "2001");
        // Declared as object, the number is still written bare like an int, so the value itself
        // decides.
        yield return Case<object>(12, "12");
        // Here begin the types that travel inside a text: double, long and ushort in quotes, then
        // lists, dictionaries and records as JSON that is escaped once more.
        yield return Case(0.1, "\"0.1\"");
        yield return Case(5L, "\"5\"");
        yield return Case((ushort)5, "\"5\"");
        yield return Case<List<int>>([1, 2, 3], "\"[1,2,3]\"");
        yield return Case(new Dictionary<int, string> { [7] = "x" }, """
            "{\"7\":\"x\"}"
            """);
        yield return Case(new JsonValue { ["a"] = 1 }, """
            "{\"a\":1}"
            """);
        yield return Case(new Note { a = 1, b = "x" }, """
            "{\"a\":1,\"b\":\"x\"}"
            """);
    }

    [TestCaseSource(nameof(Written))]
    public void Arguments_are_written_to_the_letter(Action<BaseConn> send, string message)
    {
        var conn = new MemoryConn();
        send(conn);
        Assert.That(conn.Sent, Is.EqualTo(new[] { message }));
    }

    [Test]
    public void Arguments_stand_in_their_order()
    {
        var conn = new MemoryConn();
        // Without arguments the braces are left out altogether.
        conn.Send(2801);
        conn.Send(2801, 3, 4, false);
        conn.Send(1, 0, "1", 2, "3", 4, "5");
        Assert.That(conn.Sent, Is.EqualTo(new[] { "2801", """2801{"0":3,"1":4,"2":false}""", """1{"0":0,"1":"1","2":2,"3":"3","4":4,"5":"5"}""" }));
        // Lost is -1, which the writing of enums refuses. The count below shows that no
        // half-written message has gone out.
        Assert.That(() => conn.Send(1, Reply.Lost), Throws.InstanceOf<OverflowException>());
        Assert.That(conn.Sent, Has.Count.EqualTo(3));
    }

    static IEnumerable<TestCaseData> Read()
    {
        // Take runs only within the test, so an exception fails that one case and not the listing
        // of all.
        static TestCaseData Case<T>(string text, T argument) => new TestCaseData((Func<object?>)(() => Take<T>($"{{\"0\":{text}}}")), argument).SetArgDisplayNames(typeof(T).Name, text);

        yield return Case("\"12\"", 12);
        // Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
        yield return Case("2.5", 2);
        yield return Case("3.5", 4);
        yield return Case("true", 1);
        yield return Case("5", true);
        yield return Case("12", "12");
        yield return Case("true", "True");
        yield return Case("65", 'A');
        // Of a longer text only the first character is taken.
        yield return Case("\"AB\"", 'A');
        yield return Case("12", 12f);
        yield return Case("12.5", 12.5f);
        yield return Case("5000000000", 5000000000L);
        yield return Case("2001", Reply.Far);
        yield return Case("10", Small.Ten);
        yield return Case("\"10\"", Small.Ten);
        // The control character stands raw in the text, which strict JSON forbids, but it has to
        // be read.
        yield return Case("\"a\u0001\"", "a\u0001");
        yield return Case("\"[1,2]\"", new List<int> { 1, 2 });
        yield return Case("\"[1,2]\"", new[] { 1, 2 });
        yield return Case<JsonValue?>("5", null);
    }

    [TestCaseSource(nameof(Read))]
    public void Arguments_become_what_the_handler_wants(Func<object?> take, object? argument) => Assert.That(take(), Is.EqualTo(argument));

    [Test]
    public void Documents_and_records_travel_in_a_text()
    {
        Assert.That(Take<JsonValue>("""{"0":"{\"state\":\"success\"}"}""")["state"]!.Content, Is.EqualTo("success"));
        // Fields are matched by name here, so their order is free, and "new", which Note does not
        // have, is passed over.
        var note = Take<Note>("""{"0":"{\"b\":\"x\",\"new\":1,\"a\":2}"}""");
        Assert.That((note.a, note.b), Is.EqualTo((2, "x")));
        Assert.That(Take<Dictionary<int, string>>("""{"0":"{\"7\":\"x\"}"}"""), Is.EqualTo(new Dictionary<int, string> { [7] = "x" }));
    }

    [TestCase(""), TestCase("""{"0":5}"""), TestCase("""{"0":"null"}""")]
    public void Where_no_record_comes_there_is_an_empty_one(string text)
    {
        // Records come with the values of their initialisers, so b is "" and not null. A
        // JsonValue, in contrast, is null.
        Assert.That((Take<Note>(text).a, Take<Note>(text).b, Take<JsonValue?>(text)?.Content), Is.EqualTo((0, "", default(object))));
        Assert.That(Take<Dictionary<string, string>>(text), Is.Empty);
    }

    /// <summary>
    /// Missing, null, nested, too large or broken input is refused for a number. The message of the
    /// exception must not quote the input, since it may be logged.
    /// </summary>
    [TestCase("{}"), TestCase("""{"0":null}"""), TestCase("""{"0":{}}"""), TestCase("""{"0":[1]}"""), TestCase("""{"0":5000000000}"""), TestCase("""{"0":"ppw"}""")]
    [TestCase("""{"0":""}"""), TestCase("""{"0":5"""), TestCase("ppw"), TestCase("{"), TestCase("\"")]
    public void What_does_not_fit_never_reaches_a_handler_nor_the_log(string text) =>
        Assert.That(() => Take<int>(text), Throws.InstanceOf<InvalidDataException>().With.Message.Not.Contains("ppw"));

    [Test]
    public void Only_places_count_and_there_may_be_more()
    {
        var heard = new List<string>();
        // The keys are ignored and only places count: true becomes 1 for the int, 5 becomes true
        // for the bool, and the third value is surplus.
        new MH<int, int, bool>((_, a, b) => heard.Add($"{a} {b}")).HandlerMsg(0, """{"b":true,"a":5,"z":null}""");
        // A wholly empty message is no error: the handler is called with 0 and null. A message
        // with too few arguments, as in the next step, is refused before the call.
        new MH<int, int, string>((_, a, b) => heard.Add($"{a} {b ?? "nothing"}")).HandlerMsg(0, "");
        Assert.That(() => new MH<int, int, string>((_, _, _) => heard.Add("?")).HandlerMsg(0, """{"0":7}"""), Throws.InstanceOf<InvalidDataException>());
        new MH<int, int, int, int, int, int>((_, a, b, c, d, e) => heard.Add($"{a}{b}{c}{d}{e}")).HandlerMsg(0, """{"0":1,"1":2,"2":3,"3":4,"4":5}""");
        // A handler that takes no arguments does not look at the text, so even broken JSON does no
        // harm.
        new MH<int>(_ => heard.Add("called")).HandlerMsg(0, "no JSON");
        // StrMH hands over the text unread, except that an empty one arrives as null.
        new StrMH<int>((_, text) => heard.Add(text ?? "nothing")).HandlerMsg(0, "");
        new StrMH<int>((_, text) => heard.Add(text ?? "nothing")).HandlerMsg(0, """{"0":"x"}""");
        Assert.That(heard, Is.EqualTo(new[] { "1 True", "0 nothing", "12345", "called", "nothing", """{"0":"x"}""" }));
    }

    static T Take<T>(string text)
    {
        var taken = new List<T>();
        new MH<int, T>((_, argument) => taken.Add(argument)).HandlerMsg(0, text);
        // Single also makes sure that the handler was called exactly once, and before HandlerMsg
        // returned.
        return taken.Single();
    }

    enum Reply { Lost = -1, Far = 2001 }

    enum Small : ushort { Ten = 10 }

    sealed class Note
    {
        public int a;
        public string b = "";
    }
}
