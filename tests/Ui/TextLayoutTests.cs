/*
 * Checks how text is broken into lines, measured, placed, shrunk, cut and coloured. Most tests
 * call Lay, which installs a ruler with even widths and returns a finished layout, so that
 * expected numbers can be worked out by hand; Lines turns its glyphs back into text with a bar at
 * each break. TextRuler.Current is shared by all layouts and has to be set before Update is
 * called. The last test measures with a real font instead, and one test follows a Label through
 * changes of language.
 */
using Engine.Desktop.Ui.Fonts;

namespace Tests.Ui;

public class TextLayoutTests
{
    /// <summary>Every character is half as wide as high, so that one can count.</summary>
    sealed class EvenRuler : TextRuler
    {
        public override float Advance(int character, float size, TextStyle style) => size / 2;
    }

    /// <summary>
    /// At size 20 a character is 10 wide, so a width of 80 holds eight of them. Unless told
    /// otherwise, text starts at the top left.
    /// </summary>
    static TextLayout Lay(string text, float width, bool wraps = true, bool shrinks = false, Vector2? align = null, float height = 100)
    {
        TextRuler.Current = new EvenRuler();
        var layout = new TextLayout();
        layout.Update(new(text, new(), 20, new(width, height), align ?? new(0, 1), wraps, shrinks), 1);
        return layout;
    }

    static string Lines(TextLayout layout)
    {
        var lines = new List<string>();
        // NaN equals no number, so the first glyph opens the first line without a case of its own.
        var foot = float.NaN;
        foreach (var glyph in layout.Glyphs)
        {
            if (glyph.Pen.Y != foot)
                lines.Add("");
            foot = glyph.Pen.Y;
            lines[^1] += char.ConvertFromUtf32(glyph.Character);
        }
        // Spaces at a break may still be among the glyphs, so each line is trimmed.
        return string.Join("|", lines.Select(line => line.Trim()));
    }

    /// <summary>
    /// At 140 "one two three" would fit with its 130, but "four" would then stand alone, so the
    /// break moves forward. The Chinese sentence needs 80 for its first eight characters, comma
    /// included; at 70 a break at the pause would cost a third line, so it becomes five and five.
    /// </summary>
    [GameTest]
    [TestCase("one two three", 1000, "one two three")]
    [TestCase("one two three", 80, "one two|three")]
    [TestCase("one two three four", 140, "one two|three four", Description = "no word is left alone")]
    [TestCase("unbreakable", 50, "unbreakable")]
    [TestCase("one\ntwo", 1000, "one|two")]
    [TestCase("给坦克上好发条，出发", 80, "给坦克上好发条，|出发", Description = "better at a pause than within a word")]
    [TestCase("给坦克上好发条，出发", 70, "给坦克上好|发条，出发", Description = "unless that takes more lines")]
    [TestCase("发条，出发", 20, "发|条，|出发", Description = "no line begins with a comma")]
    [TestCase("とても小さくて速い", 70, "とても|小さくて速い", Description = "a Japanese line ends behind a word")]
    [TestCase("マップで遊ぼう", 50, "マップで|遊ぼう", Description = "and not before a particle")]
    [TestCase("大きなお店とフェア", 50, "大きなお店|とフェア", Description = "a polite letter stays with its word")]
    [TestCase("そしてこれからもずっと", 60, "そしてこれか|らもずっと", Description = "where no word can be told from the next, anywhere")]
    [TestCase("大大フェア", 30, "大大|フェア", Description = "small letters begin no line")]
    [TestCase("전차의 태엽을 감으세요", 60, "전차의|태엽을|감으세요", Description = "Korean breaks at spaces")]
    public void Lines_break_where_the_language_allows(string text, float width, string lines) => Assert.That(Lines(Lay(text, width)), Is.EqualTo(lines));

    /// <summary>
    /// The slice keeps only the first half of a surrogate pair. The layout must replace it, because
    /// ConvertFromUtf32 throws on such a half.
    /// </summary>
    [GameTest]
    public void A_name_that_was_cut_within_a_character_can_be_read() => Assert.That(Lines(Lay("a🚜"[..2], 1000)), Is.EqualTo("a\ufffd"));

    [GameTest]
    public void The_preferred_size_is_that_of_unbroken_lines_and_of_all_lines_there_are()
    {
        // Thirteen characters make 130, broken or not. A line is 25 high at size 20, so two lines
        // make 50.
        Assert.That(Lay("one two three", 80).PreferredSize, Is.EqualTo(new Vector2(130, 50)));
        Assert.That(Lay("one two three", 80, wraps: false).PreferredSize, Is.EqualTo(new Vector2(130, 25)));
    }

    [GameTest]
    [TestCase(0, 1, -100, 50 - 25)]
    [TestCase(0.5f, 0.5f, -20, -12.5f)]
    [TestCase(1, 0, 60, -50)]
    public void Text_sits_where_it_is_told(float x, float y, float left, float bottom)
    {
        var first = Lay("text", 200, align: new(x, y)).Glyphs[0].Pen;
        // The word is 40 wide in a box of 200 by 100 around zero, so it starts at -100, -20 or 60.
        // The pen lies 0.36 of the letter size below the middle of the 25 high line.
        Assert.That((first.X, first.Y), Is.EqualTo((left, bottom + 12.5f - 20 * 0.36f)).Within(0.001f));
    }

    [GameTest]
    public void Letters_shrink_until_they_fit_and_at_last_the_end_is_cut()
    {
        // Ten characters are five times as wide as their size, so 80 allows 16 at most.
        Assert.That(Lay("ten letter", 80, wraps: false, shrinks: true).FontPixels, Is.InRange(15, 16));
        var cut = Lay("<color=red>Featherstonehaugh</color>", 73, wraps: false, shrinks: true);
        // The colour signs take no room. At 14 a character is 7 wide, so 73 holds ten: seven
        // letters and three dots.
        Assert.That((cut.FontPixels, Lines(cut)), Is.EqualTo((14, "Feather...")));
        Assert.That(Lay("one two three four", 80, shrinks: true, height: 45).PreferredSize.Y, Is.LessThanOrEqualTo(45));
    }

    /// <summary>
    /// At half a pixel a unit, size 15 is only 7.5 pixels. Four letters are twice as wide as their
    /// size, so 36 units, or 18 pixels, allow 9, and 17 units of height allow 8.5. With ample room
    /// the letters stop at 11.
    /// </summary>
    [GameTest]
    [TestCase(100, 30, 11, Description = "as large as one can read")]
    [TestCase(36, 30, 9, Description = "or as its width allows")]
    [TestCase(100, 17, 8.5f, Description = "or its height")]
    [TestCase(20, 30, 7.5f, Description = "but no smaller than it was meant to be")]
    public void In_a_small_window_letters_take_the_room_that_they_have(float width, float height, float pixels)
    {
        TextRuler.Current = new EvenRuler();
        var layout = new TextLayout();
        layout.Update(new("text", new(), 15, new(width, height), new(0.5f)), 0.5f);
        Assert.That(layout.FontPixels, Is.EqualTo(pixels).Within(0.6f));
        // At one pixel a unit nothing is enlarged, however much room there is.
        layout.Update(new("text", new(), 15, new(width, height), new(0.5f)), 1);
        Assert.That(layout.FontPixels, Is.EqualTo(15));
    }

    [GameTest]
    [TestCase("a<color=red>b</color>c", "abc", "-r-")]
    [TestCase("<color=#00ff00>a<color=red>b</color>c</color>d", "abcd", "grg-", Description = "one colour in another")]
    [TestCase("1 < 2 <color=sky>", "1 < 2 <color=sky>", "-----------------", Description = "what is no colour is text")]
    [TestCase("<color=#12345678>a", "a", "o")]
    public void Signs_colour_parts(string text, string shown, string colors)
    {
        var (letters, seen) = ("", "");
        foreach (var glyph in Lay(text, 1000).Glyphs)
        {
            letters += (char)glyph.Character;
            // The named red is FF5A5F and not pure red. A dash stands for a glyph without a colour
            // of its own, and o for any other colour.
            seen += glyph.Color is not { } color ? '-' : color == Color.Hex(0x00FF00) ? 'g' : color == Color.Hex(0xFF5A5F) ? 'r' : 'o';
        }
        Assert.That((letters, seen), Is.EqualTo((shown, colors)));
    }

    [GameTest]
    public void A_label_says_its_key_in_the_language_of_the_moment()
    {
        Scene.Active.Add(new UiObject("label") { new Label { Key = "hello" }.As(out var label) });
        Assert.That(label.Text, Is.EqualTo("hello"), "the key itself, as long as there are no texts");
        var language = "en";
        Wording.Find = key => $"{key} in {language}";
        Assert.That(label.Text, Is.EqualTo("hello in en"));
        language = "ja";
        Wording.Language = language;
        Assert.That(label.Text, Is.EqualTo("hello in ja"));
        // Writing a text directly takes the place of the key, so the refresh below must not bring
        // the wording back.
        label.Text = "plain";
        Wording.Refresh();
        Assert.That(label.Text, Is.EqualTo("plain"));
    }

    /// <summary>A key that breathes is drawn in another size in each frame.</summary>
    [GameTest]
    public void A_text_that_can_shrink_into_its_room_is_cut_in_no_size()
    {
        TextRuler.Current = FontRuler.Make();
        // Small steps from 0.96 to 1.04 try many broken letter sizes, since a text may fit at one
        // scale and just miss at the next.
        for (var pixels = 0.96f; pixels < 1.04f; pixels += 0.0025f)
        {
            var layout = new TextLayout();
            layout.Update(new("5 - 1  Giao hàng đặc biệt", TextStyles.MainKey, 28.8f, new(293, 72), Anchor.Centre.Pivot, Shrinks: true), pixels);
            Assert.That(layout.Misfit, Is.Null, $"{pixels} pixels a unit");
        }
    }
}
