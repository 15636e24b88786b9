namespace Game.Garage.Settings;

/// <summary>Turns a setting of this device on or off, and shows which: also if somebody else does it.</summary>
sealed class VToggleProperty : VButton
{
    /// <summary>The name of the setting.</summary>
    public required string key { get; init; }

    /// <summary>To be seen while it is on.</summary>
    public required Graphic toggleImg { get; init; }

    public override void OnClick() => LocalDBCtrl.SetBool(key, !LocalDBCtrl.GetBool(key));

    protected override void OnEnable()
    {
        base.OnEnable();
        OnValueChanged(LocalDBCtrl.GetBool(key));
        LocalDBCtrl.AddBoolSetListener(key, OnValueChanged);
    }

    protected override void OnDisable()
    {
        LocalDBCtrl.RemoveBoolSetListener(key, OnValueChanged);
        base.OnDisable();
    }

    void OnValueChanged(bool isOn) => toggleImg.IsEnabled = isOn;
}
