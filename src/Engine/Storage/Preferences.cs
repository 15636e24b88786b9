namespace Engine.Storage;

/// <summary>
/// What the player's machine remembers between two starts, by names in which capitals count. All of it is on disk within seconds, and before the program ends.
/// </summary>
public static class Preferences
{
    static PreferenceBook Book => Application.Current.Preferences;

    public static bool Has(string key) => Book[key] != null;

    /// <summary>0 if there is none. A number with a fraction loses it; a text is no number.</summary>
    public static int GetInt(string key) => Book[key] switch { int number => number, float number => (int)number, _ => 0 };

    /// <summary>0 if there is none.</summary>
    public static float GetFloat(string key) => Book[key] switch { int number => number, float number => number, _ => 0 };

    /// <summary>Empty if there is none, or if it is a number.</summary>
    public static string GetString(string key) => Book[key] as string ?? "";

    public static void SetInt(string key, int value) => Book[key] = value;

    public static void SetFloat(string key, float value) =>
        Book[key] = float.IsFinite(value) ? value : throw new ArgumentException($"Preference \"{key}\" cannot be {value}.");

    /// <param name="value">May be long, such as a whole map.</param>
    public static void SetString(string key, string value) => Book[key] = value;

    public static void Delete(string key) => Book[key] = null;
    public static void DeleteAll() => Book.Clear();

    /// <summary>
    /// False if another program keeps them to itself. The player then has standard settings until the next start, and nothing that he changes is kept.
    /// </summary>
    public static bool AreReadable => Book.IsReadable;

    /// <summary>
    /// Whether the disk takes nothing, such as a full one. All is still known here, and is tried again every few seconds; but it is lost if the program
    /// ends before.
    /// </summary>
    public static bool AreRefused => Book.IsRefused;

    /// <summary>Whether they were ever found damaged here: something may be missing that the player had.</summary>
    public static bool WereDamaged => Book.WasDamaged;

    /// <summary>Whether the player has to hear that they were damaged and have begun anew. Answers yes only once.</summary>
    public static bool TakeLoss() => Book.TakeLoss();

    /// <summary>Has all of it on disk before it returns. Nobody needs to call it, except before something that may go wrong.</summary>
    public static void Save() => Book.Save();
}
