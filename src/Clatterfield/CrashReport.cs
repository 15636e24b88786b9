namespace Clatterfield;

/// <summary>What developers have to know of a fault that has ended the program. The player is only told where it is.</summary>
static class CrashReport
{
    /// <returns>What to tell the player.</returns>
    public static string Write(Exception error)
    {
        try
        {
            var file = Path.Combine(Folders.Data, "crash.txt");
            File.WriteAllText(file, $"Clatterfield {Application.Version}, {Machine.System}, {DateTime.Now:u}\n\n{error}\n");
            return $"Something went wrong: {error.Message.Split('\n')[0]}\nThe developers need {file} to mend it.";
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return $"Something went wrong, and it cannot be kept in a file: {error}";
        }
    }
}
