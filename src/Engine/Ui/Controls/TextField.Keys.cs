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
        if (Devices.Typed.Length > 0)
            edit.Insert(IsNumber ? string.Concat(Devices.Typed.Where(IsNumeric)) : Devices.Typed);
        if (!composition.IsUnderWay)
            Obey(Devices.IsHeld(Key.Shift), Devices.IsHeld(Key.Control));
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
        if (Devices.WasPressed(Key.Home))
            edit.GoTo(0, isShift);
        if (Devices.WasPressed(Key.End))
            edit.GoTo(Text.Length, isShift);
        if (isControl)
            ObeyControl();
    }

    void ObeyControl()
    {
        if (Devices.WasPressed(Key.A))
            edit.SelectAll();
        if ((Devices.WasPressed(Key.C) || Devices.WasPressed(Key.X)) && edit.Selected.Length > 0)
            Clipboard.Text = edit.Selected;
        if (Devices.WasPressed(Key.X))
            edit.Insert("");
        if (Devices.WasPressed(Key.V))
            edit.Insert(IsNumber ? string.Concat(Clipboard.Text.Where(IsNumeric)) : Clipboard.Text);
    }

    static bool IsNumeric(char character) => char.IsAsciiDigit(character) || character is '-' or '+';
}
