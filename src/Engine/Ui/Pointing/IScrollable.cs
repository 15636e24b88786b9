namespace Engine.Ui.Pointing;

/// <summary>Hears of the wheel over it, or over anything below it. <see cref="PointerEvent.Wheel"/> tells how far it was turned.</summary>
public interface IScrollable : IPointerTarget
{
    /// <summary>Whether it wants the wheel now; else the next one above is asked.</summary>
    bool TakesWheel(PointerEvent pointer) => true;

    void OnWheel(PointerEvent pointer);
}
