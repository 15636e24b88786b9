/*
 * Passes storage calls straight on to Preferences and holds no state of its own, so instances
 * share whatever Preferences keeps. Keys and values go through unchanged, with no check or
 * fallback here: how a missing key reads is up to Preferences.
 */
namespace Game.Data;

/// <summary>Keeps values in the player's preferences.</summary>
public sealed class PreferencesDataBase : BaseDataBase
{
    public override void SetFloat(string key, float f) => Preferences.SetFloat(key, f);
    public override void SetInt(string key, int v) => Preferences.SetInt(key, v);
    public override void SetString(string key, string str) => Preferences.SetString(key, str);
    public override float GetFloat(string key) => Preferences.GetFloat(key);
    public override int GetInt(string key) => Preferences.GetInt(key);
    public override string GetString(string key) => Preferences.GetString(key);
    public override bool HasKey(string key) => Preferences.Has(key);
    public override void DeleteAll() => Preferences.DeleteAll();
    public override void DeleteKey(string key) => Preferences.Delete(key);
    public override void Save() => Preferences.Save();
}
