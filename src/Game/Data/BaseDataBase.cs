namespace Game.Data;

/// <summary>Where <see cref="LocalDBCtrl"/> keeps its values. Put another one into <see cref="currentDataBase"/> to keep them elsewhere.</summary>
public abstract class BaseDataBase
{
    [ThreadStatic] public static BaseDataBase? currentDataBase;

    public static BaseDataBase CurrentDataBase => currentDataBase ??= new PreferencesDataBase();

    public abstract void SetFloat(string key, float f);
    public abstract void SetInt(string key, int v);
    public abstract void SetString(string key, string str);
    public abstract float GetFloat(string key);
    public abstract int GetInt(string key);
    public abstract string GetString(string key);
    public abstract bool HasKey(string key);
    public abstract void DeleteAll();
    public abstract void DeleteKey(string key);

    /// <summary>Has all of it on disk before it returns.</summary>
    public abstract void Save();
}
