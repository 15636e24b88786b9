namespace Game.Social.Comments;

/// <summary>Lets the player choose whether comments fly across his screen.</summary>
public sealed class BarrageToggleButton : VComponent
{
    Toggle toggle => field ??= Object.Get<Toggle>();

    public void OnChanged(bool isOn) => BarragesController.OpenState = isOn;

    protected override void OnCreate() => toggle.Switched = OnChanged;

    protected override void OnEnable() => toggle.IsOn = BarragesController.OpenState;
}
