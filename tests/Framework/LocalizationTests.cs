/*
 * Covers the lookup of texts by key and language, the reading of the tables they come from, and
 * the endings that are settled after numbers and names. Localization keeps its language and
 * dictionary in static state, so a test chooses its language before it calls Get or Amount.
 * Components on a canvas follow that state through change events. KoreanParticles, Plurals and
 * ByteReader are also tried directly, on plain strings.
 */
using System.Text.RegularExpressions;
using Tests.Ui;

namespace Tests.Framework;

public class LocalizationTests
{
    /// <summary>
    /// Begins with a byte order mark, which must not become part of the first heading. The row rich
    /// has a comma, doubled quotes and a real line break inside quotes, and a written backslash-n
    /// in its last cell; hello comes twice.
    /// </summary>
    const string Table = "\uFEFFKEY,English,中文\nhello,Hello,你好\nonly Chinese,,嗨\n\nrich,\"One, \"\"two\"\"\nthree\",一\\n二\nhello,Again,又\n";

    [GameTest]
    public void Every_language_has_every_text()
    {
        Assert.That(Localization.knownLanguages, Is.EqualTo(new[] { "中文", "繁體中文", "English", "日本語", "한국어", "Tiếng việt nam" }));
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            // The heading row is an entry like the others, so KEY gives the name of the language.
            // A key without a text comes back unchanged, which is how a missing one is noticed.
            Assert.That((Localization.Get("KEY"), Localization.Get("Alt_IfQuitGame") == "Alt_IfQuitGame"), Is.EqualTo((language, false)));
        }
        Assert.That(Localization.Get("Alt_HaveGot", 3), Does.Contain("3"));
    }

    /// <summary>Several people write these tables.</summary>
    [GameTest]
    [TestCase("繁體中文", "戰車"), TestCase("한국어", "(?<!중)전차"), TestCase("한국어", "단계"), TestCase("English", "(?i)\\bstore\\b(?!')"), TestCase("日本語", "ストア(?!の)|お店")]
    [TestCase("한국어", "챕터"), TestCase("한국어", "(?<!을)지도"), TestCase("English", "(?i)control point|team challenge|(magic|health) cube")]
    public void A_thing_has_one_name_in_a_language(string language, string otherName)
    {
        Localization.language = language;
        // The pattern is the name that must not occur, and its lookarounds spare longer words: 중전차
        // passes where 전차 alone does not. A failure lists the offending texts.
        Assert.That(Localization.dictionary.Keys.Select(Localization.Get).Where(text => Regex.IsMatch(text, otherName)), Is.Empty);
    }

    /// <summary>Most fonts that have all letters have those of China, whose dots float in the middle of the line and whose quotes are as wide as a letter.</summary>
    [GameTest]
    public void Languages_with_our_letters_write_dots_and_quotes_one_by_one([Values("English", "Tiếng việt nam")] string language)
    {
        Localization.language = language;
        Assert.That(Localization.dictionary.Keys.Select(Localization.Get).Where(static text => text.AsSpan().ContainsAny("…“”‘’")), Is.Empty);
    }

    [GameTest]
    public void Texts_on_the_screen_follow_the_language_at_once()
    {
        UiPlay.Canvas().Add(new UiObject("text") { new Label { Key = "cancel" }.As(out var plain) });
        // Without a key of its own, UILocalize takes the text that the label starts with as the
        // key.
        UiPlay.Canvas().Add(new UiObject("text") { new Label("yes").As(out var label), new UILocalize().As(out var localize) });
        UiPlay.Canvas().Add(new UiObject("field") { new TextField().As(out var field), new UILocalize { Key = "no" }.As(out var resting) });
        localize.onTextChange += text => Probe.Write(text!.Text);
        Localization.onLanguageChanged += Probe.Write;
        Frames();
        Assert.That((plain.Text, label.Text, field.Text), Is.EqualTo(("Cancel", "Yes", "No")));
        // Once disabled, the component leaves its field alone, so "mine" outlives the change of
        // language.
        resting.IsEnabled = false;
        field.Text = "mine";
        Localization.language = "Tiếng việt nam";
        // Neither the same language again nor an unknown one counts as a change, so the journal
        // below has one new text and one new language, the text first.
        Localization.language = "Tiếng việt nam";
        Localization.language = "Klingon";
        Assert.That((plain.Text, label.Text, field.Text, Wording.Language, Preferences.GetString("Language")), Is.EqualTo(("Hủy", "Có", "mine", "vi", "Tiếng việt nam")));
        AssertJournal("Yes Có Tiếng việt nam");
        localize.Key = "ok";
        Assert.That(label.Text, Is.EqualTo("Đồng ý"));
    }

    /// <summary>
    /// The last sound before the particle decides: 로 follows a vowel or ㄹ, 으로 any other consonant,
    /// so 전갈 takes 로 and 성 takes 으로. Digits count as they are spoken: 6 is 육 and ends in a
    /// consonant, 15 ends in 오, a vowel. A closing quote is looked through, and after Latin letters
    /// as in Otto both forms stay.
    /// </summary>
    [TestCase("탱크(으)로 T34(으)로 E1 동글이(으)로 E3 전갈(으)로 E6 창꼬치(으)로 E100 성(으)로", "탱크로 T34로 E1 동글이로 E3 전갈로 E6 창꼬치로 E100 성으로")]
    [TestCase("‘나비’(이)라는 ‘곰’(이)라는 Otto(이)라는", "‘나비’라는 ‘곰’이라는 Otto(이)라는")]
    [TestCase("192.168.0.6을(를) 15을(를) 곰은(는) 나비은(는) 곰이(가) 나비이(가)", "192.168.0.6을 15를 곰은 나비는 곰이 나비가")]
    public void Korean_words_end_as_what_comes_before_them_asks_for(string written, string said) => Assert.That(KoreanParticles.Settle(written), Is.EqualTo(said));

    /// <summary>
    /// The nearest number before the word decides, so "1 of 38" is plural. It is read as a whole:
    /// 21 and 1.1 end in 1 and are plural all the same. Other words may stand between, as E1 does.
    /// </summary>
    [TestCase("1 Cube(s), 21 Cube(s), 1.1 Cube(s), Cube(s)", "1 Cube, 21 Cubes, 1.1 Cubes, Cubes")]
    [TestCase("Buy 1 E1 part(s) for 2 Coin(s)?", "Buy 1 E1 part for 2 Coins?")]
    [TestCase("1 of 38 Cube(s)", "1 of 38 Cubes")]
    public void One_is_not_many(string written, string said) => Assert.That(Plurals.Settle(written), Is.EqualTo(said));

    [GameTest]
    [TestCase("English", "600 Coins"), TestCase("Tiếng việt nam", "600 Xu"), TestCase("中文", "600金币"), TestCase("한국어", "600코인")]
    public void Between_a_number_and_its_word_is_a_space_where_there_are_any(string language, string said)
    {
        Localization.language = language;
        Assert.That(Localization.Amount(600, "coin"), Is.EqualTo(said));
    }

    [GameTest]
    [TestCase("English", "1 Cube 5 E1 Pip parts"), TestCase("中文", "1方块 E1小圆零件 × 5"), TestCase("Tiếng việt nam", "1 Khối vuông 5 linh kiện E1 Tí Hon")]
    public void Each_language_has_its_own_order(string language, string said)
    {
        Localization.language = language;
        // Number and name are handed over in the same order for each language; the text itself has
        // to say where they go, and Chinese puts the number last.
        Assert.That($"{Localization.Amount(1, "cube")} {Localization.Get("gift_tank_parts", 5, Localization.Get("E1"))}", Is.EqualTo(said));
    }

    [GameTest]
    public void A_language_that_is_gone_gives_way_to_one_that_is_there()
    {
        Preferences.SetString("Language", "Klingon");
        // Get is evaluated first, so the language compared here is the one that the lookup has
        // settled on.
        Assert.That((Localization.Get("yes"), Localization.language), Is.EqualTo(("Yes", "English")));
    }

    [GameTest]
    public void A_table_is_read_by_its_rules()
    {
        Assert.That(Localization.LoadCSV(Table), Is.True);
        // The second hello is reported and dropped, so the first text stays.
        AssertError("Unable to add 'hello'");
        string[] Texts(string language)
        {
            Assert.That(Localization.SelectLanguage(language), Is.True);
            return [.. new[] { "KEY", "hello", "only Chinese", "rich", "unknown" }.Select(Localization.Get)];
        }
        Assert.That(Texts("English"), Is.EqualTo(new[] { "English", "Hello", "only Chinese", "One, \"two\"\nthree", "unknown" }));
        Assert.That(Texts("中文"), Is.EqualTo(new[] { "中文", "你好", "only Chinese", "一\n二", "unknown" }));
        Localization.AddCSV(["tap Mobile", "Tap", "点"]);
        // Exists also accepts a key that is there only with the ending " Mobile", while HasKey
        // wants the exact one.
        Assert.That((Localization.Exists("tap"), Localization.HasKey("tap"), Localization.Exists("rap")), Is.EqualTo((true, false, false)));
        // Reloading brings back the game's own tables in place of the one above, and Chinese stays
        // selected. If it fails, the empty text fails the comparison.
        Assert.That(Localization.Reload() ? Localization.Get("yes") : "", Is.EqualTo("是"));
    }

    [Test]
    public void The_table_may_be_one_file_in_place_of_a_folder()
    {
        // A path that is itself a table gives just that path; a folder gives the tables inside it.
        Assert.That(Localization.FilesAt("TankLocalization/Start"), Is.EqualTo(new[] { "TankLocalization/Start" }));
        Assert.That(Localization.FilesAt("TankLocalization"), Does.Contain("TankLocalization/Start").And.Contain("TankLocalization/Home"));
    }

    [GameTest]
    public void One_language_can_come_as_a_list()
    {
        UiPlay.Canvas().Add(new UiObject("text") { new Label("bye").As(out var label), new UILocalize() });
        Frames();
        // A line is split at its first equals sign and both sides are trimmed, so "Arr = arr"
        // stays whole. Of two equal keys the later one wins, unlike in a table, and a line without
        // the sign gives no entry.
        Localization.Set("Pirate", new ByteReader("// for the ninth of September\nhello = Ahoy,\\nmatey\nbroken\nhello= Arr = arr\n\tbye =Farewell"u8.ToArray()).ReadDictionary());
        Assert.That((Localization.language, Localization.Get("hello"), Localization.Get("bye"), Localization.Get("broken")), Is.EqualTo(("Pirate", "Arr = arr", "Farewell", "broken")));
        Assert.That(label.Text, Is.EqualTo("Farewell"));
    }

    /// <summary>Carriage returns count as ends of lines too, so they double breaks within texts.</summary>
    [TestCase("a,\"b\r\nc\"", "b\n\nc")]
    [TestCase("a,\"b\nc\"", "b\nc")]
    [TestCase("\t\n\na,b,", "b")]
    [TestCase("a,\"b\nc", null)]
    [TestCase("a,\"\"\"b\"\"\",", "\"b\"")]
    public void Records_of_a_table(string text, string? second)
    {
        var record = new ByteReader(text).ReadCSV();
        // A quote that is never closed gives no record at all. Blank lines before a record are
        // skipped, and a comma at its end adds no empty field.
        Assert.That(record, second == null ? Is.Null : Is.EqualTo(new[] { "a", second }));
    }
}
