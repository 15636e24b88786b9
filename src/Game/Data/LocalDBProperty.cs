namespace Game.Data;

/// <summary>
/// A setting that is on or off, read from the device once. It does not hear of other writers: whatever writes its key directly belongs to another key.
/// </summary>
public sealed class LocalDBProperty(string propertyNameStr, bool defaultV)
{
    bool inited, v;

    public event Action<LocalDBProperty>? onPropertyChanged;

    /// <summary>The key under which it is kept.</summary>
    public string propertyName { get; } = propertyNameStr;

    public bool defaultValue { get; } = defaultV;

    public bool V
    {
        get
        {
            EnsureInit();
            return v;
        }
        set
        {
            EnsureInit();
            if (value == v)
                return;
            v = value;
            LocalDBCtrl.SetBool(propertyName, value);
            onPropertyChanged?.Invoke(this);
        }
    }

    void EnsureInit()
    {
        if (inited)
            return;
        inited = true;
        if (!LocalDBCtrl.HasKey(propertyName))
            LocalDBCtrl.SetBool(propertyName, defaultValue);
        v = LocalDBCtrl.GetBool(propertyName);
    }
}
