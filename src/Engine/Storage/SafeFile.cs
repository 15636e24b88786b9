namespace Engine.Storage;

/// <summary>
/// Writes files that a player must not lose. They are always replaced as a whole, so a kill or a power cut at any moment leaves the old one or the new
/// one; and nobody but this user can read them.
/// </summary>
public static class SafeFile
{
    /// <summary>All of it is on disk when this returns.</summary>
    public static void Write(string path, Action<Stream> write)
    {
        var part = path + ".part";
        using (var file = new FileStream(part, ForItsOwnerAlone()))
        {
            write(file);
            file.Flush(flushToDisk: true); // or a power cut could leave the new name with nothing behind it
        }
        File.Move(part, path, overwrite: true);
    }

    static FileStreamOptions ForItsOwnerAlone()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) // where the folder is the player's own
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
