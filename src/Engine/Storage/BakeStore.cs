using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Engine.Storage;

/// <summary>Keeps on disk what took long to make from a recipe, such as the light in a model's corners. Any thread may use it.</summary>
public static class BakeStore
{
    /// <summary>What nobody has asked for in so many days is thrown away: newer recipes have taken its place.</summary>
    const int DaysToKeep = 60;

    /// <summary>Bytes that stay free: the last of a disk are for what a player has won, and for his other programs.</summary>
    const long LeastRoom = 100 << 20;

    /// <summary>The kinds of which something has been saved, and those of which nothing could be.</summary>
    static readonly ConcurrentDictionary<string, bool> Tidied = new(), Refused = new();

    /// <summary>How many bytes the disk of a folder still takes. Windows does not tell that of folders on other machines.</summary>
    [field: ThreadStatic]
    internal static Func<string, long> RoomIn
    {
        get => field ??= static folder => folder.StartsWith(@"\\", StringComparison.Ordinal) ? long.MaxValue : new DriveInfo(folder).AvailableFreeSpace;
        set;
    }

    /// <summary>What was kept under a key, or null if it is not there or damaged.</summary>
    /// <param name="key">All that the outcome depends on, in a few bytes: a hash of the recipe's raw result, or its version.</param>
    public static byte[]? Load(string kind, ReadOnlySpan<byte> key)
    {
        try
        {
            var kept = File.ReadAllBytes(PathOf(kind, key));
            var content = kept.AsSpan(SHA256.HashSizeInBytes..);
            return SHA256.HashData(content).AsSpan().SequenceEqual(kept.AsSpan(..SHA256.HashSizeInBytes)) ? content.ToArray() : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException)
        {
            return null;
        }
    }

    /// <summary>Keeps something. A full disk is no fault here: it will be made again.</summary>
    public static void Save(string kind, ReadOnlySpan<byte> key, ReadOnlySpan<byte> content)
    {
        var part = "";
        try
        {
            var path = PathOf(kind, key);
            if (RoomIn(Path.GetDirectoryName(path)!) < LeastRoom)
                throw new IOException("The disk is nearly full.");
            part = $"{path}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}.part";
            using (var file = File.Create(part))
            {
                file.Write(SHA256.HashData(content));
                file.Write(content);
            }
            File.Move(part, path, overwrite: true);
            if (Tidied.TryAdd(kind, true))
                ThrowAwayOld(Path.GetDirectoryName(path)!);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (File.Exists(part))
                File.Delete(part); // half of it would only fill the disk
            if (Refused.TryAdd(kind, true))
                Log.Warn($"The cache for {kind} takes nothing, so they are made anew at each start: {error.Message}");
        }
    }

    static void ThrowAwayOld(string folder)
    {
        try
        {
            foreach (var file in new DirectoryInfo(folder).EnumerateFiles())
                if (file.LastAccessTimeUtc < DateTime.UtcNow.AddDays(-DaysToKeep))
                    file.Delete();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // another game is at it, or will be
        }
    }

    static string PathOf(string kind, ReadOnlySpan<byte> key) =>
        Path.Combine(Directory.CreateDirectory(Path.Combine(Folders.Cache, kind)).FullName, Convert.ToHexStringLower(SHA256.HashData(key).AsSpan(..16)));
}
