namespace Game.Data;

/// <summary>
/// What the game remembers on this device, key by key. Whoever shows a setting listens to its key: every write tells the key's listeners
/// before it returns, a deletion tells nobody.
/// </summary>
public static partial class LocalDBCtrl
{
    [field: ThreadStatic] static SetListeners<int> intSetListeners => field ??= new();
    [field: ThreadStatic] static SetListeners<bool> boolSetListeners => field ??= new();
    [field: ThreadStatic] static SetListeners<float> floatSetListeners => field ??= new();
    [field: ThreadStatic] static SetListeners<string> stringSetListeners => field ??= new();

    static BaseDataBase DataBase => BaseDataBase.CurrentDataBase;

    public static void SetFloat(string key, float f)
    {
        DataBase.SetFloat(key, f);
        floatSetListeners.Notify(key, f);
    }

    public static void SetInt(string key, int v)
    {
        DataBase.SetInt(key, v);
        intSetListeners.Notify(key, v);
    }

    public static void SetString(string key, string str)
    {
        DataBase.SetString(key, str);
        stringSetListeners.Notify(key, str);
    }

    /// <summary>Kept as 1 or 0, of which the key's int listeners hear first.</summary>
    public static void SetBool(string key, bool b)
    {
        SetInt(key, b ? 1 : 0);
        boolSetListeners.Notify(key, b);
    }

    /// <summary>0 if there is none.</summary>
    public static float GetFloat(string key) => DataBase.GetFloat(key);

    /// <summary>0 if there is none.</summary>
    public static int GetInt(string key) => DataBase.GetInt(key);

    /// <summary>Empty if there is none.</summary>
    public static string GetString(string key) => DataBase.GetString(key);

    /// <summary>True only for a 1.</summary>
    public static bool GetBool(string key) => DataBase.HasKey(key) && DataBase.GetInt(key) == 1;

    public static bool HasKey(string key) => DataBase.HasKey(key);
    public static void DeleteKey(string key) => DataBase.DeleteKey(key);
    public static void DeleteAll() => DataBase.DeleteAll();

    /// <summary>Has all of it on disk before it returns.</summary>
    public static void Save() => DataBase.Save();

    public static void AddIntSetListener(string? key, Action<int>? listener) => intSetListeners.Add(key, listener);
    public static void AddBoolSetListener(string? key, Action<bool>? listener) => boolSetListeners.Add(key, listener);
    public static void AddFloatSetListener(string? key, Action<float>? listener) => floatSetListeners.Add(key, listener);
    public static void AddStringSetListener(string? key, Action<string>? listener) => stringSetListeners.Add(key, listener);

    public static void RemoveIntSetListener(string? key, Action<int>? listener) => intSetListeners.Remove(key, listener);
    public static void RemoveBoolSetListener(string? key, Action<bool>? listener) => boolSetListeners.Remove(key, listener);
    public static void RemoveFloatSetListener(string? key, Action<float>? listener) => floatSetListeners.Remove(key, listener);
    public static void RemoveStringSetListener(string? key, Action<string>? listener) => stringSetListeners.Remove(key, listener);
}
