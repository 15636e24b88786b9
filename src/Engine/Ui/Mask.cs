namespace Engine.Ui;

/// <summary>Cuts off what the objects below its own show outside its rectangle. Pointers do not reach them there either.</summary>
public sealed class Mask : UiComponent
{
    protected override void OnEnable() => Rect.IsMasked = true;
    protected override void OnDisable() => Rect.IsMasked = false;
}
