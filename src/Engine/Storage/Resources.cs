using System.Collections.Concurrent;
using System.Text.Json;

namespace Engine.Storage;

/// <summary>
/// The files that designers edit, by their path in <c>content</c> without extension: <c>Resources.ReadText("Text/UIPath")</c>.
/// Templates and sounds are found by <see cref="Template.Make"/> and <see cref="Sound.Find"/>.
/// </summary>
public static class Resources
{
    static readonly string[] TextEndings = [".txt", ".json", ".csv", ".svg"], ImageEndings = [".png", ".jpg"];
    static readonly ConcurrentDictionary<string, IReadOnlyDictionary<string, string>> Indexes = new();

    public static bool HasText(string path) => Find(path, TextEndings) != null;
    public static bool HasImage(string path) => Find(path, ImageEndings) != null;

    /// <summary>The paths of all texts in a folder and below, in the order of their names.</summary>
    public static IEnumerable<string> TextsIn(string folder) => Indexes.GetOrAdd(Folders.Content, Index).Keys
        .Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal) && TextEndings.Contains(Path.GetExtension(path)))
        .Select(path => Path.ChangeExtension(path, null)).Order(StringComparer.Ordinal);

    /// <exception cref="FileNotFoundException">There is none; the message names the path.</exception>
    public static string ReadText(string path) => File.ReadAllText(Need(path, TextEndings));

    /// <summary>Reads a text and makes something of it.</summary>
    /// <exception cref="FileNotFoundException">There is none; the message names the path.</exception>
    /// <exception cref="InvalidDataException">It makes no sense; the message names the file and the place.</exception>
    public static T Read<T>(string path, Func<string, T> parse)
    {
        var file = Need(path, TextEndings);
        try
        {
            return parse(File.ReadAllText(file));
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            throw new InvalidDataException($"{file} is damaged: {error.Message}", error);
        }
    }

    /// <returns>The file as it is: PNG or JPEG.</returns>
    /// <exception cref="FileNotFoundException">There is none; the message names the path.</exception>
    public static byte[] ReadImage(string path) => File.ReadAllBytes(Need(path, ImageEndings));

    /// <summary>Lets go of all that nobody uses any more, such as the last map and its music. It takes a moment: call it while the screen is black.</summary>
    public static void Release() => GC.Collect();

    static string Need(string path, string[] endings) =>
        Find(path, endings) ?? throw new FileNotFoundException($"There is no \"{path}\" ({string.Join(", ", endings)}) in {Folders.Content}.");

    static string? Find(string path, string[] endings)
    {
        var files = Indexes.GetOrAdd(Folders.Content, Index);
        foreach (var ending in endings)
            if (files.TryGetValue(path + ending, out var file))
                return file;
        return null;
    }

    /// <summary>A list of all files, so that capitals count on every system, and no path leads out of the folder.</summary>
    static IReadOnlyDictionary<string, string> Index(string folder) => !Directory.Exists(folder) ? new Dictionary<string, string>()
        : Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'));
}
