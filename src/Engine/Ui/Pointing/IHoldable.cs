namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that rest on it for a while. Their release is no click then.</summary>
public interface IHoldable : IPointerTarget
{
    void OnHold(PointerEvent pointer);
}
