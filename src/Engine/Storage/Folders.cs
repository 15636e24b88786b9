namespace Engine.Storage;

/// <summary>Where the program reads and writes. The folders to write in exist once they are asked for.</summary>
public static class Folders
{
    const string Name = "Clatterfield";

    /// <summary>What designers edit; it comes with the program.</summary>
    public static string Content { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>What must not be lost: preferences and the like. <c>CLATTERFIELD_HOME</c> puts it elsewhere.</summary>
    public static string Data =>
        Ready(Home ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Name));

    /// <summary>What can be made again at any time.</summary>
    public static string Cache => Ready(Path.Combine(Data, "cache"));

    static string? Home => Environment.GetEnvironmentVariable("CLATTERFIELD_HOME") is { Length: > 0 } home ? home : null;

    static string Ready(string folder)
    {
        try
        {
            return Directory.CreateDirectory(folder).FullName;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"Nothing can be kept in the folder {folder}. ({error.Message})", error);
        }
    }
}
