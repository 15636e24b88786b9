namespace Game.Garage.Settings;

/// <summary>Says in words whether a setting of this device is on.</summary>
sealed class ListenConfigInfoText : VComponent
{
    /// <summary>The name of the setting.</summary>
    public required string enumKey { get; init; }

    [TextKey] public required string activateInfoKey { get; init; }
    [TextKey] public required string disableInfoKey { get; init; }
    public required Label text_Localize { get; init; }

    protected override void OnEnable()
    {
        OnValueChanged(LocalDBCtrl.GetBool(enumKey));
        LocalDBCtrl.AddBoolSetListener(enumKey, OnValueChanged);
    }

    protected override void OnDisable() => LocalDBCtrl.RemoveBoolSetListener(enumKey, OnValueChanged);

    void OnValueChanged(bool v) => text_Localize.Key = v ? activateInfoKey : disableInfoKey;
}
