namespace Game.Data.Storage;

/// <summary>A place for numbers and texts, each under a key.</summary>
public abstract class BaseStorage
{
    public abstract void SetInt(string key, int data);
    public abstract void SetString(string key, string data);
    public abstract int GetInt(string key);
    public abstract string GetString(string key);
}
