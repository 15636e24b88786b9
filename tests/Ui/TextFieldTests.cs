/*
 * Checks the text field: editing, selecting, the clipboard, limits on what may be written, and who
 * hears the keys meanwhile. Tests start with Field, which builds a field that has the focus, then
 * send keys and text and compare Text and the journal. Keys and text are separate inputs: Press
 * and Release move keys, while Type brings the characters. Several tests depend on both arriving
 * in one frame and being handled in the order they were sent.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Ui;

public class TextFieldTests
{
    /// <summary>
    /// The click gives the field the focus, so callers can write at once. Each time editing ends,
    /// the text goes into the journal.
    /// </summary>
    static TextField Field(int maxLength = 100, bool isNumber = false)
    {
        Canvas().Add(new UiObject("field", size: new(300, 40))
        {
            new TextField { MaxLength = maxLength, IsNumber = isNumber, Ended = text => Probe.Write($"ended:{text}") }.As(out var field),
        });
        Click(field);
        return field;
    }

    [GameTest]
    public void One_writes_moves_selects_and_takes_away()
    {
        var field = Field();
        Write("tank");
        Strike(Key.Left);
        Strike(Key.Left);
        // Two steps to the left put the caret after "ta", so the X lands in the middle.
        Write("X");
        Assert.That(field.Text, Is.EqualTo("taXnk"));
        Strike(Key.Shift, Key.End);
        Write("p");
        Assert.That(field.Text, Is.EqualTo("taXp"));
        Strike(Key.Home);
        // Delete takes the t away, so "aXp" is copied. End drops the selection, and pasting behind
        // it doubles the text.
        Strike(Key.Delete);
        Strike(Key.Control, Key.A);
        Strike(Key.Control, Key.C);
        Strike(Key.End);
        Strike(Key.Control, Key.C); // nothing is selected: what was copied stays
        Strike(Key.Control, Key.V);
        Assert.That(field.Text, Is.EqualTo("aXpaXp"));
        Strike(Key.Control, Key.Backspace);
        Assert.That(field.Text, Is.Empty);
    }

    /// <summary>The letter on the key counts, not its place; and Control with Alt writes ą on a Polish keyboard.</summary>
    [GameTest]
    [TestCase(null, Key.A, "!", Key.Control)]
    [TestCase("French", Key.Q, "!", Key.Control)]
    [TestCase("French", Key.A, "tank!", Key.Control)]
    [TestCase(null, Key.A, "tank!", Key.Control, Key.Alt)]
    public void Control_and_the_letter_A_choose_the_whole_text(string? keyboard, Key key, string text, params Key[] held)
    {
        // On this keyboard the key Q prints A, so Control with Key.Q selects all and the "!"
        // replaces the text. Key.A prints Q there, selects nothing, and the "!" is added at the
        // end.
        if (keyboard == "French")
            Keyboard.Print = static key => key switch { Key.A => 'Q', Key.Q => 'A', _ => null };
        var field = Field();
        Write("tank");
        Strike([.. held, key]);
        InputDevices.Type("!");
        Frames();
        Assert.That(field.Text, Is.EqualTo(text));
    }

    [GameTest]
    [TestCase("e\u0301a", "\u00E9", Description = "a letter and its accent are one")]
    [TestCase("x👨‍👩‍👧", "x", Description = "a family is one too")]
    public void Characters_are_never_torn_apart(string text, string rest)
    {
        var field = Field();
        InputDevices.Type(text);
        Frames();
        // One stroke must take away a whole visible character: the family is three signs held
        // together by joiners. In the other case the a goes, and the e and its accent stay behind
        // as the single letter é.
        Strike(Key.Backspace);
        Assert.That(field.Text, Is.EqualTo(rest));
    }

    [GameTest]
    public void What_does_not_fit_or_belong_is_left_out()
    {
        var field = Field(maxLength: 5);
        InputDevices.Type("tan\n");
        // The line break was left out, so k makes four characters. A thumb takes two more, which
        // would be six of five, so it is left out whole and not split in half.
        InputDevices.Type("k👍👍");
        Frames();
        Assert.That(field.Text, Is.EqualTo("tank"));
        field.IsNumber = true;
        field.Text = "";
        Write("-1x2");
        Assert.That(field.Text, Is.EqualTo("-12"));
    }

    [GameTest]
    public void A_number_that_is_clicked_is_written_anew_and_one_clicked_twice_is_changed()
    {
        var field = Field(isNumber: true);
        // Field has already clicked into it, so the focus is taken away to make the next click a
        // first one. That click selects the whole number, and "15" replaces it.
        Focus.Set(null);
        field.Text = "1";
        Click(field);
        Write("15");
        Assert.That(field.Text, Is.EqualTo("15"));
        Click(field); // behind its end
        Write("0");
        Assert.That(field.Text, Is.EqualTo("150"));
    }

    [GameTest]
    public void The_end_is_told_once_and_escape_brings_back_what_was_there()
    {
        var field = Field();
        Write("one");
        Strike(Key.Enter);
        AssertJournal("ended:one");
        Click(field);
        Write("two");
        Strike(Key.Escape);
        // Escape also counts as an end, but it tells the old text and not "two".
        AssertJournal("ended:one");
        Click(field);
        Drag(new Vector2(20, 20));
        AssertJournal("ended:one");
    }

    [GameTest]
    public void While_one_writes_the_game_hears_no_key()
    {
        Field();
        InputDevices.Type("w");
        InputDevices.Press(Key.W);
        Frames();
        Assert.That((InputDevices.IsHeld(Key.W), GameKeys.IsHeld(Key.W)), Is.EqualTo((true, false)));
        InputDevices.Press(Key.Escape);
        Frames();
        // Escape closes the field in this frame and is still kept from the game. One frame later
        // the W, held all along, reaches it.
        Assert.That(GameKeys.WasPressed(Key.Escape), Is.False, "the key that ends it is not for the game either");
        Frames();
        Assert.That(GameKeys.IsHeld(Key.W), Is.True);
    }

    /// <summary>As on a machine that draws a frame now and then.</summary>
    [GameTest]
    public void What_is_written_within_a_frame_counts_in_its_order()
    {
        var field = Field();
        // After "yellow", Left and Backspace remove the o and x takes its place, which gives
        // "yellxw". Enter ends the editing, so the last w must not be added.
        foreach (var (key, text) in new[]
        {
            (Key.Y, "y"), (Key.E, "e"), (Key.L, "l"), (Key.L, "l"), (Key.O, "o"), (Key.W, "w"), (Key.Left, null), (Key.Backspace, null), (Key.X, "x"),
            (Key.Enter, null), (Key.W, "w"),
        })
        {
            InputDevices.Press(key);
            if (text != null)
                InputDevices.Type(text);
            InputDevices.Release(key);
        }
        Frames(12);
        Assert.That((field.Text, field.IsFocused), Is.EqualTo(("yellxw", false)));
        AssertJournal("ended:yellxw");
    }

    [GameTest]
    public void Shift_and_control_count_for_what_was_struck_with_them_alone()
    {
        var field = Field();
        Write("ab");
        Clipboard.Text = "c";
        InputDevices.Press(Key.Control);
        Frames();
        InputDevices.Press(Key.V);
        // Control is let go before V, within the same frame. V was struck while it was down, so it
        // still has to paste the c.
        InputDevices.Release(Key.Control);
        InputDevices.Release(Key.V);
        InputDevices.Press(Key.Left);
        // Shift comes after Left. If it counted for Left too, the c would be selected and the "!"
        // would replace it, giving "ab!" instead of "ab!c".
        InputDevices.Press(Key.Shift);
        InputDevices.Press(Key.Digit1);
        InputDevices.Type("!");
        Frames(6);
        Assert.That(field.Text, Is.EqualTo("ab!c"));
    }

    [GameTest]
    public void Keys_of_an_input_method_edit_nothing_until_its_text_comes()
    {
        var field = Field();
        Write("ab");
        Strike(Key.T); // composing: letters without text
        Strike(Key.A);
        Strike(Key.N);
        Strike(Key.Left);
        Strike(Key.Backspace);
        Strike(Key.Space);
        Strike(Key.Enter);
        Assert.That((field.Text, field.IsFocused), Is.EqualTo(("ab", true)));
        // Once the text has come, the keys belong to the field again: Backspace removes the new
        // character and Enter ends the editing.
        InputDevices.Type("坦");
        Frames();
        Strike(Key.Backspace);
        Assert.That(field.Text, Is.EqualTo("ab"));
        Strike(Key.Enter);
        AssertJournal("ended:ab");
    }
}
