namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that come down on it, and of their release wherever that is.</summary>
public interface IPressable : IPointerTarget
{
    void OnPress(PointerEvent pointer);
    void OnRelease(PointerEvent pointer) { }
}
