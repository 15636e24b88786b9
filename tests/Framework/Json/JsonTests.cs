/*
 * Checks a JSON value type in both directions: text to JsonValue and back through Parse and
 * ToJson, records to JsonValue and back through From and To. Expected texts are compared
 * literally, so member order, number format and escapes all count. The Tank at the end is the
 * record for the conversions, and JsonReader, which hands out single tokens, has a test of its
 * own.
 */
using System.Text.Json;

namespace Tests.Framework.Json;

public class JsonTests
{
    /// <summary>
    /// Text is compared, not meaning, so the inputs already stand in the writer's form, without
    /// spaces. 12.0 has to keep its fraction, or it would be an int at the next reading; 2147483648
    /// is one more than an int holds.
    /// </summary>
    [TestCase("{\"b\":1,\"a\":{\"x\":[true,false,null,\"\"]},\"c\":{},\"d\":[]}")]
    [TestCase("[2147483647,2147483648,-9223372036854775808,1.5,12.0,1E+20,-0.001]")]
    [TestCase("\"坦克🚜 <a href='x'>&+/ \u007f\u2028 \\\" \\\\ \\b\\t\\n\\f\\r\"")]
    [TestCase("\"\\u0000\\\\u0000\\u001f\"")]
    public void What_it_writes_it_reads_again_to_the_last_byte(string text) => Assert.That(JsonValue.Parse(text).ToJson(), Is.EqualTo(text));

    [Test]
    public void Strict_readers_take_every_control_sign_and_ours_takes_them_bare()
    {
        var text = string.Concat(Enumerable.Range(0, 0x21).Select(static code => (char)code));
        JsonValue value = new() { [text] = text };
        // JsonDocument refuses control characters that stand bare in a string, so this passes only
        // if codes 0 to 31 are escaped in names as well as in values.
        Assert.That(JsonDocument.Parse(value.ToJson()).RootElement.GetProperty(text).GetString(), Is.EqualTo(text));
        Assert.That(JsonValue.Parse("\"\0\u001f\"").Content, Is.EqualTo("\0\u001f"));
    }

    [Test]
    public void Kinds_are_kept_apart()
    {
        var kinds = JsonValue.Parse(" [ 7, 3000000000, 7.0, 1e2, true, \"7\", null ] ").Items.Select(item => item.Content);
        // The way a number is written decides its type: 3000000000 is too big for an int and
        // becomes a long, while 7.0 and 1e2 are doubles although they are whole.
        Assert.That(kinds.Select(content => content?.GetType()),
            Is.EqualTo(new[] { typeof(int), typeof(long), typeof(double), typeof(double), typeof(bool), typeof(string), null }));
        // A member that is null in the text is still a value, with null content. A null reference
        // means that there is no such member, or no object to look in.
        Assert.That(JsonValue.Parse("{\"n\":null}")["n"], Is.Not.Null);
        Assert.That(JsonValue.Parse("{\"n\":null}")["m"], Is.Null);
        Assert.That(JsonValue.Parse("7")["m"], Is.Null);
    }

    /// <summary>
    /// 1e999 lies beyond the range of a double, and the escape is the first half of a surrogate
    /// pair without its second.
    /// </summary>
    [TestCase(""), TestCase("{"), TestCase("{\"a\":}"), TestCase("{} x"), TestCase("[1,]"), TestCase("1e999"), TestCase("\"\\ud83d\"")]
    [TestCase("{\"a\":1,,}"), TestCase("nul"), TestCase("\u0001{}")]
    public void What_is_no_json_is_refused(string text) => Assert.That(() => JsonValue.Parse(text), Throws.InstanceOf<JsonException>());

    /// <summary>
    /// What counts is that the refusal can be caught: recursion without a limit would overflow the
    /// stack, and that ends the whole test run.
    /// </summary>
    [Test]
    public void A_hostile_text_of_a_million_brackets_is_refused_too() =>
        Assert.That(() => JsonValue.Parse(new string('[', 1_000_000)), Throws.InstanceOf<JsonException>());

    [Test]
    public void An_object_is_written_member_by_member_and_keeps_their_order()
    {
        // The cast picks the conversion from string, so the member exists and holds JSON null. The
        // float has to come out as 0.1, without the digits that widening it to a double brings
        // along.
        var value = new JsonValue { ["coin"] = 120, ["name"] = "Tim", ["odds"] = 0.1f, ["seat"] = JsonValue.Array(1, "a"), ["none"] = (string?)null };
        value["coin"] = 130;
        value["seat"]!.Add(new JsonValue());
        Assert.That(value.Remove("name") && !value.Remove("name"));
        Assert.That(value.ToJson(), Is.EqualTo("{\"coin\":130,\"odds\":0.1,\"seat\":[1,\"a\",{}],\"none\":null}"));
        Assert.That((value["seat"]![1].ToString(), value["seat"]![1].ToJson()), Is.EqualTo(("a", "\"a\"")));
        Assert.That(() => value["coin"]!["x"] = 1, Throws.InvalidOperationException);
        // JSON cannot express NaN, so it is refused on its way into the object and not only when
        // that is written.
        Assert.That(() => value["coin"] = double.NaN, Throws.ArgumentException);
    }

    [Test]
    public void A_record_travels_there_and_back()
    {
        var record = new Tank
        {
            id = 7, kind = TankType.T34, mode = Wide.Big, born = new(2024, 2, 1, 15, 4, 5), share = 0.3f, parts = { [3] = "gun" },
            modes = { [Wide.Big] = 2 }, seats = [1, 2], crew = [new() { id = 8 }], at = new(1, 2, 3), Name = "坦克", document = new JsonValue { ["a"] = 1 },
        };
        var text = JsonValue.From(record).ToJson();
        Assert.That(text, Does.StartWith("""{"id":7,"kind":1034,"mode":300,"born":"2024-02-01 15:04:05","share":0.3,"""));
        Assert.That(text, Does.Contain(""","parts":{"3":"gun"},"modes":{"300":2},"seats":[1,2],"""));
        // Properties follow the fields, even one without a setter: 7 * 2 = 14.
        Assert.That(text, Does.EndWith(""","document":{"a":1},"Name":"坦克","Doubled":14}"""));
        var back = JsonValue.Parse(text).To<Tank>();
        Assert.That(JsonValue.From(back).ToJson(), Is.EqualTo(text));
        Assert.That((back.kind, back.mode, back.born, back.crew![0].id, back.at), Is.EqualTo((TankType.T34, Wide.Big, record.born, 8, new Vector3(1, 2, 3))));
    }

    [Test]
    public void Numbers_fit_into_each_other_as_far_as_they_can()
    {
        // Names without a member are passed over, and so is Doubled, which cannot be set. An enum
        // takes a number that has no name, and a dictionary key may be the name Big as well as its
        // number.
        var record = JsonValue.Parse("""{"id":2.5,"share":12,"mode":7,"unknown":[{}],"Doubled":1,"seats":null,"modes":{"Big":1}}""").To<Tank>();
        Assert.That((record.id, record.share, record.mode, record.seats, record.modes[Wide.Big]), Is.EqualTo((2, 12f, (Wide)7, default(int[]), 1)));
        Assert.That(JsonValue.Parse("[1,2]").To<IReadOnlyList<long>>(), Is.EqualTo(new[] { 1L, 2 }));
        Assert.That(JsonValue.Null.To<int?>(), Is.Null);
    }

    /// <summary>Whoever reads it does not ask whether it is there.</summary>
    [Test]
    public void What_must_be_there_stays_as_it_is_where_nothing_is_said() => Assert.That(JsonValue.Parse("""{"parts":null}""").To<Tank>().parts, Is.Empty);

    /// <summary>
    /// The message leads from the outermost member to the value that failed, then shows that value
    /// as JSON and the type it was meant for. A bad key is named itself, a bad value stands behind
    /// its key. 70000 fails because Wide is a ushort, which ends at 65535.
    /// </summary>
    [TestCase("""{"crew":[{"id":"x"}]}""", "crew: [0]: id: \"x\" is no Int32.")]
    [TestCase("""{"id":3000000000}""", "id: 3000000000 is no Int32.")]
    [TestCase("""{"mode":70000}""", "mode: 70000 is no Wide.")]
    [TestCase("""{"id":null}""", "id: null is no Int32.")]
    [TestCase("""{"born":"soon"}""", "born: \"soon\" is no DateTime.")]
    [TestCase("""{"parts":{"x":""}}""", "parts: \"x\" is no Int32.")]
    [TestCase("""{"Name":{}}""", "Name: {} is no String.")]
    [TestCase("""{"parts":{"3":null}}""", "parts: 3: null is no String.")]
    [TestCase("""{"crew":[null]}""", "crew: [0]: null is no Tank.")]
    [TestCase("""{"id":[]}""", "id: [] is no Int32.")]
    public void What_does_not_fit_is_named(string text, string message) =>
        Assert.That(() => JsonValue.Parse(text).To<Tank>(), Throws.InstanceOf<JsonException>().With.Message.EqualTo(message));

    [Test]
    public void A_record_in_itself_ends_the_call_and_not_the_program()
    {
        var tank = new Tank();
        tank.crew = [tank];
        // The way from tank to crew leads back to the same tank for ever, so From has to give up
        // while there is still stack left to throw on.
        Assert.That(() => JsonValue.From(tank), Throws.InstanceOf<InsufficientExecutionStackException>());
    }

    [Test]
    public void Tokens_are_read_only_as_far_as_one_asks()
    {
        // The text goes wrong only after its second value, so the first five reads succeed and the
        // sixth throws.
        var reader = new JsonReader("{\"x\":7,\"坦\":\"y\" broken");
        var tokens = new List<object?>();
        for (var i = 0; i < 5; i++)
            tokens.Add(reader.Read() ? reader.Value ?? reader.Token : "end");
        Assert.That(tokens, Is.EqualTo(new object[] { JsonTokenType.StartObject, "x", 7, "坦", "y" }));
        Assert.That(() => reader.Read(), Throws.InstanceOf<JsonException>());
    }

    enum Wide : ushort
    {
        Big = 300,
    }

    /// <summary>
    /// The order of the members is the order in the written text, so moving one breaks the literals
    /// above.
    /// </summary>
    sealed class Tank
    {
        public int id;
        public TankType kind;
        public Wide mode;
        public DateTime born;
        public float share;
        public Dictionary<int, string> parts = [];
        public Dictionary<Wide, int> modes = [];
        public int[]? seats;
        public List<Tank>? crew;
        public Vector3 at;
        public JsonValue? document;
        public string? Name { get; set; }
        public int Doubled => id * 2;
        /// <summary>
        /// Reflection lists an indexer among the properties, yet it has no value without an
        /// argument, so From has to leave it out.
        /// </summary>
        public int this[int index] => index;
    }
}
