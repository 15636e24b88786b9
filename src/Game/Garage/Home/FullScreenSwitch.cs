namespace Game.Garage.Home;

/// <summary>Lets the game fill the screen. F11 does too, and this follows.</summary>
sealed class FullScreenSwitch : Toggle
{
    public FullScreenSwitch() : base(Screen.IsFull) => Switched = LocalDBCtrl.SetFullScreen;

    protected override void OnUpdate()
    {
        IsOn = Screen.IsFull;
        base.OnUpdate();
    }
}
