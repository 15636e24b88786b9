/*
 * Gathers edits until a save replays them onto the preferences just read from the file, or, if
 * that fails, puts them beneath newer ones.
 */
namespace Engine.Storage;

/// <summary>What has been set and deleted since the last save.</summary>
sealed class PreferenceChanges
{
    /// <summary>
    /// Null marks a key to delete.
    /// </summary>
    readonly Dictionary<string, object?> values = [];
    bool isCleared;

    public bool IsEmpty => values.Count == 0 && !isCleared;

    public void Set(string key, object? value) => values[key] = value;

    public void Clear()
    {
        values.Clear();
        isCleared = true;
    }

    public PreferenceChanges Then(PreferenceChanges later)
    {
        // A later clear wipes out all earlier changes.
        if (later.isCleared)
            return later;
        foreach (var (key, value) in later.values)
            values[key] = value;
        return this;
    }

    public void ApplyTo(Dictionary<string, object> preferences)
    {
        // Clearing goes first: the values here were set after it.
        if (isCleared)
            preferences.Clear();
        foreach (var (key, value) in values)
            if (value == null)
                preferences.Remove(key);
            else
                preferences[key] = value;
    }
}
