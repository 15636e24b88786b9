using System.Runtime.InteropServices;

namespace Engine.Storage;

/// <summary>The preferences of one application: read once, and saved from time to time by a worker thread.</summary>
/// <remarks>Only what has changed is brought to the file, so that several games on one machine do not undo each other's changes.</remarks>
sealed class PreferenceBook : IDisposable
{
    /// <summary>Seconds; no more is lost if the program is killed.</summary>
    const float SaveEvery = 2;

    readonly PreferenceFile file;
    readonly Dictionary<string, object> values;
    readonly Lock saving = new();
    readonly PosixSignalRegistration[] signals;
    PreferenceChanges changes = new();
    double nextSave;

    public PreferenceBook(Application application)
    {
        file = new(Path.Combine(application.Folder, "preferences.json"));
        values = file.Read();
        application.Sending += SaveNowAndThen;
        AppDomain.CurrentDomain.ProcessExit += SaveAtExit;
        signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGQUIT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, _ => Save()))];
    }

    public object? this[string key]
    {
        get => values.GetValueOrDefault(key);
        set
        {
            if (Equals(this[key], value))
                return;
            lock (values)
            {
                if (value == null)
                    values.Remove(key);
                else
                    values[key] = value;
                changes.Set(key, value);
            }
        }
    }

    public bool IsReadable => !file.IsUnreadable;

    public bool IsRefused => file.IsRefused || file.IsUnreadable;

    public bool WasDamaged => file.WasDamaged;

    /// <summary>Whether it had to begin anew. Answers yes only once.</summary>
    public bool TakeLoss()
    {
        var isReplaced = file.IsReplaced;
        file.IsReplaced = false;
        return isReplaced;
    }

    public void Clear()
    {
        lock (values)
        {
            values.Clear();
            changes.Clear();
        }
    }

    /// <summary>Any thread may call it.</summary>
    public void Save()
    {
        lock (saving)
        {
            PreferenceChanges saved;
            Dictionary<string, object> all;
            lock (values)
            {
                if (changes.IsEmpty || file.IsUnreadable)
                    return;
                (saved, changes, all) = (changes, new(), new(values));
            }
            if (file.Bring(saved, all))
                return;
            lock (values)
                changes = saved.Then(changes); // and try again later
        }
    }

    public void Dispose()
    {
        Save();
        AppDomain.CurrentDomain.ProcessExit -= SaveAtExit;
        foreach (var signal in signals)
            signal.Dispose();
    }

    void SaveNowAndThen()
    {
        if (changes.IsEmpty || Time.RealNow < nextSave)
            return;
        nextSave = Time.RealNow + SaveEvery;
        Task.Run(Save);
    }

    void SaveAtExit(object? sender, EventArgs exit) => Save();
}
