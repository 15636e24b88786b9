namespace Clatterfield;

/// <summary>What developers have to know of a fault that has ended the program. The player is only told where it is.</summary>
static class CrashReport
{
    public static void Write(Exception error)
    {
        try
        {
            var file = Path.Combine(Folders.Data, "crash.txt");
            File.WriteAllText(file, $"Clatterfield {Application.Version}, {Machine.System}, {DateTime.Now:u}\n\n{error}\n");
            Console.Error.WriteLine($"clatterfield: Something went wrong ({error.Message}). The developers need {file} to mend it.");
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"clatterfield: Something went wrong, and it cannot be kept in a file: {error}");
        }
    }
}
