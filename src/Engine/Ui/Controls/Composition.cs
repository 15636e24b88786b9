namespace Engine.Ui.Controls;

/// <summary>
/// Notices when the player composes characters with an input method. The system shows that itself, and hands over the finished text alone;
/// but the keys pressed for it arrive too, and must not edit what is there already. They are letters that bring no text.
/// </summary>
sealed class Composition
{
    int silentLetters;

    public bool IsUnderWay => silentLetters > 0;

    public void Follow()
    {
        if (InputDevices.Typed.Length > 0)
            silentLetters = 0;
        else if (!InputDevices.IsHeld(Key.Control) && !InputDevices.IsHeld(Key.Alt))
            foreach (var key in InputDevices.Pressed)
                if (key is >= Key.A and <= Key.Z)
                    silentLetters++;
                else if (key == Key.Backspace)
                    silentLetters = Math.Max(0, silentLetters - 1);
    }

    public void End() => silentLetters = 0;
}
