/*
 * Checks how KeyboardReader.Tell joins the window's separate lists of keys and characters into
 * input for the game and its text fields. Its third argument answers whether a key is still down,
 * which is how the reader learns of releases. The tests pass made-up lists and then let frames
 * pass before they look.
 */
using Engine.Desktop.Input;
using Raylib_cs;
using Tests.Ui;

namespace Tests.Input;

public class KeyboardReaderTests
{
    /// <summary>All within one frame, in a field that holds "xy". The window tells of keys and characters apart.</summary>
    [GameTest]
    [TestCase("A B Left C", "abc", "xyacb")]
    [TestCase("B Left C", "aabc", "xyaacb", Description = "A is held since earlier, and repeats itself")]
    [TestCase("Grave E Left E", "èe", "xyeè", Description = "an accent and its letter")]
    [TestCase("T A N Space Backspace", "坦", "xy", Description = "syllables that become a sign, which is taken away again")]
    [TestCase("LeftControl A Backspace", "", "")]
    [TestCase("LeftControl A V O", "vo", "vo", Description = "Control is up again before he writes")]
    [TestCase("T O LeftControl A V", "tov", "v")]
    [TestCase("A B C D E F G H I J K L M N O Enter", "abcdefghijklmnop", "xyabcdefghijklmno", Description = "the last key is forgotten: it came after Enter")]
    public void Each_character_comes_with_its_key(string keys, string characters, string text)
    {
        UiPlay.Canvas().Add(new UiObject("field", size: new(300, 40)) { new TextField { Text = "xy" }.As(out var field) });
        UiPlay.Click(field);
        UiPlay.Strike(Key.End);
        // No key is down any more when the reader asks, so all were struck within the frame. In
        // the first case a and b are written, Left steps back before b, and c lands between them:
        // "xyacb". With Control, A selects everything, so the next character replaces the text.
        new KeyboardReader().Tell([.. from name in keys.Split(' ') select Enum.Parse<KeyboardKey>(name)], [.. from sign in characters select $"{sign}"], static _ => false);
        // Several frames, because keys struck together may be spread over more than one.
        Frames(10);
        Assert.That(field.Text, Is.EqualTo(text));
    }

    [GameTest]
    public void Either_shift_is_shift_and_both_must_come_up()
    {
        var (reader, down) = (new KeyboardReader(), new HashSet<KeyboardKey> { KeyboardKey.LeftShift, KeyboardKey.RightShift });
        reader.Tell([.. down], [], down.Contains);
        Frames();
        down.Remove(KeyboardKey.LeftShift);
        // Nothing new is pressed; the reader finds the release by asking. The right Shift is still
        // down, so Key.Shift stays held.
        reader.Tell([], [], down.Contains);
        Frames();
        Assert.That(InputDevices.IsHeld(Key.Shift), Is.True);
        down.Clear();
        reader.Tell([], [], down.Contains);
        Frames();
        Assert.That(InputDevices.IsHeld(Key.Shift), Is.False);
    }

    [GameTest]
    public void Enter_beside_the_digits_is_enter()
    {
        new KeyboardReader().Tell([KeyboardKey.KpEnter], [], static _ => true);
        Frames();
        Assert.That(InputDevices.WasPressed(Key.Enter), Is.True);
    }
}
