namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that come down on it, or on anything below it, and move away.</summary>
public interface IDraggable : IPointerTarget
{
    /// <summary>Whether it wants this drag; else the next one above is asked.</summary>
    bool TakesDrag(PointerEvent pointer) => true;

    /// <summary>A finger is down, and may drag.</summary>
    void OnDragReady(PointerEvent pointer) { }

    void OnDragBegin(PointerEvent pointer) { }

    /// <summary>Runs in each frame in which the finger has moved.</summary>
    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer) { }
}
