namespace Engine.Desktop.Notices;

/// <summary>Tells the player why there is no game: in the terminal, and in a window for all who have started it by a double click.</summary>
public static class Notice
{
    /// <summary>Whether somebody sits before the screen. A window that nobody closes would keep the program for ever.</summary>
    [field: ThreadStatic] public static bool HasReader { get; set; }

    /// <summary>What stands above it in large letters: in English, unless the game has found out what its player reads.</summary>
    [field: ThreadStatic] public static string Headline { get => field ??= "The game has to stop here"; set; }

    /// <summary>Waits until he has read it.</summary>
    public static void Show(string text)
    {
        Console.Error.WriteLine($"clatterfield: {text}");
        if (!HasReader)
            return;
        try
        {
            NoticeWindow.Show(text);
        }
        catch (Exception) // the window itself may be what is missing
        {
            SystemNotice.Show(text);
        }
    }
}
