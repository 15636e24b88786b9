namespace Engine.Ui.Pointing;

/// <summary>Hears of drags that began elsewhere and end on it.</summary>
public interface IDropTarget : IPointerTarget
{
    /// <summary>Whether it cares for drops; else they go to the next one above.</summary>
    bool TakesDrop => true;

    void OnDrop(PointerEvent pointer);
}
