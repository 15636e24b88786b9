using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine.Storage;

/// <summary>
/// The file that holds preferences: one JSON object. It is always replaced as a whole, so a kill at any moment leaves the old one or the new one.
/// </summary>
sealed class PreferenceFile(string path)
{
    const string Aside = ".damaged-";

    static readonly JsonWriterOptions Readable = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    volatile bool isRefused;

    /// <summary>Whether the disk has not taken the last changes.</summary>
    public bool IsRefused => isRefused;

    /// <summary>Whether it was found damaged, and is new.</summary>
    public bool IsReplaced { get; set; }

    /// <summary>Whether it is there, but could not be read. What stands in it is unknown then, and must not be changed.</summary>
    public bool IsUnreadable { get; private set; }

    /// <summary>Whether a damaged one has ever been set aside.</summary>
    public bool WasDamaged => Path.GetDirectoryName(path) is { } folder && Directory.Exists(folder) && Directory.EnumerateFiles(folder, $"{Path.GetFileName(path)}{Aside}*").Any();

    /// <summary>What is kept; nothing, if the file is damaged. It is then set aside under another name.</summary>
    public Dictionary<string, object> Read()
    {
        try
        {
            return ReadIfWhole() ?? [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            IsUnreadable = true;
            Log.Warn($"The preferences cannot be read, and stay as they are: {error.Message}");
            return [];
        }
    }

    /// <summary>Takes changes over into the file, on top of what other games have saved there meanwhile.</summary>
    /// <param name="all">What to save if the file is gone.</param>
    /// <returns>Whether they are on disk.</returns>
    public bool Bring(PreferenceChanges changes, Dictionary<string, object> all)
    {
        try
        {
            using var turn = WaitForTurn();
            var preferences = ReadIfWhole() ?? all;
            changes.ApplyTo(preferences);
            Write(preferences);
            isRefused = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!isRefused)
                Log.Warn($"The preferences cannot be saved for now: {error.Message}");
            isRefused = true;
            return false;
        }
    }

    Dictionary<string, object>? ReadIfWhole()
    {
        try
        {
            using var document = JsonDocument.Parse(SafeFile.Read(path));
            return document.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => ValueOf(entry.Value));
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException or FormatException)
        {
            SetAside(error);
            return null;
        }
    }

    static object ValueOf(JsonElement value) => value.ValueKind == JsonValueKind.String ? value.GetString()!
        : value.TryGetInt32(out var number) ? (object)number // or else it would become a float too, and lose its last digits
        : value.GetSingle();

    void Write(Dictionary<string, object> preferences) => SafeFile.Write(path, file =>
    {
        using var json = new Utf8JsonWriter(file, Readable);
        json.WriteStartObject();
        foreach (var (key, value) in preferences)
            if (value is string text)
                json.WriteString(key, text);
            else if (value is int number)
                json.WriteNumber(key, number);
            else
                json.WriteNumber(key, (float)value);
        json.WriteEndObject();
    });

    void SetAside(Exception error)
    {
        var place = $"{path}{Aside}{DateTime.Now:yyyyMMdd-HHmmss}";
        File.Move(path, place, overwrite: true);
        IsReplaced = true;
        Log.Warn($"The preferences were damaged and start anew; the old file is kept as {place}. ({error.Message})");
    }

    /// <summary>One game at a time. A game that hangs keeps nobody waiting for long.</summary>
    FileStream? WaitForTurn()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        for (var patience = 100; patience > 0; patience--)
            try
            {
                return new(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(10);
            }
        return null;
    }
}
