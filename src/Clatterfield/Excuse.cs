using Engine.Desktop.Notices;
using Game.Framework.Languages;
using Game.Garage.Start;

namespace Clatterfield;

/// <summary>Why the game has to stop, for its player: first what it means to him, and below that what the system says.</summary>
static class Excuse
{
    /// <summary>Bytes without which no game can begin.</summary>
    const int LeastRoom = 1 << 20;

    public static string For(Exception error) =>
        error.Message.Contains(Folders.Content) ? $"{error.Message}\nIf you have not changed that file, install the game anew."
        : error is IOException or UnauthorizedAccessException && !CanSave() ? $"{NoRoom()}\n{error.Message}"
        : error.Message;

    /// <summary>In the player's language, unless his folder cannot even be read.</summary>
    static string NoRoom()
    {
        try
        {
            using var application = new Application(typeof(FirstLanguage).Assembly);
            FirstLanguage.Settle(Machine.Language);
            Notice.Headline = Localization.Get("game_stops");
            return Localization.Get("no_room");
        }
        catch (IOException)
        {
            return "The game cannot save anything here: the disk is full, or write-protected.";
        }
    }

    /// <summary>The disk itself is asked: its errors have other names in each system and library.</summary>
    static bool CanSave()
    {
        try
        {
            using var trial = new FileStream(Path.Combine(Folders.Data, $"trial-{Environment.ProcessId}"), FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
            trial.Write(new byte[LeastRoom]);
            trial.Flush(flushToDisk: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
