namespace Game.Data.Storage;

/// <summary>Keeps them on this device. Nobody is told of changes: for settings, use <see cref="LocalDBCtrl"/>.</summary>
public sealed class LocalStorage : BaseStorage
{
    [ThreadStatic] static LocalStorage? instance;

    public static LocalStorage getInstance() => instance ??= new();

    public override void SetInt(string key, int data) => Preferences.SetInt(key, data);
    public override void SetString(string key, string data) => Preferences.SetString(key, data);
    public override int GetInt(string key) => Preferences.GetInt(key);
    public override string GetString(string key) => Preferences.GetString(key);
}
