namespace Engine.Ui.Controls;

/// <summary>
/// Notices when the player composes characters with an input method. The system shows that itself, and hands over the finished text alone;
/// but the keys pressed for it arrive too, and must not edit what is there already. They are letters that bring no text.
/// </summary>
sealed class Composition
{
    /// <summary>Frames within which a letter and its text may arrive apart.</summary>
    const int Patience = 10;

    int silentLetters, spareCharacters, lastTyped;

    public bool IsUnderWay => silentLetters > 0;

    public void Follow()
    {
        if (InputDevices.Typed.Length > 0)
            (silentLetters, spareCharacters, lastTyped) = (0, spareCharacters + InputDevices.Typed.Length, Time.Frame);
        if (Time.Frame - lastTyped > Patience)
            spareCharacters = 0;
        if (InputDevices.IsHeld(Key.Control) || InputDevices.IsHeld(Key.Alt))
            return;
        for (var key = Key.A; key <= Key.Z; key++)
            if (InputDevices.WasPressed(key) && --spareCharacters < 0)
                (silentLetters, spareCharacters) = (silentLetters + 1, 0);
        if (silentLetters > 0 && InputDevices.WasPressed(Key.Backspace))
            silentLetters--;
    }

    public void End() => silentLetters = 0;
}
