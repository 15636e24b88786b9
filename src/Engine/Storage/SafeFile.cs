namespace Engine.Storage;

/// <summary>
/// Writes files that a player must not lose. They are always replaced as a whole, so a kill or a power cut at any moment leaves the old one or the new
/// one; and nobody but this user can read them.
/// </summary>
public static class SafeFile
{
    /// <summary>For so often, and so many milliseconds each time, one waits for others: together a second.</summary>
    const int Waits = 50, Wait = 20;

    public static byte[] Read(string path) => Patiently(() => File.ReadAllBytes(path));

    /// <summary>All of it is on disk when this returns.</summary>
    public static void Write(string path, Action<Stream> write)
    {
        var part = path + ".part";
        using (var file = new FileStream(part, ForItsOwnerAlone()))
        {
            write(file);
            file.Flush(flushToDisk: true); // or a power cut could leave the new name with nothing behind it
        }
        Patiently(() =>
        {
            File.Move(part, path, overwrite: true);
            return true;
        });
    }

    /// <summary>On Windows, another game that is saving or a program that looks for viruses may keep a file to itself for a moment.</summary>
    static T Patiently<T>(Func<T> act)
    {
        for (var left = Waits; ; left--)
            try
            {
                return act();
            }
            catch (Exception error) when (left > 0 && error is UnauthorizedAccessException or IOException
                and not (FileNotFoundException or DirectoryNotFoundException))
            {
                Thread.Sleep(Wait);
            }
    }

    static FileStreamOptions ForItsOwnerAlone()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) // where the folder is the player's own
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
