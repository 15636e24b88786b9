namespace Game.Garage.Settings;

/// <summary>Turns a setting of this device on or off, and shows which: also if somebody else does it.</summary>
sealed class VToggleProperty : Toggle
{
    /// <summary>The name of the setting.</summary>
    public required string key { get; init; }

    protected override void OnCreate() => Switched = isOn => LocalDBCtrl.SetBool(key, isOn);

    protected override void OnEnable()
    {
        OnValueChanged(LocalDBCtrl.GetBool(key));
        LocalDBCtrl.AddBoolSetListener(key, OnValueChanged);
    }

    protected override void OnDisable()
    {
        LocalDBCtrl.RemoveBoolSetListener(key, OnValueChanged);
        base.OnDisable();
    }

    void OnValueChanged(bool isOn) => IsOn = isOn;
}
