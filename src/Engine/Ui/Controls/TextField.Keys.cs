/*
 * Turns typed characters and editing keys into changes of the edit state that the whole field
 * shares. OnFocused lets the composition follow first, then writes what was typed, and lets Obey
 * read the keys only while nothing is being composed. It compares text, caret and mark with those
 * from before, so a mere move of the caret also reaches Say, which restarts the blink but reports
 * only a changed text.
 */
namespace Engine.Ui.Controls;

// What the keys do.
public partial class TextField
{
    readonly Composition composition = new();
    KeyRepeat repeat;

    public override void OnFocused()
    {
        var last = (Text, edit.Caret, edit.Mark);
        composition.Follow();
        if (InputDevices.Typed.Length > 0)
            Write(InputDevices.Typed);
        if (!composition.IsUnderWay)
            Obey(InputDevices.IsHeld(Key.Shift), InputDevices.IsHeld(Key.Control) && !InputDevices.IsHeld(Key.Alt)); // together they write letters such as ą
        if (last != (Text, edit.Caret, edit.Mark))
            Say(last.Text);
    }

    /// <summary>Left and right move the caret; up and down lead on to the neighbours.</summary>
    public override bool OnMove(Vector2 direction) => direction.X != 0 || composition.IsUnderWay;

    void Obey(bool isShift, bool isControl)
    {
        if (repeat.Fires(Key.Left))
            edit.Move(-1, isControl, isShift);
        if (repeat.Fires(Key.Right))
            edit.Move(1, isControl, isShift);
        if (repeat.Fires(Key.Backspace))
            edit.Erase(-1, isControl);
        if (repeat.Fires(Key.Delete))
            edit.Erase(1, isControl);
        if (InputDevices.WasPressed(Key.Home))
            edit.GoTo(0, isShift);
        if (InputDevices.WasPressed(Key.End))
            edit.GoTo(Text.Length, isShift);
        if (isControl)
            ObeyControl();
    }

    void ObeyControl()
    {
        if (Keyboard.WasPressed('A'))
            edit.SelectAll();
        // With nothing selected the clipboard keeps what it had. For X this copy must come before
        // the selection is overwritten with nothing below.
        if ((Keyboard.WasPressed('C') || Keyboard.WasPressed('X')) && edit.Selected.Length > 0)
            Clipboard.Text = edit.Selected;
        if (Keyboard.WasPressed('X'))
            edit.Insert("");
        if (Keyboard.WasPressed('V'))
            Write(Clipboard.Text);
    }

    void Write(string text)
    {
        // In a number "1a-2" is written as "1-2": signs pass at any place. A refused insert starts
        // the shake.
        if (!edit.Insert(IsNumber ? string.Concat(text.Where(IsNumeric)) : text))
            fullAt = Time.RealNow;
    }

    static bool IsNumeric(char character) => char.IsAsciiDigit(character) || character is '-' or '+';
}
